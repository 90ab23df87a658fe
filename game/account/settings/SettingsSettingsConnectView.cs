using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Account.Settings;

/// <summary>The account: who is logged in, and whether the restaurant hangs on its wire.</summary>
public sealed class SettingsSettingsConnectView : SubscribingComponent
{
    private PlugWire wire = null!;
    private Label userEmailLabel = null!;
    private Label buttonLabel = null!;
    private ReactiveButtonView connectButton = null!;

    public static SceneObject Build() => Box(
            Picture("UI/Settings/plug_off").Sized(760, 140).At(Align.UpperRight, -36, -16).With<PlugWire>(out var wire),
            Picture("UI/Settings/account").Sized(132, 132).At(Align.UpperLeft, 34, -20),
            OneLine(out var email, Theme.Body).Aligned(Align.Left).Sized(500, 116).At(Align.LowerLeft, 44, 40),
            Button(out var button, out var text, Look.Buy).Named("ConnectButton").Sized(330, Theme.ButtonHeight).At(Align.LowerRight, -30, 26))
        .Named("Account").On("UI/cell").Sized(940, 330)
        .With<SettingsSettingsConnectView>(view =>
            (view.wire, view.userEmailLabel, view.connectButton, view.buttonLabel) = (wire, email, button, text));

    public void ConstructWithInjection(SettingsSettingsConnectViewModel viewModel)
    {
        viewModel.ConnectionStateStream.Subscribe(isConnected =>
        {
            wire.SetIn(isConnected);
            (userEmailLabel.Text, userEmailLabel.Color) = (viewModel.UserEmail, isConnected ? Theme.Ink : Theme.PaleInk);
            // Long addresses stay readable on two lines.
            if (userEmailLabel.PreferredWidth > userEmailLabel.Owner.Require<UiRect>().Width)
                userEmailLabel.Text = viewModel.UserEmail.Replace("@", "\n@");
            buttonLabel.Text = viewModel.ButtonLabelText;
            connectButton.Wear(buttonLabel, isConnected ? Look.Danger : Look.Buy);
        }).AddToDisposeBag(disposeBag);
        connectButton.SetViewModel(viewModel.CreateConnectButtonViewModel());
    }
}
