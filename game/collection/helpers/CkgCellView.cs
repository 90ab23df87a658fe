/*
 * Draws one cell of the collection and keeps it in step with its view model. Build lays out every
 * part once, including those that only some states need. SetViewModel fills in what stays the same
 * and subscribes to the streams, which lead to UpdateCell. UpdateCell compares state, button text
 * and purchasing power with what was last drawn, then switches parts on or off and takes colours
 * and pictures from the look of the state.
 */
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Effects;
using Sizzlecrest.Ui.Menu.Sections;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Collection.Helpers;

/// <summary>A hat, a knife, gloves or a pet: its picture, what it brings, where it comes from, and one button.</summary>
public sealed class CkgCellView : SectionElementView
{
    /// <summary>
    /// The widths inside the cell are derived from Width, such as 574 - 40 = 534 for the paper and
    /// 574 - 80 = 494 for the buttons, so they follow when it changes.
    /// </summary>
    public const float Width = 574, Height = 600;
    private const float ButtonHeight = 108;

    private static readonly Color LockedInk = Color.Parse("#7C6A56");

    /// <summary>In the order of <see cref="CkgState"/>.</summary>
    private static readonly StateLook[] Looks =
    [
        new("cell_locked", "#E2D5C2", Look.Info),
        new("cell_locked", "#E2D5C2", Look.Quiet),
        new("cell", "#FFE0EA", Look.Stars),
        new("cell", "#FFEDB4", Look.Buy),
        new("cell", "#D5F0E6", Look.Info),
        new("cell_gold", "#FFDF85", Look.Quiet),
    ];

    private Image frame = null!;
    private Image paper = null!;
    private Image icon = null!;
    private Image bonusBackground = null!;
    private SceneObject glow = null!;
    private SceneObject rays = null!;
    private SceneObject lockMark = null!;
    private SceneObject claimMark = null!;
    private SceneObject wornMark = null!;
    private SceneObject bonusInfo = null!;
    private SceneObject divider = null!;
    private SceneObject inactiveButton = null!;
    private Label title = null!;
    private Label bonus = null!;
    private Label unlockDescription = null!;
    private Label buttonText = null!;
    private Label inactiveText = null!;
    private ReactiveButtonView activeButton = null!;
    private SpriteFountainView fountain = null!;
    private CkgCellViewModel cell = null!;
    /// <summary>
    /// State, button text and purchasing power as last drawn. It is null until the first drawing,
    /// so that one is never skipped.
    /// </summary>
    private (CkgState, string, bool)? shown;
    private bool canPurchase;

    public static Template Cell { get; } = new("CkgCell", Build);

    public void SetViewModel(CkgCellViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        // Set before the subscriptions, because the streams start at once and UpdateCell reads it.
        cell = viewModel;
        title.Text = viewModel.Name.ToUpperInvariant();
        (bonus.Text, icon.Picture) = (viewModel.BonusString, Stage.Assets.Picture(viewModel.IconPath));
        bonusInfo.SetActive(viewModel.HasBonus);
        divider.SetActive(viewModel.HasBonus);
        // Made here, not in the view model, and shared with the unlock subscription below, which
        // sets it off.
        var burst = new SpriteFountainViewModel();
        fountain.SetViewModel(burst);
        activeButton.Tap.Subscribe(_ => viewModel.DidTapPurchaseButton()).AddToDisposeBag(disposeBag);
        // Subscribed before UpdateStream, so the first drawing already knows whether the stars
        // suffice. The first update after it finds the same values and draws nothing.
        viewModel.CanPurchaseStream.Subscribe(isRichEnough =>
        {
            canPurchase = isRichEnough;
            UpdateCell();
        }).AddToDisposeBag(disposeBag);
        viewModel.UpdateStream.Subscribe(_ => UpdateCell()).AddToDisposeBag(disposeBag);
        // The animation hangs on the unlock itself and not on the state, so a cell that opens with
        // something already owned doesn't celebrate.
        viewModel.UnlockStream.Subscribe(_ =>
        {
            Scaler.Settle(icon.Owner, 1.25f);
            burst.Burst();
        }).AddToDisposeBag(disposeBag);
    }

