using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Services.Notifications;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Settings;
using Sizzlecrest.Ui.Sharing;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Account.Settings;

/// <summary>The player's switches, the account, and the way to start a country over.</summary>
public sealed class SettingsSettingsCardView : SubscribingComponent
{
    private static readonly Color Warning = Color.Parse("#B03025");

    public required SceneObject OptionsContainer { get; init; }

    public required ReactiveButtonView ResetCountryButtonView { get; init; }

    public required SceneObject SocialServiceButtonsContainer { get; init; }

    public static SceneObject Build()
    {
        var made = Column(
                Column().Named("Options").Spaced(Theme.CellGap).As(out var options),
                SettingsSettingsConnectView.Build(),
                Button(out ReactiveButtonView reset, Look.Quiet, OneLine(out _, Look.Quiet.Letters() with { Size = 40, Color = Warning }, ScriptLocalization.POPUP_SETTINGS.RESET_COUNTRY.ToUpperInvariant()))
                    .Named("ResetCountryButton").Sized(580, 116),
                Row().Named("SocialServices").Spaced(Theme.Gap).Growing().As(out var socialServices))
            .Named("SettingsCard").Spaced(Theme.WideGap);
        made.Attach(new SettingsSettingsCardView { OptionsContainer = options, ResetCountryButtonView = reset, SocialServiceButtonsContainer = socialServices });
        return made;
    }

    public void ConstructWithInjection(
        ISizzlecrestSettings settings,
        ResetCountryPopupViewModel resetCountryPopup,
        ITutorialProgress tutorialProgress,
        ISocialServicesProvider socialServicesProvider,
        INotifications? notifications = null)
    {
        // A plug for reminders that never come would be a promise.
        foreach (var option in settings.SettingsOptions.Where(option => option.Name != SettingsOption.Notifications || notifications?.AreShown != false))
        {
            var row = SettingsOptionView.Build();
            OptionsContainer.Holding(row);
            row.Require<SettingsOptionView>().SetOption(option, settings);
        }

        var reset = new ReactiveButtonViewModel();
        reset.ButtonTapStream.Subscribe(_ => resetCountryPopup.OpenPopup()).AddToDisposeBag(disposeBag);
        ResetCountryButtonView.SetViewModel(reset);
        // A guided player can't lose what the guide is speaking of.
        ResetCountryButtonView.SetButtonInteractable(false);
        tutorialProgress.TutorialFreeModeStream.Subscribe(_ => ResetCountryButtonView.SetButtonInteractable(true)).AddToDisposeBag(disposeBag);

        SocialServiceButtonsContainer.SetActive(socialServicesProvider.SocialServices.Count > 0);
        foreach (var service in socialServicesProvider.SocialServices)
            AddSocialServiceButton(service);
    }

    private void AddSocialServiceButton(SocialService service)
    {
        SocialServiceButtonsContainer.Holding(
            Button(out ReactiveButtonView button, Look.Info, Picture(service.Picture).Sized(84, 84), ButtonText(out _, Look.Info, service.Name)).Named(service.Name).Growing());
        var tap = new ReactiveButtonViewModel();
        tap.ButtonTapStream.Subscribe(_ => Stage.Device.Browse(service.Address!)).AddToDisposeBag(disposeBag);
        button.SetViewModel(tap);
    }
}
