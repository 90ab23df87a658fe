using System.Numerics;
using Sizzlecrest.Engine.Animation;
using static Sizzlecrest.Core.Common.ObservableHelpers;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Tutorial.Screen;

/// <summary>Hands that show what to do with a finger.</summary>
public sealed class TutorialHands : Component
{
    /// <summary>Where the pots stand, as a share of the screen's height, and how far above that the finger is.</summary>
    private const float StoveShare = .214f, LidHeight = 470;

    private SceneObject tapIcon = null!;
    private SceneObject swipeHand = null!;

    /// <summary>Where a finger wipes: nothing may cover it. In units of the layer that the hands lie on.</summary>
    public IEnumerable<Rect> Taken => swipeHand.ActiveSelf ? [Rect.Around(swipeHand.LocalPosition, new(1280, 800))] : [];

    public static SceneObject Build() => Box(Hand("3xTapIcon", .5f, new(150, -10)).As(out var tap), Hand("SwipeHand", StoveShare, new(0, LidHeight)).As(out var swipe))
        .Named("TutorialHands").Filling().With<TutorialHands>(hands => (hands.tapIcon, hands.swipeHand) = (tap, swipe));

    /// <summary>The finger taps where the player's tap is awaited.</summary>
    public void TapOn(SceneObject button) => tapIcon.SetParent(button);

    public TutorialExtra TapThreeTimes() => Loop(tapIcon, "3xTap");

    public TutorialExtra SwipeOverPots() => Loop(swipeHand, "animation");

    private static SceneObject Hand(string name, float height, Vector2 place) => Box().Named(name).Free().Hidden()
        .With<UiRect>(rect => (rect.AnchorMin, rect.AnchorMax, rect.AnchoredPosition) = (new(.5f, height), new(.5f, height), place))
        .With<RigDrawing>(drawing => drawing.Use("Rigs/GuideHand/guide-hand").Scale = 1).With<RigPlayer>();

    private static TutorialExtra Loop(SceneObject hand, string clip) => new(ExtraPriority.Hands,
        Do(() =>
        {
            hand.SetActive(true);
            hand.Require<RigPlayer>().Play(clip);
        }),
        Do(() => hand.SetActive(false)));
}
