using System.Reactive.Disposables;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Fortune.Rewards;
using Sizzlecrest.Ui.Audio;

namespace Sizzlecrest.Fortune.Round;

/// <summary>What is on the stage: a part for each thing, and what the popup's view hears of it.</summary>
public sealed partial class CofPopupViewModel
{
    private readonly Part<CofCurtainsViewModel> curtains = new();
    private readonly Part<CofWelcomeViewModel> welcome = new();
    private readonly Part<CofBackgroundViewModel> background = new();
    private readonly Part<CofLevelCardsHolderViewModel> cards = new();
    private readonly Part<CofCookiesViewModel> cookies = new();
    private readonly Part<CofCookieViewModel> openedCookie = new();
    private readonly Part<CofReceiptViewModel> receipt = new();
    private readonly Part<CofBigReceiptViewModel> bigReceipt = new();
    private readonly Part<CofSummaryViewModel> summary = new();
    private readonly Part<CofClaimViewModel> claim = new();
    private readonly Part<CofTrashingViewModel> trashing = new();
    private readonly Subject<Unit> hideChefSubject = new();
    private readonly Subject<CofMiniChefClaimLevel> claimChefSubject = new();
    private readonly Subject<Unit> nextItemSubject = new();
    private readonly Subject<int> cookieTappedSubject = new();
    private readonly Subject<bool> flashSpotlightsSubject = new();

    public IObservable<CofCurtainsViewModel> ShowCurtainsViewStream => curtains.Stream;

    /// <summary>The little chef comes along.</summary>
    public IObservable<CofWelcomeViewModel> ShowWelcomeViewStream => welcome.Stream;

    public IObservable<CofBackgroundViewModel> ShowBackgroundViewStream => background.Stream;

    public IObservable<CofLevelCardsHolderViewModel> ShowCardsViewStream => cards.Stream;

    public IObservable<CofCookiesViewModel> ShowCookiesStream => cookies.Stream;

    /// <summary>The cookie that was taken, from 0: it flies to the middle and waits for the server.</summary>
    public IObservable<int> CookieTappedStream => cookieTappedSubject.AsObservable();

    public IObservable<CofCookieViewModel> UpdateCookieStream => openedCookie.Stream;

    public IObservable<CofReceiptViewModel> UpdateReceiptStream => receipt.Stream;

    public IObservable<CofBigReceiptViewModel> ShowBigReceiptStream => bigReceipt.Stream;

    public IObservable<CofSummaryViewModel> ShowSummaryStream => summary.Stream;

    public IObservable<CofClaimViewModel> ShowClaimViewStream => claim.Stream;

    public IObservable<CofTrashingViewModel> ShowTrashingViewStream => trashing.Stream;

    public IObservable<bool> FlashSpotlightsStream => flashSpotlightsSubject.AsObservable();

    public IObservable<Unit> HideChefStream => hideChefSubject.AsObservable();

    /// <summary>The little chef comes to celebrate, in this mood.</summary>
    public IObservable<CofMiniChefClaimLevel> ClaimChefStream => claimChefSubject.AsObservable();

    /// <summary>A prize is presented: the little chef rejoices.</summary>
    public IObservable<Unit> NextItemStream => nextItemSubject.AsObservable();

    public IObservable<bool> CofManagerInitializedStream => manager.CofManagerInitializedStream;

    private List<CofBonusItemModel> BonusItems => translator.GetBonusItemsWithRewards(game.rewards);

    /// <summary>Also of one that is on its way out.</summary>
    private InGamePrice? PriceForRoach => (InGamePrice?)game.rewards.LastOrDefault()?.priceData?.GetPrice();

    private void MoveCurtains(bool open, Action onEnd)
    {
        if (!open)
            ShowReceipt(visible: false);
        if (areCurtainsClosed && !open)
        {
            onEnd();
            return;
        }
        areCurtainsClosed = !open;
        var moving = new CofCurtainsViewModel(open);
        curtains.Show(moving, (open ? moving.OpenAnimationFinishedStream : moving.CloseAnimationFinishedStream).Take(1).Subscribe(_ => onEnd()));
    }

    private void HideAll()
    {
        ShowCookies(CofCookiesViewState.Hidden);
        ShowReceipt(visible: false);
        ShowCards(CofLevelCardsHolderViewState.Hidden);
        ShowBigReceipt(CofBigReceiptViewState.Hide);
        summary.Show(new(CofSummaryViewState.Hidden, []));
        trashing.Show(new(ReceiptRewardMaxCount, []));
        openedCookie.Show(new(visible: false, new(null, false, "", ""), audioManager));
    }

    private void ShowBackground(bool withSign = false) => background.Show(new(showPremiumLevelInfo: withSign && game.level == LevelWithSign));

    private void ShowCards(CofLevelCardsHolderViewState state) => cards.Show(new(new(game.level), state, LastLevel));

    private void ShowCookies(CofCookiesViewState state)
    {
        var row = new CofCookiesViewModel(state, audioManager, acceptsTaps: () => turn == Turn.TakeCookie);
        cookies.Show(row, row.CookieTappedStream.Subscribe(TakeCookie));
        flashSpotlightsSubject.OnNext(state == CofCookiesViewState.Show);
    }

    private void ShowReceipt(bool visible)
    {
        var paper = new CofReceiptViewModel(visible, ReceiptRewardMaxCount, BonusItems);
        receipt.Show(paper, paper.ExitStream.Where(_ => turn == Turn.TakeCookie).Subscribe(_ => ShowSummary(CofSummaryViewState.VisibleNormal)));
    }

    private void ShowBigReceipt(CofBigReceiptViewState state) => bigReceipt.Show(BigReceipt(state));

    private CofBigReceiptViewModel BigReceipt(CofBigReceiptViewState state) => new(state, (int)(PriceForRoach?.Amount ?? 0), BonusItems)
    {
        StarsStream = bank.StarsAmountStream.Select(_ => bank.Stars).StartWith(bank.Stars),
    };

    private void Play(string sound) => audioManager.SfxPlayingObserver.OnNext(new Sound(sound));

    private interface IPart
    {
        void Silence();
    }

    /// <summary>A part of the screen. Whatever is shown next silences what was shown before.</summary>
    private sealed class Part<T> : IPart where T : class
    {
        private readonly Subject<T> shown = new();
        private readonly SerialDisposable reports = new();

        public IObservable<T> Stream => shown.AsObservable();

        public T? Latest { get; private set; }

        public void Silence() => reports.Disposable = null;

        public void Show(T viewModel, params IDisposable[] reports)
        {
            this.reports.Disposable = new CompositeDisposable(reports);
            Latest = viewModel;
            shown.OnNext(viewModel);
        }
    }
}
