using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Localization;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Ui.Popups;

/// <summary>The popups that must work before there is a main scene.</summary>
public sealed class GameSystemPopups : Component
{
    /// <summary>Over the loading screen and whatever else there is.</summary>
    private const int FrontOrder = 1000;

    public ServerConnectionErrorPopup ServerConnectionErrorPopup { get; private set; } = null!;

    public static SceneObject Build()
    {
        var error = ConnectionError();
        var made = Box(error.Hidden()).Named("GameSystemPopups").With<Canvas>()
            .With<GameSystemPopups>(popups => popups.ServerConnectionErrorPopup = error.Require<ServerConnectionErrorPopup>());
        made.Order = FrontOrder;
        return made;
    }

    private static SceneObject ConnectionError() => GameShapes.Popup(
            Ribbon(out var title),
            Scene("no_connection"),
            Label(out var description, Theme.Story).Named("Description"),
            Buttons(Button(out var retry, Look.Buy, ScriptLocalization.GENERAL.RETRY.ToUpperInvariant())))
        .Named("ServerConnectionErrorPopup")
        .With<ServerConnectionErrorPopup>(popup =>
        {
            (popup.HeaderLabel, popup.DescriptionLabel) = (title, description);
            popup.ExitButton = retry.Owner.Require<Button>();
        });
}
