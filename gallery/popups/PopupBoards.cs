/*
 * Shows popups in chosen conditions, without a running game. A board names a view model and its
 * view's Build and leaves the rest to Open, which gets the model from a Cast, builds the view,
 * joins the two, lets the board prepare the model and then opens it. Boards that need a certain
 * state make their own Cast, change it and pass that same one on. Helpers such as Here, Settings,
 * Blender, Call and In set up what several boards share; Here and Settings go through the static
 * ConfigData, which has to be set before the popup is built.
 */
using System.Net;
using System.Text.Json;
using Sizzlecrest.Account.Popups;
using Sizzlecrest.Account.Settings;
using Sizzlecrest.Collection.Restoration;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Cloud;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Economy.Piniata;
using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Events.Orders;
using Sizzlecrest.Events.Phone;
using Sizzlecrest.Events.Rewards;
using Sizzlecrest.Events.Whatscooking;
using Sizzlecrest.Gallery.Progress;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Countries.Popups;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Idle.Kitchenups.Cells;
using Sizzlecrest.Idle.Sleep;
using Sizzlecrest.Localization;
using Sizzlecrest.Progress.Missions;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Sharing;

namespace Sizzlecrest.Gallery.Popups;

/// <summary>Every popup, open.</summary>
internal static class PopupBoards
{
    /// <summary>
    /// MissionBoards makes the cast, so that a mission of the given type is already there when Open
    /// asks it for the popup.
    /// </summary>
    [Gallery("Popups/Mission")]
    private static SceneObject Mission() => Open<MissionPopupViewModel>(MissionPopupView.Build, cast: MissionBoards.Play<TapMission>());

    [Gallery("Popups/Mission", "investment")]
    private static SceneObject InvestmentMission() => Open<MissionPopupViewModel>(MissionPopupView.Build, cast: MissionBoards.Play<BuyInvestmentsMission>());

    [Gallery("Popups/Mission", "restoration")]
    private static SceneObject RestoreMission() => Open<MissionPopupViewModel>(MissionPopupView.Build, cast: MissionBoards.Play<RestoreMission>());

    [Gallery("Popups/MissionCompleted")]
    private static SceneObject MissionCompleted() => Open<MissionCompletedPopupViewModel>(MissionCompletedPopupView.Build, cast: MissionBoards.Complete());

    [Gallery("Popups/Restore")]
    private static SceneObject Restore() => Open<RestoreWithCheferyLevelPopupViewModel>(RestoreWithCheferyLevelPopupView.Build);

    [Gallery("Popups/Restore", "stars")]
    private static SceneObject RestoreWithStars() => Open<RestoreWithStarsPopupViewModel>(RestoreWithStarsPopupView.Build);

    [Gallery("Popups/YouHaveRestored")]
    private static SceneObject YouHaveRestored()
    {
        var cast = new Cast();
        // Restores before the popup is fetched from the same cast, so the popup meets the state
        // after a fresh start. The hasStartedOver flag given to OpenPopup has to agree with
        // startOver here.
        cast.Get<IRestorationManager>().Restore(startOver: true);
        return Open<YouHaveRestoredPopupViewModel>(YouHaveRestoredPopupView.Build, popup => popup.OpenPopup(hasStartedOver: true), cast);
    }

    [Gallery("Popups/SharedPicture")]
    private static SceneObject SharedPicture(Stage stage) => Shared(stage, "/home/you/Pictures/Sizzlecrest 2026-12-24 08.15.00.png");

    [Gallery("Popups/SharedPicture", "not saved")]
    private static SceneObject LostPicture(Stage stage) => Shared(stage, null);

    /// <summary>
    /// Puts the backdrop picture in a photo frame and hands it to the popup with the path of its
    /// file; null stands for a picture that wasn't saved. The framing happens in the prepare step,
    /// so the photo is composed after the view has been built.
    /// </summary>
    private static SceneObject Shared(Stage stage, string? file)
    {
        var restaurant = new Photo(stage.Assets.Picture("UI/Logo/backdrop").ToBitmap(1280));
        return Open<SharedPicturePopupViewModel>(SharedPicturePopupView.Build, popup =>
            popup.OpenPopup(new(restaurant.Framed(stage.Assets.Picture("UI/photo_frame"), new(74, 126, 652, 1000)), file)));
    }

