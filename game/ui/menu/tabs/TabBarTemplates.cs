using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Ui.Menu.Tabs;

/// <summary>The bottom of the screen: one tab for each card. The open card's tab is higher than the bar.</summary>
public static class TabBarTemplates
{
    public const float Height = 212;

    /// <summary>How far the open card's tab rises above the bar.</summary>
    public const float Rise = 76;

    /// <summary>Keeps the outermost tabs whole when they are open.</summary>
    private const float Side = 18;

    private const string TabClips = """
        { "clips": { "TabBarItemShow": { "time": 0.22, "keys": {
            "Back": { "y": [[0, 150], [0.14, -14, "out"], [0.22, 0]], "alpha": [[0, 0], [0.04, 1]] },
            "Icon": { "y": [[0, 0], [0.14, -62, "out"], [0.22, -50]], "sx": [[0, 1], [0.14, 1.4, "out"], [0.22, 1.28]], "sy": [[0, 1], [0.14, 1.4, "out"], [0.22, 1.28]] } } } },
          "layers": [{ "states": { "TabBarItemShow": { "speed": "Forward" } } }] }
        """;

    /// <summary>The bar without its tabs.</summary>
    public static SceneObject Bar(out TabBar bar, out SceneObject tabs) =>
        Box(
                Picture("UI/tab_bar").Filling(0, 0, 0, -40),
                Row().Named("Tabs").Filling(Side, 0, Side).As(out tabs))
            .With<TouchArea>()
            .Named("TabBarContainer").AlongBottom(Height).With<TabBarShowView>().With<TabBar>(made => made.BaseHeight = Height).With(out bar);

    /// <summary>Longer titles get wider tabs, so that none touches the open tab beside it.</summary>
    /// <param name="name">What the tab is called, apart from the line that ends its place in the bar.</param>
    /// <param name="icon">Its picture.</param>
    /// <param name="term">Its title.</param>
    /// <param name="badge">Hangs at the picture and tells of news.</param>
    public static Template Tab(string name, string icon, string term, Func<SceneObject>? badge = null) => new(name + "Place", () =>
    {
        var title = Translations.Get(term);
        return Box(
                Picture("UI/tab_separator").At(Align.Right, 2, -4).As(out var separator),
                Box(
                        Picture("UI/tab_active").Named("Back").With<Group>(group => group.Alpha = 0).Filling(4 - Side, -Rise, 4 - Side, -20),
                        Picture($"UI/Icons/{icon}").Named("Icon").With<Image>(image => image.KeepsAspect = true).Sized(140, 128).At(Align.Centre, 0, 22).Holding(badge is null ? [] : [badge().At(Align.UpperRight, -10, -14)]).As(out var sign),
                        OneLine(out _, Theme.Body with { Size = 34, Color = Theme.Ink }, title).Named("Title").Sized(222, 50).At(Align.Bottom, 0, 14),
                        Box().Named("Button").With<UIButton>().With<ReactiveButtonView>(out var button).Filling())
                    .Named(name).Filling().With<ObjectFigure>(figure => figure.Use(TabClips)).With<Animator>(out var animator))
            .Growing(1 + title.Length * .04f, 1)
            .With<TabBarItemView>(view => (view.Animator, view.TabBarButton, view.Icon, view.Separator) = (animator, button, sign, separator));
    });
}
