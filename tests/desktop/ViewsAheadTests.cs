using System.Numerics;
using Sizzlecrest.Desktop;
using Sizzlecrest.Engine;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Tests.Desktop;

public sealed class ViewsAheadTests : IDisposable
{
    private readonly TestGame game = TestGame.New();
    private bool isQuiet = true;

    public void Dispose() => game.Dispose();

    private List<SceneObject> Views() => [.. Enum.GetValues<PopupLayer>().SelectMany(layer => game.Get<PopupLayers>()[layer].Children)];

    private int MadeIn(double seconds)
    {
        var before = Views().Count;
        game.Run(seconds);
        return Views().Count - before;
    }

    [Fact]
    public void Views_are_made_one_by_one_while_nothing_happens_and_open_before_all_others()
    {
        var popups = game.Get<IEnumerable<BasePopupViewModel>>().ToList();
        game.Get<Occupancy>().StartRoutine(ViewsAhead.Make(popups, () => isQuiet));
        Assert.InRange(MadeIn(1), 5, 10);

        isQuiet = false;
        Assert.Equal(0, MadeIn(1));
        isQuiet = true;
        game.Stage.Fingers.Press(Vector2.Zero);
        Assert.Equal(0, MadeIn(1));
        game.Stage.Fingers.Release();
        game.Run(10);
        Assert.Equal(popups.Count, Views().Count);
        Assert.DoesNotContain(Views(), view => view.IsActive);
        Assert.Empty(game.Reports.Errors);

        foreach (var name in (string[])["MissionPopup", "SettingsPopup", "MicrowavePopup"])
        {
            popups.Single(popup => popup.GetType().Name == name + "ViewModel").OpenPopup();
            Assert.Equal(name, game.Get<PopupLayers>()[PopupLayer.Front].Children[^1].Name);
        }
    }
}