    [Gallery("Popups/YouNeedCoins")]
    private static SceneObject YouNeedCoins() => Open<YouNeedCoinsPopupViewModel>(YouNeedCoinsPopupView.Build, popup =>
        popup.PrepareFor(new TransactionItemData(new InGamePrice("", Currency.coins, 123456789), "", "", TransactionSource.Menu)));

    [Gallery("Popups/NotEnoughStars")]
    private static SceneObject NotEnoughStars()
    {
        var cast = new Cast();
        // Registers the store section as something that can be focused, before the popup is
        // fetched; NoStore opens the same popup without this step. The section's number is cast
        // from the same enum value, so the two stay in step.
        cast.Get<FocusingCenter>().RegisterMenuItem(new(FocusableElementType.Section, FocusableMenuSection.Store, (int)FocusableMenuSection.Store));
        return Open<NotEnoughStarsPopupViewModel>(NotEnoughStarsPopupView.Build, cast: cast);
    }

    [Gallery("Popups/NotEnoughStars", "no store")]
    private static SceneObject NoStore() => Open<NotEnoughStarsPopupViewModel>(NotEnoughStarsPopupView.Build);

    [Gallery("Popups/InAppPurchaseFailed")]
    private static SceneObject InAppPurchaseFailed() => Open<InAppPurchaseFailedPopupViewModel>(InAppPurchaseFailedPopupView.Build);

    [Gallery("Popups/PurchaseInProgress")]
    private static SceneObject PurchaseInProgress() => Open<PurchaseInProgressPopupViewModel>(PurchaseInProgressPopupView.Build);

    [Gallery("Popups/AdUnavailable", "back")]
    private static SceneObject AdUnavailable() => Open<AdUnavailablePopupViewModel>(AdUnavailablePopupView.Build, popup => popup.SetButtonTextToBack());

    [Gallery("Popups/AdUnavailable", "coins")]
    private static SceneObject AdUnavailableWithCoins() =>
        Open<AdUnavailablePopupViewModel>(AdUnavailablePopupView.Build, popup => popup.SetButtonTextToCoinsCollected(123456789));

    /// <summary>
    /// Besides picture and text, the flag before the callback tells the two boards of this popup
    /// apart: true for the advert, false for the ninja. The callback does nothing, since no reward
    /// is paid out here.
    /// </summary>
    [Gallery("Popups/DoubledReward", "advert")]
    private static SceneObject DoubledReward(Stage stage) => Open<DoubledRewardPopupViewModel>(DoubledRewardPopupView.Build, popup => popup.OpenPopup(
        stage.Assets.Picture("ModifiersIcons/offline_investment_bag"), InlineButtonRewardDescription.GetDescriptionForOfflineIncome(123456789), true, () => { }));

    [Gallery("Popups/DoubledReward", "ninja")]
    private static SceneObject DoubledByNinja(Stage stage) => Open<DoubledRewardPopupViewModel>(DoubledRewardPopupView.Build, popup => popup.OpenPopup(
        stage.Assets.Picture("ModifiersIcons/icon_star"), InlineButtonRewardDescription.GetInlineTagForModifier(ModifierType.StarsReward, 4), false, () => { }));

    [Gallery("Popups/Offline")]
    private static SceneObject Offline() => Open<OfflinePopupViewModel>(OfflinePopupView.Build, popup =>
        popup.PrepareFor(new TransactionItemData(new InGamePrice("", Currency.real, 1), "", "", TransactionSource.Menu)));

    [Gallery("Popups/AccountConnectionInfo")]
    private static SceneObject AccountInfo() => Open<AccountConnectionInfoPopupViewModel>(AccountConnectionInfoPopupView.Build, popup => popup.OpenPopup(new(
        ScriptLocalization.POPUP_AUTHENTICATION.REGISTRATION_COMPLETE,
        AccountTexts.SignedUp,
        ScriptLocalization.GENERAL.OKAY)));

