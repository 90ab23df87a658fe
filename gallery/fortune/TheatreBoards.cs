/*
 * Shows the cookie theatre and its pieces: the popup at several levels, the curtains, opened
 * cookies, the small chef's moods and two related popups. Play opens the whole popup with game
 * data made on the spot in place of a server's answer. Open and Rejoice show a single view before
 * the theatre's background and start it through timed calls, whose order matters. The related
 * popups are opened through PopupBoards.
 */
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Fortune.Menu;
using Sizzlecrest.Fortune.Protocol;
using Sizzlecrest.Fortune.Rewards;
using Sizzlecrest.Fortune.Round;
using Sizzlecrest.Fortune.Views;
using Sizzlecrest.Gallery.Popups;
using Sizzlecrest.Ui.Audio;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Gallery.Fortune;

/// <summary>The cookie theatre, as far as it plays without a server.</summary>
internal static class TheatreBoards
{
    /// <summary>
    /// Level 0 gives the status possible, so the popup opens as for a game not yet begun.
    /// </summary>
    [Gallery("Fortune/Theatre")]
    private static SceneObject Welcome() => Play(0);

    [Gallery("Fortune/Theatre", "begun before")]
    private static SceneObject BegunBefore() => Play(1);

    [Gallery("Fortune/Theatre", "special level")]
    private static SceneObject SpecialLevel() => Play(5);

    [Gallery("Fortune/Theatre", "last levels")]
    private static SceneObject LastLevels() => Play(96);

    [Gallery("Fortune/Theatre", "closing")]
    private static SceneObject Closing()
    {
        var made = CofCurtainsView.Build();
        var view = made.Require<CofCurtainsView>();
        view.SetViewModel(new(open: true));
        // The view first gets an open view model and after 3 seconds a closed one, so the curtains
        // are seen to move and not just to be shut.
        made.Later(3, () => view.SetViewModel(new(open: false)));
        return OnStage(made);
    }

    [Gallery("Popups/CofUnlocked")]
    private static SceneObject Unlocked() => PopupBoards.Open<CofUnlockedPopupViewModel>(CofUnlockedPopupView.Build);

    /// <summary>
    /// Differs from the offline board only in the flag given to Ask.
    /// </summary>
    [Gallery("Popups/MoveFailed")]
    private static SceneObject Refused() => PopupBoards.Open<MoveFailedPopupViewModel>(MoveFailedPopupView.Build, popup => popup.Ask(isOffline: false));

    [Gallery("Popups/MoveFailed", "offline")]
    private static SceneObject Offline() => PopupBoards.Open<MoveFailedPopupViewModel>(MoveFailedPopupView.Build, popup => popup.Ask(isOffline: true));

    /// <summary>
    /// The whole text goes into the description and the last argument stays empty; only the board
    /// for a while fills it, with 15m.
    /// </summary>
    [Gallery("Fortune/OpenedCookie")]
    private static SceneObject OpenedCookie() => Open(new(Stage.Current.Assets.Picture("ModifiersIcons/icon_boiling_coins2"), false, "900 seconds of income", ""));

    /// <summary>
    /// The one cookie here whose flag is true, as its content is a puzzle.
    /// </summary>
    [Gallery("Fortune/OpenedCookie", "puzzle")]
    private static SceneObject OpenedPuzzle() => Open(new(Stage.Current.Assets.Picture("Countries/symbol_china"), true, "City puzzle: x2 Long Wall", ""));

    [Gallery("Fortune/OpenedCookie", "for a while")]
    private static SceneObject OpenedIncome() => Open(new(Stage.Current.Assets.Picture("ModifiersIcons/icon_investment_income2"), false, "Investments earn x3", "15m"));

    /// <summary>
    /// A roach brings no reward, so both texts are empty and the picture stands alone.
    /// </summary>
    [Gallery("Fortune/OpenedCookie", "roach")]
    private static SceneObject OpenedRoach() => Open(new(Stage.Current.Assets.Picture("Cof/cof_roach"), false, "", ""));

    [Gallery("Fortune/MiniChef", "standard")]
    private static SceneObject Chef() => Rejoice(CofMiniChefClaimLevel.Standard);

    [Gallery("Fortune/MiniChef", "semi-hero")]
    private static SceneObject SemiHero() => Rejoice(CofMiniChefClaimLevel.SemiHero);

    [Gallery("Fortune/MiniChef", "hero")]
    private static SceneObject Hero() => Rejoice(CofMiniChefClaimLevel.Hero);

    /// <param name="level">0 before the game has begun.</param>
    private static SceneObject Play(int level)
    {
        // The popup's view model comes from a Cast, which supplies what it depends on.
        var popup = new Cast().Get<CofPopupViewModel>();
        var made = CofPopupView.Build();
        made.Require<CofPopupView>().SetViewModel(popup);
        // The status is sent as the name of an enum value and follows from the level: 0 gives
        // possible, while 1, 5 and 96 give active. The popup is opened in Then, after the view has
        // its view model.
        return made.Then(() => popup.OpenPopup(new CofGameInfo { status = level == 0 ? nameof(CofStatus.possible) : nameof(CofStatus.active), state = new() { level = level } }));
    }

    /// <summary>
    /// Opens a cookie in two steps: at .3 seconds the view is told from where to zoom, and at .4 it
    /// gets the content. Should the second overtake the first, the content would appear before its
    /// starting point is known.
    /// </summary>
    private static SceneObject Open(CofCookieModel content)
    {
        var made = CofCookieView.Build();
        var view = made.Require<CofCookieView>();
        made.Later(.3, () => view.ZoomCookieFromPosition(new(-170, -160)));
        made.Later(.4, () => view.SetViewModel(new(visible: true, content, Nobody.As<IAudioManager>())));
        return OnStage(made);
    }

    /// <summary>
    /// Lets the chef react once in the given mood. Setup has to come before the mood, and the mood
    /// before the reaction that shows it.
    /// </summary>
    private static SceneObject Rejoice(CofMiniChefClaimLevel mood)
    {
        var made = CofMiniChefController.Build();
        var chef = made.Require<CofMiniChefController>();
        made.Later(.1, () =>
        {
            chef.StartCofMiniChefSetup();
            chef.ClaimCofMiniChefStart(mood);
            chef.CofMiniChefReactOnNewItem();
        });
        return OnStage(made);
    }

    /// <summary>
    /// The background is the first child, so the view is drawn over it.
    /// </summary>
    private static SceneObject OnStage(SceneObject shown) => Box(CofBackgroundView.Build(), shown).Filling();
}
