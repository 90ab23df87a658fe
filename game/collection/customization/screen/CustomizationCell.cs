/*
 * Builds a menu cell with the chef's photo, a title, a description with the price, and a button
 * that opens the customization. Build makes the component first, lets the shapes fill its fields,
 * and attaches it to the finished cell. ConstructWithInjection then supplies the picture and the
 * view model, and SetViewModel connects the button to it.
 */
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Menu.Sections;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Collection.Customization.Screen;

/// <summary>Leads from the decorations to the dressing room. A photo shows who would go there.</summary>
public sealed class CustomizationCell : SectionElementView
{
    private const string PriceColor = "D93A7C";

    private CustomizationCanvasViewModel customization = null!;
    private ReactiveButtonView customizeButton = null!;
    private Image photo = null!;

    public static Template Cell { get; } = new("CustomizationCell", Build);

    public void ConstructWithInjection(CustomizationCanvasViewModel customization, CharacterFaceTextureRenderCamera? faceCamera = null)
    {
        this.customization = customization;
        photo.Picture = faceCamera?.Picture;
        // The parent is the box that holds both the picture and its frame, so without a face
        // camera no empty frame is left.
        photo.Owner.Parent!.SetActive(faceCamera is not null);
    }

    public override void SetViewModel(SectionElementViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        customizeButton.Tap.Subscribe(_ => customization.ShowCustomization()).AddToDisposeBag(disposeBag);
    }

    private static SceneObject Build()
    {
        // Made before its shapes, because they write the photo and the button into its fields
        // while they are built.
        var cell = new CustomizationCell();
        // The text places the values itself: #1 becomes the price in its colour, #2 the star's
        // sprite and #3 a line break. With a price of 1, "#1 #2" reads as a coloured 1 before a
        // star.
        var description = ScriptLocalization.DECORATIONS_CELL_INFO.CUSTOMIZATION
            .Replace("#1", $"<color=#{PriceColor}>{CustomizationCanvasViewModel.PriceInStars}</color>").Replace("#2", "<sprite name=star>").Replace("#3", "\n");
        var made = MenuCell(
                Box(Box().With<Image>(out cell.photo).Filling(8, 8, 8, 8), Picture("Customization/photo_frame").At(Align.Centre)).Named("Photo").Sized(216, 216).Turned(4).At(Align.Left, 46, 4),
                OneLine(out _, Theme.Heading, ScriptLocalization.DECORATIONS_CELL_TITLE.OUT_OF_FASHION).Aligned(Align.Left).Sized(820, 76).At(Align.UpperLeft, 306, -30),
                Label(description, Theme.Body with { Size = 42 }).With<Label>(label => label.Alignment = Align.UpperLeft).Sized(480, 130).At(Align.UpperLeft, 306, -116),
                Button(out cell.customizeButton, Look.Info, ScriptLocalization.CUSTOMIZATION.OPEN).Named("CustomizeButton").Sized(310, 124).At(Align.LowerRight, -36, 36))
            .High(284);
        made.Attach(cell);
        return made;
    }
}
