/*
 * Lays level cards out as a fan and moves the fan on by one level at a time. The state stream
 * drives it: Visible builds the cards anew, Increment reuses the ones that are there, and Hidden
 * only switches the object off. Increment therefore needs a Visible before it. The list of cards
 * keeps the order of the slots, and both paths rely on that to find position, turn and level.
 */
using System.Numerics;
using Sizzlecrest.Fortune.Round;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Fortune.Views;

/// <summary>A fan of cards: the level that was passed, this one, and the four that come.</summary>
public sealed class CofLevelCardsHolderView : SubscribingComponent
{
    private const float TransformChangeDuration = .35f;

    /// <summary>Where each card lies, from the passed level's on, and how far it is turned.</summary>
    private static readonly Vector2[] Spacings = [new(-452, -62), new(-254, -2), new(-62, 14), new(114, 0), new(282, -30), new(440, -78)];
    /// <summary>
    /// Matches Spacings entry by entry; both need at least MaxNumberOfCards + 1 entries, since slot
    /// 0 holds the passed level.
    /// </summary>
    private static readonly float[] Deflections = [15, 5, -1, -6, -11, -16];

    private readonly List<CofLevelCardView> cards = [];
    private UiRect cardsHolder = null!;
    private CofLevelCardsHolderViewModel viewModel = null!;

    public static SceneObject Build() => Box(Box().Named("Cards").At(Align.Centre).As(out var cards)).Named("LevelCards").At(Align.Centre, 8, 346).Hidden()
        .With<CofLevelCardsHolderView>(view => view.cardsHolder = cards.Require<UiRect>());

    public void SetViewModel(CofLevelCardsHolderViewModel viewModel)
    {
        disposeBag.ClearDisposables();
        this.viewModel = viewModel;
        viewModel.StateStream.Subscribe(SetupCards).AddToDisposeBag(disposeBag);
    }

    private void SetupCards(CofLevelCardsHolderViewState state)
    {
        Owner.SetActive(state != CofLevelCardsHolderViewState.Hidden);
        switch (state)
        {
            case CofLevelCardsHolderViewState.Hidden:
                break;
            case CofLevelCardsHolderViewState.Visible:
                CreateCards();
                break;
            case CofLevelCardsHolderViewState.Increment:
                GoToNextLevel();
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(state));
        }
    }

    private void CreateCards()
    {
        cardsHolder.Owner.DestroyAllChildren();
        cards.Clear();
        // The passed level's card lies in its slot at once, while the others start at the holder
        // and glide out. At level 7 this card shows 6, and i = 0 sends card 7 to slot 1.
        CreateCard(viewModel.CurrentLevel - 1, PositionOf(0), Deflections[0]);
        for (var i = 0; i < CofLevelCardsHolderViewModel.MaxNumberOfCards; i++)
            TransformCard(CreateCard(viewModel.CurrentLevel + i, cardsHolder.AnchoredPosition, cardsHolder.Owner.LocalTurn), i + 1);
    }

    /// <summary>Each card moves on; the one that lay beside the fan comes in again at its far end.</summary>
    private void GoToNextLevel()
    {
        // CurrentLevel must already be the new level here. When it is 8, six cards for 6 to 11
        // become 7 to 12: the old 6 jumps to the last slot and gets 12, and the rest glide one
        // slot down.
        var spare = cards[0];
        cards.RemoveAt(0);
        cards.Add(spare);
        Place(spare, PositionOf(Spacings.Length - 1), Deflections[^1]);
        for (var i = 0; i < cards.Count; i++)
        {
            cards[i].SetViewModel(viewModel.CreateViewModelForCard(viewModel.CurrentLevel - 1 + i));
            TransformCard(cards[i], i);
        }
    }

    private CofLevelCardView CreateCard(int cardLevel, Vector2 startPosition, float startRotation)
    {
        var card = cardsHolder.Owner.InstantiateSceneObject(CofLevelCardView.LevelCardPrefab).Require<CofLevelCardView>();
        card.SetViewModel(viewModel.CreateViewModelForCard(cardLevel));
        // Has to follow SetViewModel, which fetches the controllers that take the duration.
        card.SetTransitionDuration(TransformChangeDuration);
        Place(card, startPosition, startRotation);
        cards.Add(card);
        return card;
    }

    private static void Place(CofLevelCardView card, Vector2 position, float rotation) =>
        (card.Owner.Require<UiRect>().AnchoredPosition, card.Owner.LocalTurn) = (position, rotation);

    private void TransformCard(CofLevelCardView card, int slot)
    {
        card.ChangePosition(PositionOf(slot));
        card.ChangeRotation(Deflections[slot]);
        // Each card goes beneath those handled before it, so the calls must run from the lowest
        // slot up to leave the passed level on top.
        card.Owner.SiblingIndex = 0;
    }

    private Vector2 PositionOf(int slot) => cardsHolder.AnchoredPosition + Spacings[slot];
}
