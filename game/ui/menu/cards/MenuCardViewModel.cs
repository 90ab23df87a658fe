/*
 * Connects one card's sections, tab, close button and swipe area. The Create methods make a view
 * model for each of these and subscribe to it, with the subscriptions in the card's dispose bag.
 * Taps and swipes end in OpenPopup or CloseBy, and the tab's look follows from PopupActiveStream.
 * Selections go from a section through ActivateSection back to all sections of the card.
 * MenuViewModel watches the same active stream and closes this card when another one opens.
 */
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Analytics.Events;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu.Sections;
using Sizzlecrest.Ui.Menu.Tabs;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Restaurant;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Ui.Menu.Cards;

/// <summary>One card of the menu. It is a popup like any other, opened by its tab and closed by it or by a swipe down.</summary>
public class MenuCardViewModel : BasePopupViewModel
{
    private readonly Subject<int> sectionActivationSubject = new();
    private readonly int cardId;
    private readonly Occupancy restaurant;
    private readonly IGuiController guiController;
    private readonly FocusingCenter focusingCenter;

    public MenuCardViewModel(
        int cardId, Occupancy restaurant, IGuiController guiController, FocusingCenter focusingCenter, IAudioManager audioManager)
        : base(audioManager)
    {
        this.cardId = cardId;
        this.restaurant = restaurant;
        this.guiController = guiController;
        this.focusingCenter = focusingCenter;
        _ = new TimeInPopupTracker(AnalyticsTags.MenuCard + cardId, this);
    }

    /// <summary>The section in which something was just selected, or <see cref="MenuIds.None"/>. Every other one deselects its cells.</summary>
    public IObservable<int> SectionActivationStream => sectionActivationSubject.AsObservable();

    public SectionViewModel CreateSectionViewModel(int sectionId)
    {
        var section = new SectionViewModel(sectionId, focusingCenter, audioManager);
        section.SectionActivationStream.Subscribe(ActivateSection).AddToDisposeBag(disposeBag);
        // The section that reports a selection hears its own number as well. With sections 0, 1
        // and 2, a selection in 1 sends 1 to all three, and each compares it with its own.
        SectionActivationStream.Subscribe(section.DisableSectionElements).AddToDisposeBag(disposeBag);
        return section;
    }

    public void ActivateSection(int sectionId) => sectionActivationSubject.OnNext(sectionId);

    public ReactiveSwipeViewModel CreateSwipeDetectorViewModel(float timeThreshold, float dragThreshold)
    {
        var detector = new ReactiveSwipeViewModel(timeThreshold, dragThreshold);
        detector.ElementSwipeStream
            .Where(direction => direction == SwipeDirection.Down)
            .Subscribe(_ => CloseBy(AnalyticsTags.MotionSwipeDown))
            .AddToDisposeBag(disposeBag);
        return detector;
    }

    public ReactiveButtonViewModel CreateViewModelForCloseButton()
    {
        var button = new ReactiveButtonViewModel();
        button.ButtonTapStream.Subscribe(_ => CloseBy(AnalyticsTags.MotionTap)).AddToDisposeBag(disposeBag);
        return button;
    }

    public TabBarItemViewModel CreateTabBarItemViewModel()
    {
        var tab = new TabBarItemViewModel(cardId, guiController);
        // While the chops occupy the restaurant, a tap on the tab neither opens nor closes the
        // card.
        tab.ButtonTapStream
            .Where(_ => !restaurant.Has(Occupant.Chops))
            .Subscribe(_ => ToggleActive())
            .AddToDisposeBag(disposeBag);
        // The tab follows the card's state rather than the tap, so it is also right when a swipe,
        // the close button or another card closes this one.
        PopupActiveStream.Subscribe(isActive =>
        {
            if (isActive)
                tab.EnableTabBarItem();
            else
                tab.DisableTabBarItem();
        }).AddToDisposeBag(disposeBag);
        return tab;
    }

    public void ToggleActive()
    {
        if (IsActive)
            CloseBy(AnalyticsTags.MotionTap);
        else
            OpenPopup();
    }

    public override void HidePopup()
    {
        // None is no section's number, so all of them deselect. MenuViewModel answers a card's
        // closing with another HidePopup; the check keeps a card that is no longer active from
        // sending this again.
        if (IsActive)
            ActivateSection(MenuIds.None);
        base.HidePopup();
    }

    /// <summary>
    /// For closings by the player's own hand, which are reported with their motion; tab and close
    /// button both count as a tap. When another card takes over, MenuViewModel calls HidePopup
    /// directly and nothing is reported here.
    /// </summary>
    private void CloseBy(string motion)
    {
        if (!IsActive)
            return;
        HidePopup();
        AnalyticsEventReportingSystem.ReportAnalyticsEvent(new UIMenuCardCloseAnalyticsEvent(motion));
    }
}
