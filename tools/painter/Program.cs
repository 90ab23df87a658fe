using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Painter;

// Painter ASSETS FILE: paints all pictures in a folder into a file.
// Painter ASSETS FILE.ico or FILE.icns: paints the program's icon for Windows or macOS.
var (assets, file) = (new Assets(args[0]), args[1]);
try
{
    if (Path.GetExtension(file) is { Length: > 0 } system)
        File.WriteAllBytes(file, IconFile.Paint(assets, system));
    else
        PaintedPictures.Write(assets, file);
    return 0;
}
catch (Exception fault) when (Faults(fault).All(static one => one is UnreadableAssetException))
{
    // In this form, builds show it even when they are told to be quiet.
    foreach (var picture in Faults(fault).Cast<UnreadableAssetException>())
        Console.Error.WriteLine($"{Path.Combine(args[0], picture.File)} : error : {picture.InnerException!.Message}");
    return 1;
}

// Pictures are painted side by side.
static IEnumerable<Exception> Faults(Exception fault) => fault is AggregateException all ? all.Flatten().InnerExceptions : [fault];
