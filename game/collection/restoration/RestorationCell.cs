using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu.Sections;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Collection.Restoration;

/// <summary>How far the restaurant is from a restoration, and what the earlier ones bring.</summary>
public sealed class RestorationCellViewModel : SectionElementViewModel
{
    private const string Restored = "Audio/SFXMedium/restoration";

    /// <summary>A bar that begins looks like one.</summary>
    private const float LeastProgress = .04f;

    private readonly IRestorationManager restorationManager;
    private readonly ICheferyManager cheferyManager;

    public RestorationCellViewModel(SectionElementViewModel viewModel, IRestorationManager restorationManager, ICheferyManager cheferyManager)
        : base(viewModel)
    {
        (this.restorationManager, this.cheferyManager) = (restorationManager, cheferyManager);
        new OnActionSfxCreator(audioManager, Restored).SetActivationStream(restorationManager.RestorationStream).AddToDisposeBag(disposeBag);
    }

    /// <summary>Whenever the cell says something else, and at first.</summary>
    public IObservable<Unit> UpdateStream =>
        restorationManager.RestorationStream.Merge(cheferyManager.CheferyLevelChangedStream.Select(_ => Unit.Default)).StartWith(Unit.Default);

    public bool RestorationAvailable => cheferyManager.CheferyLevelMaxed;

    /// <summary>Whoever has begun anew once may also pay for it.</summary>
    public bool RestorationForStarsAvailable => restorationManager.RestorationsTotalCount > 0;

    public float Progress => Math.Max(LeastProgress, cheferyManager.CheferyLevel / (CheferyDataSource.MaxLevel + 1f));

    public string Bonus => $"{restorationManager.CurrentRestorationBonus * 100:0}%";

    public string RestoreText => RestorationAvailable
        ? $"{ScriptLocalization.RESTORATION.RESTORE.ToUpperInvariant()}\n+{RestorationManager.BonusForEveryRestoration * 100:0}% {InlineIcons.Coin} {ScriptLocalization.GENERAL.BONUS.ToUpperInvariant()}"
        : ScriptLocalization.RESTORATION.LOCKED_RESTORE_BUTTON_INFO.Replace("#1", "\n").Replace("#2", $"{CheferyDataSource.MaxLevel + 1}");

    public string Description => string.Join('\n',
        [
            ScriptLocalization.RESTORATION.CELL_INFO,
            .. RestorationForStarsAvailable ? [$"<nobr>{ScriptLocalization.RESTORATION.CELL_INFO_2}</nobr>"]
                : RestorationAvailable ? [$"<nobr>{ScriptLocalization.RESTORATION.RESTORE_NOW}</nobr>"] : Array.Empty<string>(),
        ])
        .Replace("#1", $"<color={Theme.Stars}>{RestorationManager.RestoreForStarsCost}</color> {InlineIcons.Star}")
        .Replace("{1{", $"<color={Theme.Good}>").Replace("}1}", "</color>");
}

public sealed class RestorationCellView : SectionElementView
{
    public static readonly Template Cell = new("RestorationCell", Build);

    private RestorationManager restorationManager = null!;
    private ICheferyManager cheferyManager = null!;
    private RestoreWithCheferyLevelPopupViewModel restorePopup = null!;
    private RestoreWithStarsPopupViewModel restoreWithStarsPopup = null!;
    private Label descriptionLabel = null!;
    private Label bonusLabel = null!;
    private Label restoreLabel = null!;
    private Label starsLabel = null!;
    private SceneObject bonusBadge = null!;
    private SceneObject starsButtonPlace = null!;
    private ReactiveButtonView restoreButton = null!;
    private ReactiveButtonView starsButton = null!;
    private CellLoadingElementView progressBar = null!;

    public void ConstructWithInjection(
        RestorationManager restorationManager,
        ICheferyManager cheferyManager,
        RestoreWithCheferyLevelPopupViewModel restorePopup,
        RestoreWithStarsPopupViewModel restoreWithStarsPopup)
    {
        this.restorationManager = restorationManager;
        this.cheferyManager = cheferyManager;
        this.restorePopup = restorePopup;
        this.restoreWithStarsPopup = restoreWithStarsPopup;
    }

    public override void SetViewModel(SectionElementViewModel viewModel)
    {
        var restoration = new RestorationCellViewModel(viewModel, restorationManager, cheferyManager);
        base.SetViewModel(restoration);
        restoreButton.Tap.Where(_ => restoration.RestorationAvailable).Subscribe(_ => restorePopup.OpenPopup()).AddToDisposeBag(disposeBag);
        starsButton.Tap.Subscribe(_ => restoreWithStarsPopup.OpenPopup()).AddToDisposeBag(disposeBag);
        restorationManager.CanRestoreWithStarsStream.Subscribe(canPay => starsButton.Wear(starsLabel, Look.Stars, canPay)).AddToDisposeBag(disposeBag);
        restoration.UpdateStream.Subscribe(_ => Show(restoration)).AddToDisposeBag(disposeBag);
    }

    private static SceneObject Build()
    {
        var cell = new RestorationCellView();
        var made = MenuCell(
                OnPlate(out _, "Missions/restore", "teal").At(Align.UpperLeft, 34, -84),
                OneLine(out _, Theme.Heading, ScriptLocalization.GENERAL.RESTORATION).Aligned(Align.Left).Sized(560, 80).At(Align.UpperLeft, 364, -20),
                CountBadge(out cell.bonusLabel).At(Align.UpperRight, -28, -28).As(out cell.bonusBadge),
                Label(out cell.descriptionLabel, Theme.Body with { Size = 42 }).Aligned(Align.UpperLeft).Sized(770, 156).At(Align.UpperLeft, 364, -104),
                Row(Button(out cell.restoreButton, out cell.restoreLabel, Look.Buy).Named("RestoreButton").Growing().High(150),
                        Button(out cell.starsButton, out cell.starsLabel, Look.Stars, $"{ScriptLocalization.RESTORATION.RESTORE}\n{RestorationManager.RestoreForStarsCost} {InlineIcons.Star}")
                            .Named("RestoreWithStarsButton").Sized(340, 150).As(out cell.starsButtonPlace))
                    .Spaced(Theme.Gap).Sized(780, 150).At(Align.UpperRight, -28, -278),
                LoadingBar(out cell.progressBar).Named("Progress").Wide(780).At(Align.UpperRight, -28, -446))
            .High(546);
        made.Attach(cell);
        return made;
    }

    private void Show(RestorationCellViewModel restoration)
    {
        (descriptionLabel.Text, bonusLabel.Text, restoreLabel.Text) = (restoration.Description, restoration.Bonus, restoration.RestoreText);
        restoreButton.SetButtonInteractable(restoration.RestorationAvailable);
        bonusBadge.SetActive(restoration.RestorationForStarsAvailable);
        starsButtonPlace.SetActive(restoration.RestorationForStarsAvailable);
        progressBar.SetLoadingElement(restoration.Progress);
    }
}
