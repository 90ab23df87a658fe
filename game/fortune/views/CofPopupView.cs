using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Fortune.Round;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Fortune.Views;

/// <summary>The theatre: hands each part of the stage what the round says of it.</summary>
public sealed class CofPopupView : BasePopupView<CofPopupViewModel>
{
    /// <summary>The whole house is let down from above, and pulled up again.</summary>
    private const string Clips = """
        {
          "clips": { "Show": { "time": 0.55, "keys": {
            "Backdrop": { "alpha": [[0, 0], [0.3, 1]] },
            "Theatre": { "y": [[0, -2900], [0.36, 0, "in"], [0.43, -26, "out"], [0.5, 0, "in"]] } } } },
          "layers": [{ "states": { "Show": { "speed": "Visible" } } }]
        }
        """;

    private CofBackgroundView backgroundView = null!;
    private CofWelcomeView welcomeView = null!;
    private CofCookiesView cookiesView = null!;
    private CofReceiptView receiptView = null!;
    private CofSummaryView summaryView = null!;
    private CofLevelCardsHolderView cardsView = null!;
    private CofBigReceiptView bigReceiptView = null!;
    private CofCookieView cookieView = null!;
    private CofTrashingView trashingView = null!;
    private CofCurtainsView curtainsView = null!;
    private CofSpotlightView spotlightView = null!;
    private CofClaimView claimView = null!;
    private CofMiniChefController chefController = null!;

    public static SceneObject Build()
    {
        // From back to front; the curtains move between the second place and the last.
        var theatre = Box(
                CofBackgroundView.Build(),
                CofCurtainsView.Build(),
                CofSpotlightView.Build(),
                CofLevelCardsHolderView.Build(),
                CofCookiesView.Build(),
                CofReceiptView.Build(),
                CofCookieView.Build(),
                CofBigReceiptView.Build(),
                CofTrashingView.Build(),
                CofSummaryView.Build(),
                CofClaimView.Build(),
                CofMiniChefController.Build(),
                CofWelcomeView.Build())
            .Named("Theatre").At(Align.Centre).With<TheatreRoom>();
        return Box(
                Box().Named("Backdrop").With<Image>(image => image.Color = Sizzlecrest.Ui.Theme.Backdrop).With<TouchArea>().Filling(),
                theatre)
            .Named("Popup").Filling().With<ObjectFigure>(figure => figure.Use(Clips)).With<Animator>()
            .With<CofPopupView>(view =>
            {
                view.backgroundView = Part<CofBackgroundView>();
                view.welcomeView = Part<CofWelcomeView>();
                view.cookiesView = Part<CofCookiesView>();
                view.receiptView = Part<CofReceiptView>();
                view.summaryView = Part<CofSummaryView>();
                view.cardsView = Part<CofLevelCardsHolderView>();
                view.bigReceiptView = Part<CofBigReceiptView>();
                view.cookieView = Part<CofCookieView>();
                view.trashingView = Part<CofTrashingView>();
                view.curtainsView = Part<CofCurtainsView>();
                view.spotlightView = Part<CofSpotlightView>();
                view.claimView = Part<CofClaimView>();
                view.chefController = Part<CofMiniChefController>();
            });

        T Part<T>() where T : Component => theatre.GetInChildren<T>(alsoInactive: true)!;
    }

    public override void SetViewModel(CofPopupViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        Follow(viewModel.CofManagerInitializedStream, isInitialized =>
        {
            if (isInitialized)
                chefController.StartCofMiniChefSetup();
        });
        // The little chef comes before his panel.
        Follow(viewModel.ShowWelcomeViewStream, _ => chefController.CofShowMiniChef());
        Follow(viewModel.HideChefStream, _ => chefController.CofHideMiniChef());
        Follow(viewModel.ClaimChefStream, chefController.ClaimCofMiniChefStart);
        Follow(viewModel.NextItemStream, _ => chefController.CofMiniChefReactOnNewItem());
        Follow(viewModel.CookieTappedStream, CookieTapped);
        Follow(viewModel.FlashSpotlightsStream, UpdateSpotlight);
        Follow(viewModel.ShowWelcomeViewStream, welcomeView.SetViewModel);
        Follow(viewModel.ShowBackgroundViewStream, backgroundView.SetViewModel);
        Follow(viewModel.ShowCookiesStream, cookiesView.SetViewModel);
        Follow(viewModel.ShowCardsViewStream, cardsView.SetViewModel);
        Follow(viewModel.ShowSummaryStream, summaryView.SetViewModel);
        Follow(viewModel.UpdateReceiptStream, receiptView.SetViewModel);
        Follow(viewModel.UpdateCookieStream, cookieView.SetViewModel);
        Follow(viewModel.ShowBigReceiptStream, bigReceiptView.SetViewModel);
        Follow(viewModel.ShowTrashingViewStream, trashingView.SetViewModel);
        Follow(viewModel.ShowCurtainsViewStream, curtainsView.SetViewModel);
        Follow(viewModel.ShowClaimViewStream, claimView.SetViewModel);
    }

    protected override void SetupAnimations() => Use(new ReverseClosePopupAnimationPlayer(animator, ShowState));

    private void Follow<T>(IObservable<T> stream, Action<T> show) => stream.Subscribe(show).AddToDisposeBag(disposeBag);

    private void CookieTapped(int index) => cookieView.ZoomCookieFromPosition(cookiesView.CookiePosition(index));

    private void UpdateSpotlight(bool flash)
    {
        if (flash)
            spotlightView.FlashSpotlights();
        else
            spotlightView.StopFlashing();
    }
}
