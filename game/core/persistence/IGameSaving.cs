namespace Sizzlecrest.Core.Persistence;

public interface IGameSaving
{
    /// <summary>Writes the player's progress and waits for it. What still flies to the player lands first.</summary>
    /// <returns>Whether the progress is on the disk.</returns>
    bool Save();

    /// <summary>Saves, and does something once that is on the disk. If this save fails, a later one counts, as long as the restaurant is open.</summary>
    void Save(Action onKept);
}
