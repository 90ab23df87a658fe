using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Painter;

// Painter ASSETS FILE: paints all pictures in a folder into a file.
// Painter ASSETS FILE.ico or FILE.icns: paints the program's icon for Windows or macOS.
var (assets, file) = (new Assets(args[0]), args[1]);
if (Path.GetExtension(file) is { Length: > 0 } system)
    File.WriteAllBytes(file, IconFile.Paint(assets, system));
else
    PaintedPictures.Write(assets, file);
