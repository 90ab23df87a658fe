using Sizzlecrest.Collection.Customization;
using Sizzlecrest.Collection.Decorations;
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Collection.Restoration;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Events.Microwave;
using Sizzlecrest.Events.Whatscooking;
using Sizzlecrest.Fortune;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Progress.Achievements;
using Sizzlecrest.Progress.Missions;
using Sizzlecrest.Progress.Tracking;
using Sizzlecrest.Ui.Sharing;
using static Sizzlecrest.Progress.Tracking.InternalEventType;

namespace Sizzlecrest.Composition;

/// <summary>All that achievements hear of the game: a line for each stream.</summary>
public sealed class EventsConnector : IDisposable
{
    private readonly DisposeBag disposeBag = new();

    public EventsConnector(
        IEventManager events,
        IGameLoading gameLoading,
        ITravelAgency travelAgency,
        ICheferyManager cheferyManager,
        IInvestmentsDataSource investments,
        IModifiersManager modifiersManager,
        IBank bank,
        ITimeManager timeManager,
        IAchievementsDataSource achievements,
        MicrowavePopupViewModel microwavePopup,
        IMissionsManager missionsManager,
        IRestorationManager restorationManager,
        ICKGManager ckgManager,
        IDecorationManager decorationManager,
        IServingPlatterManager servingPlatterManager,
        CofManager cofManager,
        ICustomizationScreen customizationScreen,
        SharedPicturePopupViewModel sharedPicturePopup,
        IWhatsCookingManager whatsCookingManager,
        IChef? chef = null)
    {
        // What is loaded has been counted, except for the balance.
        On(gameLoading.DataLoadingFinishedStream, _ =>
        {
            On(travelAgency.WillChangeCountryStream, _ => events.ReportEventWithType(WillTravelToAnotherCountry));
            On(travelAgency.ArriveInNewCountryStream, _ => events.ReportEventWithType(DidTravelToAnotherCountry));

            On(chef?.ChopStream, _ => events.ReportEventWithType(Tap));
            var fastSince = 0d;
            On(chef?.ChopFastStream.Where(isFast => isFast), _ => fastSince = timeManager.CurrentSessionTime);
            On(chef?.ChopFastStream.Where(isFast => !isFast), _ => events.ReportEventWithType(TapFastEnd, timeManager.CurrentSessionTime - fastSince));
            On(chef?.MoneyFromTapAddedStream, coins => events.ReportEventWithType(ChopCoins, coins));

            On(servingPlatterManager.ClocheOpenedStream, _ => events.ReportEventWithType(ClocheOpen));

            On(cofManager.CofLevelReachedStream, level =>
            {
                events.ReportEventWithType(CookiesOfFortuneLevel, level);
                events.ReportEventWithType(CookiesOfFortunePlay);
            });
            On(cofManager.RoachesKilledStream, count => events.ReportEventWithType(CookiesOfFortuneRoachKill, count));
            On(cofManager.PuzzleUnlockStream, puzzle => events.ReportUnlockPuzzle(puzzle.PuzzleType));

            On(whatsCookingManager.WhatCookingFinishStream, _ => events.ReportEventWithType(WhatsCookingPotOpened));
            On(missionsManager.MissionProgressChangeStream.Where(progress => progress >= 1), _ => events.ReportEventWithType(MissionCompleted));
            On(microwavePopup.FinishedStream, _ => events.ReportEventWithType(MicrowavePlay));
            On(achievements.AchievementMaxedStream, _ => events.ReportEventWithType(AchievementFinished));
            On(ckgManager.CkgObjectClaimStream, thing => events.ReportCkgOwn(thing.Type));
            On(customizationScreen.HideCustomizationStream.Where(result => result == CustomizationExitResult.Apply), _ => events.ReportEventWithType(CharacterCustomizationApplied));
            On(decorationManager.ChangeRegionStream, events.ReportRegionChange);
            On(decorationManager.RestorationItems.RestorationItemUnlockStream.Where(item => item.Placement == DecorationPlacement.Pet), pet => events.ReportEventWithType(RestorationPetUnlock, pet.Id));
            On(restorationManager.RestorationStream, _ => events.ReportEventWithType(Restoration));
            On(sharedPicturePopup.SharedStream, _ => events.ReportEventWithType(ShareRestaurant));

            On(cheferyManager.CheferyLevelChangedStream, level => events.ReportEventWithType(CheferyLevelUpgrade, level));

            On(investments.OnlinePurchaseStream, id => events.ReportInvestment(InvestmentPurchase, id, investments.GetOnlineInvestmentsCount(id)));
            On(investments.OfflinePurchaseStream, id => events.ReportInvestment(InvestmentOfflineLevelUpgrade, id, investments.GetOfflineInvestmentCountReal(id)));
            On(investments.OnlineLossStream, id => events.ReportInvestment(InvestmentLoss, id));

            On(modifiersManager.ModifierAddStream.Where(modifier => modifier is { ModifierType: ModifierType.BankStatement, IsNegative: true }),
                penalty => events.ReportEventWithType(MoneyLoss, penalty.ValueWithBonus));
            On(bank.CoinsAmountStream, _ => events.ReportEventWithType(MoneyStatement, bank.Coins));
        });
    }

    public void Dispose() => disposeBag.ClearDisposables();

    private void On<T>(IObservable<T>? stream, Action<T> report) => stream?.Subscribe(report).AddToDisposeBag(disposeBag);
}
