using Sizzlecrest.Engine;

namespace Sizzlecrest.Gallery.Sheets;

/// <summary>One entry of the gallery after the other.</summary>
internal static class EntriesTour
{
    public static void Photograph(Stage stage, IEnumerable<Entry> entries, (int Width, int Height) size, string folder)
    {
        using var sheets = new ContactSheets(folder, $"gallery-{size.Width}x{size.Height}");
        using var window = new TourWindow(stage, size, sheets);
        // What an entry had planned may come when it's gone.
        stage.FaultHandler = (fault, place) => Console.Error.WriteLine($"{place}: {fault.Message}");
        var room = new Showroom(stage);
        window.Tour = entries.Where(entry => entry.Kind == "view").Select(entry =>
        {
            room.Show(entry);
            return new Stop(entry.Name, 1.5);
        }).GetEnumerator();
        window.Run();
    }
}
