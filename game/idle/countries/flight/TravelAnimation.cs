using System.Collections;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Audio;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Idle.Countries.Flight;

/// <summary>What the player sees between two countries: a plane high above the clouds. It covers the whole game.</summary>
public sealed class TravelAnimation : Component
{
    /// <summary>Over the game, below what the loading screen and the system's popups say.</summary>
    private const int Order = 450;

    private const float OpacityChangeDuration = .45f;
    private const float DelayOnSkyTransitionAfterPlaneExit = .85f;
    private const float LongestStep = 1 / 15f;

    private UiGroup everything = null!;
    private SceneObject rays = null!;
    private PlaneVehicle planeVehicle = null!;
    private OnActionAmbientCreator planeFlightSfxCreator = null!;

    public static SceneObject Build()
    {
        var screen = Box(
                Picture("Travel/sky").Filling(),
                Box(Picture("UI/rays").Tinted(Color.White.WithAlpha(.35f)).Sized(1700, 1700).At(Align.Centre).As(out var rays), Picture("Travel/sun").At(Align.Centre))
                    .At(Align.UpperRight, -230, -450),
                Box().Named("FarClouds").At(Align.Centre).As(out var far),
                Label(out _, Theme.OnColor(122, "#1F5D8C"), ScriptLocalization.GENERAL.TRAVEL_INFO.ToUpperInvariant().Replace("#1", "\n")).Wide(1180).At(Align.Centre, 0, 600),
                PlaneVehicle.Build().With<PlaneVehicle>(out var plane),
                Box().Named("NearClouds").At(Align.Bottom).As(out var near))
            .Named("TravelScene").With<Canvas>(out var everything).With<TouchArea>()
            .With<TravelAnimationCloudsEmitter>(emitter => (emitter.FarClouds, emitter.NearClouds) = (far, near))
            .With<TravelAnimation>(made => (made.everything, made.rays, made.planeVehicle) = (everything, rays, plane));
        screen.Order = Order;
        return screen;
    }

    /// <summary>
    /// Seconds by which all in the sky moves on. Frames in which a restaurant is built take long: whatever flies goes on from where it was,
    /// instead of jumping.
    /// </summary>
    internal static float Step => Math.Min(Stage.Current.Time.Delta, LongestStep);

    public void ConstructWithInjection(IAudioManager audioManager) => planeFlightSfxCreator = new(audioManager, "Audio/SFXMedium/plane_ambient");

    /// <summary>Covers the game with the sky, and the plane comes, so that there is something to see while the next restaurant is built.</summary>
    public IEnumerator StartTravelAnimation()
    {
        planeFlightSfxCreator.CreateSoundWithoutStream(Unit.Default);
        var arrival = planeVehicle.MovePlaneIn();
        yield return FadeTo(1);
        CoverRestaurant();
        yield return arrival;
    }

    /// <summary>Nobody sees it, so it needn't be drawn.</summary>
    public void CoverRestaurant() => SetRestaurantCovered(true);

    /// <summary>The plane flies on, and the sky clears.</summary>
    public IEnumerator FinishTravelAnimation()
    {
        planeVehicle.MovePlaneOut();
        planeFlightSfxCreator.DesactivateSoundWithoutStream(Unit.Default);
        yield return Wait.Seconds(DelayOnSkyTransitionAfterPlaneExit);
        SetRestaurantCovered(false);
        yield return FadeTo(0);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        everything.Alpha = 0;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        rays.LocalTurn -= 4 * Step;
    }

    protected override void OnDestroy()
    {
        planeFlightSfxCreator?.DesactivateSoundWithoutStream(Unit.Default);
        base.OnDestroy();
    }

    private void SetRestaurantCovered(bool isCovered) => Stage.Screen.MainCamera?.IsCovered = isCovered;

    private IEnumerator FadeTo(float alpha)
    {
        while (everything.Alpha != alpha)
        {
            var step = Step / OpacityChangeDuration;
            everything.Alpha = Math.Clamp(everything.Alpha + (alpha > everything.Alpha ? step : -step), 0, 1);
            yield return null;
        }
    }
}
