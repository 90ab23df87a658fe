using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Menu.Sections;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Events.Microwave;

/// <summary>The card in the menu that leads to the microwave.</summary>
public sealed class MicrowaveCellView : SectionElementView
{
    public static readonly Template Cell = new("MicrowaveCell", Build);

    private MicrowavePopupViewModel popup = null!;
    private ReactiveButtonView playButton = null!;

    public void ConstructWithInjection(MicrowavePopupViewModel popup) => this.popup = popup;

    public override void SetViewModel(SectionElementViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        playButton.Tap.Subscribe(_ => popup.OpenPopup()).AddToDisposeBag(disposeBag);
    }

    private static SceneObject Build()
    {
        var description = ScriptLocalization.MICROWAVE_CELL.DESCRIPTION
            .Replace("{1{", $"<color={Theme.Good}>").Replace("}1}", "</color>")
            .Replace("{2{", $"<color={Theme.Stars}>").Replace("}2}", "</color>");
        return MenuCell(
                OnPlate(out _, "Microwave/menu", "teal").At(Align.Left, 24, -4),
                OneLine(out _, Theme.Heading, ScriptLocalization.MICROWAVE_CELL.TITLE).Named("Title").Aligned(Align.Left).Sized(740, 80).At(Align.UpperLeft, 364, -20),
                Label(out _, Theme.Body with { Size = 42 }, $"{description}\n{ScriptLocalization.MICROWAVE_CELL.DESCRIPTION2}")
                    .Named("Description").Aligned(Align.UpperLeft).Sized(760, 170).At(Align.UpperLeft, 364, -106),
                Button(out var play, Look.Info, ScriptLocalization.MICROWAVE_POPUP.SPIN).Named("PlayButton").Sized(350, 130).At(Align.LowerRight, -28, 30))
            .With<MicrowaveCellView>(cell => cell.playButton = play);
    }
}
