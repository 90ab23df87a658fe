using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Ui.Widgets;
using Sizzlecrest.Ui.Widgets.Unused;
using static Sizzlecrest.Ui.GameShapes;
using static Sizzlecrest.Ui.Widgets.Unused.UnusedShapes;

namespace Sizzlecrest.Tests.Ui.Widgets;

public sealed class CellWidgetTests : WidgetStage
{
    [Fact]
    public void A_loading_bar_is_never_empty_and_changes_when_full()
    {
        Show(LoadingBar(out CellLoadingElementView view).Wide(600));
        var viewModel = new CellLoadingElementViewModel(200, .04f);
        view.SetViewModel(viewModel);
        foreach (var (value, shown, picture) in new[] { (0f, .04f, "blue"), (100, .5f, "blue"), (200, 1, "gold"), (500, 1, "gold"), (199, .995f, "blue") })
        {
            viewModel.SetProgress(value);
            Assert.Equal((shown, $"UI/progress_{picture}"), (view.Slider.Value, ((Picture)view.FillImage.Picture!).Path));
        }
        viewModel.SetTarget(1e9f);
        Assert.Equal(.04f, view.FillImage.FillAmount);
    }

    [Fact]
    public void A_count_shows_its_text_and_whether_there_can_be_more()
    {
        var badge = Show(CountIndicator(out var view).At(Align.Centre));
        var viewModel = new CountIndicatorViewModel("x1", false, ResponsiveUiRules.InvestmentCountRules, isActive: false);
        view.SetViewModel(viewModel);
        Assert.False(badge.ActiveSelf);
        viewModel.ActivationObserver.OnNext(true);
        var narrow = view.CountRootObject.Width;
        viewModel.TextChangeObserver.OnNext("x1,250");
        viewModel.IconChangeObserver.OnNext(true);
        Frames(2);
        Assert.True(badge.ActiveSelf);
        Assert.InRange(view.CountRootObject.Width, narrow + 1, 240);
        Assert.Same(view.MaxedIndicatorGraphic, view.IndicatorImage.Picture);
    }

    [Fact]
    public void Ornaments_reach_up_to_the_title()
    {
        var title = Show(CellTitle(out var label).Wide(1000));
        var border = title.Require<CellBorderController>();
        label.SetText("Helpers");
        var free = 1000 - 2 * border.LeftDynamicBorder.Width - label.TextLabel.PreferredWidth;
        Assert.Equal(40, free, .01f);
        Assert.Equal(border.LeftDynamicBorder.Width, border.RightDynamicBorder.Width);
    }

    [Fact]
    public void Rewards_are_written_with_their_pictures()
    {
        foreach (var (type, value, expected) in new[]
        {
            (ModifierType.BoilingCoins, 1500d, "1.5 K <sprite name=coin>"), (ModifierType.CutValue, 2, "2x <sprite name=cut_value>"),
            (ModifierType.InvestmentsIncome, 3, "3x <sprite name=online_investments_income>"), (ModifierType.StarsReward, 5, "5 <sprite name=star>"),
        })
        {
            Assert.Equal(expected, InlineButtonRewardDescription.GetInlineTagForModifier(type, value));
        }
        Assert.Equal("20 <sprite name=offline_investments_income>", InlineButtonRewardDescription.GetDescriptionForOfflineIncome(20));
        Assert.Contains("Puzzle", Assert.Throws<ArgumentException>(() => InlineButtonRewardDescription.GetInlineTagForModifier(ModifierType.Puzzle, 1)).Message);
    }
}
