namespace Sizzlecrest.Ui.Menu;

/// <summary>Keeps the player from the HUD's buttons while somebody wants it to: each request counts, each release takes one back.</summary>
public sealed class HUDBlocker
{
    private int requestedBlocks;
    private int settingsBlocks;

    /// <summary>The answer to <see cref="ShouldHandleInput"/> after each request or release.</summary>
    public event Action<bool>? Changed;

    public bool ShouldHandleInput => requestedBlocks <= 0;

    /// <summary>Whether the way to the settings is open, even if all else is blocked.</summary>
    public bool AreSettingsOpen => settingsBlocks <= 0;

    public void SetBlocked(bool blocked, bool alsoSettings = true)
    {
        requestedBlocks += blocked ? 1 : -1;
        if (alsoSettings)
            settingsBlocks += blocked ? 1 : -1;
        Changed?.Invoke(ShouldHandleInput);
    }
}
