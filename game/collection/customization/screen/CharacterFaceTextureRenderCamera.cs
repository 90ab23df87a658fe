using System.Collections;
using System.Numerics;
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Idle.Restaurant;
using Sizzlecrest.Ui;

namespace Sizzlecrest.Collection.Customization.Screen;

/// <summary>Takes a photo of the chef's face whenever it may have changed or been lost. In between, the camera is off.</summary>
public sealed class CharacterFaceTextureRenderCamera : SubscribingComponent
{
    private const float RenderDuration = .2f;

    /// <summary>How long the chef hops about with a new hat.</summary>
    private const float CheerDuration = 2.4f;

    /// <summary>Units of the restaurant, from the ground below the chef to the middle of the photo, and from there to its edge.</summary>
    private static readonly Vector2 FacePlace = new(0, 262);
    private const float HalfHeight = 152;

    private SceneObject camera = null!;
    private Routine? photo;

    public CameraPicture Picture { get; } = new(new(220));

    /// <summary>Hangs the camera before the chef of a restaurant that still sleeps.</summary>
    public static void AddTo(RestaurantScene restaurant)
    {
        var eye = new SceneObject("FaceCamera") { LocalPosition = FacePlace };
        var made = restaurant.Chef.Add<CharacterFaceTextureRenderCamera>(photographer => photographer.camera = eye);
        eye.Add<Camera>(camera => (camera.Target, camera.HalfHeight, camera.Layers, camera.Background) = (made.Picture, HalfHeight, [WorldLayers.Restaurant], Color.White));
        eye.SetActive(false);
        eye.SetParent(restaurant.Chef);
    }

    public void ConstructWithInjection(IGameLoading gameLoading, CustomizationCanvasViewModel customization, ICKGManager ckgManager) =>
        gameLoading.DataLoadingFinishedStream.Take(1).Subscribe(_ =>
        {
            customization.HideCustomizationStream.Subscribe(_ => Render()).AddToDisposeBag(disposeBag);
            ckgManager.CkgObjectDeactivationStream.Where(IsHat).Subscribe(_ => Render()).AddToDisposeBag(disposeBag);
            ckgManager.CkgObjectActivationStream.Where(IsHat).Subscribe(_ => Render(CheerDuration)).AddToDisposeBag(disposeBag);
            Observable.FromEvent(add => Picture.Lost += add, remove => Picture.Lost -= remove).Subscribe(_ => Render()).AddToDisposeBag(disposeBag);
            Render();
        }).AddToDisposeBag(disposeBag);

    private static bool IsHat(CustomizableCkgObject thing) => thing.CustomizablePart == CustomizablePart.Hat;

    private void Render(float delay = 0)
    {
        photo?.Stop();
        photo = StartRoutine(TakePhoto(delay));
    }

    private IEnumerator TakePhoto(float delay)
    {
        yield return Wait.Seconds(delay);
        camera.SetActive(true);
        yield return Wait.Seconds(RenderDuration);
        camera.SetActive(false);
    }
}
