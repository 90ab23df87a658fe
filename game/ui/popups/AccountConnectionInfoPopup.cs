using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui.Audio;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Ui.Popups;

/// <summary>What one message says, translated.</summary>
public sealed record AccountConnectionInfoPopupModel(string TitleText, string DescriptionText, string ButtonText);

/// <summary>Tells anything around accounts, with one button.</summary>
public sealed class AccountConnectionInfoPopupViewModel(IAudioManager audioManager) : InfoPopupWithSequelViewModel(audioManager)
{
    private AccountConnectionInfoPopupModel model = new("", "", "");

    public string TitleText => model.TitleText;

    public string DescriptionText => model.DescriptionText;

    public string ButtonText => model.ButtonText;

    /// <param name="model">What it says.</param>
    /// <param name="onConfirmAction">Runs once, however the message goes: it was told, and there was no choice.</param>
    public void OpenPopup(AccountConnectionInfoPopupModel model, Action? onConfirmAction = null)
    {
        this.model = model;
        OpenPopup(onConfirmAction);
    }
}

public sealed class AccountConnectionInfoPopupView : InfoPopupView<AccountConnectionInfoPopupViewModel>
{
    private Label titleLabel = null!;
    private Label descriptionLabel = null!;
    private Label buttonLabel = null!;

    public static SceneObject Build() => Popup(
            Ribbon(out var title),
            Scene("account"),
            Label(out var description, Theme.Story).Named("Description"),
            Buttons(Button(out var confirm, out var text, Look.Buy)))
        .With<AccountConnectionInfoPopupView>(view =>
            (view.titleLabel, view.descriptionLabel, view.ConfirmButton, view.buttonLabel) = (title, description, confirm, text));

    protected override void ShowContents()
    {
        titleLabel.Text = ViewModel.TitleText;
        descriptionLabel.Text = ViewModel.DescriptionText;
        buttonLabel.Text = ViewModel.ButtonText.ToUpperInvariant();
    }
}
