using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Resources;

// Painter ASSETS FILE: paints all pictures in a folder into a file.
PaintedPictures.Write(new Assets(args[0]), args[1]);
