using Sizzlecrest.Composition;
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
    private static SceneObject SavingFailed()
    {
        var made = GameSystemPopups.Build().With<GameSystemPopups>(out var popups);
        return made.Then(() => popups.DiskErrorPopup.Tell(SavingTrouble.Title, SavingTrouble.Description));
    }

    [Gallery("Popups/ConnectionError")]
    private static SceneObject ConnectionError()
    {
        var made = GameSystemPopups.Build().With<GameSystemPopups>(out var popups);
        return made.Then(() => popups.ServerConnectionErrorPopup.ActivateConnectionErrorPopup(
            ScriptLocalization.GENERAL.SERVER_CONNECTION_ERROR_TITLE,
            new InvalidOperationException(ScriptLocalization.GENERAL.SERVER_CONNECTION_ERROR_INFO), () => { }));
    }

    private static SceneObject At(float progress) =>
        LoadingScreen.Build().With<SceneLoadingIndicator>(indicator => indicator.OnProgressChange(progress));
}
