using Sizzlecrest.Collection.Helpers;
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Sections;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Collection.Cookbook;

/// <summary>All recipes, whatever their country.</summary>
public sealed class RecipeSectionView : OneTypeElementSectionView
{
    private ICKGManager ckgManager = null!;
    private FocusingCenter focusingCenter = null!;
    private IAudioManager audioManager = null!;
    private OneTypeElementSectionViewModel viewModel = null!;

    public static Template Section { get; } = new("Recipes", () =>
        Column().Spaced(Theme.Gap).Stretching().With<RecipeSectionView>(section => section.ElementTemplate = RecipeCellView.Cell));

    public void ConstructWithInjection(ICKGManager ckgManager, FocusingCenter focusingCenter, IAudioManager audioManager) =>
        (this.ckgManager, this.focusingCenter, this.audioManager) = (ckgManager, focusingCenter, audioManager);

    public override void SetViewModel(OneTypeElementSectionViewModel viewModel)
    {
        this.viewModel = viewModel;
        base.SetViewModel(viewModel);
    }

    protected override void AddContent() => InstantiateOverFrames(ckgManager.CookbookModel.Recipes.Count);

    protected override void InstantiateElement(int elementId) => MakeElement<RecipeCellView>(elementId)?.SetViewModel(viewModel.Connect(
        new RecipeCellViewModel(ckgManager.CookbookModel.Recipes[elementId], elementId, ckgManager, focusingCenter, audioManager)));

    protected override string GetNamePrefix() => "RecipeCell";
}

public sealed class RecipeCellViewModel : SectionElementViewModel
{
    private const string Pages = "Menu/Upgrades/CKG/Cookbook/menu_cookbook_popup_icon_";
    private const string ClaimSound = "Audio/SFXMedium/mission_completed";
    private readonly Recipe recipe;
    private readonly ICKGManager ckgManager;

    public RecipeCellViewModel(Recipe recipe, int elementId, ICKGManager ckgManager, FocusingCenter focusingCenter, IAudioManager audioManager)
        : base(elementId, focusingCenter, audioManager)
    {
        (this.recipe, this.ckgManager) = (recipe, ckgManager);
        recipe.WantsFocusStream.Subscribe(_ => OnCellFocusFromOutside()).AddToDisposeBag(disposeBag);
        new OnActionBoolSfxCreator(audioManager, ClaimSound, "").SetActivationStream(recipe.UnlockStream).AddToDisposeBag(disposeBag);
    }

    /// <summary>Starts at once.</summary>
    public IObservable<bool> UpdateStream => ckgManager.CkgModelUpdateStream.StartWith(true);

    public IObservable<bool> UnlockStream => recipe.UnlockStream;

    public CkgState State => recipe switch
    {
        { IsUnlocked: true } => CkgState.Owned,
        { IsAvailable: true } => CkgState.ToClaim,
        _ => CkgState.LockedAchievable,
    };

    public string Name => recipe.Name;

    /// <summary>Nobody reads a recipe before it's theirs: until then it says how to get it.</summary>
    public string Description => recipe.IsUnlocked ? recipe.Description : recipe.GetUnlockDescription().Replace('\n', ' ');

    public string BonusValue => CkgCellViewModel.Percent(recipe.Bonus);

    public string BonusDescription => recipe.BonusDescription;

    public string IconPath => State switch
    {
        CkgState.Owned => recipe.IconPath,
        CkgState.ToClaim => Pages + "won",
        _ => Pages + "locked",
    };

    public void DidTapPurchaseButton()
    {
        if (State == CkgState.ToClaim)
            recipe.SetUnlocked();
    }
}

/// <summary>A dish, or the closed page that hides it.</summary>
public sealed class RecipeCellView : SectionElementView
{
    private const float Height = 336;
    private const float TextLeft = 330;

    private static readonly Color LockedInk = Color.Parse("#7C6A56");

