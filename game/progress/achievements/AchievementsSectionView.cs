using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Scrolling;
using Sizzlecrest.Ui.Menu.Sections;

namespace Sizzlecrest.Progress.Achievements;

public sealed class AchievementsSectionViewModel(
    OneTypeElementSectionViewModel viewModel,
    IReadOnlyList<Achievement> achievements,
    IAchievementPrizes prizes,
    IResourcesLoader resourcesLoader,
    FocusingCenter focusingCenter,
    IAudioManager audioManager) : OneTypeElementSectionViewModel(viewModel)
{
    public int NumberOfElements => achievements.Count;

    public AchievementCellViewModel CellViewModel(int index) =>
        Connect(new AchievementCellViewModel(index, achievements[index], prizes, resourcesLoader, focusingCenter, audioManager));
}

/// <summary>The part of the menu that has a cell for each achievement.</summary>
public abstract class AchievementsSectionView : OneTypeElementSectionView
{
    private IAchievementPrizes prizes = null!;
    private IResourcesLoader resourcesLoader = null!;
    private FocusingCenter focusingCenter = null!;
    private IAudioManager audioManager = null!;
    private AchievementsSectionViewModel viewModel = null!;
    private readonly List<AchievementCellView> cells = [];

    protected IAchievementsDataSource DataSource { get; private set; } = null!;

    protected abstract IReadOnlyList<Achievement> Achievements { get; }

    public void ConstructWithInjection(
        IAchievementsDataSource achievementsDataSource, IAchievementPrizes prizes, IResourcesLoader resourcesLoader, FocusingCenter focusingCenter, IAudioManager audioManager)
    {
        DataSource = achievementsDataSource;
        this.prizes = prizes;
        this.resourcesLoader = resourcesLoader;
        this.focusingCenter = focusingCenter;
        this.audioManager = audioManager;
    }

    public override void SetViewModel(OneTypeElementSectionViewModel viewModel)
    {
        this.viewModel = new(viewModel, Achievements, prizes, resourcesLoader, focusingCenter, audioManager);
        base.SetViewModel(viewModel);
    }

    protected override void AddContent()
    {
        for (var index = 0; index < viewModel.NumberOfElements; index++)
            InstantiateElement(index);
    }

    protected override void InstantiateElement(int elementId)
    {
        if (MakeElement<AchievementCellView>(elementId, elementId % 2 == 0 ? AchievementCellView.Left : AchievementCellView.Right) is not { } cell)
            return;
        cell.SetViewModel(viewModel.CellViewModel(elementId));
        cells.Add(cell);
    }

    /// <summary>The list is long: it opens at the first achievement that can be claimed.</summary>
    protected override void OnEnable()
    {
        base.OnEnable();
        var first = DataSource.Claimable.FirstOrDefault();
        var index = Achievements.TakeWhile(achievement => achievement != first).Count();
        if (index < cells.Count)
            Owner.GetInParents<Scroll>()?.SnapScrollViewTo(cells[index].VisiblePart, ScrollViewPosition.Middle);
    }
}

public sealed class GeneralAchievementSectionView : AchievementsSectionView
{
    public static readonly Template Section = new("GeneralAchievements", () => Shapes.Column().Spaced(Theme.CellGap).Stretching().With<GeneralAchievementSectionView>());

    protected override IReadOnlyList<Achievement> Achievements => DataSource.GeneralAchievements;

    protected override string GetNamePrefix() => "GeneralAchievementCell";
}

public sealed class CountryAchievementsSectionView : AchievementsSectionView
{
    private static readonly Template Cells = new("CountryAchievements", () => Shapes.Column().Spaced(Theme.CellGap).Stretching().With<CountryAchievementsSectionView>());

    /// <summary>The whole section, under the name of the country.</summary>
    public static Template Titled { get; } = new("CountryAchievementsSection", () =>
        SectionTemplates.Section("CountryAchievementsSection", "", Cells).Make().With<AchievementCountryHeaderLocalizer>());

    protected override IReadOnlyList<Achievement> Achievements => DataSource.CountryAchievements;

    protected override string GetNamePrefix() => "CountryAchievementCell";
}

/// <summary>Gives a section the name of the current country.</summary>
public sealed class AchievementCountryHeaderLocalizer : Component
{
    public void ConstructWithInjection(ITravelAgency travelAgency) =>
        Owner.Require<LocalizedText>().Term = "GENERAL/" + travelAgency.CurrentCountry.ToString().ToUpperInvariant();
}