    private static SceneObject Build()
    {
        // Made first, because the out arguments below write the parts straight into its fields.
        var view = new CkgCellView();
        // Clipped because the rays, 640 on each side, are larger than the paper of 534 by 222.
        var picture = Picture(out view.paper, "UI/card_paper").Sized(Width - 40, 222).Clipped().Holding(
            Picture("UI/rays").Tinted(Color.White.WithAlpha(.8f)).Sized(640, 640).At(Align.Centre).As(out view.rays),
            Picture(out view.icon, "UI/Icons/star").Sized(372, 198).At(Align.Centre, 0, -2));
        view.icon.KeepsAspect = true;
        var small = Theme.Body with { Size = 38, LineSpacing = .84f };
        // The description takes the width that is left, so it spreads out when the bonus and the
        // divider are switched off.
        var text = Row(
                Row(Label(out view.bonus, Theme.Number with { Size = 66 }).With<Label>(label => label.Wraps = false)).Painted("UI/row_online").Padded((22, 0)).High(108).With(out view.bonusBackground).As(out view.bonusInfo),
                Box().With<Image>(line => line.Color = Color.Parse("#E3C79C")).Sized(4, 116).As(out view.divider),
                Label(out view.unlockDescription, small).With<Label>(label => (label.AutoSizes, label.FontSizeMin) = (true, 34)).Aligned(Align.Left).High(144).Growing())
            .Aligned(Align.Left).Spaced(16);
        // Some parts share a place: the claim mark and the worn mark in the upper right corner,
        // and the two buttons at the bottom. UpdateCell shows at most one of each pair.
        var made = MenuCell(
                Picture("UI/cell_glow").Filling(-18, -18, -18, -18).As(out view.glow),
                Picture(out view.frame, "UI/cell").Named("Frame").Filling(),
                picture.Named("Paper").At(Align.Top, 0, -18),
                Picture("UI/Icons/lock").Sized(92, 104).At(Align.UpperRight, -32, -140).As(out view.lockMark),
                NotificationBadge(out _, "!").At(Align.UpperRight, -12, -10).As(out view.claimMark),
                Picture("UI/badge_worn").Sized(78, 78).At(Align.UpperRight, -16, -14).As(out view.wornMark),
                OneLine(out view.title, Theme.Heading with { Size = 45 }).Sized(Width - 50, 60).At(Align.Top, 0, -246),
                text.Sized(Width - 44, 144).At(Align.Top, 0, -308),
                Row(OneLine(out view.inactiveText, Theme.Number with { Size = 44, Color = LockedInk })).Painted("UI/row_locked").Sized(Width - 80, 88).At(Align.Bottom, 0, 28).As(out view.inactiveButton),
                Fountain(out view.fountain, "UI/Icons/star").At(Align.Bottom, 0, 110),
                Button(out view.activeButton, out view.buttonText, Look.Info).Named("CkgButton").Sized(Width - 80, ButtonHeight).At(Align.Bottom, 0, 22))
            .Sized(Width, Height);
        made.Attach(view);
        return made;
    }

    /// <summary>Anything in the collection may have changed: a cell is drawn anew only when it says something else.</summary>
    private void UpdateCell()
    {
        var state = cell.State;
        var now = (state, cell.ButtonText, canPurchase);
        // The text counts as well as the state: a puzzle that goes from 3/8 to 4/8 stays in the
        // same state but needs drawing. Whatever else the drawing comes to depend on has to join
        // this tuple, or the cell keeps its old look.
        if (shown == now)
            return;
        // A new text or a change in stars leaves the button as it is. The first drawing passes
        // too, since null differs from any state.
        if (shown?.Item1 != state)
            activeButton.Rest();
        shown = now;
        // The state's number is the index into Looks, so ToPurchase, 2, takes the third entry.
        // Both lists have to be changed together.
        var (isLocked, look) = (state <= CkgState.LockedAchievable, Looks[(int)state]);
        // ToPurchase falls between the two tests: its title has the normal ink, but its bonus
        // still looks locked.
        var hasFullBonus = state >= CkgState.ToClaim;
        frame.Picture = PictureOf(look.Frame);
        paper.Color = look.Paper;
        icon.IsGreyed = isLocked;
        bonusBackground.Picture = PictureOf(hasFullBonus ? "row_online" : "row_locked");
        bonus.Color = hasFullBonus ? Theme.Online : LockedInk;
        title.Color = isLocked ? LockedInk : Theme.Ink;
        unlockDescription.Color = isLocked ? LockedInk : Theme.SoftInk;
        unlockDescription.Text = cell.UnlockDescription;
        glow.SetActive(state == CkgState.ToClaim);
        claimMark.SetActive(state == CkgState.ToClaim);
        wornMark.SetActive(state == CkgState.Selected);
        lockMark.SetActive(isLocked);
        rays.SetActive(state is CkgState.ToClaim or CkgState.Selected);
        // A pet with missing pieces is locked too, yet keeps the active button, because a tap
        // there opens its puzzle.
        activeButton.Owner.SetActive(state != CkgState.LockedAchievable);
        inactiveButton.SetActive(state == CkgState.LockedAchievable);
        inactiveText.Text = cell.ButtonText.ToUpperInvariant();
        buttonText.Text = state == CkgState.ToPurchase ? $"{cell.ButtonText} {Economy.Numbers.InlineIcons.Star}" : cell.ButtonText.ToUpperInvariant();
        // The last argument is false only for something on sale that the stars don't cover.
        activeButton.Wear(buttonText, look.Button, state != CkgState.ToPurchase || canPurchase);
    }

    private Raster PictureOf(string name) => Stage.Assets.Picture("UI/" + name);

    private sealed record StateLook(string Frame, Color Paper, Look Button)
    {
        /// <summary>
        /// Lets the table above give colours as text; they are parsed once, when the table is made.
        /// </summary>
        public StateLook(string frame, string paper, Look button) : this(frame, Color.Parse(paper), button)
        {
        }
    }
}
