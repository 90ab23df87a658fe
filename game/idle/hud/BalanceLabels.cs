using System.Globalization;
using System.Reactive.Linq;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Text;

namespace Sizzlecrest.Idle.Hud;

/// <summary>Shows a balance on its own label, from the moment the saved one is known.</summary>
public abstract class BalanceLabel : Component
{
    private readonly DisposeBag disposeBag = new();

    /// <summary>The width of each letter, so that the number doesn't tremble while it grows.</summary>
    public int Monospace { get; set; } = 25;

    protected void Follow(IGameLoading gameLoading, Func<IObservable<double>> balance, Func<string> text) =>
        gameLoading.DataLoadingFinishedStream.Take(1)
            .SelectMany(_ => balance())
            .Subscribe(_ => Owner.Require<Label>().Text = $"<mspace={Monospace}>{text()}</mspace>")
            .AddToDisposeBag(disposeBag);

    protected override void OnDestroy()
    {
        base.OnDestroy();
        disposeBag.ClearDisposables();
    }
}

public sealed class MoneyLabelUpdater : BalanceLabel
{
    private readonly PriceFormatter formatter = new();

    public void ConstructWithInjection(IBank bank, IGameLoading gameLoading) =>
        Follow(gameLoading, () => bank.CoinsAmountStream, () => formatter.FormatBankStatement(bank.Coins));
}

public sealed class StarsLabelUpdater : BalanceLabel
{
    public void ConstructWithInjection(IBank bank, IGameLoading gameLoading) =>
        Follow(gameLoading, () => bank.StarsAmountStream, () => bank.Stars.ToString(CultureInfo.CurrentCulture));
}