    [Gallery("Popups/AccountConnectionTwoOptions")]
    private static SceneObject AccountQuestion() => Open<AccountConnectionTwoOptionsPopupViewModel>(AccountConnectionTwoOptionsPopupView.Build, popup => popup.OpenPopup(
        new(
            ScriptLocalization.POPUP_AUTHENTICATION.LOG_IN,
            ScriptLocalization.POPUP_AUTHENTICATION_INFO.LOGIN_REMINDER,
            ScriptLocalization.POPUP_AUTHENTICATION.LOG_IN_AND_ERASE,
            ScriptLocalization.GENERAL.BACK,
            IsActionDestructive: true),
        null));

    /// <summary>
    /// ThisRestaurant adds a second line about the restaurant here, so the popup is seen with a
    /// text of more than one line. WhichToKeep differs in the question and in the first answer.
    /// </summary>
    [Gallery("Popups/AccountConnectionTwoOptions", "two restaurants")]
    private static SceneObject TwoRestaurants() => Open<AccountConnectionTwoOptionsPopupViewModel>(AccountConnectionTwoOptionsPopupView.Build, popup => popup.OpenPopup(
        new(
            ScriptLocalization.POPUP_AUTHENTICATION.ACCOUNT_OPTIONS,
            $"{ScriptLocalization.POPUP_AUTHENTICATION_INFO.TWO_RESTAURANTS}\n{AccountTexts.ThisRestaurant(Country.usa, 47)}",
            ScriptLocalization.POPUP_AUTHENTICATION.TAKE_FROM_ACCOUNT,
            ScriptLocalization.POPUP_AUTHENTICATION.KEEP_DEVICE,
            IsActionDestructive: true),
        null));

    [Gallery("Popups/AccountConnectionTwoOptions", "which to keep")]
    private static SceneObject WhichToKeep() => Open<AccountConnectionTwoOptionsPopupViewModel>(AccountConnectionTwoOptionsPopupView.Build, popup => popup.OpenPopup(
        new(
            ScriptLocalization.POPUP_AUTHENTICATION.ACCOUNT_OPTIONS,
            $"{ScriptLocalization.POPUP_AUTHENTICATION_INFO.WHICH_TO_KEEP}\n{AccountTexts.ThisRestaurant(Country.usa, 47)}",
            ScriptLocalization.POPUP_AUTHENTICATION.KEEP_ACCOUNT,
            ScriptLocalization.POPUP_AUTHENTICATION.KEEP_DEVICE,
            IsActionDestructive: true),
        null));

    [Gallery("Popups/AccountOptions")]
    private static SceneObject AccountOptions() => Open<AccountOptionsPopupViewModel>(AccountOptionsPopupView.Build);

    /// <summary>
    /// Runs the plain board's method again under other settings, so the two boards differ by
    /// configuration alone. The method itself is passed, not its result, since it has to run inside
    /// Here.
    /// </summary>
    [Gallery("Popups/AccountOptions", "lasts on this computer")]
    private static SceneObject AccountOptionsHere() => Here(AccountOptions);

    [Gallery("Popups/LogIn", "lasts on this computer")]
    private static SceneObject LogInHere() => Here(LogIn);

    [Gallery("Popups/SignUp", "lasts on this computer")]
    private static SceneObject SignUpHere() => Here(SignUp);

    [Gallery("Popups/ResetPassword", "lasts on this computer")]
    private static SceneObject ResetPasswordHere() => Here(ResetPassword);

    [Gallery("Popups/AccountConnectionInfo", "lasts on this computer")]
    private static SceneObject AccountInfoHere() => Here(AccountInfo);

    /// <summary>
    /// LetterSent is read inside the prepare lambda, which Open calls before it returns and so
    /// before Here puts the settings back.
    /// </summary>
    [Gallery("Popups/AccountConnectionInfo", "a letter in a folder")]
    private static SceneObject LetterHere() => Here(() => Open<AccountConnectionInfoPopupViewModel>(AccountConnectionInfoPopupView.Build, popup => popup.OpenPopup(new(
        ScriptLocalization.POPUP_AUTHENTICATION.RESET_PASSWORD, AccountTexts.LetterSent, ScriptLocalization.GENERAL.BACK))));

