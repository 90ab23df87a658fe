/*
 * Draws one level card whose look follows its state, and moves and turns it for whoever lays it
 * out. Build stacks glow, face, number and grey layer and fills in the sprites and colours for the
 * states; SetViewModel then uses the state's number as the index into them. SetViewModel must run
 * before the transition methods, since it fetches the two controllers they use, and it may run
 * again to give the same card another level.
 */
using System.Numerics;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Fortune.Round;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Fortune.Views.TheatrePieces;

namespace Sizzlecrest.Fortune.Views;

/// <summary>A card with the number of a level.</summary>
public sealed class CofLevelCardView : SubscribingComponent
{
    public static readonly Template LevelCardPrefab = new("LevelCard", Build);
    private static readonly TextStyle Number = Theme.OnColor(148, "#FFFFFF") with { Outline = .1f, Drop = .04f };

    /// <summary>One for each <see cref="CofLevelCardState"/>; the last two have no number.</summary>
    private static readonly TextStyle[] Numbers =
    [
        Number with { Color = Color.Parse("#3F9E86") },
        Number with { OutlineColor = Color.Parse("#B4461A"), DropColor = Color.Parse("#B4461A") },
        Number,
        Number,
    ];

    private MultiStateImage cardBackground = null!;
    private MultiStateRichText levelLabel = null!;
    private MultiStateImage cardGrayLayer = null!;
    private SceneObject highlight = null!;
    private UIMovementController cardMovementController = null!;
    private UIRotationController cardRotationController = null!;

    public void SetViewModel(CofLevelCardViewModel viewModel)
    {
        // Checked first, so that a null leaves the old subscriptions and look untouched.
        ArgumentNullException.ThrowIfNull(viewModel);
        disposeBag.ClearDisposables();
        Owner.SetActive(viewModel.Exists);
        viewModel.GrayLayerActiveStream.Subscribe(cardGrayLayer.Owner.SetActive).AddToDisposeBag(disposeBag);
        cardMovementController = Owner.Require<UIMovementController>();
        cardRotationController = Owner.Require<UIRotationController>();
        // The number picks the entry in Numbers and in the sprites from Build, so the enum has to
        // count from 0 in their order; a value of 4 would be out of range in Numbers.
        var state = (int)viewModel.State;
        levelLabel.SetText(viewModel.LevelString);
        levelLabel.TextLabel.Style = Numbers[state];
        levelLabel.SetState(state);
        cardBackground.SetState(state);
        cardGrayLayer.SetState(state);
        // Special levels shine from afar.
        cardGrayLayer.Image.Alpha = viewModel.IsSpecial ? .4f : 1;
        highlight.SetActive(viewModel.IsSpecial);
    }

    /// <summary>
    /// Sets both controllers alike, so that a card's move and its turn take equally long.
    /// </summary>
    public void SetTransitionDuration(float duration)
    {
        cardMovementController.SetDuration(duration);
        cardRotationController.SetDuration(duration);
    }

    public void ChangePosition(Vector2 target) => cardMovementController.LerpTo(target);

    public void ChangeRotation(float degrees) => cardRotationController.LerpTo(degrees);

    private static SceneObject Build()
    {
        var assets = Stage.Current.Assets;
        // The order of these names is the order of the states: state 1 shows card_special and
        // takes the second style in Numbers.
        Raster[] looks = [.. new[] { "card_normal", "card_special", "card_final", "card_beyond" }.Select(name => assets.Picture(Path(name)))];
        // The grey layer gets the same picture once for each look, so that SetState finds a sprite
        // for each state without changing the layer.
        return Box(
                Picture(Path("card_glow")).At(Align.Centre).As(out var glow),
                Picture(Path("card_normal")).At(Align.Bottom).With<MultiStateImage>(card => card.SpritesForImage = looks).With(out MultiStateImage background),
                Label(out _, Number).At(Align.Centre, 0, -8).With<MultiStateRichText>(text => text.ColorsForText = [.. Numbers.Select(style => style.Color)]).With(out MultiStateRichText level),
                Picture(Path("card_grey")).At(Align.Centre).With<MultiStateImage>(shade => shade.SpritesForImage = [.. Enumerable.Repeat(assets.Picture(Path("card_grey")), looks.Length)])
                    .With(out MultiStateImage grey))
            .Sized(231, 322).With<UIMovementController>().With<UIRotationController>()
            .With<CofLevelCardView>(card => (card.highlight, card.cardBackground, card.levelLabel, card.cardGrayLayer) = (glow, background, level, grey));
    }
}
