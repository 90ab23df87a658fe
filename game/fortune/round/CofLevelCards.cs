using System.Globalization;

namespace Sizzlecrest.Fortune.Round;

public enum CofLevelCardsHolderViewState
{
    Hidden = 0,
    Visible = 1,

    /// <summary>One level on.</summary>
    Increment = 2,
}

/// <summary>How a card looks.</summary>
public enum CofLevelCardState
{
    Normal = 0,
    Special = 1,
    Final = 2,

    /// <summary>Behind the last level.</summary>
    Beyond = 3,
}

public sealed record CofLevelCardsHolderModel(int CurrentLevel);

public sealed record CofLevelCardModel(int Level, CofLevelCardState State);

/// <summary>The fan of cards: the current level and those after it.</summary>
public sealed class CofLevelCardsHolderViewModel(CofLevelCardsHolderModel model, CofLevelCardsHolderViewState state, int maxLevel)
{
    private const int SpecialEvery = 5;

    /// <summary>How many cards fan out.</summary>
    public static int MaxNumberOfCards => 5;

    /// <summary>Emits once, at once.</summary>
    public IObservable<CofLevelCardsHolderViewState> StateStream => Observable.Return(state);

    public int CurrentLevel { get; } = model.CurrentLevel;

    public CofLevelCardState StateForLevel(int level) =>
        level > maxLevel ? CofLevelCardState.Beyond
        : level == maxLevel ? CofLevelCardState.Final
        : level % SpecialEvery == 0 ? CofLevelCardState.Special
        : CofLevelCardState.Normal;

    public CofLevelCardViewModel CreateViewModelForCard(int cardLevel)
    {
        var card = new CofLevelCardViewModel(new(cardLevel, StateForLevel(cardLevel)), maxLevel);
        card.ToggleGrayLayer(cardLevel != CurrentLevel);
        return card;
    }
}

public sealed class CofLevelCardViewModel(CofLevelCardModel model, int maxLevel)
{
    private readonly BehaviorSubject<bool> grayLayerActiveSubject = new(true);

    /// <summary>Starts with the current value.</summary>
    public IObservable<bool> GrayLayerActiveStream => grayLayerActiveSubject.AsObservable();

    public CofLevelCardState State => model.State;

    public bool IsSpecial => State == CofLevelCardState.Special;

    /// <summary>Nothing was passed before the first level.</summary>
    public bool Exists => model.Level > 0;

    /// <summary>The last level and what is behind it have no number.</summary>
    public string LevelString => model.Level >= maxLevel ? "" : model.Level.ToString(CultureInfo.InvariantCulture);

    public void ToggleGrayLayer(bool active) => grayLayerActiveSubject.OnNext(active);
}
