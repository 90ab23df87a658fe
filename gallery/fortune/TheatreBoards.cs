using System.Reactive.Linq;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Fortune.Rewards;
using Sizzlecrest.Fortune.Round;
using Sizzlecrest.Fortune.Views;
using Sizzlecrest.Ui.Audio;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Gallery.Fortune;

/// <summary>The cookie theatre, as far as it plays without a server.</summary>
internal static class TheatreBoards
{
    [Gallery("Fortune/Theatre")]
    private static SceneObject Welcome() => Play(1);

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
        Later(3, () => view.SetViewModel(new(open: false)));
        return OnStage(made);
    }

    [Gallery("Fortune/OpenedCookie")]
    private static SceneObject OpenedCookie() => Open(new(Stage.Current.Assets.Picture("ModifiersIcons/icon_boiling_coins2"), false, "900 seconds of income", ""));

    [Gallery("Fortune/OpenedCookie", "puzzle")]
    private static SceneObject OpenedPuzzle() => Open(new(Stage.Current.Assets.Picture("Countries/symbol_china"), true, "City puzzle: x2 Long Wall", ""));

    [Gallery("Fortune/OpenedCookie", "for a while")]
    private static SceneObject OpenedIncome() => Open(new(Stage.Current.Assets.Picture("ModifiersIcons/icon_investment_income2"), false, "Investments earn x3", "15m"));

    [Gallery("Fortune/OpenedCookie", "roach")]
    private static SceneObject OpenedRoach() => Open(new(Stage.Current.Assets.Picture("Cof/cof_roach"), false, "", ""));

    [Gallery("Fortune/MiniChef", "standard")]
    private static SceneObject Chef() => Rejoice(CofMiniChefClaimLevel.Standard);

    [Gallery("Fortune/MiniChef", "semi-hero")]
    private static SceneObject SemiHero() => Rejoice(CofMiniChefClaimLevel.SemiHero);

    [Gallery("Fortune/MiniChef", "hero")]
    private static SceneObject Hero() => Rejoice(CofMiniChefClaimLevel.Hero);

    private static SceneObject Play(int level)
    {
        var (background, curtains, lamps, cards, cookies, chef, welcome) = (CofBackgroundView.Build(), CofCurtainsView.Build(), CofSpotlightView.Build(),
            CofLevelCardsHolderView.Build(), CofCookiesView.Build(), CofMiniChefController.Build(), CofWelcomeView.Build());
        var opening = new CofCurtainsViewModel(open: true);
        opening.OpenAnimationFinishedStream.Subscribe(_ =>
        {
            if (level == 1)
            {
                var host = chef.Require<CofMiniChefController>();
                host.StartCofMiniChefSetup();
                host.CofShowMiniChef();
                welcome.Require<CofWelcomeView>().SetViewModel(new());
                return;
            }
            background.Require<CofBackgroundView>().SetViewModel(new(animateRoach: true, showPremiumLevelInfo: level % 5 == 0));
            cards.Require<CofLevelCardsHolderView>().SetViewModel(new(new(level), CofLevelCardsHolderViewState.Visible, 99));
            cookies.Require<CofCookiesView>().SetViewModel(new(CofCookiesViewState.Show, Nobody.As<IAudioManager>()));
            lamps.Require<CofSpotlightView>().FlashSpotlights();
        });
        return Box(background, curtains, lamps, cards, cookies, chef, welcome).Filling().Then(() => curtains.Require<CofCurtainsView>().SetViewModel(opening));
    }

    private static SceneObject Open(CofCookieModel content)
    {
        var made = CofCookieView.Build();
        var view = made.Require<CofCookieView>();
        Later(.3, () => view.ZoomCookieFromPosition(new(-170, -160)));
        Later(.4, () => view.SetViewModel(new(visible: true, content, Nobody.As<IAudioManager>())));
        return OnStage(made);
    }

    private static SceneObject Rejoice(CofMiniChefClaimLevel mood)
    {
        var made = CofMiniChefController.Build();
        var chef = made.Require<CofMiniChefController>();
        Later(.1, () =>
        {
            chef.StartCofMiniChefSetup();
            chef.ClaimCofMiniChefStart(mood);
            chef.CofMiniChefReactOnNewItem();
        });
        return OnStage(made);
    }

    private static SceneObject OnStage(SceneObject shown) => Box(CofBackgroundView.Build(), shown).Filling();

    private static void Later(double seconds, Action action) =>
        Observable.Timer(TimeSpan.FromSeconds(seconds), Stage.Current.Scheduler).Subscribe(_ => action());
}
