using System.Reactive;
using System.Reactive.Linq;
using Sizzlecrest.Collection.Customization;
using Sizzlecrest.Collection.Decorations;
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Engine;
using Sizzlecrest.Events.Whatscooking;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Localization;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Commentary;

/// <summary>
/// What the chef says, and to what: a line of <see cref="Initialize"/> for each kind of remark. The last one said wins.
/// </summary>
public sealed class CharacterCommentary(
    CommentaryPopupViewModel popup,
    IdleDetector idleDetector,
    IPopupsManager popupsManager,
    IGuiController guiController,
    IModifiersManager modifiersManager,
    IInvestmentsManager investmentsManager,
    ITravelAgency travelAgency,
    IRestorationsCount restorations,
    IChef chef,
    ICKGManager ckgManager,
    IDecorationManager decorationManager,
    ICustomizationScreen customization,
    Occupancy restaurant,
    IWhatsCookingManager whatsCookingManager,
    ITutorialProgress tutorialProgress) : IDisposable
{
    /// <summary>After a popup has closed, the player looks up first.</summary>
    private static readonly TimeSpan Breath = TimeSpan.FromSeconds(.2);

    private readonly DisposeBag disposeBag = new();
    private readonly Dictionary<string, int> lastLines = [];
    private bool isTalking;

    /// <summary>A countdown or a ticket hangs where his bubble would be.</summary>
    private bool IsPlaceTaken => restaurant.Has(Occupant.Chops | Occupant.Ticket | Occupant.Order);

    /// <summary>As soon as no popup covers the chef.</summary>
    private IObservable<Unit> WhenHeIsSeen => popupsManager.ActivePopupsStackPopulatedStream
        .Where(isPopulated => !isPopulated)
        .Delay(Breath, Stage.Current.Scheduler)
        .Where(_ => !popupsManager.IsPopupsStackPopulated)
        .Select(_ => Unit.Default);

    private IObservable<Unit> AtOnceOrWhenHeIsSeen => popupsManager.IsPopupsStackPopulated ? WhenHeIsSeen : AtOnce;

    private IObservable<Unit> AfterThePots => whatsCookingManager.WhatCookingFinishStream;

    private static IObservable<Unit> AtOnce => Observable.Return(Unit.Default);

    public void Initialize()
    {
        popup.PopupActiveStream.Subscribe(isActive => isTalking = isActive).AddToDisposeBag(disposeBag);

        restaurant.Watch(Occupant.Chops | Occupant.Ticket | Occupant.Order)
            .Where(isTaken => isTaken && isTalking).Subscribe(_ => popup.SetActive(false)).AddToDisposeBag(disposeBag);

        var investments = investmentsManager.InvestmentsDataSource;
        Comment(investments.OnlinePurchaseStream.Where(id => investments.GetOnlineInvestmentsCount(id) == 1),
            () => WhenHeIsSeen, id => About(investments.GetInvestmentTag(id)));
        Comment(chef.TapOnChefStream.Where(chopsPerSecond => chopsPerSecond <= 0 && !isTalking && !IsPlaceTaken), () => AtOnce, _ => Any("TAPPING", 8));

        // Taken off before he could say anything, a hat is no subject any more.
        Comment(ckgManager.CkgObjectActivationStream.Merge(ckgManager.CkgObjectDeactivationStream),
            () => WhenHeIsSeen, thing => ckgManager.FindCkgById(thing.Id) is { IsDisplayed: true } worn ? About(worn.NameTag) : "");
        Comment(ckgManager.CkgObjectClaimStream.OfType<Recipe>(), () => WhenHeIsSeen, recipe => About(recipe.NameTag));

        Comment(decorationManager.DecorationEnableStream.Merge(decorationManager.ChangeRegionStream),
            () => WhenHeIsSeen, id => decorationManager.FindDecorationById(id) is { } shown && decorationManager.IsDecorationActive(id) ? About(shown.NameTag) : "");

        if (guiController.CustomizationCanvasViewModel is { } mirror)
            Comment(customization.HideCustomizationStream.Where(result => result == CustomizationExitResult.Apply), () => mirror.VisibleStream.Select(_ => Unit.Default), _ => Any("CHARACTER_CHANGE", 7));

        CommentReward(IsNegativeBankStatement, "MONEY_LOSS", 7);
        CommentReward(IsLotOfCurrency, "GOOD_MODIFIER_GAIN", 15);
        CommentReward(gain => gain is { Duration: 0, ModifierType: ModifierType.InvestmentLoss }, "BEST_INVESTMENT_LOSS", 7);
        CommentReward(IsIncomeLost, "INVESTMENTS_INCOME_LOSS", 9);

        Comment(restorations.RestorationStream, () => WhenHeIsSeen, _ => Any("REINVESTMENT", 7));
        Comment(travelAgency.ArriveInNewCountryStream, () => AtOnce, country => Line($"COMMENTARY/TRAVEL/{country.ToString().ToUpperInvariant()}_", country == Country.china ? 3 : 4));
        Comment(idleDetector.IdleTriggerStream.Where(_ => !IsPlaceTaken), () => AtOnce, _ => Any("IDLE", 12));

        CommentEnd(IsIncomeBoost(isNegative: false), () => Any("GOOD_INVESTMENT_INCOME_MODIFIER_END", 9));
        CommentEnd(IsIncomeBoost(isNegative: true), () => Any("BAD_INVESTMENT_INCOME_MODIFIER_END", 7));
        CommentEnd(ended => ended is { Duration: > 0, ModifierType: ModifierType.PowerBlender }, () => Translations.Get("COMMENTARY/KITCHEN_UPS/POWER_BLENDER"));
    }

    public void Dispose() => disposeBag.ClearDisposables();

    /// <summary>The line of a thing: its name's term behind COMMENTARY.</summary>
    private static string About(string nameTag) => nameTag == "" ? "" : Translations.Get($"COMMENTARY/{nameTag}");

    private static bool IsNegativeBankStatement(Modifier gain) => gain is { Duration: 0, ModifierType: ModifierType.BankStatement, IsNegative: true };

    private static bool IsLotOfCurrency(Modifier gain) =>
        gain is { Duration: 0, ModifierType: ModifierType.BoilingCoins, Value: > 150 } or { Duration: 0, ModifierType: ModifierType.StarsReward, Value: > 1 };

    private static bool IsIncomeLost(Modifier gain) => gain is { Duration: > 0, ModifierType: ModifierType.InvestmentsIncome, ValueWithBonus: 0 };

    private static Func<Modifier, bool> IsIncomeBoost(bool isNegative) =>
        ended => ended is { Duration: > 0, ModifierType: ModifierType.InvestmentsIncome } && ended.IsNegative == isNegative;

    /// <summary>One of the numbered lines of a family.</summary>
    private string Any(string family, int count) => Line($"COMMENTARY/{family}/RANDOM_", count);

    /// <summary>Nobody laughs at the same joke twice in a row.</summary>
    private string Line(string term, int count)
    {
        var hasLast = lastLines.TryGetValue(term, out var last);
        var next = RandomExtension.NextRandom(hasLast ? count - 1 : count) + 1;
        if (hasLast && next >= last)
            next++;
        lastLines[term] = next;
        return Translations.Get(term + next);
    }

    /// <summary>Any other reward takes the word from his mouth.</summary>
    private void CommentReward(Func<Modifier, bool> isMeant, string family, int count) =>
        Comment(modifiersManager.ModifierAddStream, () => AfterThePots, gain => isMeant(gain) ? Any(family, count) : "");

    private void CommentEnd(Func<Modifier, bool> isMeant, Func<string> line) =>
        Comment(modifiersManager.ModifierRemoveStream.Where(isMeant), () => AtOnceOrWhenHeIsSeen, _ => line());

    /// <param name="trigger">What he comments on. Of two things before he can speak, he remembers the later one.</param>
    /// <param name="moment">When he can speak.</param>
    /// <param name="line">What he says then; without a text he keeps silent.</param>
    private void Comment<T>(IObservable<T> trigger, Func<IObservable<Unit>> moment, Func<T, string> line) => trigger
        .Select(value => moment().Take(1).Select(_ => line(value)))
        .Switch()
        // While the player is shown around, somebody else has the word.
        .Where(_ => tutorialProgress.IsTutorialInFreeMode && guiController.CustomizationCanvasViewModel is not { IsActive: true })
        .Subscribe(popup.SetNewModel)
        .AddToDisposeBag(disposeBag);
}
