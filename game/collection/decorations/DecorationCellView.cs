using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Effects;
using Sizzlecrest.Ui.Menu.Sections;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Collection.Decorations;

/// <summary>A decoration: its picture, its name, where it goes or comes from, and one button.</summary>
public sealed class DecorationCellView : SectionElementView
{
    public const float Width = 574, Height = 420;
    private const float ButtonWidth = 232;

    /// <summary>In the order of <see cref="DecorationCellState"/>.</summary>
    private static readonly (string Frame, Color Paper, Look Button)[] Looks =
    [
        ("cell_locked", Color.Parse("#E2D5C2"), Look.Quiet),
        ("cell_locked", Color.Parse("#E2D5C2"), Look.Info),
        ("cell", Color.Parse("#FFEDB4"), Look.Buy),
        ("cell_gold", Color.Parse("#FFDF85"), Look.Quiet),
        ("cell", Color.Parse("#D5F0E6"), Look.Info),
    ];

    private Image frame = null!;
    private Image paper = null!;
    private Image icon = null!;
    private Label title = null!;
    private Label description = null!;
    private Label buttonText = null!;
    private SceneObject glow = null!;
    private SceneObject lockMark = null!;
    private SceneObject claimMark = null!;
    private SceneObject shownMark = null!;
    private ReactiveButtonView button = null!;
    private SpriteFountainView fountain = null!;
    private DecorationCellViewModel cell = null!;
    private (DecorationCellState, string)? shown;

    public static Template Cell { get; } = new("DecorationCell", Build);

    public void SetViewModel(DecorationCellViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        cell = viewModel;
        (title.Text, icon.Picture) = (viewModel.Model.Name, Stage.Assets.Picture(viewModel.Model.CardPath));
        var burst = new SpriteFountainViewModel();
        fountain.SetViewModel(burst);
        button.Tap.Subscribe(_ => viewModel.HandleEventOnButtonTap()).AddToDisposeBag(disposeBag);
        viewModel.UpdateStream.Subscribe(_ => UpdateCell()).AddToDisposeBag(disposeBag);
        viewModel.DecorationClaimStream.Subscribe(_ =>
        {
            Scaler.Settle(icon.Owner, 1.25f);
            burst.Burst();
        }).AddToDisposeBag(disposeBag);
    }

    private static SceneObject Build()
    {
        var view = new DecorationCellView();
        var picture = Picture(out view.paper, "UI/card_paper").Sized(Width - 40, 234).Clipped().Holding(
            Picture(out view.icon, "UI/Icons/star").Sized(Width - 60, 214).At(Align.Centre));
        view.icon.KeepsAspect = true;
        var made = MenuCell(
                Picture("UI/cell_glow").Filling(-18, -18, -18, -18).As(out view.glow),
                Picture(out view.frame, "UI/cell").Named("Frame").Filling(),
                picture.Named("Paper").At(Align.Top, 0, -18),
                Picture("UI/Icons/lock").Sized(80, 92).At(Align.UpperRight, -32, -150).As(out view.lockMark),
                NotificationBadge(out _, "!").At(Align.UpperRight, -12, -10).As(out view.claimMark),
                Picture("UI/badge_worn").Sized(78, 78).At(Align.UpperRight, -16, -14).As(out view.shownMark),
                OneLine(out view.title, Theme.Heading with { Size = 44 }).Aligned(Align.Left).Sized(Width - 56, 56).At(Align.UpperLeft, 30, -254),
                Label(out view.description, Theme.Body with { Size = 38, LineSpacing = .84f }).With<Label>(label => (label.AutoSizes, label.FontSizeMin) = (true, 34)).Aligned(Align.Left),
                Fountain(out view.fountain, "UI/Icons/star").At(Align.Bottom, 0, 110),
                Button(out view.button, out view.buttonText, Look.Info).Named("RestaurantDecorButton").Sized(ButtonWidth, 88).At(Align.LowerRight, -22, 20))
            .Sized(Width, Height);
        view.buttonText.FontSizeMax = 38;
        made.Attach(view);
        return made;
    }

    /// <summary>Anything in the restaurant may have changed: a cell is drawn anew only when it says something else.</summary>
    private void UpdateCell()
    {
        var now = (cell.CurrentState, cell.ButtonText);
        if (shown == now)
            return;
        var (state, text) = now;
        if (shown?.Item1 != state)
            button.Rest();
        shown = now;
        var look = Looks[(int)state];
        var isLocked = state <= DecorationCellState.UnlockInProgress;
        (frame.Picture, paper.Color, icon.IsGreyed) = (Stage.Assets.Picture("UI/" + look.Frame), look.Paper, isLocked);
        (title.Color, description.Color) = isLocked ? (Theme.PaleInk, Theme.PaleInk) : (Theme.Ink, Theme.SoftInk);
        (description.Text, buttonText.Text) = (cell.Description, text.ToUpperInvariant());
        glow.SetActive(state == DecorationCellState.Claimable);
        claimMark.SetActive(state == DecorationCellState.Claimable);
        shownMark.SetActive(state == DecorationCellState.Active);
        lockMark.SetActive(isLocked);
        button.Owner.SetActive(state != DecorationCellState.Locked);
        button.Wear(buttonText, look.Button);
        button.SetButtonInteractable(state != DecorationCellState.Active || cell.CanHide);
        // A puzzle's pieces need less room than what they are found in.
        var buttonWidth = state == DecorationCellState.UnlockInProgress ? 192 : ButtonWidth;
        button.Owner.Require<UiRect>().Width = buttonWidth;
        description.Owner.Require<UiRect>().Stretch(30, 308, state == DecorationCellState.Locked ? 30 : buttonWidth + 42, 24);
    }
}
