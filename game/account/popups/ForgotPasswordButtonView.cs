using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Account.Popups;

/// <summary>A link: words that are a button, and look as if they had been followed after a tap.</summary>
public sealed class ForgotPasswordButtonView : ReactiveButtonView
{
    private static readonly Color NormalColor = Theme.Online;
    private static readonly Color TappedColor = Theme.PaleInk;
    private Label label = null!;

    public static SceneObject Build(out ForgotPasswordButtonView view) =>
        Row(Label(out var label, Theme.Body with { Color = NormalColor }, ScriptLocalization.POPUP_AUTHENTICATION_FIELDS.FORGOT_PASSWORD))
            .Named("ForgotPasswordButton").Padded(new(30, 14, 30, 14)).With<UIButton>().With<ButtonSoundsPlayer>()
            .With<ForgotPasswordButtonView>(made => made.label = label).With(out view);

    protected override void OnEnable()
    {
        base.OnEnable();
        SetColor(NormalColor);
    }

    protected override void OnFirstEnable()
    {
        base.OnFirstEnable();
        Tap.Subscribe(_ => SetColor(TappedColor));
    }

    private void SetColor(Color color) => label.Style = label.Style with { Color = color };
}
