/*
 * Counts down one second in fixed steps, then takes from the bank what has gathered since the last
 * reading and writes it on the owner's label. ConstructWithInjection must run before the first
 * counted step, which needs both the bank and the clock. Each reading also resets the bank's sum,
 * so a second reader of it would take income away from this label.
 */
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Text;

namespace Sizzlecrest.Idle.Hud;

/// <summary>Shows once a second what has come in since the last time, from wherever.</summary>
public sealed class MoneyPerSecLabelUpdater : SubscribingComponent
{
    private readonly PriceFormatter formatter = new();
    private Bank? bank;
    private ITimeManager timeManager = null!;
    private double timer = 1;
    private bool isUpdateAllowed;

    public HudTongue? Tongue { get; set; }

    public void ConstructWithInjection(Bank bank, ITimeManager timeManager, IGameLoading gameLoading)
    {
        this.bank = bank;
        this.timeManager = timeManager;
        gameLoading.DataLoadingFinishedStream.Take(1).Subscribe(_ => isUpdateAllowed = true).AddToDisposeBag(disposeBag);
    }

    public void SetTextColor(Color color) => Owner.Require<Label>().Color = color;

    protected override void OnEnable()
    {
        base.OnEnable();
        // What came in while nobody saw the label didn't come within one second.
        bank?.GetAccumulatedMoneysAndReset();
        timer = 1;
    }

    protected override void OnFixedStep()
    {
        base.OnFixedStep();
        if (!isUpdateAllowed)
            return;
        // Steps before loading has finished don't count, so the first second starts afterwards.
        timer -= timeManager.FixedDeltaTime;
        // Fractions such as 0.02 don't add up to exactly 1; rounded, a rest like 0.0000001 counts
        // as zero and costs no extra step.
        if (Math.Round(timer, 2) > 0)
            return;
        timer = 1;
        var income = bank!.GetAccumulatedMoneysAndReset();
        Owner.Require<Label>().Text = $"{formatter.FormatHudIncome(income)} / {ScriptLocalization.GENERAL.SECONDS_ABBREVIATION_3_LETTERS}";
        if (Tongue is { } tongue)
            tongue.Number = (float)income;
    }
}
