using System.Numerics;
using Sizzlecrest.Composition;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Tutorial;
using Sizzlecrest.Tutorial.Screen;
using Sizzlecrest.Ui.Menu;

namespace Sizzlecrest.Tests.Support;

/// <summary>Does what the little chef shows, and chops while he shows nothing. Whoever turns the game waits as long as it is told.</summary>
public sealed class GuidedPlayer(Stage stage, GameComposition game)
{
    /// <summary>What the way out of a popup can be called, the most tempting first.</summary>
    private static readonly string[] Answers = ["FinishButton", "CollectButton", "UnlockedPopupGoButton", "DeclineButton", "CloseButton", "BackButton", "AcceptButton", "Button", "Cancel", "SkipButton"];

    /// <summary>What lies before restaurant and menu.</summary>
    private static readonly string[] Layers = ["WhatsCooking", "Customization", "Popups", "Tutorial", "PretendShop", "PretendAdNetwork"];

    private readonly Random curiosity = new(1);
    private string? triedAt;
    private int tries;

    /// <summary>Seconds for each thing to read.</summary>
    public double ReadingTime { get; set; } = .2;

    public string? Step => Progress.CurrentStepId;

    public bool IsDone => Progress.IsTutorialCompleted;

    /// <summary>Nobody can do anything at the moment.</summary>
    public bool IsBlocked => stage.Find("ScreenBlocker")!.Require<TouchArea>().IsEnabled;

    private TutorialProgressDataV1 Progress => game.Get<TutorialProgressDataV1>();

    /// <summary>The next thing that there is to do, with the seconds that pass between its movements.</summary>
    public IEnumerable<double> Act()
    {
        if (IsBlocked)
        {
            yield return .1;
            // Only a word of the chef waits for a tap anywhere.
            if (Step != "Tapping_ChefSadComment")
                yield break;
        }
        else if (WhatIsShown() is { } place)
        {
            yield return ReadingTime;
            foreach (var wait in Tap(place))
                yield return wait;
            yield return .1;
            yield break;
        }
        var isAtPots = stage.Find("Pots") is not null;
        foreach (var wait in isAtPots ? Stroke() : Tap(stage.Screen.Size * new Vector2(.5f, .45f)))
            yield return wait;
        yield return .1;
    }

    private Vector2? WhatIsShown() =>
        Reach("TutorialPopupButton").Cast<Vector2?>().FirstOrDefault()
        ?? (game.Get<Intermission>().IsOn ? null : PointedAt())
        ?? WayOut()
        // The curtain hides the menu.
        ?? (stage.Find("Pots") is null ? OpenTab() : null);

    /// <summary>What the little chef points at.</summary>
    private Vector2? PointedAt()
    {
        var chef = game.Get<TutorialChef>();
        if (chef.Taken.Skip(1).Cast<Rect?>().FirstOrDefault() is not { } area)
            return null;
        var place = chef.Owner.Parent!.ToScene(area.Centre + new Vector2(0, 20));
        return stage.Screen.Cameras.Last(camera => camera.Shows(chef.Owner)).ToScreen(place);
    }

    /// <summary>A popup's most tempting button. When that doesn't help, any of them, or the dark beside it.</summary>
    private Vector2? WayOut()
    {
        var ways = Answers.SelectMany(Reach).ToList();
        if (ways.Count == 0)
            return null;
        (tries, triedAt) = triedAt == Step ? (tries + 1, Step) : (0, Step);
        return tries < 3 ? ways[0] : ways.Append(stage.Screen.Size * new Vector2(.5f, .97f)).ElementAt(curiosity.Next(ways.Count + 1));
    }

    /// <summary>A card in the way of the kitchen is closed where it was opened.</summary>
    private Vector2? OpenTab()
    {
        var open = game.Get<IGuiController>().MenuViewModel!.EnabledCardTabBarItemPairId;
        return open < 0 ? null : stage.PointOn(stage.See("Tabs").Children[open]);
    }

    /// <summary>The buttons of this name that a finger gets to.</summary>
    private IEnumerable<Vector2> Reach(string name) => Layers.Select(stage.Find).OfType<SceneObject>()
        .SelectMany(layer => layer.GetAllInChildren<Button>()).Where(button => button.Owner.Name == name)
        .Select(button => (Place: stage.PointOn(button.Owner), button))
        .Where(found => stage.Touches.At(found.Place) == found.button).Select(found => found.Place);

    private IEnumerable<double> Tap(Vector2 place)
    {
        stage.Fingers.Press(place);
        yield return .04;
        stage.Fingers.Release();
        yield return .04;
    }

    /// <summary>Lifts the lid of the pot in the middle.</summary>
    private IEnumerable<double> Stroke()
    {
        var from = stage.PointOn(stage.See("Pot1/Surface")) - new Vector2(0, 60);
        stage.Fingers.Press(from);
        for (var step = 1; step <= 5; step++)
        {
            yield return .02;
            stage.Fingers.Move(from + new Vector2(0, 18 * step));
        }
        stage.Fingers.Release();
    }
}
