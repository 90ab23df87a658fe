using System.Globalization;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Effects;
using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Idle.Hud;

/// <summary>Shows a balance on its own label, from the moment the saved one is known.</summary>
public abstract class BalanceLabel : SubscribingComponent
{
    private const float SwollenScale = 1.3f;
    private const float SqueezedScale = .8f;
    private double? shown;

    /// <summary>The width of each letter, so that the number doesn't tremble while it grows.</summary>
    public int Monospace { get; set; } = 25;

    /// <summary>Whether so much has come in at once that the number has to show it.</summary>
    protected abstract bool IsWindfall(double before, double now);

    protected void Follow(IGameLoading gameLoading, Func<IObservable<double>> balance, Func<double, string> text) =>
        gameLoading.DataLoadingFinishedStream.Take(1)
            .SelectMany(_ => balance())
            .Subscribe(amount =>
            {
                Owner.Require<Label>().Text = $"<mspace={Monospace}>{text(amount)}</mspace>";
                Feel(amount);
            })
            .AddToDisposeBag(disposeBag);

    /// <summary>What is spent squeezes the number, and a windfall makes it swell as far as there is room; the daily trickle leaves it alone.</summary>
    private void Feel(double amount)
    {
        var isWindfall = shown is { } before && IsWindfall(before, amount);
        if (amount < shown || isWindfall)
            Scaler.Settle(Owner, isWindfall ? Math.Clamp(Owner.Require<UiRect>().Width / Owner.Require<Label>().PreferredWidth, 1, SwollenScale) : SqueezedScale);
        shown = amount;
    }
}

public sealed class MoneyLabelUpdater : BalanceLabel
{
    private readonly PriceFormatter formatter = new();

    protected override bool IsWindfall(double before, double now) => now >= before + 50 && now >= before * 1.1;

    /// <summary>Coins that fly to the label count when they land.</summary>
    public void ConstructWithInjection(IBank bank, IEffectsManager effects, IGameLoading gameLoading) => Follow(
        gameLoading,
        () => bank.CoinsAmountStream.Select(_ => Unit.Default).Merge(effects.CoinsLandingStream).Select(_ => Math.Max(0, bank.Coins - effects.CoinsInTheAir)),
        formatter.FormatBankStatement);
}

public sealed class StarsLabelUpdater : BalanceLabel
{
    protected override bool IsWindfall(double before, double now) => now > before;

    public void ConstructWithInjection(IBank bank, IGameLoading gameLoading) =>
        Follow(gameLoading, () => bank.StarsAmountStream.Select(_ => bank.Stars), stars => stars.ToString(CultureInfo.CurrentCulture));
}
