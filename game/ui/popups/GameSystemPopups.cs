using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui.Audio;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Ui.Popups;

/// <summary>The popups that must work before there is a main scene.</summary>
public sealed class GameSystemPopups : Component
{
    /// <summary>Over the loading screen and whatever else there is.</summary>
    private const int FrontOrder = 1000;

    public ServerConnectionErrorPopup ServerConnectionErrorPopup { get; private set; } = null!;

    /// <summary>For what the player's own files are to blame for.</summary>
    public ServerConnectionErrorPopup DiskErrorPopup { get; private set; } = null!;

    /// <summary>Tells what has become of an account's progress.</summary>
    public AccountConnectionInfoPopupViewModel AccountConnectionInfoPopup { get; private set; } = null!;

    /// <summary>Asks what shall become of an account's progress.</summary>
    public AccountConnectionTwoOptionsPopupViewModel AccountConnectionTwoOptionsPopup { get; private set; } = null!;

    public static SceneObject Build()
    {
        var (error, diskError) = (Error("no_connection", nameof(ServerConnectionErrorPopup)), Error("torn_cookbook", nameof(DiskErrorPopup)));
        var made = Box(error.Hidden(), diskError.Hidden()).Named("GameSystemPopups").With<Canvas>()
            .With<GameSystemPopups>(popups => (popups.ServerConnectionErrorPopup, popups.DiskErrorPopup) =
                (error.Require<ServerConnectionErrorPopup>(), diskError.Require<ServerConnectionErrorPopup>()));
        made.Order = FrontOrder;
        return made;
    }

    public void ConstructWithInjection(IAudioManager audioManager)
    {
        AccountConnectionInfoPopup = new(audioManager);
        AccountConnectionTwoOptionsPopup = new(audioManager);
        Owner.Holding(
            AccountConnectionInfoPopupView.Build().Named(nameof(AccountConnectionInfoPopup)).Hidden(),
            AccountConnectionTwoOptionsPopupView.Build().Named(nameof(AccountConnectionTwoOptionsPopup)).Hidden());
        Owner.GetInChildren<AccountConnectionInfoPopupView>(alsoInactive: true)!.SetViewModel(AccountConnectionInfoPopup);
        Owner.GetInChildren<AccountConnectionTwoOptionsPopupView>(alsoInactive: true)!.SetViewModel(AccountConnectionTwoOptionsPopup);
    }

    private static SceneObject Error(string picture, string name) => GameShapes.Popup(
            Ribbon(out var title),
            Scene(picture),
            Label(out var description, Theme.Story).With<Label>(text => text.HasTags = false).Named("Description"),
            Buttons(Button(out var retry, out var action, Look.Buy)))
        .Named(name)
        .With<ServerConnectionErrorPopup>(popup =>
        {
            (popup.HeaderLabel, popup.DescriptionLabel, popup.ButtonLabel) = (title, description, action);
            popup.ExitButton = retry.Owner.Require<Button>();
        });
}
