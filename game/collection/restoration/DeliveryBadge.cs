using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Collection.Restoration;

/// <summary>Says on the tab that a delivery waits.</summary>
public sealed class DeliveryBadge : SubscribingComponent
{
    private SceneObject badge = null!;

    public static SceneObject Build() => Box(NotificationBadge(out _, "!").Hidden().At(Align.Centre).As(out var badge)).With<DeliveryBadge>(made => made.badge = badge);

    public void ConstructWithInjection(IRestorationItemsDataSource items) =>
        items.AvailableRestorationItemDrawsStream.Subscribe(_ => badge.SetActive(items.HasDelivery)).AddToDisposeBag(disposeBag);
}
