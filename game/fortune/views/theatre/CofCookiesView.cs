/*
 * Shows three cookies on a hand that rises and sinks, following the state stream of its
 * view-model. Build makes the scene and hands the view its parts; SetViewModel must come next,
 * since SetupCookies and ArmCookies read the view-model. Show arms the cookies and raises the
 * hand, a tap swaps their view-models for idle ones, and Hide sinks the hand and arms them again
 * once it is gone.
 */
using System.Collections;
using System.Numerics;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Fortune.Round;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Fortune.Views.TheatrePieces;

namespace Sizzlecrest.Fortune.Views;

/// <summary>Three cookies on plates, held out by a hand from below.</summary>
public sealed class CofCookiesView : SubscribingComponent
{
    private const string Clips = """
        {
          "clips": {
            "Show": { "time": 0.7, "keys": { "Hand": { "y": [[0, 1400], [0.4, -38, "out"], [0.56, 8], [0.7, 0]], "turn": [[0, -5], [0.4, 1.6], [0.56, -0.7], [0.7, 0]] } } },
            "Hide": { "time": 0.42, "keys": { "Hand": { "y": [[0, 0], [0.1, -20, "out"], [0.42, 1400, "in"]], "turn": [[0, 0], [0.42, 4]] } } }
          }
        }
        """;

    /// <summary>The middles of the plates, and how each cookie lies on its own.</summary>
    private static readonly (float X, float Turn)[] Plates = [(-358, 2), (0, 10), (358, -4)];

    private CofCookieSmallView[] cookies = [];
    private Animator platesAndHandAnimator = null!;
    private CofCookiesViewModel viewModel = null!;
    private Routine? hiding;

    public static SceneObject Build()
    {
        // The order of the row is the index used by CookiePosition and by taps; only the names
        // count from 1, so index 0 is Cookie1.
        var row = Plates.Select((plate, i) => CofCookieSmallView.Build(plate.Turn).Named($"Cookie{i + 1}").At(Align.Centre, plate.X, -292)).ToArray();
        return Box(Box(Piece("service")).Holding(row).Holding(Piece("fingers")).Named("Hand").Sized(Canvas.Width, Height).At(Align.Centre)).Named("Cookies").Filling().Hidden()
            .With<ObjectFigure>(figure => figure.Use(Clips)).With(out Animator animator)
            .With<CofCookiesView>(view => (view.cookies, view.platesAndHandAnimator) = ([.. row.Select(cookie => cookie.Require<CofCookieSmallView>())], animator));
    }

    public void SetViewModel(CofCookiesViewModel viewModel)
    {
        disposeBag.ClearDisposables();
        // Set before subscribing, because SetupCookies reads the field and a stream may emit at
        // once.
        this.viewModel = viewModel;
        viewModel.StateStream.Subscribe(SetupCookies).AddToDisposeBag(disposeBag);
        viewModel.CookieTappedStream.Subscribe(CookieTapped).AddToDisposeBag(disposeBag);
    }

    /// <summary>Where a cookie is in the scene.</summary>
    public Vector2 CookiePosition(int index) => cookies[index].Owner.Position;

    private void SetupCookies(CofCookiesViewState state)
    {
        // A wait left over from Hide must not outlive it: if Show follows within its 0.42 seconds,
        // the late ArmCookies would put fresh view-models over those already in use.
        hiding?.Stop();
        Owner.SetActive(state != CofCookiesViewState.Hidden);
        switch (state)
        {
            case CofCookiesViewState.Hidden:
                break;
            case CofCookiesViewState.Show:
                ArmCookies();
                platesAndHandAnimator.Play("Show");
                viewModel.PlayOnCookieShow();
                break;
            case CofCookiesViewState.Hide:
                platesAndHandAnimator.Play("Hide");
                // The cookies are still in sight while the hand sinks, so they keep their tapped
                // look until the clip has run its length.
                hiding = StartRoutine(ArmWhenGone(platesAndHandAnimator.Length()));
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(state));
        }
    }

    private IEnumerator ArmWhenGone(double seconds)
    {
        yield return Wait.Seconds(seconds);
        ArmCookies();
    }

    private void ArmCookies()
    {
        for (var i = 0; i < cookies.Length; i++)
            cookies[i].SetViewModel(viewModel.CreateCookieSmallViewModel(i, CofCookieSmallViewState.Active));
    }

    /// <summary>Only the first tap counts: the cookies get view-models to which nobody listens.</summary>
    private void CookieTapped(int index)
    {
        // With index 1, cookie 1 becomes Hidden and cookies 0 and 2 become Disabled.
        for (var i = 0; i < cookies.Length; i++)
            cookies[i].SetViewModel(new(i, i == index ? CofCookieSmallViewState.Hidden : CofCookieSmallViewState.Disabled));
    }
}
