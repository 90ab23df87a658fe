using System.Collections;
using Sizzlecrest.Collection.Decorations;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Effects;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Collection.Restoration;

/// <summary>A truck brings what nobody can buy. Nothing is drawn before it has stopped: whoever leaves earlier keeps the draw.</summary>
public sealed class RestorationItemDrawingPopupViewModel(IRestorationItemsDataSource items, IAudioManager audioManager)
    : TwoOptionsPopupViewModel(audioManager), IAutomaticallyClosing
{
    private const string TruckSound = "Audio/SFXMedium/truck";
    private const string DrawSound = "Audio/SFXMedium/mission_completed";

    /// <summary>What might be on the truck.</summary>
    public IReadOnlyList<RestorationItemData> Candidates { get; private set; } = [];

    /// <summary>What was on it; none before the draw.</summary>
    public RestorationItemData? Drawn { get; private set; }

    /// <summary>A truck without anything to bring doesn't come.</summary>
    public override void OpenPopup()
    {
        if (items.Locked.Count == 0)
            return;
        (Candidates, Drawn) = ([.. items.Locked], null);
        base.OpenPopup();
        new OnActionSfxCreator(audioManager, TruckSound).CreateSoundWithoutStream(default);
    }

    public void Draw()
    {
        using var drawn = items.RestorationItemUnlockStream.Subscribe(item => Drawn = item);
        items.UnlockRandomRestorationItem();
        if (Drawn is not null)
            new OnActionSfxCreator(audioManager, DrawSound).CreateSoundWithoutStream(default);
    }

    public void DismissAutomatically() => PushResponse(false);

    protected override void OnAccept()
    {
        base.OnAccept();
        Drawn?.Focus();
    }
}

/// <summary>A street across the screen, a truck, and above it what might be on it. What it was, a window tells once the truck has left.</summary>
public sealed class RestorationItemDrawingPopupView : TwoOptionsPopupView<RestorationItemDrawingPopupViewModel>
{
    private const float DrawingStartDelay = .5f;
    private const float SwitchTime = .125f;
    private const float DrawingDuration = 2;
    private const float WaitAfterDraw = 1;
    private const float ZoomDelay = .75f;
    private const float FlightTime = .15f;
    private const float ShowDelay = .25f;
    private const float StreetHeight = 1240, Kerb = 14;

    /// <summary>The plate's middle, above the street's: over the truck, and in the window.</summary>
    private const float OverTruck = 266, InWindow = 186;

    private DeliveryTruck truck = null!;
    private Image icon = null!;
    private Label kind = null!;
    private Label itemName = null!;
    private SceneObject announcement = null!;
    private SceneObject plate = null!;
    private SceneObject rays = null!;
    private SceneObject found = null!;
    private SpriteFountainView stars = null!;
    private SpriteFountainViewModel burst = null!;
    private Routine? drawing;

    public static SceneObject Build()
    {
        var view = new RestorationItemDrawingPopupView { announcement = Ribbon(out _, ScriptLocalization.POPUP_RESTORATION_DRAW.TITLE, "green") };
        view.announcement.LocalScale = new(1.2f);
        var made = PopupOf(Box(
                Box().With<Image>(edge => edge.Color = Theme.Ink).Filling(0, -Kerb, 0, -Kerb),
                Box().With<Image>(edge => edge.Color = Theme.Paper).Filling(0, 6 - Kerb, 0, 6 - Kerb),
                Box(
                        Picture("Delivery/street").Filling(),
                        Picture("UI/rays").Tinted(Theme.Gold.WithAlpha(.7f)).Sized(1300, 1300).At(Align.Centre, 0, OverTruck).As(out view.rays),
                        DeliveryTruck.Build(out view.truck).At(Align.Bottom, 0, 74))
                    .Filling().Clipped(),
                view.announcement,
                Window(
                        Ribbon(out _, ScriptLocalization.POPUP_RESTORATION_DRAW.TITLE_DONE, "green"),
                        Box().High(400),
                        Column(OneLine(out view.kind, Theme.Body with { Size = 46 }), OneLine(out view.itemName, Theme.Heading with { Size = 84 })).Spaced(4),
                        Buttons(
                            Button(out var decline, Look.Quiet, ScriptLocalization.POPUP_RESTORATION_DRAW.DECLINE),
                            Button(out var accept, Look.Buy, ScriptLocalization.POPUP_RESTORATION_DRAW.ACCEPT).Named("AcceptButton")))
                    .Named("Found").As(out view.found),
                Fountain(out view.stars, "UI/Icons/star").At(Align.Centre, 0, OverTruck),
                OnPlate(out view.icon, "UI/Icons/star", "gold").Sized(430, 430).At(Align.Centre, 0, OverTruck).As(out view.plate))
            .Sized(Canvas.Width, StreetHeight).At(Align.Centre));
        // Most things are as wide as high, and the plate is round.
        view.icon.Owner.Filling(66, 60, 66, 64);
        (view.DeclineButton, view.AcceptButton) = (decline, accept);
        made.Attach(view);
        return made;
    }

