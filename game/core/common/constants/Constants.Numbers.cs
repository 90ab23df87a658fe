/*
 * Fixed limits, delays and distances, gathered so that code which has to agree on a number can
 * share it.
 */
namespace Sizzlecrest.Core.Common;

public static partial class Constants
{
    // ---- Times in seconds, limits

    public const float PersistentStoreTimeToSave = 120;
    public const float TapPerSecondMax = 20;
    public const int ChopFastThreshold = 12;
    /// <summary>
    /// At .05 seconds apiece this comes to 20 coins a second.
    /// </summary>
    public const float TimeBetweenCoinsSpawnWhileBlending = .05f;
    public const float StatsLabelUpdateTime = .1f;
    public const float MenuCardOpeningDelay = .3f;
    public const float CellLoadingElementOffset = .04f;
    public const float WhatsCookingShowBubbleArrowTime = 5;
    public const int MinNumberOfIdleAnimationRepeat = 1;
    public const int MaxNumberOfIdleAnimationRepeat = 4;
    public const int MinPasswordLength = 6;
    public const int CofInitialMaxInvestmentCount = 2;
    public const int CofReceiptItemMaxCount = 12;
    public const int CofCardsMaxNumberOfCards = 5;
    public const int CofCardsMaxLevel = 99;
    public const int CkgDefaultKnifeId = 100;
    /// <summary>
    /// Below 0, so it can't be mistaken for a place in a list.
    /// </summary>
    public const int EmptyObjectId = -1;

    // ---- Where pets walk, in units of the world

    public const float PetScreenBoundMultiplier = .75f;
    public const float PetDefaultMaxTimeBetweenTaps = .3f;
    public const float TargetMaxDistance = 500;
    public const float MinWalkWayLenght = 400;
    /// <summary>
    /// With the right bound this makes a way of 800 units around PetCenterOfScene. That is twice
    /// MinWalkWayLenght, so even from the middle there are 400 units to either side; a longer
    /// minimum or closer bounds would break that.
    /// </summary>
    public const float LeftMovementBound = -400;
    public const float RightMovementBound = 400;
    public const float PetGroundY = -400;
    public const float PetCenterOfScene = 0;
}
