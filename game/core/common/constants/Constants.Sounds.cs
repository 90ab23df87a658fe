namespace Sizzlecrest.Core.Common;

public static partial class Constants
{
    // ---- Music

    public const string MusicItaly = "Audio/Music/theme_italy";
    public const string MusicChina = "Audio/Music/theme_china";
    public const string MusicUsa = "Audio/Music/theme_usa";
    public const string MusicCof = "Audio/Music/theme_cof";

    // ---- Sounds

    public const string SoundAmbientWcBoilingWater = "Audio/SFXMedium/wc_boiling_water";
    public const string SoundSFXPurchaseStars = "Audio/SFXMedium/purchase_stars";
    public const string SoundSFXBlenderUpgrade = "Audio/SFXMedium/blender_upgrade";
    public const string SoundSFXCheferyUpgrade = "Audio/SFXMedium/chefery_level_up";
    public const string SoundSFXMissionCompleted = "Audio/SFXMedium/mission_completed";
    public const string SoundSFXPlatterStars = "Audio/SFXMedium/platter_stars";
    public const string SoundSFXPlatterCoinsSmall = "Audio/SFXMedium/platter_coins_small";
    public const string SoundSFXPlatterCoinsBig = "Audio/SFXMedium/platter_coins_big";
    public const string SoundSFXPlatterDown = "Audio/SFXMedium/platter_down";
    public const string SoundSFXPlatterOpen = "Audio/SFXMedium/platter_Open";
    public const string SoundSFXWcReveal = "Audio/SFXMedium/wc_reveal";
    public const string SoundSFXWcOpenPot = "Audio/SFXMedium/wc_open_pot";
    public const string SoundSFXDecorationChange = "Audio/SFXMedium/decoration_change";
    public const string SoundSFXPiniataPurchase = "Audio/SFXMedium/pinata_purchase";
    public const string SoundSFXTruck = "Audio/SFXMedium/truck";
    public const string SoundSFXMicrowave = "Audio/SFXMedium/microwave";
    public const string SoundSFXPhone = "Audio/SFXMedium/phone_ring";
    public const string SoundSFXRestoration = "Audio/SFXMedium/restoration";
    public const string SoundSFXPlane = "Audio/SFXMedium/plane_ambient";
    public const string SoundSFXPurchaseCoins = "Audio/SFXSmall/purchase_coins";
    public const string SoundSFXMenuCellTap = "Audio/SFXSmall/menu_cell_tap";
    public const string SoundSFXPopupClose = "Audio/SFXSmall/popup_close";
    public const string SoundSFXPopupOpen = "Audio/SFXSmall/popup_open";
    public const string SoundSFXButtonClick = "Audio/SFXSmall/button_click";
    public const string SoundSFXCookieOpen = "Audio/SFXSmall/cookie_open";
    public const string SoundSFXCookieRoach = "Audio/SFXSmall/cookie_roach";
    public const string SoundSFXCookieTapped = "Audio/SFXSmall/cookie_tap";
    public const string SoundSFXCookieShow = "Audio/SFXSmall/cookies_hand_in";
    public const string SoundSFXPiniataHit = "Audio/SFXSmall/pinata_hit";
    public const string SoundSFXCockroach = "Audio/SFXSmall/cockroach";
    public const string SoundSFXSpecialOrderShow = "Audio/SFXSmall/popup_open";
    public const string SoundSFXSpecialOrderAccept = "Audio/SFXMedium/platter_coins_small";
    public const string SoundSFXSpecialOrderSuccess = "Audio/SFXMedium/mission_completed";
    public const string SoundSFXSpecialOrderCollectReward = "Audio/SFXMedium/platter_coins_big";

    public static readonly IReadOnlyList<string> SoundSFXChops =
    [
        "Audio/SFXSmall/chop1", "Audio/SFXSmall/chop2", "Audio/SFXSmall/chop3",
        "Audio/SFXSmall/chop4", "Audio/SFXSmall/chop5", "Audio/SFXSmall/chop6",
    ];
}
