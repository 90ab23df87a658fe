using System.Reactive.Disposables;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Fortune.Round;

/// <summary>Makes the buttons for one purpose: a view that is filled anew gets another one, and the one before falls silent.</summary>
internal sealed class NewestButton(Action onTap)
{
    private readonly SerialDisposable taps = new();

    public ReactiveButtonViewModel Create()
    {
        var button = new ReactiveButtonViewModel();
        taps.Disposable = button.ButtonTapStream.Subscribe(_ => onTap());
        return button;
    }
}
