using System.Reactive.Disposables;
using Sizzlecrest.Collection.Customization;
using Sizzlecrest.Commentary;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Core.Common.ObservableHelpers;

namespace Sizzlecrest.Tutorial.Elements;

/// <summary>What a step does with the game's popups, and awaits from them.</summary>
public sealed class PopupElements(
    IPopupsManager popupsManager, CommentaryPopupViewModel commentary, ICustomizationManager customization, ICustomizationCanvasViewModel mirror, IUpdateBroadcaster frames)
{
    /// <summary>No popup takes longer to go.</summary>
    private static readonly TimeSpan LongestWayOut = TimeSpan.FromSeconds(1);

    /// <summary>A popup that has nothing to say doesn't open, and isn't waited for.</summary>
    public IObservable<Unit> Open(BasePopupViewModel popup) => Observable.Defer(() =>
    {
        popup.OpenPopup();
        return frames.Until(() => !popup.IsActive || !popup.IsOpening);
    });

    /// <summary>Waits for a popup that the game opens by itself.</summary>
    public IObservable<Unit> Opens(BasePopupViewModel popup) => frames.Until(() => popup is { IsActive: true, IsOpening: false });

    public IObservable<Unit> Closes(BasePopupViewModel popup) => Observable.Defer(() => popup.IsActive
        ? popup.PopupHideAnimationEndStream.Merge(frames.Until(() => !popup.IsActive).Delay(LongestWayOut, Stage.Current.Scheduler)).Take(1)
        : Observable.Return(Unit.Default));

    public IObservable<Unit> CloseAll() => Observable.Create<Unit>(observer =>
    {
        popupsManager.CloseAllActivePopups(() =>
        {
            // It closes popups before it opens: whoever was about to dress up would be led on behind it.
            mirror.HideAndRestore();
            observer.OnNext(Unit.Default);
            observer.OnCompleted();
        });
        return Disposable.Empty;
    });

    /// <summary>The chef behind the table says a line, and has said it to its end. It stays until he is hushed.</summary>
    public IObservable<Unit> ChefSays(string text) => Observable.Create<Unit>(observer =>
    {
        // Whoever got here without choosing a look has chosen this one.
        if (customization.IsDefault)
            customization.SkipCustomizationOnTutorialError();
        // He may also be silenced, by a curtain for example.
        var said = commentary.TypewritingFinishStream.Merge(commentary.PopupActiveStream.Where(isActive => !isActive).Select(_ => Unit.Default))
            .Take(1).Subscribe(observer);
        commentary.SetNewModel(text, stays: true);
        return said;
    });

    public IObservable<Unit> HushChef() => Do(() => commentary.SetActive(false));
}
