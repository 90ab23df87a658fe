/*
 * Reads the options, then lists entries, photographs sheets or opens the window. It ends with 0
 * when done, 1 without a display or a match, and 2 for arguments it can't read. The tour of a
 * country's restaurants leaves before the gallery's own stage is made.
 */
using Sizzlecrest.Desktop;
using Sizzlecrest.Engine;
using Sizzlecrest.Gallery;
using Sizzlecrest.Gallery.Sheets;

Options options;
try
{
    options = Options.Read(args);
}
catch (Exception mistake) when (mistake is ArgumentException or FormatException)
{
    Console.Error.WriteLine(Options.Help);
    return 2;
}

// Without one, most of the picture would stay black.
if (!options.Lists && OperatingSystem.IsLinux() && string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY") + Environment.GetEnvironmentVariable("WAYLAND_DISPLAY")))
{
    Console.Error.WriteLine("There is no display to open a window on. A virtual one does it too: write xvfb-run -s '-screen 0 1280x1400x24' before the command.");
    return 1;
}
if (options is { Sheets: { } folder, Country: { } country })
    return RestaurantTour.Photograph(country, options.Size ?? (405, 720), folder);

using var stage = new Stage(new Device(Path.Combine(Path.GetTempPath(), "sizzlecrest-gallery")));
stage.Assets.Missing += path => Console.Error.WriteLine($"missing: {path}");

var all = Entry.All(stage);
var exact = all.Where(entry => entry.Name == options.Name).ToList();
// An exact name, case included, shows that entry alone, even if longer names contain it.
// Otherwise, and for every list, a part of the name in any case is enough.
var found = exact.Count > 0 && !options.Lists ? exact : [.. all.Where(entry => entry.Name.Contains(options.Name, StringComparison.OrdinalIgnoreCase))];
if (options.Lists)
{
    foreach (var entry in found)
        Console.WriteLine($"{entry.Kind,-8} {entry.Name}");
    return 0;
}
if (found.Count == 0)
{
    Console.Error.WriteLine($"Nothing is called '{options.Name}'.");
    return 1;
}
if (options.Sheets is not null)
{
    EntriesTour.Photograph(stage, found, options.Size ?? (405, 720), options.Sheets);
    return 0;
}
using var window = new GalleryWindow(stage, options, found);
window.Run();
return 0;
