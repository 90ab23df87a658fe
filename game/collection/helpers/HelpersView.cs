using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Sections;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Collection.Helpers;

/// <summary>A cell for all hats, one for all knives, one for all gloves and one for all pets.</summary>
public sealed class HelpersView : OneTypeElementSectionView
{
    private ICKGManager ckgManager = null!;
    private CkgPopups popups = null!;
    private FocusingCenter focusingCenter = null!;
    private IAudioManager audioManager = null!;
    private OneTypeElementSectionViewModel viewModel = null!;

    public static Template Section { get; } = new("Helpers", () => Column().Spaced(Theme.Gap).Stretching().With<HelpersView>());

    public void ConstructWithInjection(ICKGManager ckgManager, CkgPopups popups, FocusingCenter focusingCenter, IAudioManager audioManager) =>
        (this.ckgManager, this.popups, this.focusingCenter, this.audioManager) = (ckgManager, popups, focusingCenter, audioManager);

    public override void SetViewModel(OneTypeElementSectionViewModel viewModel)
    {
        this.viewModel = viewModel;
        base.SetViewModel(viewModel);
    }

    protected override void AddContent()
    {
        for (var id = 0; id < ckgManager.PopupModels.Count; id++)
            InstantiateElement(id);
    }

    protected override void InstantiateElement(int elementId) =>
        MakeElement<HelpersCellView>(elementId, elementId % 2 == 0 ? HelpersCellView.Left : HelpersCellView.Right)
            ?.SetViewModel(viewModel.Connect(new HelpersCellViewModel(ckgManager.PopupModels[elementId], elementId, ckgManager, popups, focusingCenter, audioManager)));

    protected override string GetNamePrefix() => "HelpersCell";
}

/// <summary>All things of one kind, and the way to their popup.</summary>
public sealed class HelpersCellViewModel : SectionElementViewModel
{
    private readonly CkgPopups popups;

    public HelpersCellViewModel(
        CkgPopupModel model, int elementId, ICKGManager ckgManager, CkgPopups popups, FocusingCenter focusingCenter, IAudioManager audioManager)
        : base(elementId, focusingCenter, audioManager)
    {
        (Model, this.popups) = (model, popups);
        ModelUpdateStream = ckgManager.CkgModelUpdateStream.StartWith(true);
        RegisterAsFocusable(FocusableMenuSection.Helpers, elementId);
    }

    public CkgPopupModel Model { get; }

    /// <summary>Starts at once.</summary>
    public IObservable<bool> ModelUpdateStream { get; }

    public IObservable<bool> ClaimAvailableStream => Model.AvailableCkgObjectsStream.Select(count => count > 0);

    public bool IsMaxed => Model.OwnedItemsCount >= Model.TotalItemsCount;

    public string CountString => IsMaxed ? ScriptLocalization.GENERAL.MAX : $"{Model.OwnedItemsCount}/{Model.TotalItemsCount}";

    public void CellTapped() => popups.Open(Model.Type);

    /// <summary>The cell itself is never selected.</summary>
    public override void OnCellFocusFromOutside() => AskForFocus();
}

/// <summary>Its picture stands at the left or at the right, in turns.</summary>
public sealed class HelpersCellView : SectionElementView
{
    private const float Height = 350;
    private const float PlateSize = 312;

    /// <summary>Between the edge of the cell and its texts: at the picture's side, and at the other one.</summary>
    private const float Beside = 384, Edge = 40;

    private static readonly string[] Plates = ["red", "blue", "violet", "green"];

    private Image plate = null!;
    private Image icon = null!;
    private Image countBackground = null!;
    private Label title = null!;
    private Label totalBonus = null!;
    private Label bonusTitle = null!;
    private Label count = null!;
    private SceneObject exclamationMark = null!;
    private HelpersCellViewModel cell = null!;

    public static Template Left { get; } = new("HelpersCellLeft", () => Build(isRight: false));

    public static Template Right { get; } = new("HelpersCellRight", () => Build(isRight: true));

    public void SetViewModel(HelpersCellViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        cell = viewModel;
        plate.Picture = Stage.Assets.Picture("UI/plate_" + Plates[viewModel.ElementId % Plates.Length]);
        icon.Picture = Stage.Assets.Picture(viewModel.Model.SectionCellIconPath);
        (title.Text, bonusTitle.Text) = (viewModel.Model.SectionCellTitle, viewModel.Model.SectionCellBonusTitle);
        viewModel.ModelUpdateStream.Subscribe(_ => ShowData()).AddToDisposeBag(disposeBag);
        viewModel.ClaimAvailableStream.Subscribe(exclamationMark.SetActive).AddToDisposeBag(disposeBag);
    }

    protected override void OnTap() => cell.CellTapped();

    private static SceneObject Build(bool isRight)
    {
        var view = new HelpersCellView();
        var (side, sign) = isRight ? (Align.Right, -1) : (Align.Left, 1);
        var picture = Picture(out view.plate, "UI/plate_red").Sized(PlateSize, PlateSize).Holding(Picture(out view.icon, "UI/Icons/star").Sized(252, 252).At(Align.Centre, 0, 4));
        view.icon.KeepsAspect = true;
        var bonus = Row(
                OneLine(out view.totalBonus, Theme.Number with { Size = 90, Color = Theme.Online }),
                Label(out view.bonusTitle, Theme.Body with { Size = 42, Color = Color.Parse("#35707C"), LineSpacing = .86f }).Aligned(Align.Left).Growing(),
                Picture("UI/chevron").Sized(34, 60))
            .Painted("UI/row_online").Aligned(Align.Left).Padded(new(34, 0, 30, 0)).Spaced(26).High(152);
        var head = Row(
                OneLine(out view.title, Theme.Heading with { Size = 70 }), Gap(),
                Row(OneLine(out view.count, Theme.Number with { Size = 46, Color = Theme.SoftInk })).Named("CountBadge").Painted("UI/badge_count").Padded((24, 0)).High(72).With(out view.countBackground))
            .High(90);
        var made = MenuCell(
                picture.At(side, sign * 38, -2),
                NotificationBadge(out _, "!").At(side, sign * 290, 104).As(out view.exclamationMark),
                Column(head, bonus).Spaced(18).Stretching().Filling(isRight ? Edge : Beside, 34, isRight ? Beside : Edge, 40))
            .High(Height);
        made.Attach(view);
        return made;
    }

    private void ShowData()
    {
        (totalBonus.Text, count.Text) = (CkgCellViewModel.Percent(cell.Model.BonusValue), cell.CountString.ToUpperInvariant());
        countBackground.Picture = Stage.Assets.Picture(cell.IsMaxed ? "UI/badge_max" : "UI/badge_count");
    }
}
