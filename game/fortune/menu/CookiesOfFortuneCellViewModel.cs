using Sizzlecrest.Fortune.Protocol;
using Sizzlecrest.Fortune.Round;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Sections;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Fortune.Menu;

/// <summary>The way into the game: where it opens, how long it stays closed, or its door.</summary>
public sealed class CookiesOfFortuneCellViewModel : SectionElementViewModel
{
    /// <summary>Its number among the bonuses, by which others find it.</summary>
    public const int CellId = 0;

    private readonly BehaviorSubject<CofStatus> statusSubject = new(CofStatus.locked);
    private readonly Subject<Unit> updatedTimerSubject = new();
    private readonly TimeFormatter timeFormatter = new();
    private readonly CofManager manager;
    private readonly IScriptLocalization scriptLocalization;
    private readonly NewestButton playButton;

    public CookiesOfFortuneCellViewModel(SectionElementViewModel element, CofManager manager, IScriptLocalization scriptLocalization)
        : base(element)
    {
        (this.manager, this.scriptLocalization) = (manager, scriptLocalization);
        playButton = new(CellTapped);
        RegisterAsFocusable(FocusableMenuSection.Bonuses, CellId);
    }

    /// <summary>The status now, then its change.</summary>
    public IObservable<CofStatus> UpdateStatusStream => statusSubject.DistinctUntilChanged();

    /// <summary>There is a new <see cref="HangingCardInfo"/>, maybe the same.</summary>
    public IObservable<Unit> UpdatedTimerStream => updatedTimerSubject.AsObservable();

    public string HangingCardInfo { get; private set; } = "";

    public string Title => ScriptLocalization.COF_CELL.TITLE;

    public string DescriptionPart1 => ScriptLocalization.COF_CELL.DESCRIPTION;

    public string DescriptionPart2 => ScriptLocalization.COF_CELL.DESCRIPTION2;

    /// <summary>Called by the view: once when it is bound, then every second.</summary>
    public void UpdateCellStatus()
    {
        UpdateHangingCardInfo();
        updatedTimerSubject.OnNext(Unit.Default);
        statusSubject.OnNext(manager.Status);
    }

    public string TimeLeftString() => timeFormatter.FormatWithHoursMinutesSeconds((float)manager.TimeToCof);

    public ReactiveButtonViewModel CreatePlayButtonViewModel() => playButton.Create();

    public void CellTapped() => manager.StartCofGame();

    private void UpdateHangingCardInfo() => HangingCardInfo = manager.Status switch
    {
        CofStatus.locked => ScriptLocalization.COF_CELL_SUBTITLE.LOCKED.Replace("#1", scriptLocalization.GetCountryInSentence(manager.UnlockCountry)),
        _ when manager.RoundWaitsIn is { } country => ScriptLocalization.COF_CELL_SUBTITLE.WAITING.Replace("#1", scriptLocalization.GetCountryInSentence(country)),
        CofStatus.pending => ScriptLocalization.COF_CELL_SUBTITLE.UNAVAILABLE.Replace("#1", TimeLeftString()),
        _ => HangingCardInfo,
    };
}
