/*
 * Copies the back buffer of a graphics device into a bitmap and writes bitmaps as PNG files.
 */
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;

namespace Sizzlecrest.Gallery;

internal static class Photo
{
    /// <summary>What has been drawn in the window.</summary>
    public static SKBitmap TakePhoto(this GraphicsDevice device)
    {
        var (width, height) = (device.PresentationParameters.BackBufferWidth, device.PresentationParameters.BackBufferHeight);
        var pixels = new Microsoft.Xna.Framework.Color[width * height];
        device.GetBackBufferData(pixels);
        var bitmap = new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque);
        // Both sides hold four bytes per pixel in the order red, green, blue, alpha, so the bytes
        // fit without conversion. Another colour type for the bitmap would swap channels.
        MemoryMarshal.AsBytes<Microsoft.Xna.Framework.Color>(pixels).CopyTo(bitmap.GetPixelSpan());
        return bitmap;
    }

    public static void Save(this SKBitmap photo, string file)
    {
        using var stream = File.Create(file);
        photo.Encode(stream, SKEncodedImageFormat.Png, 100);
    }
}
