using System.Collections;
using Sizzlecrest.Services.Adverts;

namespace Sizzlecrest.Economy.Pretend;

/// <summary>Stands in for an ad network: the restaurant advertises its own investments, and nobody earns a cent.</summary>
public sealed class PretendAdNetwork : Component, IAdNetwork
{
    private const double SecondsToStart = 1;

    public PretendAdvertCard Card { get; private set; } = null!;

    public bool IsInitialized { get; private set; }

    public static SceneObject Build()
    {
        var card = PretendAdvertCard.Build();
        return Shapes.Box(card).Named("PretendAdNetwork").With<Canvas>().InFrontOfTheGame()
            .With<PretendAdNetwork>(network => network.Card = card.Require<PretendAdvertCard>());
    }

    public void Initialize(string gameId, bool testMode) => StartRoutine(StartUp());

    public bool IsReady(string placementId) => !Card.Owner.ActiveSelf;

    public void Show(string placementId, Action<AdResult> onEnd) => Card.Show(onEnd);

    private IEnumerator StartUp()
    {
        yield return Wait.RealSeconds(SecondsToStart);
        IsInitialized = true;
    }
}

internal static class Foreground
{
    /// <summary>Before all that the game shows, behind its own faults.</summary>
    private const int Order = 900;

    public static SceneObject InFrontOfTheGame(this SceneObject canvas)
    {
        canvas.Order = Order;
        return canvas;
    }
}
