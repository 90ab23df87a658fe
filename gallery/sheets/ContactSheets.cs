using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Resources;
using SkiaSharp;

namespace Sizzlecrest.Gallery.Sheets;

/// <summary>Puts photos side by side, with their names below, on as many sheets as they need.</summary>
internal sealed class ContactSheets(string folder, string title) : IDisposable
{
    /// <summary>What a viewer still shows without making it smaller.</summary>
    private const int Width = 1700;
    private const int Gap = 12;
    private const int NameHeight = 26;
    private readonly SKTypeface letters = SKTypeface.FromFile(Path.Combine(Assets.FindFolder(), "Fonts", "Fredoka-SemiBold.ttf"));
    private readonly List<(string Name, SKBitmap Photo)> row = [];
    private int sheets;

    public void Add(string name, SKBitmap photo)
    {
        row.Add((name, photo));
        if ((row.Count + 1) * (photo.Width + Gap) > Math.Max(Width, 2 * (photo.Width + Gap)))
            Finish();
    }

    public void Dispose()
    {
        if (row.Count > 0)
            Finish();
        letters.Dispose();
    }

    private void Finish()
    {
        using var sheet = new SKBitmap(row.Sum(taken => taken.Photo.Width + Gap) - Gap, row[0].Photo.Height + NameHeight);
        using (var canvas = new SKCanvas(sheet))
        using (var font = new SKFont(letters, 18))
        using (var ink = new SKPaint { Color = SKColors.Black, IsAntialias = true })
        {
            canvas.Clear(SKColors.White);
            var x = 0;
            foreach (var (name, photo) in row)
            {
                canvas.DrawBitmap(photo, x, 0, SKSamplingOptions.Default);
                font.Size = Math.Min(18, 18 * (photo.Width - 8) / font.MeasureText(name));
                canvas.DrawText(name, x + 4, photo.Height + NameHeight - 7, SKTextAlign.Left, font, ink);
                font.Size = 18;
                x += photo.Width + Gap;
                photo.Dispose();
            }
        }
        row.Clear();
        File.WriteAllBytes(Path.Combine(folder, $"{title}-{++sheets:00}.png"), new Photo(sheet).ToPng());
    }
}
