using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Events.Orders;

/// <summary>Hands out the tip for a special order, however the popup is closed.</summary>
public sealed class CollectSpecialOrderRewardPopupViewModel(IAudioManager audioManager, IResourcesLoader resourcesLoader)
    : InfoPopupViewModel(audioManager), IAutomaticallyClosing
{
    private readonly PriceFormatter priceFormatter = new();
    private readonly Subject<double> collectSubject = new();
    private double reward;

    /// <summary>The tip, once the popup is hidden.</summary>
    public IObservable<double> CollectStream => collectSubject.AsObservable();

    public string AmountString => priceFormatter.FormatHudIncome(reward);

    public string MealName { get; private set; } = "";

    public Picture? MealSprite { get; private set; }

    public void OpenPopup(double reward, SpecialOrderData dish)
    {
        this.reward = reward;
        MealName = Localization.Translations.Get(dish.NameKey);
        MealSprite = resourcesLoader.LoadSprite(dish.FoodImage);
        OpenPopup();
    }

    public void DismissAutomatically() => OnButtonTap();

    protected override void OnButtonTap()
    {
        if (!IsActive)
            return;
        base.OnButtonTap();
        collectSubject.OnNext(reward);
    }
}
