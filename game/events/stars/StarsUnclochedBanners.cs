using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Menu.Hud;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Events.Stars;

/// <summary>Shows a banner whenever a cloche brings stars. A few wait for that; one that is on its way has the next one below it.</summary>
public sealed class StarsUnclochedBannersPooler : SubscribingComponent
{
    private const int PoolSize = 2;
    private readonly List<StarsUnclochedBannerView> pool = [];

    public static SceneObject Build() => Column().Named("StarsBanners").With<StarsUnclochedBannersPooler>();

    public void ConstructWithInjection(IDailyStarsLimitManagement dailyStarsLimit) => dailyStarsLimit.ReceivedStarsAmountChangeStream
        .Subscribe(received => TakeBanner().Show(received, dailyStarsLimit.DailyStarsLimit)).AddToDisposeBag(disposeBag);

    protected override void OnCreate()
    {
        base.OnCreate();
        while (pool.Count < PoolSize)
            MakeBanner();
    }

    private StarsUnclochedBannerView TakeBanner() => pool.Find(banner => !banner.Owner.ActiveSelf) ?? MakeBanner();

    private StarsUnclochedBannerView MakeBanner()
    {
        var banner = StarsUnclochedBannerView.Build();
        UnfoldingPlace.Of(banner.Hidden()).SetParent(Owner);
        pool.Add(banner.Require<StarsUnclochedBannerView>());
        return pool[^1];
    }
}

/// <summary>Slides across the screen, and tells on its way how many of the day's stars are found.</summary>
public sealed class StarsUnclochedBannerView : Component
{
    private const string Clips = """
        { "clips": { "Slide": { "time": 2.9, "keys": {
            "Ribbon": { "x": [[0, -1150], [0.36, 34, "out"], [0.52, -8], [0.64, 0], [2.5, 0], [2.62, -26], [2.9, 1150, "in"]], "lean": [[0, 14], [0.3, 10], [0.42, -6], [0.56, 2], [0.66, 0], [2.5, 0], [2.62, -4], [2.9, 12]] },
            "Ribbon/Words": { "sx": [[0.6, 1], [0.74, 1.12, "out"], [0.94, 1]], "sy": [[0.6, 1], [0.74, 1.12, "out"], [0.94, 1]] } } } } }
        """;

    private static readonly TextStyle Style = Theme.OnColor(68, "#AD2A62") with { Pictures = "OnPink", PictureSize = 1.3f };
    private static readonly Color StarsAmountColor = Color.Parse("#FFE58A");
    private Label bannerLabel = null!;
    private Animator animator = null!;

    public static SceneObject Build() =>
        Box(Picture("UI/stars_banner").Named("Ribbon").At(Align.Centre).Holding(Label(out var label, Style).Named("Words").Sized(690, 100).At(Align.Centre, 0, 8)))
            .Named("StarsBanner").Sized(864, 156)
            .With<ObjectFigure>(figure => figure.Use(Clips)).With<Animator>(out var animator)
            .With<StarsUnclochedBannerView>(view => (view.bannerLabel, view.animator) = (label, animator));

    public void Show(int received, int limit)
    {
        bannerLabel.Text = $"{ScriptLocalization.POPUP_STARS_BANNER.TITLE} <color={StarsAmountColor}>{received}/{limit}</color> {InlineIcons.Star}";
        Owner.SetActive(true);
        animator.Play("Slide");
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (animator.Progress() >= 1)
            Owner.SetActive(false);
    }
}
