using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Gallery;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Gallery;

public sealed class GalleryTests : IDisposable
{
    /// <summary>Until a card of the menu is open, and the HUD has told the income of the first second.</summary>
    private const int Frames = 30;

    /// <summary>Something is under way, can only be tried again, or goes by itself.</summary>
    private static readonly string[] WithoutWayOut =
    [
        "Popups/PurchaseInProgress", "Popups/AccountAtWork", "Popups/Piniata:can be hit", "Popups/RestorationItemDrawing",
        "Popups/ConnectionError", "Popups/AchievementUnlocked",
    ];

    private readonly FakeDevice device = new();
    private readonly Reports reports = new();

    public void Dispose()
    {
        reports.Dispose();
        device.Dispose();
    }

    [Fact]
    public void Every_view_can_be_looked_at_and_read()
    {
        using var stage = new Stage(device);
        var views = Entry.All(stage).Where(entry => entry.Kind is "view" or "pet" or "template").ToList();
        Assert.NotEmpty(views);
        var faults = string.Join('\n', views.SelectMany(view => FaultsOf(view).Select(fault => $"{view.Name}: {fault}")));
        Assert.True(faults.Length == 0, faults);
    }

    [Fact]
    public void Escape_leads_out_of_every_popup_that_can_be_left()
    {
        using var stage = new Stage(device);
        var stuck = Entry.All(stage).Where(entry => entry.Kind == "view" && entry.Name.StartsWith("Popups/", StringComparison.Ordinal) && !HasWayOut(entry));
        Assert.Equal(WithoutWayOut.Order(), stuck.Select(entry => entry.Name).Order());
    }

    private bool HasWayOut(Entry popup)
    {
        using var stage = new Stage(device);
        stage.Screen.Resize(640, 1136);
        var shown = new Showroom(stage).Show(popup);
        for (var frame = 0; frame < Frames; frame++)
            stage.RunFrame(.05);
        return shown.GetAllInChildren<Button>().Exists(button => button.IsWayOut);
    }

    private List<string> FaultsOf(Entry view)
    {
        var faults = new List<string>();
        Log.WriteTo(_ => { }, faults.Add);
        using var stage = new Stage(device) { FaultHandler = (fault, place) => faults.Add($"{place}: {fault}") };
        stage.Assets.Missing += path => faults.Add($"'{path}' is missing");
        stage.Screen.Resize(640, 1136);
        var shown = new Showroom(stage).Show(view);
        for (var frame = 0; frame < Frames; frame++)
            stage.RunFrame(.05);
        foreach (var label in shown.GetAllInChildren<Label>().Where(label => label.Owner.GetInParents<TextField>() is null))
        {
            if (label.Text.Length == 0)
                faults.Add($"{label.Owner} says nothing");
            else if (label.AutoSizes && label.ShownFontSize < label.FontSizeMin + .3f)
                faults.Add($"{label.Owner} has no room for '{label.Text}'");
        }
        faults.AddRange(reports.Errors);
        reports.Errors.Clear();
        return faults;
    }
}
