using Sizzlecrest.Engine.Effects;

namespace Sizzlecrest.Ui.Effects;

/// <summary>Asks for a burst of pictures, on a purchase for instance.</summary>
public sealed class SpriteFountainViewModel
{
    private readonly Subject<Unit> burstSubject = new();

    public IObservable<Unit> BurstStream => burstSubject.AsObservable();

    public void Burst() => burstSubject.OnNext(Unit.Default);
}

/// <summary>Throws the particles of its own object.</summary>
public sealed class SpriteFountainView : Component
{
    private IDisposable? burstSubscription;

    public void SetViewModel(SpriteFountainViewModel viewModel)
    {
        burstSubscription?.Dispose();
        // Behind a closed card nobody sees it, and it would wait there for whoever opens it.
        burstSubscription = viewModel.BurstStream.Where(_ => Owner.IsActive).Subscribe(_ => Owner.Require<Particles>().Play());
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        burstSubscription?.Dispose();
    }
}
