using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Settings;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Account.Settings;

/// <summary>A switch of the settings: its sign, and a plug that a tap puts in or pulls out.</summary>
public sealed class SettingsOptionView : Component
{
    private Image optionIconImage = null!;
    private PlugWire wire = null!;
    private ReactiveButtonView toggleButton = null!;

    public static SceneObject Build() => Box(
            // The wire comes out from behind the sign.
            Picture("UI/Settings/plug_on").Sized(760, 140).At(Align.Right, -36).With<PlugWire>(out var wire),
            Picture(out var icon, "UI/Icons/music").Sized(104, 104).At(Align.Left, 40))
        .Named("SettingsOption").With<UIButton>().With<ButtonSoundsPlayer>().On("UI/cell").Sized(940, 172)
        .With<ReactiveButtonView>(out var button)
        .With<SettingsOptionView>(view => (view.optionIconImage, view.wire, view.toggleButton) = (icon, wire, button));

    public void SetOption(SettingsOption option, ISizzlecrestSettings settings)
    {
        Show();
        var toggle = new ReactiveButtonViewModel();
        toggle.ButtonTapStream.Subscribe(_ =>
        {
            settings.ChangeOptionValue(option.Name, !settings.GetOptionValue(option.Name));
            Show();
        });
        toggleButton.SetViewModel(toggle);

        void Show()
        {
            var isOn = settings.GetOptionValue(option.Name);
            optionIconImage.Picture = option.Icons.GetOptionForActiveness(isOn);
            wire.SetIn(isOn);
        }
    }
}
