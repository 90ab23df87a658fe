using System.Reactive;

namespace Sizzlecrest.Tutorial.Screen;

/// <summary>Takes over a button of the first investment until the next step begins: it says FREE, and is.</summary>
public sealed class FreeInvestmentButton
{
    public IObservable<Unit> OfferOnline() => throw new NotImplementedException();

    public IObservable<Unit> OfferOffline() => throw new NotImplementedException();
}
