using Sizzlecrest.Economy.Pretend;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Services.Shop;

namespace Sizzlecrest.Gallery.Popups;

/// <summary>What stands in for the shop and the ad network.</summary>
internal static class PretendBoards
{
    private static readonly ShopProduct Pack = new("", "1,500 stars", "$24.99", 24.99m, "USD");

    [Gallery("Pretend/Shop")]
    private static SceneObject Offer() => Shop(panel => panel.Offer(Pack, _ => { }));

    [Gallery("Pretend/Shop", "for testers")]
    private static SceneObject Tests() => Shop(panel =>
    {
        panel.Offer(Pack, _ => { });
        panel.TestsRow.SetActive(true);
    });

    [Gallery("Pretend/Shop", "canceled")]
    private static SceneObject Canceled() => Shop(panel => panel.TellOfCancelling(Pack));

    [Gallery("Pretend/Advert")]
    private static SceneObject Advert()
    {
        var made = PretendAdvertCard.Build();
        return Shapes.Box(made).Filling().Then(() => made.Require<PretendAdvertCard>().Show(_ => { }));
    }

    private static SceneObject Shop(Action<PretendShopPanel> show)
    {
        var made = PretendShopPanel.Build();
        return Shapes.Box(made).Filling().Then(() => show(made.Require<PretendShopPanel>()));
    }
}