    /// <summary>With a backend of the game's own.</summary>
    private static SceneObject Here(Func<SceneObject> board)
    {
        // Sets an outbox for the time in which the board is built. Whatever the board reads from
        // ConfigData during that call sees it; anything that runs after board() has returned sees
        // the defaults again.
        ConfigData.Use(GameSettings.Default with { Outbox = @"C:\Users\Maximiliane\AppData\Local\Sizzlecrest\server\outbox" });
        try
        {
            return board();
        }
        finally
        {
            // Stands in finally, so a board that throws doesn't leave the outbox set for the
            // boards after it. This goes back to GameSettings.Default, not to whatever was in use
            // before Here was called.
            ConfigData.Use(GameSettings.Default);
        }
    }

    [Gallery("Popups/AccountAtWork")]
    private static SceneObject AccountAtWork() => Open<AccountAtWorkPopupViewModel>(AccountAtWorkPopupView.Build);

    [Gallery("Popups/LogIn")]
    private static SceneObject LogIn() => Open<LogInPopupViewModel>(LogInPopupView.Build);

    [Gallery("Popups/LogIn", "refused at length")]
    private static SceneObject RefusedLogIn()
    {
        // Twenty times 34 characters make a text of 680 after the first line, and the first line
        // holds a size tag, so the popup is tried with both length and markup.
        var reason = "<size=200>Too many attempts.</size>\n" + string.Concat(Enumerable.Repeat("Please wait a quarter of an hour. ", 20));
        // The body is JSON with error and reason, the property names being taken from the
        // anonymous type, so renaming the local variable reason would rename the field too. The
        // exception's first argument stays empty; the text travels in the body.
        var guest = new Guest(refusal: new RequestException("", HttpStatusCode.TooManyRequests, JsonSerializer.Serialize(new { error = true, reason })));
        var cast = new Cast(bind => bind.Instance<IAccountAuthenticationImpl>(guest));
        return Open<LogInPopupViewModel>(LogInPopupView.Build, cast: cast).Then(() =>
        {
            // Asks the same cast as Open, and so relies on Get giving back the model on screen,
            // not a new one.
            var popup = cast.Get<LogInPopupViewModel>();
            popup.EmailUpdated("anna@example.com");
            popup.CreateViewModelForAcceptButton().OnTap();
        });
    }

    [Gallery("Popups/SignUp")]
    private static SceneObject SignUp() => Open<SignUpPopupViewModel>(SignUpPopupView.Build);

    [Gallery("Popups/ResetPassword")]
    private static SceneObject ResetPassword() => Open<ResetPasswordPopupViewModel>(ResetPasswordPopupView.Build);

    /// <summary>
    /// With a Guest as argument this goes to the overload below, not to itself.
    /// </summary>
    [Gallery("Popups/Settings")]
    private static SceneObject Settings() => Settings(new Guest());

    [Gallery("Popups/Settings", "logged in")]
    private static SceneObject SettingsWithAccount() => Settings(new Guest("anna.with.a.long.name@example.com"));

    [Gallery("Popups/Settings", "two social networks")]
    private static SceneObject SettingsWithNetworks() => Settings(new Guest(), new("Ladle", "UI/Icons/chop", new("https://example.com/a")), new("Tablecloth", "UI/Settings/credits", new("https://example.com/b")));

    /// <summary>
    /// Binds the guest as the account service and makes the given networks the whole list; without
    /// any, params yields an empty array, not null. ConfigData is set first, since the cast and the
    /// popup are made in the line after it.
    /// </summary>
    private static SceneObject Settings(Guest guest, params SocialService[] networks)
    {
        ConfigData.Use(GameSettings.Default with { SocialServices = networks });
        return Open<SettingsPopupViewModel>(SettingsPopupView.Build, cast: new Cast(bind => bind.Instance<IAccountAuthenticationImpl>(guest)));
    }

    [Gallery("Popups/ResetCountry")]
    private static SceneObject ResetCountry() => Open<ResetCountryPopupViewModel>(ResetCountryPopupView.Build);

    [Gallery("Popups/CoffeeTime")]
    private static SceneObject CoffeeTime() => Open<CoffeeTimePopupViewModel>(CoffeeTimePopupView.Build, popup => popup.OpenPopup(15, () => { }));

    [Gallery("Popups/Blender", "nothing bought")]
    private static SceneObject NoBlender() => Blender(0);

