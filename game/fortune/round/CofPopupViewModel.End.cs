namespace Sizzlecrest.Fortune.Round;

/// <summary>How a game ends for whoever leaves with prizes.</summary>
public sealed partial class CofPopupViewModel
{
    private void ShowSummary(CofSummaryViewState state)
    {
        turn = Turn.CashIn;
        var overview = new CofSummaryViewModel(state, BonusItems);
        summary.Show(
            overview,
            overview.StateStream.Where(now => now == CofSummaryViewState.Hidden).Subscribe(_ => turn = Turn.TakeCookie),
            overview.ExitStream.Take(1).Subscribe(_ => PresentPrizes()));
    }

    private void PresentPrizes()
    {
        turn = Turn.None;
        HideAll();
        var prizes = BonusItems;
        if (prizes.Count == 0)
        {
            MoveCurtains(open: false, Claim);
            return;
        }
        claimChefSubject.OnNext(
            IsLastLevelPassed ? CofMiniChefClaimLevel.Hero : game.KilledRoaches > 0 ? CofMiniChefClaimLevel.SemiHero : CofMiniChefClaimLevel.Standard);
        var presentation = new CofClaimViewModel(CofClaimViewState.Visible, prizes);
        claim.Show(
            presentation,
            presentation.NextItemStream.Subscribe(nextItemSubject.OnNext),
            presentation.FinishedStream.Take(1).Subscribe(_ =>
            {
                hideChefSubject.OnNext(Unit.Default);
                MoveCurtains(open: false, Claim);
            }));
    }

    private void Claim() => Send((onState, onOffline, onRefused) => manager.PostEndGame(game.level, game.rewards, onState, onOffline, onRefused), info =>
    {
        game = info.State;
        HidePopup();
    });
}
