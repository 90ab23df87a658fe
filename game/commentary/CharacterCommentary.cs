using Sizzlecrest.Collection.Customization;
using Sizzlecrest.Collection.Decorations;
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Events.Whatscooking;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Commentary;

/// <summary>
/// What the chef says, and to what: a line of <see cref="Initialize"/> for each kind of remark. The last one said wins.
/// </summary>
public sealed class CharacterCommentary(
    CommentaryPopupViewModel popup,
    IdleDetector idleDetector,
    IModifiersManager modifiersManager,
    IInvestmentsManager investmentsManager,
    ITravelAgency travelAgency,
    IRestorationsCount restorations,
    IChef chef,
    ICKGManager ckgManager,
    IDecorationManager decorationManager,
    ICustomizationScreen customization,
    Occupancy restaurant,
    IWhatsCookingManager whatsCookingManager) : IDisposable
{
    /// <summary>What he has to say about something can wait until he is seen, and until nothing hangs where his bubble would be.</summary>
    private const Occupant GoesFirst = Occupant.Popup | Occupant.Card | Occupant.Pots | Occupant.Sky | Occupant.Chops | Occupant.Ticket | Occupant.Order | Occupant.Elsewhere;

    private readonly DisposeBag disposeBag = new();
    private readonly Dictionary<string, int> lastLines = [];

    /// <summary>Nobody misses a joke. A boost of the income leaves no room for it either: its seconds are to be read.</summary>
    private bool CanJoke => !popup.IsActive && !restaurant.Has(Occupant.Undisturbed | Occupant.Ticket | Occupant.Order | Occupant.Income);

    public void Initialize()
    {
        var investments = investmentsManager.InvestmentsDataSource;
        Comment(investments.OnlinePurchaseStream.Where(id => investments.GetOnlineInvestmentsCount(id) == 1), id => About(investments.GetInvestmentTag(id)));

        // Taken off before he could say anything, a hat is no subject any more.
        Comment(ckgManager.CkgObjectActivationStream.Merge(ckgManager.CkgObjectDeactivationStream),
            thing => ckgManager.FindCkgById(thing.Id) is { IsDisplayed: true } worn ? About(worn.NameTag) : "");
        Comment(ckgManager.CkgObjectClaimStream.OfType<Recipe>(), recipe => About(recipe.NameTag));

        Comment(decorationManager.DecorationEnableStream.Merge(decorationManager.ChangeRegionStream),
            id => decorationManager.FindDecorationById(id) is { } shown && decorationManager.IsDecorationActive(id) ? About(shown.NameTag) : "");

        Comment(customization.HideCustomizationStream.Where(result => result == CustomizationExitResult.Apply), _ => Any("CHARACTER_CHANGE"), after: Occupant.Mirror);

        var pots = whatsCookingManager.RewardPaidStream;
        Comment(pots.Where(IsNegativeBankStatement), _ => Any("MONEY_LOSS"));
        Comment(pots.Where(IsLotOfCurrency), _ => Any("GOOD_MODIFIER_GAIN"));
        Comment(pots.Where(gain => gain is { Duration: 0, ModifierType: ModifierType.InvestmentLoss }), _ => Any("BEST_INVESTMENT_LOSS"));
        Comment(pots.Where(IsIncomeLost), _ => Any("INVESTMENTS_INCOME_LOSS"));

        Comment(restorations.RestorationStream, _ => Any("REINVESTMENT"));
        Comment(travelAgency.ArriveInNewCountryStream, country => Line($"COMMENTARY/TRAVEL/{country.ToString().ToUpperInvariant()}_"));

        Comment(chef.TapOnChefStream.Where(chopsPerSecond => chopsPerSecond <= 0 && CanJoke), _ => Any("TAPPING"));
        Comment(idleDetector.IdleTriggerStream.Where(_ => CanJoke), _ => Any("IDLE"));

        // A boost that is prolonged goes as well: a longer one takes its place.
        var ends = modifiersManager.ModifierRemoveStream.Where(ended => ended.Duration > 0);
        var incomeEnds = ends.Where(ended => ended.ModifierType == ModifierType.InvestmentsIncome);
        Comment(incomeEnds.Where(ended => !ended.IsNegative), _ => Any("GOOD_INVESTMENT_INCOME_MODIFIER_END"), after: Occupant.Income);
        Comment(incomeEnds.Where(ended => ended.IsNegative), _ => Any("BAD_INVESTMENT_INCOME_MODIFIER_END"), after: Occupant.Income);
        Comment(ends.Where(ended => ended.ModifierType == ModifierType.PowerBlender), _ => ScriptLocalization.COMMENTARY_KITCHEN_UPS.POWER_BLENDER);
    }

    public void Dispose() => disposeBag.ClearDisposables();

    /// <summary>The line of a thing: its name's term behind COMMENTARY.</summary>
    private static string About(string nameTag) => nameTag == "" ? "" : Translations.Get($"COMMENTARY/{nameTag}");

    private static bool IsNegativeBankStatement(Modifier gain) => gain is { Duration: 0, ModifierType: ModifierType.BankStatement, IsNegative: true };

    private static bool IsLotOfCurrency(Modifier gain) =>
        gain is { Duration: 0, ModifierType: ModifierType.BoilingCoins, Value: >= 150 } or { Duration: 0, ModifierType: ModifierType.StarsReward, Value: > 1 };

    private static bool IsIncomeLost(Modifier gain) => gain is { Duration: > 0, ModifierType: ModifierType.InvestmentsIncome, ValueWithBonus: 0 };

    /// <summary>One of the numbered lines of a family.</summary>
    private string Any(string family) => Line($"COMMENTARY/{family}/RANDOM_");

    /// <summary>Nobody laughs at the same joke twice in a row.</summary>
    private string Line(string term)
    {
        var count = Enumerable.Range(1, int.MaxValue).TakeWhile(number => Translations.Find(term + number) is not null).Count();
        var hasLast = lastLines.TryGetValue(term, out var last);
        var next = RandomExtension.NextRandom(hasLast ? count - 1 : count) + 1;
        if (hasLast && next >= last)
            next++;
        lastLines[term] = next;
        return Translations.Get(term + next);
    }

    /// <param name="trigger">What he comments on. Of two things before he can speak, he remembers the later one.</param>
    /// <param name="line">What he says then; without a text he keeps silent.</param>
    /// <param name="after">What else has to be over.</param>
    private void Comment<T>(IObservable<T> trigger, Func<T, string> line, Occupant after = Occupant.Nobody) => trigger
        .Select(value => restaurant.WhenFree(GoesFirst | after).Select(_ => value))
        .Switch()
        // While the player is shown around, somebody else has the word, and nobody talks to a mirror.
        .Where(_ => !restaurant.Has(Occupant.Guide | Occupant.Mirror))
        .Subscribe(value => popup.SetNewModel(line(value)))
        .AddToDisposeBag(disposeBag);
}
