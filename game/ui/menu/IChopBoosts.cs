namespace Sizzlecrest.Ui.Menu;

/// <summary>Whether the chef chops faster for a while: then tabs don't answer, and their bar makes room.</summary>
public interface IChopBoosts
{
    bool IsCutValueModifierActive { get; }

    /// <summary>True when the first boost begins, false when the last one ends.</summary>
    IObservable<bool> CutValueModifierActiveStream { get; }
}
