using System.Collections;
using System.Reactive.Linq;
using Sizzlecrest.Collection.Decorations;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Localization;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Audio;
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

    /// <summary>What might be on the truck.</summary>
    public IReadOnlyList<RestorationItemData> Candidates { get; private set; } = [];

    /// <summary>What was on it; none before the draw.</summary>
    public RestorationItemData? Drawn { get; private set; }

    public override void OpenPopup()
    {
        (Candidates, Drawn) = ([.. items.Locked], null);
        base.OpenPopup();
        new OnActionSfxCreator(audioManager, TruckSound).CreateSoundWithoutStream(default);
    }

    public void Draw()
    {
        using var drawn = items.RestorationItemUnlockStream.Subscribe(item => Drawn = item);
        items.UnlockRandomRestorationItem();
    }

    public void DismissAutomatically() => PushResponse(false);

    protected override void OnAccept()
    {
        base.OnAccept();
        Drawn?.Focus();
    }
}

public sealed class RestorationItemDrawingPopupView : TwoOptionsPopupView<RestorationItemDrawingPopupViewModel>
{
    private const float DrawingStartDelay = .5f;
    private const float SwitchTime = .125f;
    private const float DrawingDuration = 2;
    private const float WaitAfterDraw = 1;
    private const float ShowDelay = .25f;
    private const float StreetWidth = 900, StreetHeight = 766;

    private DeliveryTruck truck = null!;
    private Image icon = null!;
    private Label title = null!;
    private Label kind = null!;
    private Label itemName = null!;
    private SceneObject plate = null!;
    private SceneObject rays = null!;
    private SceneObject found = null!;
    private Routine? drawing;

    public static SceneObject Build()
    {
        var view = new RestorationItemDrawingPopupView();
        var made = Popup(
                Ribbon(out view.title, "", "green"),
                Box(
                        Picture("Delivery/street").Filling(),
                        Picture("UI/rays").Tinted(Theme.Gold.WithAlpha(.6f)).Sized(1000, 1000).At(Align.Top, 0, 310).As(out view.rays),
                        DeliveryTruck.Build(out view.truck).At(Align.Bottom, 0, 56),
                        OnPlate(out view.icon, "UI/Icons/star", "gold").Sized(350, 350).At(Align.Top, 0, -14).As(out view.plate))
                    .Sized(StreetWidth, StreetHeight).Clipped(),
                Box(Column(
                        Column(OneLine(out view.kind, Theme.Body with { Size = 46 }), OneLine(out view.itemName, Theme.Heading with { Size = 84 })).Spaced(4),
                        Buttons(
                            Button(out var decline, Look.Quiet, Translations.Get("POPUP/RESTORATION_DRAW/DECLINE").ToUpperInvariant()),
                            Button(out var accept, Look.Buy, Translations.Get("POPUP/RESTORATION_DRAW/ACCEPT").ToUpperInvariant()))).Spaced(Theme.WideGap).Filling().As(out view.found))
                    .Sized(StreetWidth, 370));
        (view.DeclineButton, view.AcceptButton) = (decline, accept);
        made.Attach(view);
        return made;
    }

    protected override void ShowContents()
    {
        base.ShowContents();
        title.Text = Translations.Get("POPUP/RESTORATION_DRAW/TITLE");
        foreach (var later in new[] { plate, rays, found })
            later.SetActive(false);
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
        Scaler.Settle(plate, 1.25f);
        rays.SetActive(true);
        yield return Wait.Seconds(WaitAfterDraw);
        yield return truck.Leave();
        yield return Wait.Seconds(ShowDelay);
        title.Text = Translations.Get("POPUP/RESTORATION_DRAW/TITLE_DONE");
        var isPet = drawn.Placement == DecorationPlacement.Pet;
        kind.Text = Translations.Get($"POPUP/RESTORATION_{(isPet ? "PET" : "ITEM")}_UNLOCKED_POPUP/SUBTITLE").ToUpperInvariant();
        itemName.Text = drawn.Name;
        found.SetActive(true);
        Scaler.Settle(found, .7f);
    }
}