    public override void SetViewModel(RestorationItemDrawingPopupViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        stars.SetViewModel(burst = new());
    }

    protected override void ShowContents()
    {
        base.ShowContents();
        announcement.SetActive(true);
        foreach (var later in new[] { plate, rays, found })
            later.SetActive(false);
        PlacePlate(OverTruck);
    }

    protected override void OpenPopup()
    {
        base.OpenPopup();
        drawing?.Stop();
        drawing = StartRoutine(Draw());
    }

    protected override void HidePopup()
    {
        drawing?.Stop();
        base.HidePopup();
    }

    private IEnumerator Draw()
    {
        yield return truck.Arrive();
        yield return Wait.Seconds(DrawingStartDelay);
        plate.SetActive(true);
        Scaler.Settle(plate, .3f);
        var shown = -1;
        for (var left = ViewModel.Candidates.Count > 1 ? DrawingDuration : 0; left > 0; left -= SwitchTime)
        {
            var next = Stage.Random.Next(ViewModel.Candidates.Count);
            shown = next == shown ? (next + 1) % ViewModel.Candidates.Count : next;
            icon.Picture = Stage.Assets.Picture(ViewModel.Candidates[shown].IconPath);
            yield return Wait.Seconds(SwitchTime);
        }

        ViewModel.Draw();
        if (ViewModel.Drawn is not { } drawn)
        {
            ViewModel.HidePopup();
            yield break;
        }
        icon.Picture = Stage.Assets.Picture(drawn.IconPath);
        Scaler.Settle(plate, 1.3f);
        rays.SetActive(true);
        Scaler.Settle(rays, .4f);
        burst.Burst();
        yield return Wait.Seconds(WaitAfterDraw);
        StartRoutine(truck.Leave());
        yield return Wait.Seconds(ZoomDelay);
        for (var elapsed = 0f; elapsed < FlightTime; elapsed += Stage.Time.Delta)
        {
            PlacePlate(float.Lerp(OverTruck, InWindow, elapsed / FlightTime));
            yield return null;
        }
        PlacePlate(InWindow);
        Scaler.Settle(plate, 1.1f);
        yield return Wait.Seconds(ShowDelay);
        Tell(drawn);
    }

    private void PlacePlate(float y) => plate.Require<UiRect>().AnchoredPosition = new(0, y);

    private void Tell(RestorationItemData drawn)
    {
        var isPet = drawn.Placement == DecorationPlacement.Pet;
        kind.Text = (isPet
            ? ScriptLocalization.POPUP_RESTORATION_PET_UNLOCKED_POPUP.SUBTITLE
            : ScriptLocalization.POPUP_RESTORATION_ITEM_UNLOCKED_POPUP.SUBTITLE).ToUpperInvariant();
        itemName.Text = drawn.Name;
        announcement.SetActive(false);
        rays.SetActive(false);
        found.SetActive(true);
        Scaler.Settle(found, .7f);
    }
}
