using System.Reactive;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Tutorial.Elements;

/// <summary>What a step does with the game's popups, and awaits from them.</summary>
public sealed class PopupElements
{
    public IObservable<Unit> Open(BasePopupViewModel popup) => throw new NotImplementedException();

    /// <summary>Waits for a popup that the game opens by itself.</summary>
    public IObservable<Unit> Opens(BasePopupViewModel popup) => throw new NotImplementedException();

    public IObservable<Unit> Closes(BasePopupViewModel popup) => throw new NotImplementedException();

    public IObservable<Unit> CloseAll() => throw new NotImplementedException();

    /// <summary>The chef behind the table says a line, and has said it to its end.</summary>
    public IObservable<Unit> ChefSays(string text) => throw new NotImplementedException();
}
