using Sizzlecrest.Composition;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Localization;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Gallery.Start;

/// <summary>What there is before the restaurant opens.</summary>
internal static class StartBoards
{
    [Gallery("Loading")]
    private static SceneObject Loading() => At(0);

    [Gallery("Loading", "half")]
    private static SceneObject Half() => At(.5f);

    [Gallery("Popups/SavingFailed")]
    private static SceneObject SavingFailed() => Telling(popups => popups.DiskErrorPopup.Tell(SavingTrouble.Title, SavingTrouble.Description));

    [Gallery("Popups/DamagedSaves")]
    private static SceneObject DamagedInPart() => Telling(popups => DamagedSaves.Tell(popups, Loss.Part));

    [Gallery("Popups/DamagedSaves", "all")]
    private static SceneObject DamagedAll() => Telling(popups => DamagedSaves.Tell(popups, Loss.All));

    [Gallery("Popups/ConnectionError")]
    private static SceneObject ConnectionError() => Telling(popups => popups.ServerConnectionErrorPopup.ActivateConnectionErrorPopup(
        ScriptLocalization.GENERAL.SERVER_CONNECTION_ERROR_TITLE,
        new InvalidOperationException(ScriptLocalization.GENERAL.SERVER_CONNECTION_ERROR_INFO), () => { }));

    private static SceneObject Telling(Action<GameSystemPopups> tell)
    {
        var made = GameSystemPopups.Build().With<GameSystemPopups>(out var popups);
        return made.Then(() => tell(popups));
    }

    private static SceneObject At(float progress) =>
        LoadingScreen.Build().With<SceneLoadingIndicator>(indicator => indicator.OnProgressChange(progress));
}