    [Gallery("Popups/Blender")]
    private static SceneObject BlenderOn() => Blender(2);

    /// <summary>
    /// Buys the blender as often as levels says, in the cast that the popup comes from: 0 skips the
    /// loop and leaves nothing bought, 2 activates it twice. A turn of the loop needs
    /// LevelableBlender to be there.
    /// </summary>
    private static SceneObject Blender(int levels)
    {
        var cast = new Cast();
        for (var level = 0; level < levels; level++)
            cast.Get<IKitchenUpsManager>().LevelableBlender!.ActivateKitchenUp();
        return Open<BlenderPopupViewModel>(BlenderPopupView.Build, cast: cast);
    }

    [Gallery("Popups/ExtendedIncome")]
    private static SceneObject ExtendedIncome() => Open<ExtendedInvestmentIncomeBonusPopupViewModel>(ExtendedInvestmentIncomeBonusPopupView.Build);

    [Gallery("Popups/ExtendedIncome", "later")]
    private static SceneObject WaitingIncome() =>
        Open<ExtendedInvestmentIncomeBonusPopupViewModel>(ExtendedInvestmentIncomeBonusPopupView.Build, popup => popup.OpenPopup(waits: true));

    [Gallery("Popups/ConstantInvestment")]
    private static SceneObject ConstantInvestment() => Open<ConstantOfflineInvestmentPopupViewModel>(ConstantOfflineInvestmentPopupView.Build);

    [Gallery("Popups/CheferyMaxed")]
    private static SceneObject CheferyMaxed() => Open<CheferyMaxedPopupViewModel>(CheferyMaxedPopupView.Build);

    [Gallery("Popups/OfflineIncome")]
    private static SceneObject OfflineIncome() => Offered(1_250_000);

    /// <summary>
    /// As hands over the built object so that the callback can search it for the view and switch on
    /// the accept button. The amount, 9.9999e47, is well within the range of a double but tries how
    /// the popup writes huge numbers.
    /// </summary>
    [Gallery("Popups/OfflineIncome", "long, with advert")]
    private static SceneObject OfflineIncomeLong() =>
        Offered(999.99e45).As(out var popup).Then(() => popup.Require<OfflineInvestmentCollectPopupView>().AcceptButton.Owner.SetActive(true));

    [Gallery("Popups/SleepMode")]
    private static SceneObject SleepMode() => Open<SleepModePopupViewModel>(SleepModePopupView.Build);

    [Gallery("Popups/Piniata", "can be hit")]
    private static SceneObject Piniata() => Open<PiniataPopupViewModel>(PiniataPopupView.Build, popup =>
        popup.PrepareFor(new TransactionItemData(new SimplifiedPrice("", Currency.real), "Pot of Stars", "UI/Icons/star", TransactionSource.Menu)));

    [Gallery("Popups/SpecialOrder")]
    private static SceneObject SpecialOrder()
    {
        // The orders are asked of the same cast that Open uses, and index 4 is the fifth order in
        // the USA, so there have to be at least five.
        var cast = new Cast();
        return Open<CollectSpecialOrderRewardPopupViewModel>(
            CollectSpecialOrderRewardPopupView.Build, popup => popup.OpenPopup(42_240, cast.Get<SpecialOrders>().In(Country.usa)[4]), cast);
    }

    [Gallery("Popups/PhoneCall", "Italy")]
    private static SceneObject CallInItaly() => Call(Country.italy, 5, RewardRows.BoilingCoins(180));

    [Gallery("Popups/PhoneCall", "USA")]
    private static SceneObject CallInTheUsa() => Call(Country.usa, 8, RewardRows.CutValue(50, MultiplicationSource.Phone));

    [Gallery("Popups/PhoneCall", "China")]
    private static SceneObject CallInChina() => Call(Country.china, 8, RewardRows.Stars(1));

