namespace Sizzlecrest.Core.Persistence;

public interface IGameSaving
{
    /// <summary>Writes the player's progress and waits for it. What still flies to the player lands first.</summary>
    /// <returns>Whether the progress is on the disk.</returns>
    bool Save();
}
