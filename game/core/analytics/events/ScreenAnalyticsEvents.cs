using Sizzlecrest.Services.Analytics;

namespace Sizzlecrest.Core.Analytics.Events;

/// <summary>An open card of the menu was closed, by a tap on its tab or by a swipe.</summary>
public sealed class UIMenuCardCloseAnalyticsEvent(string motionType) : DesignAnalyticsEvent("UI", "MenuCardClose" + motionType);

/// <summary>The choice that a player made in a popup, by its number.</summary>
public sealed class UIOptionSelectedInPopupAnalyticsEvent(string popupName, int optionId) : DesignAnalyticsEvent("UI", "OptionSelectedInPopup", popupName)
{
    public int OptionId { get; } = optionId;

    protected override float? Value => OptionId;

    protected override CustomEventParams Parameters => new CustomEventParams().Add("optionId", OptionId);
}

public sealed class UITimeSpentInPopupAnalyticsEvent(string popupName, float timeSpentInPopup)
    : DesignAnalyticsEvent("UI", "TimeSpentInPopup", popupName)
{
    public float TimeSpentInPopup { get; } = MathF.Round(timeSpentInPopup);

    protected override float? Value => TimeSpentInPopup;

    protected override CustomEventParams Parameters => new CustomEventParams().Add("timeSpentInPopup", (double)TimeSpentInPopup);
}
