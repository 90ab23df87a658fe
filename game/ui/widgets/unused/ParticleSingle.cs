using Sizzlecrest.Engine.Effects;

namespace Sizzlecrest.Ui.Widgets.Unused;

/// <summary>Plays particles once and tells when their end is near, so that what comes next overlaps them a little.</summary>
public sealed class ParticleSingleViewModel
{
    private readonly Subject<Unit> playSubject = new();
    private readonly Subject<Unit> playEndSubject = new();

    public IObservable<Unit> PlayStream => playSubject.AsObservable();

    public IObservable<Unit> PlayEndStream => playEndSubject.AsObservable();

    public void Play() => playSubject.OnNext(Unit.Default);

    /// <summary>Called by the view.</summary>
    public void OnStart(float duration, float durationScale) => Observable
        .Timer(TimeSpan.FromSeconds(duration * durationScale), Stage.Current.Scheduler)
        .Subscribe(_ => playEndSubject.OnNext(Unit.Default));
}

/// <summary>Plays the particles of its own object.</summary>
public sealed class ParticleSingleView : Component
{
    private const float ReportedShare = .8f;
    private IDisposable? playDispose;

    public void SetViewModel(ParticleSingleViewModel viewModel)
    {
        playDispose?.Dispose();
        playDispose = viewModel.PlayStream.Subscribe(_ =>
        {
            var particles = Owner.Require<Particles>();
            particles.Play();
            viewModel.OnStart(particles.Duration, ReportedShare);
        });
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        playDispose?.Dispose();
    }
}
