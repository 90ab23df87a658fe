using System.Numerics;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Tutorial;
using Sizzlecrest.Tutorial.Screen;
using Sizzlecrest.Ui.Menu;

namespace Sizzlecrest.Tests.Tutorial;

/// <summary>Somebody who plays for the first time: reads what is said, does what is shown, and chops while nothing is.</summary>
internal sealed class Newcomer(TestGame game)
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

    /// <summary>The most seconds in which there was nothing to do, and where.</summary>
    public (double Seconds, string? Step) LongestWait { get; private set; }

    /// <summary>The steps in which something was to be done or awaited.</summary>
    public List<string> Seen { get; } = [];

    public string? Step => Progress.CurrentStepId;

    public bool IsDone => Progress.IsTutorialCompleted;

    private TutorialProgressDataV1 Progress => game.Get<TutorialProgressDataV1>();

    private Stage Stage => game.Stage;

    /// <summary>Plays on until this holds.</summary>
    public void PlayUntil(Func<bool> holds, double atMost = 900)
    {
        var (start, busy) = (Stage.Time.UnscaledNow, Stage.Time.UnscaledNow);
        while (!holds())
        {
            if (Stage.Time.UnscaledNow > start + atMost)
                Assert.Fail($"Stuck at {Step}.\n{game.Texts}\n{string.Join('\n', game.Reports.Errors)}\n{string.Join('\n', game.LogLines)}");
            if (Step is { } step && Seen.LastOrDefault() != step)
                Seen.Add(step);
            var hasActed = Act();
            if (!hasActed && Stage.Time.UnscaledNow - busy > LongestWait.Seconds)
                LongestWait = (Stage.Time.UnscaledNow - busy, Step);
            if (hasActed)
                busy = Stage.Time.UnscaledNow;
        }
    }

    /// <returns>Whether there was something to do.</returns>
    private bool Act()
    {
        if (IsBlocked)
        {
            game.Run(.1);
            // Only a word of the chef waits for a tap anywhere.
            if (Step == "Tapping_ChefSadComment")
                Tap(Stage.Screen.Size / 2);
            return false;
        }
        if (WhatIsShown() is { } place)
        {
            game.Run(ReadingTime);
            Tap(place);
            game.Run(.1);
            return true;
        }
        if (Stage.Find("Pots") is not null)
            Stroke();
        else
            Tap(Stage.Screen.Size * new Vector2(.5f, .45f));
        game.Run(.1);
        return true;
    }

    private bool IsBlocked => Stage.Find("ScreenBlocker")!.Require<TouchArea>().IsEnabled;

    private Vector2? WhatIsShown() =>
        Reach("TutorialPopupButton").Cast<Vector2?>().FirstOrDefault()
        ?? PointedAt()
        ?? WayOut()
        // The curtain hides the menu.
        ?? (Stage.Find("Pots") is null ? OpenTab() : null);

    /// <summary>What the little chef points at.</summary>
    private Vector2? PointedAt()
    {
        var chef = game.Get<TutorialChef>();
        if (chef.Taken.Skip(1).Cast<Rect?>().FirstOrDefault() is not { } area)
            return null;
        var place = chef.Owner.Parent!.ToScene(area.Centre + new Vector2(0, 20));
        return Stage.Screen.Cameras.Last(camera => camera.Shows(chef.Owner)).ToScreen(place);
    }

    /// <summary>A popup's most tempting button. When that doesn't help, any of them, or the dark beside it.</summary>
    private Vector2? WayOut()
    {
        var ways = Answers.SelectMany(Reach).ToList();
        if (ways.Count == 0)
            return null;
        (tries, triedAt) = triedAt == Step ? (tries + 1, Step) : (0, Step);
        return tries < 3 ? ways[0] : ways.Append(Stage.Screen.Size * new Vector2(.5f, .97f)).ElementAt(curiosity.Next(ways.Count + 1));
    }

    /// <summary>A card in the way of the kitchen is closed where it was opened.</summary>
    private Vector2? OpenTab()
    {
        var open = game.Get<IGuiController>().MenuViewModel!.EnabledCardTabBarItemPairId;
        return open < 0 ? null : Stage.PointOn(Stage.See("Tabs").Children[open]);
    }

    /// <summary>The buttons of this name that a finger gets to.</summary>
    private IEnumerable<Vector2> Reach(string name) => Layers.Select(Stage.Find).OfType<SceneObject>()
        .SelectMany(layer => layer.GetAllInChildren<Button>()).Where(button => button.Owner.Name == name)
        .Select(button => (Place: Stage.PointOn(button.Owner), button))
        .Where(found => Stage.Touches.At(found.Place) == found.button).Select(found => found.Place);

    private void Tap(Vector2 place)
    {
        Stage.Fingers.Press(place);
        game.Run(.04);
        Stage.Fingers.Release();
        game.Run(.04);
    }

    /// <summary>Lifts the lid of the pot in the middle.</summary>
    private void Stroke()
    {
        var from = Stage.PointOn(Stage.See("Pot1/Surface")) - new Vector2(0, 60);
        Stage.Fingers.Press(from);
        for (var step = 1; step <= 5; step++)
        {
            game.Run(.02);
            Stage.Fingers.Move(from + new Vector2(0, 18 * step));
        }
        Stage.Fingers.Release();
    }
}
