/*
 * Builds the scene of the stove and its pots, binds it to a WhatsCookingPotsViewModel and moves
 * the hanging sign from frame to frame. Build makes the shapes and hands the view those it needs
 * later; SetViewModel has to follow, to fill them and subscribe. From then on the view model's
 * streams switch the scene on and off and set isRevealed, which OnFrame reads to raise or lower
 * the sign. MouthOf works out a pot's rim from the same constants as Build, so the steam rises
 * from the right place only while both agree.
 */
using System.Numerics;
using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Effects;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Events.Whatscooking.Screens;

/// <summary>The stove with the three pots, in front of the country's tiles.</summary>
public sealed class WhatsCookingPotsView : Component
{
    /// <summary>Where pots stand: a share of the screen's height and some units above its lower edge.</summary>
    private const float GroundShare = .214f, GroundHeight = 196;

    /// <summary>From one pot to the next.</summary>
    private const float PotDistance = 408;

    /// <summary>In a lower screen, the clouds over revealed pots need the sign's place.</summary>
    private const float RoomForCloudsAndSign = 2040, HoistHeight = 330, HoistSeconds = .35f;

    private static readonly Color Shade = Color.Parse("#4B2417") with { A = 36 };
    private WhatsCookingPotView[] pots = [];
    private ReactiveButtonView purchaseRevealButton = null!;
    private Label activeButtonLabel = null!;
    private SpriteFountainView starsFountainView = null!;
    private UiRect sign = null!;
    /// <summary>
    /// Where the sign hangs at rest. OnFrame adds the hoist to this and not to the current
    /// position, so nothing adds up over the frames.
    /// </summary>
    private Vector2 signPlace;
    private float hoisted;
    private bool isRevealed;

    public static SceneObject Build(Country country)
    {
        // What is left of the curtain beside the stage.
        var (drapeFoot, drapeTop) = (new Vector2(-45, 236), new Vector2(201, -195));
        var towel = Picture($"Pots/{country.Folder()}/towel").At(Align.Centre, 423, -421);
        towel.LocalScale = new(.88f);
        // Subtracting 1 centres a row of three: the pots stand at -408, 0 and 408. MouthOf has the
        // same term.
        var pots = Enumerable.Range(0, WhatsCookingRound.Pots).Select(pot => WhatsCookingPotView.Build(pot).At(Align.Bottom, (pot - 1) * PotDistance, 0)).ToArray();
        var stove = Box(Picture("Pots/stove").At(Align.Top, 0, 78), towel).Holding(pots).Named("Pots").AtHeight(GroundShare, GroundHeight);
        return Box(
                WhatsCookingProps.Wall(country, "small"),
                Box().Named("Shade").With<Image>(image => image.Color = Shade).With<UiRect>(rect =>
                    (rect.AnchorMin, rect.AnchorMax, rect.Pivot, rect.SizeDelta) = (Align.UpperLeft, Align.UpperRight, Align.Top, new(0, 470))).Free(),
                WhatsCookingProps.Cloth("drape", isRight: false, drapeFoot, drapeTop, GroundShare),
                WhatsCookingProps.Cloth("drape", isRight: true, drapeFoot, drapeTop, GroundShare),
                stove, WhatsCookingProps.Sign().With(out UiRect sign), WhatsCookingProps.Pelmet(),
                Buttons(Button(out var reveal, out var text, Look.Stars).Named("RevealButton")).Sized(640, 190).At(Align.Bottom, -40, 47),
                Fountain(out var fountain, "UI/Icons/star").At(Align.Bottom, -40, 140))
            .Named("Stove").Filling()
            .With<WhatsCookingPotsView>(view =>
            {
                // The order stays that of the pot indices, because SetViewModel passes the place
                // in this array on as the pot's number.
                view.pots = [.. pots.Select(pot => pot.Require<WhatsCookingPotView>())];
                (view.purchaseRevealButton, view.activeButtonLabel, view.starsFountainView) = (reveal, text, fountain);
                (view.sign, view.signPlace) = (sign, sign.AnchoredPosition);
            });
    }

    /// <summary>The rim of a pot, from the middle of a screen of that size.</summary>
    public static Vector2 MouthOf(int pot, Vector2 screen) =>
        new((pot - 1) * PotDistance, GroundShare * screen.Y + GroundHeight + WhatsCookingPotView.RimOf(pot) - screen.Y / 2);

    /// <summary>
    /// Has to run before the view model's first Show, since RoundStream doesn't repeat a round for
    /// late subscribers. Each call subscribes anew, so one call per view is enough.
    /// </summary>
    public void SetViewModel(WhatsCookingPotsViewModel viewModel)
    {
        starsFountainView.SetViewModel(viewModel.StarsFountainViewModel);
        for (var i = 0; i < pots.Length; i++)
            pots[i].SetViewModel(viewModel, i, ResetTime);
        // Capitals come before the star is put in, so that they can't change the text of the icon.
        activeButtonLabel.Text = ScriptLocalization.WHATS_COOKING_WHATS_COOKING_BUTTON_LABEL.REVEAL_ALL_INFO
            .Replace("#1", $"{viewModel.RevealPrice.Amount}").ToUpperInvariant().Replace("#2", InlineIcons.Star);
        var button = new ReactiveButtonViewModel();
        // A tap only asks for the purchase. The button stays as it is until RevealPurchasedStream
        // reports success.
        button.ButtonTapStream.Subscribe(_ => viewModel.PurchaseRevealBonuses());
        purchaseRevealButton.SetViewModel(button);
        viewModel.RoundStream.Subscribe(round =>
        {
            // Without a round both patterns below are false, so the sign may come down and the
            // button takes no taps. A round that was revealed earlier sends the sign up from here,
            // without a new purchase.
            Owner.SetActive(round is not null);
            isRevealed = round is { RevealPurchased: true };
            purchaseRevealButton.Owner.SetActive(viewModel.IsRevealOffered);
            purchaseRevealButton.SetButtonInteractable(round is { RevealPurchased: false });
        });
        viewModel.RevealPurchasedStream.Subscribe(_ =>
        {
            // A purchase doesn't send the round again, so what the handler above derived from it
            // is brought up to date here.
            isRevealed = true;
            purchaseRevealButton.SetButtonInteractable(false);
        });
    }

    /// <summary>The sign goes up behind the curtain when the clouds come.</summary>
    protected override void OnFrame()
    {
        base.OnFrame();
        var step = Stage.Time.Delta / HoistSeconds;
        // Goes from 0 to 1 in .35 seconds and back as fast: a frame of .07 seconds moves it by .2.
        // The height is compared in each frame, so a screen that grows to 2040 or more lets the
        // sign down again.
        hoisted = Math.Clamp(hoisted + (isRevealed && Owner.Require<UiRect>().Height < RoomForCloudsAndSign ? step : -step), 0, 1);
        sign.AnchoredPosition = signPlace + new Vector2(0, HoistHeight * Ease.Smooth.At(hoisted));
    }

    /// <summary>Whoever touches a pot needs no hints for a while.</summary>
    private void ResetTime()
    {
        // Each pot gets this method in SetViewModel, so a call from one of them resets them all.
        foreach (var pot in pots)
            pot.ResetTime();
    }
}
