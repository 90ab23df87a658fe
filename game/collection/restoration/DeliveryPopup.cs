using System.Reactive.Disposables;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Restaurant;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Collection.Restoration;

/// <summary>Tells that a restoration has brought something, and leads to the truck.</summary>
public sealed class DeliveryPopupViewModel : TwoOptionsPopupViewModel
{
    /// <summary>Two restorations in a row are announced once.</summary>
    private readonly SerialDisposable waiting = new();
    private readonly IRestorationItemsDataSource items;
    private readonly RestorationItemDrawingPopupViewModel truck;
    private readonly Occupancy restaurant;

    public DeliveryPopupViewModel(
        IRestorationItemsDataSource items, RestorationItemDrawingPopupViewModel truck, Occupancy restaurant, IAudioManager audioManager)
        : base(audioManager)
    {
        (this.items, this.truck, this.restaurant) = (items, truck, restaurant);
        waiting.AddToDisposeBag(disposeBag);
    }

    /// <summary>Opens once the restoration was celebrated, also over the card from which it came.</summary>
    public void OpenWhenAlone() => waiting.Disposable = restaurant.WhenFree(Occupant.AboveCards).Subscribe(_ => OpenPopup());

    public override void OpenPopup()
    {
        if (items.HasDelivery)
            base.OpenPopup();
    }

    protected override void OnAccept()
    {
        base.OnAccept();
        truck.OpenPopup();
    }
}

public sealed class DeliveryPopupView : TwoOptionsPopupView<DeliveryPopupViewModel>
{
    public static SceneObject Build() => Popup(
            Ribbon(out _, ScriptLocalization.POPUP_RESTORATION_DRAW.TITLE, "green"),
            InRays(Picture("Delivery/icon").Sized(640, 334).Breathing()),
            Label(ScriptLocalization.DECORATIONS_CELL_UNLOCK_DESCRIPTION.AVAILABLE, Theme.Story),
            Buttons(
                Button(out var decline, Look.Quiet, ScriptLocalization.POPUP_RESTORATION_DRAW.DECLINE),
                Button(out var accept, Look.Buy, ScriptLocalization.POPUP_RESTORATION_DRAW.ACCEPT).Named("AcceptButton")))
        .With<DeliveryPopupView>(view => (view.DeclineButton, view.AcceptButton) = (decline, accept));
}
