using Sizzlecrest.Core.Clock;
using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Engine.Effects;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Sharing;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Collection.Restoration;

/// <summary>Shows what the restorations have brought, and after a new beginning also how long the way was.</summary>
public sealed class YouHaveRestoredPopupViewModel : InfoPopupViewModel
{
    private readonly TimeFormatter timeFormatter = new();
    private readonly IRestorationManager restorationManager;
    private readonly ITravelAgency travelAgency;
    private readonly ITimeManager timeManager;
    private readonly SharedPicturePopupViewModel sharedPicturePopup;
    private readonly DeliveryPopupViewModel deliveryPopup;

    public YouHaveRestoredPopupViewModel(
        RestorationManager restorationManager,
        ITravelAgency travelAgency,
        ITimeManager timeManager,
        SharedPicturePopupViewModel sharedPicturePopup,
        DeliveryPopupViewModel deliveryPopup,
        IAudioManager audioManager)
        : base(audioManager)
    {
        (this.restorationManager, this.travelAgency, this.timeManager) = (restorationManager, travelAgency, timeManager);
        (this.sharedPicturePopup, this.deliveryPopup) = (sharedPicturePopup, deliveryPopup);
        restorationManager.RestoredWithStarsStream.Subscribe(_ => OpenPopup(hasStartedOver: false)).AddToDisposeBag(disposeBag);
    }

    public bool HasStartedOver { get; private set; }

    public string Bonus => $"{restorationManager.CurrentRestorationBonus * 100:0}%";

    public string TimeSpentInCountry => $"{travelAgency.CurrentCountryName}: {Format(timeManager.TimeSpentInCountry)}";

    public string TimeSpentInGame => $"{ScriptLocalization.GENERAL.THIS_GAME}: {Format(timeManager.TimeSpentInGame)}";

    public void OpenPopup(bool hasStartedOver)
    {
        HasStartedOver = hasStartedOver;
        OpenPopup();
        deliveryPopup.OpenWhenAlone();
    }

    public ReactiveButtonViewModel CreateViewModelForShareButton() => ButtonThat(() => sharedPicturePopup.ShareInPlaceOf(this));

    private string Format(float time) => timeFormatter.FormatWithMaxRangeInDays(time, minimal: false, " ");
}

public sealed class YouHaveRestoredPopupView : InfoPopupView<YouHaveRestoredPopupViewModel>
{
    private Label bonusValueLabel = null!;
    private Label timeSpentInCountryLabel = null!;
    private Label timeSpentInGameLabel = null!;
    private SceneObject times = null!;
    private ReactiveButtonView shareButton = null!;

    public static SceneObject Build()
    {
        var splash = Fountain(out _, "UI/sparkle", "UI/Icons/coin").At(Align.Centre);
        splash.Require<Particles>().PlaysWhenEnabled = true;
        var popup = Popup(
            Ribbon(out _, ScriptLocalization.POPUP_RESTORED.TITLE, "gold"),
            RestoreShapes.Paint("scene_done").Holding(splash),
            RestoreShapes.Bonus(out var bonus, ScriptLocalization.POPUP_RESTORED.BONUS),
            Label(ScriptLocalization.RESTORATION.YOU_HAVE_RESTORED_INFO.Replace("#1", InlineIcons.Star).Replace("#2", "\n"), Theme.Story),
            Column(
                Label(ScriptLocalization.POPUP_RESTORED.TIME, Theme.Body),
                OneLine(out var country, Theme.Number with { Size = 50 }),
                OneLine(out var game, Theme.Number with { Size = 50 })).Painted("UI/inset").Padded((40, 24)).Spaced(6).As(out var times),
            Buttons(
                Button(out var share, Look.Info, ScriptLocalization.GENERAL.SHARE).Named("ShareButton"),
                Button(out var yay, Look.Buy, ScriptLocalization.GENERAL.YAY).Named("YayButton")));
        return popup.Radiant().With<YouHaveRestoredPopupView>(view =>
        {
            (view.bonusValueLabel, view.timeSpentInCountryLabel, view.timeSpentInGameLabel) = (bonus, country, game);
            (view.times, view.shareButton, view.ConfirmButton) = (times, share, yay);
        });
    }

    public override void SetViewModel(YouHaveRestoredPopupViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        shareButton.SetViewModel(viewModel.CreateViewModelForShareButton());
    }

    protected override void ShowContents()
    {
        bonusValueLabel.Text = ViewModel.Bonus;
        (timeSpentInCountryLabel.Text, timeSpentInGameLabel.Text) = (ViewModel.TimeSpentInCountry, ViewModel.TimeSpentInGame);
        times.SetActive(ViewModel.HasStartedOver);
    }
}
