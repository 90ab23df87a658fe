using System.IO.Compression;
using System.IO.MemoryMappedFiles;
using System.Numerics;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using Sizzlecrest.Engine.Resources;
using SkiaSharp;

namespace Sizzlecrest.Engine.Drawing;

/// <summary>
/// All pictures, painted when the game was built so that nobody waits for it in play. One file holds their pixels, their drawings,
/// which are painted for other sizes and needn't be read from SVG any more, and a list with what else is known of each.
/// </summary>
public sealed class PaintedPictures : IDisposable
{
    /// <summary>Pixels for one unit: what a window of the usual size shows.</summary>
    private const float Scale = .5f;

    private readonly SafeBuffer file;
    private readonly Dictionary<string, PictureFacts> pictures = new(StringComparer.Ordinal);

    /// <param name="file">Reaches beyond the file's end on Windows, which maps whole pages.</param>
    /// <param name="length">That of the file.</param>
    private PaintedPictures(SafeBuffer file, long length)
    {
        this.file = file;
        using var reader = new BinaryReader(new UnmanagedMemoryStream(file, 0, length));
        var (list, hash) = (reader.ReadInt64(), reader.ReadBytes(SHA256.HashSizeInBytes));
        reader.BaseStream.Position = list;
        // All sizes and places are right if this is.
        if (!SHA256.HashData(reader.BaseStream).AsSpan().SequenceEqual(hash))
            throw new InvalidDataException("The list of painted pictures is damaged.");
        reader.BaseStream.Position = list;
        for (var count = reader.ReadInt32(); count > 0; count--)
        {
            var (path, svgLength) = (reader.ReadString(), reader.ReadInt64());
            var size = new Vector2(reader.ReadSingle(), reader.ReadSingle());
            var slice = new Slice(reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle());
            var isSoft = reader.ReadBoolean();
            var (pixels, pixelsLength, drawing, drawingLength) = (reader.ReadInt64(), reader.ReadInt32(), reader.ReadInt64(), reader.ReadInt32());
            pictures[path] = new(
                svgLength, size, slice, isSoft,
                // What is soft never gets any sharper.
                new(Scale, isSoft, () => new UnmanagedMemoryStream(file, pixels, pixelsLength)),
                () => ReadDrawing(file, drawing, drawingLength));
        }
    }

    /// <summary>Opens what lies beside the program.</summary>
    public static PaintedPictures? Find() => Open(Path.Combine(AppContext.BaseDirectory, "pictures"));

    /// <summary>
    /// Opens a file; mapped, it takes no memory of the game's own. Where it is missing or damaged, all pictures are painted when
    /// they are first seen.
    /// </summary>
    public static PaintedPictures? Open(string file)
    {
        SafeBuffer? view = null;
        try
        {
            using var map = MemoryMappedFile.CreateFromFile(file, FileMode.Open, null, 0, MemoryMappedFileAccess.Read);
            view = map.CreateViewAccessor(0, 0, MemoryMappedFileAccess.Read).SafeMemoryMappedViewHandle;
            return new(view, new FileInfo(file).Length);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or InvalidDataException or ArgumentException)
        {
            view?.Dispose();
            return null;
        }
    }

    /// <summary>Lets go of the file, which Windows doesn't delete before. Nothing can be painted from it any more.</summary>
    public void Dispose() => file.Dispose();

    /// <summary>Paints everything into a file, which is whole or not there.</summary>
    public static void Write(Assets assets, string file)
    {
        var (unfinished, start) = (file + ".new", DateTime.UtcNow);
        WriteAll(assets, unfinished);
        // A picture that was changed meanwhile is newer, and so painted by the next build.
        File.SetLastWriteTimeUtc(unfinished, start);
        File.Move(unfinished, file, overwrite: true);
    }

    private static void WriteAll(Assets assets, string file)
    {
        var pictures = assets.List("", "svg").Select(assets.Picture).ToList();
        using var writer = new BinaryWriter(File.Create(file));
        writer.Write(new byte[sizeof(long) + SHA256.HashSizeInBytes]);
        var places = new List<(long Start, int Length)>();
        foreach (var part in pictures.AsParallel().AsOrdered().SelectMany(picture => UnreadableAssetException.Read(picture.Path + ".svg", () => new[] { Pack(picture), Serialize(picture) })))
        {
            places.Add((writer.BaseStream.Position, part.Length));
            writer.Write(part);
        }
        var (start, list) = (writer.BaseStream.Position, List(assets, pictures, places));
        writer.Write(list);
        writer.BaseStream.Position = 0;
        writer.Write(start);
        writer.Write(SHA256.HashData(list));
    }

    private static byte[] List(Assets assets, List<Picture> pictures, List<(long Start, int Length)> places)
    {
        using var list = new MemoryStream();
        using var writer = new BinaryWriter(list);
        writer.Write(pictures.Count);
        foreach (var (picture, parts) in pictures.Zip(places.Chunk(2)))
        {
            using var svg = assets.Open(picture.Path, "svg")!;
            writer.Write(picture.Path);
            writer.Write(svg.Length);
            foreach (var number in (ReadOnlySpan<float>)[picture.Size.X, picture.Size.Y, picture.Slice.Left, picture.Slice.Top, picture.Slice.Right, picture.Slice.Bottom])
                writer.Write(number);
            writer.Write(picture.IsSoft);
            foreach (var (start, length) in parts)
            {
                writer.Write(start);
                writer.Write(length);
            }
        }
        return list.ToArray();
    }

    /// <summary>Null for a picture that came later, or from another build.</summary>
    internal PictureFacts? Find(string path, string svg) =>
        pictures.TryGetValue(path, out var known) && known.SvgLength == new FileInfo(svg).Length ? known : null;

    private static byte[] Pack(Picture picture)
    {
        using var pixels = PaintJob.RoomFor(picture, Scale);
        PaintJob.Paint(picture, Scale, pixels);
        return PackedPixels.Pack(pixels.GetPixelSpan(), CompressionLevel.Optimal);
    }

    private static byte[] Serialize(Picture picture)
    {
        var read = Array.Empty<byte>();
        picture.Read(drawing =>
        {
            using var data = drawing.Serialize();
            read = data.ToArray();
        });
        return [.. SHA256.HashData(read), .. read];
    }

    /// <summary>Null for what was damaged on the disk: only here does anybody look, so that the game's start doesn't wait for it.</summary>
    private static SKPicture? ReadDrawing(SafeBuffer file, long place, int length)
    {
        using var stream = new UnmanagedMemoryStream(file, place, length);
        Span<byte> hash = stackalloc byte[SHA256.HashSizeInBytes];
        stream.ReadExactly(hash);
        return SHA256.HashData(stream).AsSpan().SequenceEqual(hash)
            ? SKPicture.Deserialize(file.DangerousGetHandle() + (nint)place + hash.Length, length - hash.Length)
            : null;
    }
}

/// <summary>What is known of a picture without its SVG.</summary>
internal sealed record PictureFacts(long SvgLength, Vector2 Size, Slice Slice, bool IsSoft, PackedPixels Painted, Func<SKPicture?> Drawing);