    /// <summary>
    /// Opens the phone popup for one caller and one reward. The modifier has to come from the cast
    /// that also supplies the popup, and that cast starts in the caller's country, so the two
    /// agree. The number must be one that PhoneBook knows for the country, such as 5 for Italy.
    /// </summary>
    private static SceneObject Call(Country country, int caller, ModifierSaveLoadData reward)
    {
        var cast = In(country);
        return Open<PhoneCallPopupViewModel>(PhoneCallPopupView.Build, popup => popup.OpenPopup(
            ScriptLocalization.PHONE_VIDEO.TITLE, PhoneBook.CallOf(country, caller), cast.Get<IModifiersFactory>().CreateModifier(reward)!, ScriptLocalization.GENERAL.WATCH), cast);
    }

    [Gallery("Popups/PhoneCallReward", "Italy")]
    private static SceneObject CallRewardInItaly() => CallReward(Country.italy, RewardRows.BoilingCoins(180));

    [Gallery("Popups/PhoneCallReward", "USA")]
    private static SceneObject CallRewardInTheUsa() => CallReward(Country.usa, RewardRows.CutValue(50, MultiplicationSource.Phone));

    [Gallery("Popups/PhoneCallReward", "China")]
    private static SceneObject CallRewardInChina() => CallReward(Country.china, RewardRows.Stars(2));

    /// <summary>
    /// Shows the reward alone, without caller or texts, made in a cast of the same country.
    /// </summary>
    private static SceneObject CallReward(Country country, ModifierSaveLoadData reward)
    {
        var cast = In(country);
        return Open<PhoneCallRewardPopupViewModel>(
            PhoneCallRewardPopupView.Build, popup => popup.OpenPopup(cast.Get<IModifiersFactory>().CreateModifier(reward)!), cast);
    }

    /// <summary>
    /// The country travels as the enum member's name, so Country.usa becomes the text usa; the
    /// lower-case spelling of the enum is thus part of the data.
    /// </summary>
    private static Cast In(Country country) => new(bind => bind.Instance(new TravelData { start_country = country.ToString() }));

    [Gallery("Popups/VideoRewardSkip")]
    private static SceneObject VideoRewardSkip(Stage stage) => Open<VideoRewardSkipPopupViewModel>(VideoRewardSkipPopupView.Build, popup =>
        popup.OpenPopup(stage.Assets.Picture("ModifiersIcons/icon_lose_coins"), "Lost coins", () => { }));

    [Gallery("Popups/Travel")]
    private static SceneObject Travel() => Open<TravelPopupViewModel>(TravelPopupView.Build);

    /// <summary>
    /// The travel data is bound while the cast is made, so unlock_at is in place before Open asks
    /// for the popup.
    /// </summary>
    [Gallery("Popups/TravelLocked")]
    private static SceneObject TravelLocked() => Open<TravelLockedPopupViewModel>(
        TravelLockedPopupView.Build, cast: new Cast(bind => bind.Instance(new TravelData { unlock_at = 30 })));

    [Gallery("Popups/TravelUnlocked")]
    private static SceneObject TravelUnlocked() => Open<TravelUnlockedPopupViewModel>(TravelUnlockedPopupView.Build);

    [Gallery("Popups/RestaurantView")]
    private static SceneObject RestaurantView() => Open<RestaurantViewPopupViewModel>(RestaurantViewPopupView.Build);

    private static SceneObject Offered(double amount) =>
        Open<OfflineInvestmentCollectPopupViewModel>(OfflineInvestmentCollectPopupView.Build, popup => popup.SetAmount(amount));

    /// <summary>
    /// Opens a popup for the boards here and in the neighbouring classes. T has to match the view:
    /// build must return an object that carries a BasePopupView of that same T. A caller that wants
    /// to reach the model or the managers later passes its own cast; otherwise a new one is made
    /// and isn't handed out. The result is the built object, to which a caller can add a further
    /// Then.
    /// </summary>
    public static SceneObject Open<T>(Func<SceneObject> build, Action<T>? prepare = null, Cast? cast = null) where T : BasePopupViewModel
    {
        var popup = (cast ?? new Cast()).Get<T>();
        var made = build();
        // The view gets its model before prepare runs, so what prepare changes reaches a model
        // that is already bound.
        made.Require<BasePopupView<T>>().SetViewModel(popup);
        prepare?.Invoke(popup);
        // Since T is known only as a BasePopupViewModel, this is the OpenPopup without arguments
        // from the base type. It follows even where prepare has already called an overload with
        // arguments.
        return made.Then(popup.OpenPopup);
    }
}
