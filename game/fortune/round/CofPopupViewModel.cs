using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Fortune.Protocol;
using Sizzlecrest.Fortune.Rewards;
using Sizzlecrest.Fortune.Roach;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Fortune.Round;

/// <summary>
/// One game, from the opening curtain to the last prize. It shows what the server says and never counts time: each step waits
/// for the server, for the player, or for a view to report that its animation has ended.
/// </summary>
public sealed partial class CofPopupViewModel(
    CofManager manager,
    CofRewardDataTranslator translator,
    IBank bank,
    ITransactionHandler transactionHandler,
    IGameSaving gameSaving,
    MoveFailedPopupViewModel moveFailed,
    CockroachOfferPopupViewModel cockroachOffer,
    IAudioManager audioManager) : BasePopupViewModel(audioManager)
{
    /// <summary>How many rows a receipt has.</summary>
    public const int ReceiptRewardMaxCount = 12;

    private const int LastLevel = 99;
    private const int LevelWithSign = 5;

    private CofGameState game = new();
    private Turn turn;
    private int opening;
    private bool areCurtainsClosed;

    /// <summary>What the player may do now. Everything else that is tapped meanwhile doesn't count.</summary>
    private enum Turn
    {
        None,
        TakeCookie,
        SettleCockroach,
        CashIn,
    }

    private bool IsLastLevelPassed => game.level > LastLevel;

    /// <summary>Before the first game the stage is cleared as well, which is half the work of opening.</summary>
    public override void Expect()
    {
        base.Expect();
        if (background.Latest is null)
            HideAll();
    }

    /// <summary>Offers a game that is possible, or goes on with this one where it stands.</summary>
    public void OpenPopup(CofGameInfo info)
    {
        OpenPopup();
        // It may have been closed in the middle of a game.
        hideChefSubject.OnNext(Unit.Default);
        welcome.Latest?.SetEnabled(false);
        claim.Latest?.SetHiddenState();
        HideAll();
        (game, turn) = (info.State, Turn.None);
        var hasBegun = info.Status == CofStatus.active;
        var isUnderWay = hasBegun && (game.level > 1 || game.rewards.Count > 0);
        ShowBackground(withSign: isUnderWay);
        MoveCurtains(open: true, isUnderWay ? Resume : () => Welcome(hasBegun));
    }

    /// <summary>Also when the player has left in the middle of a game. From then on nothing moves it, and the next start asks the server.</summary>
    public override void HidePopup()
    {
        opening++;
        turn = Turn.None;
        IPart[] parts = [curtains, welcome, background, cookies, openedCookie, receipt, bigReceipt, summary, claim, trashing];
        Array.ForEach(parts, part => part.Silence());
        base.HidePopup();
    }

    // ---- Beginning

    /// <summary>Nothing is used up before the player's yes.</summary>
    private void Welcome(bool hasBegun)
    {
        var greeting = new CofWelcomeViewModel(translator.WorthOfSecond, canWait: !hasBegun);
        welcome.Show(
            greeting,
            greeting.LaterStream.Subscribe(_ => HidePopup()),
            greeting.DismissStream.Take(1).Subscribe(_ =>
            {
                hideChefSubject.OnNext(Unit.Default);
                if (hasBegun)
                    BringCookies();
                else
                    Send(manager.BeginGame, info =>
                    {
                        game = info.State;
                        BringCookies();
                    });
            }));
    }

    private void BringCookies()
    {
        var roachRuns = new CofBackgroundViewModel(animateRoach: true);
        background.Show(roachRuns, roachRuns.FinishedAnimationStream.Take(1).Subscribe(_ =>
        {
            ShowCards(CofLevelCardsHolderViewState.Visible);
            OfferCookies();
        }));
    }

    private void Resume()
    {
        if (IsLastLevelPassed)
        {
            ShowSummary(CofSummaryViewState.VisibleMonster);
            return;
        }
        ShowCards(CofLevelCardsHolderViewState.Visible);
        OfferCookies();
        UpdateReceipts();
    }

    // ---- Cookies

    private void OfferCookies()
    {
        turn = Turn.TakeCookie;
        ShowCookies(CofCookiesViewState.Show);
    }

    private void TakeCookie(int index)
    {
        cookieTappedSubject.OnNext(index);
        Play("Audio/SFXSmall/cookie_tap");
        ShowBackground();
        Send((onState, onOffline, onRefused) => manager.PostSelectedCookie(game.level, index + 1, onState, onOffline, onRefused), OpenCookie);
    }

    private void OpenCookie(CofGameInfo info)
    {
        game = info.State;
        ShowCookies(CofCookiesViewState.Hide);
        var opened = new CofCookieViewModel(visible: true, translator.GetCookieModel(game.rewards[^1]), audioManager);
        openedCookie.Show(
            opened,
            opened.RewardDidShowStream.Subscribe(_ => Play(game.HasLiveRoach ? "Audio/SFXSmall/cookie_roach" : "Audio/SFXMedium/mission_completed")),
            opened.ActiveStream.Where(isActive => !isActive).Take(1).Subscribe(_ =>
            {
                if (game.HasLiveRoach)
                    UpdateReceipts();
                else
                    GoToNextLevel();
            }));
    }

    private void GoToNextLevel()
    {
        if (IsLastLevelPassed)
        {
            ShowSummary(CofSummaryViewState.VisibleMonster);
            return;
        }
        ShowCards(CofLevelCardsHolderViewState.Increment);
        OfferCookies();
        ShowReceipt(visible: true);
        ShowBackground(withSign: true);
    }

    // ---- The cockroach

    private void UpdateReceipts()
    {
        ShowReceipt(visible: !game.HasLiveRoach);
        if (!game.HasLiveRoach)
        {
            ShowBigReceipt(CofBigReceiptViewState.Hide);
            return;
        }
        turn = Turn.SettleCockroach;
        var decision = BigReceipt(CofBigReceiptViewState.Show);
        bigReceipt.Show(
            decision,
            decision.KillRoachStream.Where(_ => turn == Turn.SettleCockroach).Subscribe(_ => TryToRemoveCockroach()),
            decision.LoseRewardsStream.Where(_ => turn == Turn.SettleCockroach).Subscribe(_ => GiveUp()));
    }

    private void TryToRemoveCockroach()
    {
        var payment = new TransactionItemData(PriceForRoach!, "", "", TransactionSource.Cof);
        if (bank.CanSpendStars(PriceForRoach!))
        {
            Send((onState, onOffline, onRefused) => manager.PostRoachKill(game.level, info =>
            {
                Pay(payment);
                onState(info);
            }, onOffline, onRefused), RemoveCockroach);
            return;
        }
        cockroachOffer.PrepareFor(payment);
        cockroachOffer.OpenPopup();
    }

    private void Pay(ITransactionItemData payment)
    {
        transactionHandler.MakeTransaction(payment);
        gameSaving.Save();
        Play("Audio/SFXMedium/purchase_stars");
    }

    private void RemoveCockroach(CofGameInfo info)
    {
        game = info.State;
        var fleeing = BigReceipt(CofBigReceiptViewState.HideKillRoach);
        bigReceipt.Show(fleeing, fleeing.DidStartHidingStream.Take(1).Subscribe(_ => GoToNextLevel()));
    }

    private void GiveUp() => Send((onState, onOffline, onRefused) => manager.PostRoachAccept(game.level, game.rewards, onState, onOffline, onRefused), info =>
    {
        var lost = BonusItems;
        var falling = new CofTrashingViewModel(ReceiptRewardMaxCount, lost);
        trashing.Show(falling, falling.TrashingFinishedStream.Take(1).Subscribe(_ => MoveCurtains(open: false, HidePopup)));
        game = info.State;
        ShowReceipt(visible: false);
        ShowBigReceipt(CofBigReceiptViewState.Hide);
        ShowCookies(CofCookiesViewState.Hidden);
        if (lost.Count == 0)
            MoveCurtains(open: false, HidePopup);
    });

    // ---- What the steps share

    /// <summary>The server doesn't agree with what is shown, so it is asked how things stand.</summary>
    private void Restart() => MoveCurtains(open: false, manager.StartCofGame);

    /// <summary>Makes a move. The player can't make another one until the server has answered. If it doesn't, the move can be sent again.</summary>
    private void Send(Action<Action<CofGameInfo>, Action, Action> post, Action<CofGameInfo> onState)
    {
        turn = Turn.None;
        var sentDuring = opening;
        post(
            info => IfStillOpen(() => onState(info)),
            () => IfStillOpen(() => AskWhetherToGoOn(isOffline: true, () => Send(post, onState))),
            () => IfStillOpen(() => AskWhetherToGoOn(isOffline: false, Restart)));

        void AskWhetherToGoOn(bool isOffline, Action tryAgain)
        {
            manager.RememberFailure();
            moveFailed.Ask(isOffline).Subscribe(goesOn => IfStillOpen(goesOn ? tryAgain : () => MoveCurtains(open: false, HidePopup)));
        }

        void IfStillOpen(Action action)
        {
            if (opening == sentDuring)
                action();
        }
    }
}
