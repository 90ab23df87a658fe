using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Collection.Customization.Screen;

internal static class WardrobeTemplates
{
    private const string Pictures = "Customization/";
    private const int LongestName = 16;

    /// <summary>From the middle outwards; the last ones are out of sight.</summary>
    private static readonly RingPlace[] TypePlaces = [new(1, 0, 0), new(.79f, 202, 7), new(.67f, 396, 21), new(.56f, 582, 40), new(.5f, 760, 64)];
    private static readonly RingPlace[] ColorPlaces = [new(1, 0, 0), new(.77f, 113, 1), new(.73f, 208, 2), new(.7f, 303, 4), new(.67f, 398, 5), new(.64f, 493, 6), new(.61f, 588, 7), new(.6f, 690, 8)];

    public static SceneObject Build()
    {
        var view = new WardrobeView();
        var parts = Parts(out var buttons);
        var made = Box(
                Box(
                        SignButton(out var back, "back").Named("BackButton").At(Align.UpperLeft, 36, -30).AsWayOut(),
                        Name(out var name).At(Align.UpperLeft, 190, -34),
                        GenderSwitchView.Build(out var gender).At(Align.UpperRight, -36, -28))
                    .Named("Top").Filling(),
                Box(
                        Picture("UI/menu_panel").Sized(1340, 860).At(Align.Top, 0, -110),
                        parts.At(Align.Top),
                        Picture(Pictures + "rail").At(Align.Top, 0, -398),
                        TypesRing(out var types).Named("TypesPalette").At(Align.Top, 0, -238),
                        ColorsRing(out var colors).Named("ColorsPalette").At(Align.Top, 0, -506),
                        Row(
                                Button<ReactiveButtonView>(out var dice, Look.Double, Picture(Pictures + "sign_dice").Sized(104, 108)).Named("RandomizeButton").Sized(214, 180),
                                Button(out var apply, out var price, Look.Stars).Named("ApplyButton").Sized(944, 180),
                                Button(out var finish, out var done, Look.Buy, ScriptLocalization.CUSTOMIZATION.FINISH).Named("FinishButton").Sized(944, 180))
                            .Spaced(26).At(Align.Bottom, 0, 32))
                    .Named("Choices").AlongBottom(WardrobeView.Height))
            .Named("Wardrobe").Filling();
        price.FontSizeMax = done.FontSizeMax = 76;
        price.Text = ScriptLocalization.CUSTOMIZATION.APPLY.ToUpperInvariant().Replace("#1", "<sprite name=star>").Replace("#2", $"{CustomizationCanvasViewModel.PriceInStars}");
        (view.GenderSwitch, view.NameInputField, view.TypeSelection, view.TypesPalette, view.ColorsPalette) = (gender, name, buttons, types, colors);
        (view.RandomizeButton, view.BackButton, view.ApplyButton, view.FinishButton) = (dice, back, apply, finish);
        made.Attach(view);
        return made;
    }

    private static SceneObject Name(out TextField field) =>
        Shapes.Field(out field, "UI/text_field", Theme.Heading with { Size = 56 }, ScriptLocalization.CUSTOMIZATION.NAME, Theme.Body, 44)
            .With<TextField>(name => name.Limit = LongestName).Named("NameInputField").Sized(640, 116)
            .Holding(Picture(Pictures + "sign_pencil").Sized(66, 66).At(Align.Right, -26, 4));

    private static SceneObject Parts(out TypeSelectButtonView[] buttons)
    {
        buttons = new TypeSelectButtonView[7];
        return Row(
                TypeSelectButtonView.Build(out buttons[0], CustomizablePreviewPart.Hair, ScriptLocalization.CUSTOMIZATION_PARTS.HAIR, Pictures + "sign_hair"),
                TypeSelectButtonView.Build(out buttons[1], CustomizablePreviewPart.Skin, ScriptLocalization.CUSTOMIZATION_PARTS.SKIN, Pictures + "sign_skin"),
                TypeSelectButtonView.Build(out buttons[2], CustomizablePreviewPart.Cloth, ScriptLocalization.CUSTOMIZATION_PARTS.CLOTHES, Pictures + "sign_cloth"),
                TypeSelectButtonView.Build(out buttons[3], CustomizablePreviewPart.Hat, ScriptLocalization.CUSTOMIZATION_PARTS.HAT, "Menu/Upgrades/CKG/menu_upgrades_helpers_icon_cap"),
                TypeSelectButtonView.Build(out buttons[4], CustomizablePreviewPart.Glasses, ScriptLocalization.CUSTOMIZATION_PARTS.GLASSES, Pictures + "sign_glasses"),
                TypeSelectButtonView.Build(out buttons[5], CustomizablePreviewPart.FacialHair, ScriptLocalization.CUSTOMIZATION_PARTS.BEARD, Pictures + "sign_facial_hair", Gender.Male),
                TypeSelectButtonView.Build(out buttons[6], CustomizablePreviewPart.Earrings, ScriptLocalization.CUSTOMIZATION_PARTS.EARRINGS, Pictures + "sign_earrings", Gender.Female))
            .Named("Parts").Spaced(10);
    }

    private static SceneObject TypesRing(out TypesPaletteView ring) => RingTemplate.Build<TypeImagePreviewData, TypeItemView, TypesPaletteView>(
        out ring, 7, 200, 250, TypePlaces, TypeItem, behind: Box(), before: Box(Picture(Pictures + "chosen_item").At(Align.Centre), Picture(Pictures + "pin").At(Align.Top, 0, 12)));

    private static SceneObject ColorsRing(out ColorsPaletteView ring) => RingTemplate.Build<PaletteColorData, PaletteItemView, ColorsPaletteView>(
        out ring, 13, 95, 132, ColorPlaces, ColorItem, behind: Picture(Pictures + "chosen_color"), before: Box());

    private static SceneObject TypeItem() => RingTemplate.Item(
        Box(
            Picture("UI/plate_teal").Sized(236, 242).At(Align.Centre), Picture(out var gold, "UI/plate_gold").Sized(236, 242).At(Align.Centre),
            Box().With<Image>(out var icon).Sized(168, 168).At(Align.Centre, 0, 4)),
        new TypeItemView { IconImage = icon, GoldenPlate = gold });

    private static SceneObject ColorItem() => RingTemplate.Item(
        Box(Picture(out var color, Pictures + "swatch").At(Align.Centre), Picture(Pictures + "swatch_rim").At(Align.Centre)),
        new PaletteItemView { ColorImage = color });
}
