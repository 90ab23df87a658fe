using System.Numerics;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Ui.Widgets.Unused;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Tests.Ui.Widgets;

public sealed class TextContainerTests : WidgetStage
{
    [Theory]
    [InlineData(40, 104, 82, 40, false)]
    [InlineData(20, 100, 82, 20, false)]
    [InlineData(186, 250, 82, 186, false)]
    [InlineData(200, 250, 82, 186, true)]
    public void A_badge_grows_with_its_text_until_the_letters_shrink(float needed, float width, float height, float textWidth, bool shrinks)
    {
        var (badge, text) = (Box().Sized(10, 10), Box());
        Show(badge.Holding(text));
        var words = new Words(text.Require<UiRect>());
        var resizer = new TextContainerAutoresizer(words, badge.Require<UiRect>(), ResponsiveUiRules.NotificationRules);
        resizer.ChangeText(new string('x', 500));
        resizer.ChangeText(new string('x', (int)needed));
        Assert.Equal((new Vector2(width, height), textWidth, shrinks), (badge.Require<UiRect>().Size, text.Require<UiRect>().Width, words.EnableAutoSizing));
    }

    /// <summary>Each letter is one unit wide at size 70.</summary>
    private sealed class Words(UiRect rect) : IResponsiveText
    {
        private string text = "";

        public UiRect UiRect => rect;

        public float FontSizeMax { get; set; }

        public float FontSizeMin { get; set; }

        public float FontSize { get; set; }

        public bool EnableAutoSizing { get; set; }

        public void SetText(string text) => this.text = text;

        public Vector2 GetPreferredValues() => new(text.Length * FontSize / 70, FontSize);
    }
}
