/*
 * Names the analytics events of Cookies of Fortune, which CofManager creates and reports; each
 * carries one whole number.
 */
using Sizzlecrest.Core.Analytics.Events;

namespace Sizzlecrest.Fortune;

/// <summary>
/// The number is the player's balance of stars when the beginning is reported.
/// </summary>
public sealed class CookiesOfFortuneStartAnalyticsEvent(int numberOfStars)
    : DesignAnalyticsEvent(Whole("numberOfStars", numberOfStars), "CookiesOfFortune", "Start");

public sealed class CookiesOfFortuneLevelPassAnalyticsEvent(int level) : DesignAnalyticsEvent(Whole("level", level), "CookiesOfFortune", "LevelPass");

/// <summary>
/// CofManager passes the answer's level less one: 4 when the server answers with 5.
/// </summary>
public sealed class CookiesOfFortuneCockroachKillAnalyticsEvent(int level)
    : DesignAnalyticsEvent(Whole("level", level), "CookiesOfFortune", "CockroachKill");

public sealed class CookiesOfFortuneCockroachAcceptAnalyticsEvent(int level)
    : DesignAnalyticsEvent(Whole("level", level), "CookiesOfFortune", "CockroachAccept");

public sealed class CookiesOfFortuneRewardsClaimAnalyticsEvent(int level)
    : DesignAnalyticsEvent(Whole("level", level), "CookiesOfFortune", "RewardsClaim");