    private Image frame = null!;
    private Image plate = null!;
    private Image icon = null!;
    private Image bonusBackground = null!;
    private Label title = null!;
    private Label bonus = null!;
    private Label bonusDescription = null!;
    private Label description = null!;
    private SceneObject glow = null!;
    private SceneObject exclamationMark = null!;
    private ReactiveButtonView claimButton = null!;
    private RecipeCellViewModel cell = null!;
    private CkgState? shown;

    public static Template Cell { get; } = new("RecipeCell", Build);

    public void SetViewModel(RecipeCellViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        cell = viewModel;
        (title.Text, bonus.Text, bonusDescription.Text) = (viewModel.Name, viewModel.BonusValue, viewModel.BonusDescription);
        claimButton.Tap.Subscribe(_ => viewModel.DidTapPurchaseButton()).AddToDisposeBag(disposeBag);
        viewModel.UpdateStream.Subscribe(_ => UpdateCell()).AddToDisposeBag(disposeBag);
        viewModel.UnlockStream.Subscribe(_ => Scaler.Settle(icon.Owner, 1.25f)).AddToDisposeBag(disposeBag);
    }

    private static SceneObject Build()
    {
        var view = new RecipeCellView();
        var bonus = Row(
                Row(OneLine(out view.bonus, Theme.Number with { Size = 48 })).Painted("UI/row_online").Padded((18, 0)).High(72).With(out view.bonusBackground),
                OneLine(out view.bonusDescription, Theme.Body with { Size = 42 }))
            .Aligned(Align.Left).Spaced(16);
        var made = MenuCell(
                Picture("UI/cell_glow").Filling(-18, -18, -18, -18).As(out view.glow),
                Picture(out view.frame, "UI/cell").Named("Frame").Filling(),
                OnPlate(out view.icon, "UI/Icons/star", "gold").With(out view.plate).Sized(280, 280).At(Align.Left, 26, 0),
                NotificationBadge(out _, "!").At(Align.UpperLeft, 238, -12).As(out view.exclamationMark),
                OneLine(out view.title, Theme.Heading).Aligned(Align.Left).Sized(780, 76).At(Align.UpperLeft, TextLeft, -20),
                bonus.Sized(780, 76).At(Align.UpperLeft, TextLeft, -98),
                Label(out view.description, Theme.Body with { Size = 39, LineSpacing = .88f }).Aligned(Align.UpperLeft).Sized(790, 124).At(Align.UpperLeft, TextLeft, -184),
                Button(out view.claimButton, Look.Buy, ScriptLocalization.GENERAL.CLAIM).Named("ClaimButton").Sized(280, 124).At(Align.LowerRight, -30, 28))
            .High(Height);
        made.Attach(view);
        return made;
    }

    private void UpdateCell()
    {
        var state = cell.State;
        if (shown == state)
            return;
        shown = state;
        var isLocked = state == CkgState.LockedAchievable;
        frame.Picture = PictureOf(isLocked ? "cell_locked" : "cell");
        plate.Picture = PictureOf(isLocked ? "plate_locked" : state == CkgState.ToClaim ? "plate_gold" : "plate_green");
        bonusBackground.Picture = PictureOf(isLocked ? "row_locked" : "row_online");
        icon.Picture = Stage.Assets.Picture(cell.IconPath);
        description.Text = cell.Description;
        // Beside the button there's less room.
        description.Owner.Require<UiRect>().Width = state == CkgState.ToClaim ? 490 : 790;
        (title.Color, description.Color, bonusDescription.Color) = isLocked ? (LockedInk, LockedInk, LockedInk) : (Theme.Ink, Theme.SoftInk, Theme.Online);
        bonus.Color = isLocked ? LockedInk : Theme.Online;
        glow.SetActive(state == CkgState.ToClaim);
        exclamationMark.SetActive(state == CkgState.ToClaim);
        claimButton.Owner.SetActive(state == CkgState.ToClaim);
    }

    private Raster PictureOf(string name) => Stage.Assets.Picture("UI/" + name);
}
