using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Collection.Customization.Screen;

/// <summary>Leads to one part of the look. Beards are offered to men, earrings to women.</summary>
public sealed class TypeSelectButtonView : ReactiveButtonView
{
    public const float Width = 194;
    private const float Height = 182;
    private const float Rise = 14;

    private Label partNameLabel = null!;
    private Gender genderSpecifier;

    public CustomizablePreviewPart PreviewPart { get; private set; }

    /// <param name="view">What shows whether it is chosen.</param>
    /// <param name="part">Where it leads.</param>
    /// <param name="name">What is written on it.</param>
    /// <param name="sign">The picture on it.</param>
    /// <param name="gender">Who sees it.</param>
    public static SceneObject Build(out TypeSelectButtonView view, CustomizablePreviewPart part, string name, string sign, Gender gender = Gender.Unisex)
    {
        var made = Button(out view, Look.Quiet, Column(
                Picture(sign).With<Image>(image => image.KeepsAspect = true).Sized(106, 88),
                OneLine(out var label, Theme.Heading with { Size = 37 }, name).Wide(162)))
            .Named($"{part}Button").Sized(Width, Height);
        (view.partNameLabel, view.genderSpecifier, view.PreviewPart) = (label, gender, part);
        return made;
    }

    public void Show(Gender gender, CustomizablePreviewPart selected)
    {
        var isSelected = selected == PreviewPart;
        Owner.SetActive(genderSpecifier == Gender.Unisex || genderSpecifier == gender);
        Button.Image!.Picture = Stage.Current.Assets.Picture(isSelected ? "UI/Buttons/gold" : "UI/Buttons/cream");
        Owner.Child("Face")!.Require<UiRect>().Stretch(0, isSelected ? -Rise : 0, 0, 0);
        partNameLabel.Color = isSelected ? Theme.Ink : Theme.SoftInk;
    }
}
