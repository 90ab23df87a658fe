using System.Collections;
using Sizzlecrest.Fortune.Round;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Fortune.Views.TheatrePieces;

namespace Sizzlecrest.Fortune.Views;

/// <summary>One of the cookies on the plates.</summary>
public sealed class CofCookieSmallView : SubscribingComponent
{
    public const float Width = 276;
    public const float Height = 226;

    private ReactiveButtonView buttonView = null!;
    private CofCookiesRandomShaker shaker = null!;
    private SceneObject cookie = null!;

    /// <param name="turn">How it lies on its plate, in degrees.</param>
    public static SceneObject Build(float turn)
    {
        // It rocks on its lower edge.
        var picture = Picture(Path("cookie")).Sized(Width, Height).At(Align.Bottom).With<UIRotationController>().With(out CofCookiesRandomShaker shaker);
        return Box(Box(picture).Named("Lying").Sized(Width, Height).At(Align.Centre).Turned(turn)).Sized(Width + 50, Height + 110).With<Button>().With(out ReactiveButtonView button)
            .With<CofCookieSmallView>(view => (view.buttonView, view.shaker, view.cookie) = (button, shaker, picture));
    }

    public void SetViewModel(CofCookieSmallViewModel viewModel)
    {
        disposeBag.ClearDisposables();
        buttonView.SetViewModel(viewModel.CreateButtonViewModel());
        viewModel.StateStream.Subscribe(UpdateState).AddToDisposeBag(disposeBag);
    }

    private void UpdateState(CofCookieSmallViewState state)
    {
        cookie.SetActive(state != CofCookieSmallViewState.Hidden);
        switch (state)
        {
            case CofCookieSmallViewState.Hidden or CofCookieSmallViewState.Disabled:
                shaker.StopShaking();
                break;
            case CofCookieSmallViewState.Active:
                shaker.StartShaking();
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(state));
        }
    }
}

/// <summary>Something in the cookie wants to be chosen: it wobbles now and then.</summary>
public sealed class CofCookiesRandomShaker : Component
{
    private const int MinShakes = 3, MaxShakes = 8;
    private const float MaxAngle = 10;
    private const float MinShakeDuration = .04f, MaxShakeDuration = .07f;
    private const float MinWaitDuration = 1, MaxWaitDuration = 3;

    private int shakesLeft;
    private int sign = 1;
    private bool shouldStartAnimation;

    private UIRotationController Rotator => field ??= Owner.Require<UIRotationController>();

    public void StartShaking()
    {
        StopAllRoutines();
        shouldStartAnimation = true;
        StartRoutine(ShakeAfterRest());
    }

    /// <summary>A swing that is under way still ends, and leads back upright.</summary>
    public void StopShaking()
    {
        (shouldStartAnimation, shakesLeft) = (false, 0);
        StopAllRoutines();
    }

    private IEnumerator ShakeAfterRest()
    {
        yield return Wait.Seconds(Between(MinWaitDuration, MaxWaitDuration));
        shakesLeft = Stage.Random.Next(MinShakes, MaxShakes);
        sign = RandomExtension.RandomSign();
        Rotate();
    }

    private void Rotate()
    {
        shakesLeft--;
        sign = -sign;
        Rotator.SetDuration(Between(MinShakeDuration, MaxShakeDuration));
        if (shakesLeft > 0)
            Rotator.LerpTo(Between(0, MaxAngle) * sign, Rotate);
        else
            Rotator.LerpTo(0, OnShakesCompleted);
    }

    private void OnShakesCompleted()
    {
        if (shouldStartAnimation)
            StartShaking();
    }

    private float Between(float least, float most) => least + Stage.Random.NextSingle() * (most - least);
}
