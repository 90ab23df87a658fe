using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Ui.Popups;

/// <summary>Plays the coming and going of a popup and tells when either has ended.</summary>
public interface IPopupAnimationPlayer
{
    IObservable<Unit> OpenAnimationEndStream { get; }

    IObservable<Unit> CloseAnimationEndStream { get; }

    void PlayOpenAnimation();

    void PlayCloseAnimation();
}

/// <summary>What the players share. Ends are timed from the animator's own length, not observed.</summary>
public abstract class PopupAnimationPlayer(Animator animator) : IPopupAnimationPlayer
{
    /// <summary>The direction in which the states play: 1 shows, -1 hides.</summary>
    private const string Visible = "Visible";
    private readonly Subject<Unit> openAnimationEndSubject = new();
    private readonly Subject<Unit> closeAnimationEndSubject = new();

    protected Animator Animator { get; } = animator;

    public IObservable<Unit> OpenAnimationEndStream => openAnimationEndSubject.AsObservable();

    public IObservable<Unit> CloseAnimationEndStream => closeAnimationEndSubject.AsObservable();

    public abstract void PlayOpenAnimation();

    public abstract void PlayCloseAnimation();

    protected void Face(bool visible) => Animator.SetFloat(Visible, visible ? 1 : -1);

    protected Routine TellOpenEndAfter(double seconds) => CoroutineRunner.Start(Waiting.Then(seconds, TellOpenEnd));

    protected Routine TellCloseEndAfter(double seconds) => CoroutineRunner.Start(Waiting.Then(seconds, TellCloseEnd));

    protected void TellOpenEnd() => openAnimationEndSubject.OnNext(Unit.Default);

    protected void TellCloseEnd() => closeAnimationEndSubject.OnNext(Unit.Default);
}

/// <summary>Shows the opening; closes at once.</summary>
public sealed class OpenOnlyPopupAnimationPlayer(Animator animator, string openAnimationString) : PopupAnimationPlayer(animator)
{
    public override void PlayOpenAnimation()
    {
        Face(visible: true);
        Animator.Play(openAnimationString);
        TellOpenEndAfter(Animator.Length());
    }

    public override void PlayCloseAnimation() => TellCloseEnd();
}

/// <summary>Plays one state forwards to open and backwards to close, from wherever it stands.</summary>
public sealed class ReverseClosePopupAnimationPlayer(Animator animator, string animationName) : PopupAnimationPlayer(animator)
{
    private Routine? lastWait;

    public override void PlayOpenAnimation()
    {
        var progress = Animate(visible: true);
        lastWait = TellOpenEndAfter(Animator.Length() * progress);
    }

    public override void PlayCloseAnimation()
    {
        var progress = Animate(visible: false);
        lastWait = TellCloseEndAfter(Animator.Length() * progress);
    }

    private double Animate(bool visible)
    {
        lastWait?.Stop();
        Face(visible);
        var progress = Math.Clamp(Animator.Progress(), 0, 1);
        Animator.Play(animationName, from: progress);
        return progress;
    }
}

/// <summary>Plays one state to open and another to close.</summary>
public sealed class OpenClosePopupAnimationPlayer(Animator animator, string openAnimationName, string closeAnimationName) : PopupAnimationPlayer(animator)
{
    public override void PlayOpenAnimation()
    {
        Animator.Play(openAnimationName);
        TellOpenEndAfter(Animator.Length());
    }

    public override void PlayCloseAnimation()
    {
        Animator.Play(closeAnimationName);
        TellCloseEndAfter(Animator.Length());
    }
}
