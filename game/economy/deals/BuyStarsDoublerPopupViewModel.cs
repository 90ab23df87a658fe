using System.Globalization;
using System.Reactive.Disposables;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Economy.Deals;

/// <summary>Opens whenever the cloches have brought all stars of a day and the last one has landed, until the kitchen-up that doubles them is bought.</summary>
public sealed class BuyStarsDoublerPopupViewModel : TwoOptionsPopupViewModel
{
    private const int KitchenUps = (int)FocusableMenuSection.KitchenUps;
    private readonly SingleAssignmentDisposable reachedLimit = new();
    private readonly IPopupsManager popupsManager;
    private readonly IStarsLimit starsLimit;
    private readonly IStarsDoubler starsDoubler;
    private readonly FocusingCenter focusingCenter;

    public BuyStarsDoublerPopupViewModel(
        Occupancy restaurant, IPopupsManager popupsManager, IStarsLimit starsLimit, FocusingCenter focusingCenter, IStarsDoubler starsDoubler, IAudioManager audioManager)
        : base(audioManager)
    {
        (this.popupsManager, this.starsLimit, this.focusingCenter, this.starsDoubler) = (popupsManager, starsLimit, focusingCenter, starsDoubler);
        if (starsDoubler.DoubleStarPurchased)
            return;
        reachedLimit.Disposable = starsLimit.StarsFromClochesAvailabilityChangeStream.Where(isAvailable => !isAvailable)
            .SelectMany(_ => restaurant.WhenFree()).Subscribe(_ => OpenPopup());
        reachedLimit.AddToDisposeBag(disposeBag);
        starsDoubler.DoubleStarActivationStream.Where(isActive => isActive).Take(1).Subscribe(_ => reachedLimit.Dispose()).AddToDisposeBag(disposeBag);
    }

    public string Description => ScriptLocalization.POPUP_DESCRIPTION.BUY_STARS_DOUBLER
        .Replace("{1{", "<size=65>").Replace("}1} ", "<size=50>\n")
        .Replace("{2{", "<uppercase>").Replace("}2}", "</uppercase>")
        .Replace("{3{", $"<uppercase><color={Theme.Offline}>").Replace("}3}", "</uppercase></color>")
        .Replace("{4{", $"<uppercase><color={Theme.Stars}>").Replace("}4}", "</uppercase></color>")
        .Replace("#1", (starsLimit.DailyStarsLimit * starsDoubler.DoubleStarMultiplier).ToString(CultureInfo.CurrentCulture))
        .Replace("#2", "<nobr>");

    protected override void OnAccept() => popupsManager.CloseAllActivePopups(() =>
        focusingCenter.FocusMenuItem(FocusableElementType.Section, FocusableMenuSection.KitchenUps, KitchenUps));
}
