namespace Sizzlecrest.Ui.Widgets;

/// <summary>Plays an animation by name and tells when it has ended.</summary>
public interface IAnimationPlayer
{
    IObservable<Unit> AnimationFinishedStream { get; }

    void RunPlayer();
}
