using System.Globalization;
using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Events.Microwave;

public sealed class MicrowaveOddsView : BasePopupWithDisablingLayerView<MicrowaveOddsViewModel>
{
    private const int RowsWithRoom = 6;
    private Label infoLabel = null!;
    private SceneObject table = null!;
    private ReactiveButtonView closeButton = null!;

    public static SceneObject Build()
    {
        var heading = Theme.Heading with { Size = 50 };
        return Popup(
                Ribbon(out _, ScriptLocalization.MICROWAVE_POPUP_ODDS.TITLE, "blue"),
                CloseButton(out var close),
                Label(out var info, Theme.Body with { Size = 54 }),
                Column(
                        Line(
                            (ScriptLocalization.MICROWAVE_POPUP_ODDS.ODDS, heading with { Color = Theme.SoftInk }),
                            (ScriptLocalization.MICROWAVE_POPUP_ODDS.FREE_OR_CHEF, heading with { Color = Theme.Online }),
                            (ScriptLocalization.MICROWAVE_POPUP_ODDS.GILDED, heading with { Color = Color.Parse("#B4661A") })))
                    .Named("Table").Painted("Microwave/table").Padded(new(22, 12, 22, 22)).As(out var table),
                Label(ScriptLocalization.MICROWAVE_POPUP_ODDS.INCOME.Replace("#1", InlineIcons.BoilingCoins), Theme.Body with { Size = 44 }))
            .With<MicrowaveOddsView>(view => (view.infoLabel, view.table, view.closeButton) = (info, table, close));
    }

    public override void SetViewModel(MicrowaveOddsViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        closeButton.Tap.Subscribe(_ => viewModel.HidePopup()).AddToDisposeBag(disposeBag);
        infoLabel.Text = viewModel.HoursToFreeSpin is { } hours
            ? ScriptLocalization.MICROWAVE_POPUP_ODDS.INFO.Replace("#1", hours.ToString(CultureInfo.CurrentCulture)) : "";
        var number = Theme.Number with { PictureSize = 1.25f };
        foreach (var (index, row) in viewModel.Rows.Take(RowsWithRoom).Index())
        {
            var line = Line((row.Odds, number), (row.Free, number), (row.Gilded, number));
            table.Holding(index % 2 == 0 ? line.Painted("Microwave/stripe") : line);
        }
    }

    private static SceneObject Line((string Text, TextStyle Style) odds, (string Text, TextStyle Style) free, (string Text, TextStyle Style) gilded) =>
        Row(Cell(odds, 250), Cell(free, 350), Cell(gilded, 330)).Named("Line").High(112);

    private static SceneObject Cell((string Text, TextStyle Style) content, float width) => OneLine(out _, content.Style, content.Text).Sized(width, 100);
}
