/*
 * Keeps the count of a piñata's hits and tells the view what to show, through streams. ShowPiniata
 * fills the durability, each HitPiniata takes one off and reports either a hit or the destruction,
 * and the prize is set and hidden on streams of its own. It knows nothing of the view, which
 * subscribes and passes taps back.
 */
using System.Numerics;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Ui.Audio;

namespace Sizzlecrest.Economy.Piniata;

/// <summary>Counts the hits until the piñata breaks.</summary>
public sealed class PiniataViewModel
{
    public const int MaxDurability = 10;
    private const string HitSound = "Audio/SFXSmall/pinata_hit";
    private const string BreakSound = "Audio/SFXMedium/pinata_purchase";
    private readonly Subject<Vector2> hitSubject = new();
    private readonly Subject<Unit> destroyedSubject = new();
    private readonly Subject<Vector2> showSubject = new();
    private readonly Subject<Unit> hidePrizeSubject = new();
    /// <summary>
    /// Keeps the latest prize for a view that subscribes after SetPrize.
    /// </summary>
    private readonly ReplaySubject<Picture?> prizeSubject = new(1);

    public PiniataViewModel(IAudioManager audioManager)
    {
        // The tap that breaks it isn't sent as a hit, so it makes the break sound alone.
        new OnActionSfxCreator(audioManager, HitSound).SetActivationStream(hitSubject.Select(_ => Unit.Default));
        new OnActionSfxCreator(audioManager, BreakSound).SetActivationStream(destroyedSubject);
    }

    /// <summary>Whether stars fly to the balance when the prize goes.</summary>
    public bool HoldsStars { get; init; }

    public int CurrentDurability { get; private set; } = MaxDurability;

    /// <summary>The place of each hit that it withstands, in the scene.</summary>
    public IObservable<Vector2> OnPiniataHitStream => hitSubject.AsObservable();

    public IObservable<Unit> OnPiniataDestroyedStream => destroyedSubject.AsObservable();

    /// <summary>Where the upper end of the rope shall hang, in the scene.</summary>
    public IObservable<Vector2> ShowPiniataStream => showSubject.AsObservable();

    public IObservable<Unit> HidePrizeStream => hidePrizeSubject.AsObservable();

    public IObservable<Picture?> SetPiniataPrizeStream => prizeSubject.AsObservable();

    public void ShowPiniata(Vector2 handlePosition)
    {
        // Set before the notice, so that subscribers read the full count.
        CurrentDurability = MaxDurability;
        showSubject.OnNext(handlePosition);
    }

    public void SetPrize(Picture? sprite) => prizeSubject.OnNext(sprite);

    public void HidePrize() => hidePrizeSubject.OnNext(Unit.Default);

    public void HitPiniata(Vector2 position)
    {
        // Further taps after the break do nothing until ShowPiniata fills the count again.
        if (CurrentDurability <= 0)
            return;
        // Counted before the notice, since the view reads the count while it handles the hit. Ten
        // taps give nine hits and one destruction.
        CurrentDurability--;
        if (CurrentDurability > 0)
            hitSubject.OnNext(position);
        else
            destroyedSubject.OnNext(Unit.Default);
    }
}
