namespace Sizzlecrest.Core.Analytics.Events;

/// <summary>An open card of the menu was closed, by a tap on its tab or by a swipe.</summary>
public sealed class UIMenuCardCloseAnalyticsEvent(string motionType) : DesignAnalyticsEvent("UI", "MenuCardClose" + motionType);

/// <summary>The choice that a player made in a popup, by its number.</summary>
public sealed class UIOptionSelectedInPopupAnalyticsEvent(string popupName, int optionId)
    : DesignAnalyticsEvent(Whole("optionId", optionId), "UI", "OptionSelectedInPopup", popupName);

public sealed class UITimeSpentInPopupAnalyticsEvent(string popupName, float timeSpentInPopup)
    : DesignAnalyticsEvent(Seconds("timeSpentInPopup", timeSpentInPopup), "UI", "TimeSpentInPopup", popupName);
