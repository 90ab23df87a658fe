using System.Collections;
using System.Numerics;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Input;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Input;
using Sizzlecrest.Ui.Menu;

namespace Sizzlecrest.Events.Platters;

/// <summary>A cloche that a waiter holds into the restaurant. It falls down, is opened there, and is gone a moment later.</summary>
public sealed class ServingPlatter : Component
{
    private const float SecondsToSettle = 1;
    private const float SecondsToVanish = 1;
    private const float FadeDuration = .15f;
    private const float RoomOverTabs = 28;

    /// <summary>Where the tray is held on the left, as shares of the screen from its lower left corner.</summary>
    private static readonly Vector2 ServingPlatterAnchor = new(.197f, .214f);

    /// <summary>From the tray to the floor.</summary>
    private static readonly Vector2 Fall = new(0, -103);
    private static readonly Vector2 AbovePlate = new(0, 24);

    private IGuiController guiController = null!;
    private Animator animator = null!;
    private Group group = null!;
    private SmallVessel smallVessel = null!;
    private BigVessel lid = null!;
    private ServingPlatterLabels labels = null!;
    private bool isOnTheLeft;
    private bool isLeaving;

    /// <summary>It has left its tray.</summary>
    public event Action? Dropped;

    /// <summary>A finger begins to lift the lid.</summary>
    public event Action? Opening;

    /// <summary>The lid flies off.</summary>
    public event Action? Opened;

    /// <summary>It's over, one way or the other; the object goes now.</summary>
    public event Action? Gone;

    public bool IsOnTheFloor { get; private set; }

    /// <summary>Off while something else has the screen. An open one is past that.</summary>
    public bool IsVisible { get; private set; } = true;

    /// <summary>Where its reward comes from.</summary>
    public Vector2 RewardPosition => Owner.ToScene((IsOnTheFloor ? Fall : Vector2.Zero) + AbovePlate);

    public static SceneObject Build(bool isOnTheLeft)
    {
        var light = new SceneObject("Light", Shine("UI/rays", 470), Shine("UI/glow", 300)) { LocalPosition = Fall + AbovePlate };
        var shine = light.Add<Group>(group => group.Alpha = 0);
        var figure = new SceneObject("Figure");
        figure.Add<RigDrawing>().Use("Rigs/Platter/platter");
        var moved = figure.Attach(new Animator { MixTime = .08 });

        var cloche = new SceneObject("Cloche");
        cloche.Add<BoxCollider>(area => (area.Size, area.Centre) = (new(190, 170), new(0, 40)));
        cloche.Add<TapDetector>(taps => taps.IgnoresHastyTaps = true);
        cloche.Add<TapHoldDetector>();
        var lid = cloche.Attach(new BigVessel { Animator = moved, Light = shine });
        var vessel = cloche.Attach(new SmallVessel { Lid = lid });

        var made = new SceneObject("ServingPlatter", light, figure, cloche, ServingPlatterLabels.Build(out var labels)) { Layer = WorldLayers.Front };
        labels.Owner.LocalScale *= new Vector2(isOnTheLeft ? 1 : -1, 1);
        made.LocalScale = new(isOnTheLeft ? 1 : -1, 1);
        var group = made.Add<Group>();
        made.Add<ServingPlatter>(platter =>
            (platter.animator, platter.group, platter.smallVessel, platter.lid, platter.labels, platter.isOnTheLeft) = (moved, group, vessel, lid, labels, isOnTheLeft));
        return made;
    }

    public void ConstructWithInjection(IGuiController guiController) => this.guiController = guiController;

    /// <summary>Off its tray. Once it lies still, it can be opened.</summary>
    public void FallDown()
    {
        if (IsOnTheFloor || isLeaving)
            return;
        IsOnTheFloor = true;
        animator.SetTrigger("FallDown");
        StartRoutine(Settle());
        Dropped?.Invoke();
    }

    /// <summary>The waiter takes it back, unless it has fallen.</summary>
    public void HidePlatter()
    {
        if (IsOnTheFloor || isLeaving)
            return;
        isLeaving = true;
        labels.Hide();
        animator.SetTrigger("Hide");
        StartRoutine(EndAfter((float)animator.LengthOf("Hide")));
    }

    /// <summary>Shows how many more are to come, in the place of what to do.</summary>
    public void ShowVipBreakfastLabel(int remaining) => labels.ShowCount(remaining);

    /// <summary>Opens it without a finger, as long as it's seen.</summary>
    /// <param name="speed">Shares of the whole way a second.</param>
    public IEnumerator OpenByItself(float speed)
    {
        for (Opening?.Invoke(); !lid.IsAlreadyOpened;)
        {
            smallVessel.Lift(IsVisible ? speed * Stage.Time.Delta : -1);
            yield return null;
        }
    }

    public void SetVisible(bool isVisible)
    {
        if (IsVisible == isVisible || lid.IsAlreadyOpened)
            return;
        IsVisible = isVisible;
        smallVessel.Owner.Require<Collider>().IsEnabled = isVisible;
        smallVessel.Release();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        labels.Show(PlatterLabel.Tap);
        smallVessel.Tapped += OnTapped;
        smallVessel.Held += OnHeld;
        smallVessel.Opened += OnOpened;
        Place();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        // The window may change its shape.
        Place();
        group.Alpha = Math.Clamp(group.Alpha + (IsVisible ? 1 : -1) * Stage.Time.Delta / FadeDuration, 0, 1);
    }

    private static SceneObject Shine(string picture, float size)
    {
        var made = new SceneObject(picture);
        made.Add<PictureDrawing>(drawing =>
        {
            drawing.Picture = Stage.Current.Assets.Picture(picture);
            drawing.Scale = size / drawing.Picture.Size.X;
        });
        return made;
    }

    private void Place()
    {
        if (Stage.Screen.MainCamera is not { } camera)
            return;
        var place = camera.GetWorldPositionBasedOnScreenAnchor(isOnTheLeft ? ServingPlatterAnchor : ServingPlatterAnchor with { X = 1 - ServingPlatterAnchor.X });
        // In a low window the tabs reach higher.
        var tabs = camera.ToScene(new(0, guiController.TabBarHeight / Canvas.Width * camera.PixelSize.X)).Y;
        Owner.Position = place with { Y = Math.Max(place.Y, tabs + RoomOverTabs - Fall.Y) };
    }

    private void OnTapped()
    {
        if (IsOnTheFloor)
        {
            smallVessel.Wobble();
            return;
        }
        labels.Hide();
        FallDown();
    }

    private void OnHeld(bool isHeld)
    {
        labels.Show(isHeld ? PlatterLabel.Hold : PlatterLabel.Press);
        if (isHeld)
            Opening?.Invoke();
    }

    private void OnOpened()
    {
        labels.Hide();
        StartRoutine(EndAfter(SecondsToVanish));
        Opened?.Invoke();
    }

    private IEnumerator Settle()
    {
        yield return Wait.Seconds(SecondsToSettle);
        var area = smallVessel.Owner.Require<BoxCollider>();
        // The lid stays below the finger as it rises.
        (area.Size, area.Centre) = (new(220, 220), Fall + new Vector2(10, 80));
        smallVessel.EnableOpening();
        labels.Show(PlatterLabel.Press);
    }

    private IEnumerator EndAfter(float seconds)
    {
        yield return Wait.Seconds(seconds);
        Gone?.Invoke();
        Owner.Destroy();
    }
}
