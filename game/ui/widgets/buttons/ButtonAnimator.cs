using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Text;

namespace Sizzlecrest.Ui.Widgets;

/// <summary>
/// Presses a button into the screen: its picture gives way to the pushed twin, its upper edge and its contents come down.
/// Any picture of the buttons' folder may be put onto the button at any time.
/// </summary>
public class ButtonAnimator : Component
{
    private const string ButtonPaths = "UI/Buttons";
    private const string PressButtonSufix = "_pushed";
    private const string Disabled = "grey";

    private Raster? normalButtonSprite;
    private Raster? pressedButtonSprite;
    private readonly List<(Label Label, TextStyle Style)> coveredStyles = [];
    private Raster? coveredSprite;
    private bool isDisabled;
    private float buttonHeight;

    /// <summary>How much lower the button is while it is pressed.</summary>
    public float HeightChangeOnPress { get; set; } = 12;

    private Button Button => field ??= Owner.Require<Button>();

    /// <summary>Holds what lies on the button; its parent is what is pressed.</summary>
    public UiRect ButtonContentContainer { get; set; } = null!;

    private Image ButtonImage => Button.Image!;

    private UiRect ButtonUiRect => ButtonContentContainer.Owner.Parent!.Require<UiRect>();

    protected override void OnCreate()
    {
        base.OnCreate();
        buttonHeight = ButtonUiRect.SizeDelta.Y;
        SetCurrentSprites();
        Button.LookChanged += Follow;
        Follow();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Button.LookChanged -= Follow;
    }

    protected virtual void SetPressedButton() => Show(pressed: true);

    protected virtual void SetNormalButton() => Show(pressed: false);

    private void Follow()
    {
        ShowDisabled(!Button.IsInteractable);
        if (Button.IsPressed)
            SetPressedButton();
        else
            SetNormalButton();
    }

    private void Show(bool pressed)
    {
        if (ButtonImage.Picture != (pressed ? normalButtonSprite : pressedButtonSprite))
            SetCurrentSprites();
        ButtonUiRect.SizeDelta = ButtonUiRect.SizeDelta with { Y = buttonHeight - (pressed ? HeightChangeOnPress : 0) };
        ButtonImage.Picture = pressed ? pressedButtonSprite : normalButtonSprite;
        ButtonContentContainer.LowerLeftOffset = ButtonContentContainer.LowerLeftOffset with { Y = pressed ? 0 : HeightChangeOnPress };
    }

    /// <summary>Finds the pair to which the picture on the button belongs. One without a twin stays as it is.</summary>
    private void SetCurrentSprites()
    {
        normalButtonSprite = pressedButtonSprite = ButtonImage.Picture;
        if (ButtonImage.Picture is not Picture { Path: var path } || !path.StartsWith(ButtonPaths, StringComparison.Ordinal))
            return;
        var normal = path.Replace(PressButtonSufix, "");
        normalButtonSprite = Stage.Assets.Picture(normal);
        if (!Stage.Assets.Has(normal + PressButtonSufix, "svg"))
            return;
        pressedButtonSprite = Stage.Assets.Picture(normal + PressButtonSufix);
    }

    private void ShowDisabled(bool disabled)
    {
        if (disabled == isDisabled)
            return;
        isDisabled = disabled;
        // A sign is part of its button's picture, and has to stay.
        if (ButtonContentContainer.Owner.Children.Count == 0)
        {
            ButtonImage.IsGreyed = disabled;
            return;
        }
        var grey = Stage.Assets.Picture($"{ButtonPaths}/{Disabled}");
        if (disabled)
        {
            (coveredSprite, ButtonImage.Picture) = (ButtonImage.Picture, grey);
            foreach (var label in ButtonContentContainer.Owner.GetAllInChildren<Label>(alsoInactive: true))
            {
                coveredStyles.Add((label, label.Style));
                label.Style = Theme.Disabled(label.Style);
            }
        }
        else
        {
            // Whoever has put another picture there meanwhile meant it.
            if (ButtonImage.Picture == grey)
                ButtonImage.Picture = coveredSprite;
            foreach (var (label, style) in coveredStyles)
                label.Style = style;
            coveredStyles.Clear();
        }
        foreach (var image in ButtonContentContainer.Owner.GetAllInChildren<Image>(alsoInactive: true))
            image.IsGreyed = disabled;
    }
}
