/*
 * Shows the pot that was chosen, its reward or penalty, the story behind it and the buttons that
 * settle it. Build makes the figures and hands them to the component; SetViewModel then ties the
 * buttons to Choose and redraws at each round, where null hides the whole view. Refresh fills in
 * pictures and texts from the round and the view model, ShowPot fits the pot's pictures, and
 * Arrange places things by the height of the window. The view keeps no round of its own, so the
 * view model must still have one whenever the choices are drawn.
 */
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Events.Whatscooking.Screens;

/// <summary>The chosen pot from nearby, with what came out of it.</summary>
public sealed class WhatsCookingBonusView : Component
{
    /// <summary>From the screen's lower edge to where the pot stands, and from its upper edge to below the story.</summary>
    private const float Ground = 638, Story = 450;

    /// <summary>Between the two in a usual window.</summary>
    private const float UsualRoom = 1200;

    /// <summary>
    /// The height a pot is brought to before the window counts: a picture 600 high is scaled by 474
    /// / 600 = 0.79.
    /// </summary>
    private const float PotHeight = 474;

    /// <summary>
    /// The paths follow the names and the nesting in Build, so whoever renames an object there must
    /// rename it here. The first layer waits for its trigger and plays once: the pot squats, the
    /// prize leaves it from 0.62 seconds on, then come the story, the description and the buttons.
    /// The other three layers start by themselves and loop.
    /// </summary>
    private const string Clips = """
        {
          "clips": {
            "Animate": { "time": 1.6, "keys": {
              "Reward/Prize": { "y": [[0, 560], [0.62, 560], [1, -50, "out"], [1.25, 0]], "sx": [[0, 0], [0.62, 0.1], [1, 1.12, "out"], [1.25, 1]], "sy": [[0, 0], [0.62, 0.1], [1, 1.12, "out"], [1.25, 1]] },
              "Reward/Light": { "alpha": [[0, 0], [0.8, 0], [1.25, 1]] },
              "Pot/Body": { "sx": [[0, 1], [0.55, 1.05], [0.68, 0.95, "out"], [0.86, 1.02], [1, 1]], "sy": [[0, 1], [0.55, 0.93], [0.68, 1.07, "out"], [0.86, 0.98], [1, 1]] },
              "Story": { "y": [[0, -640], [0.85, -640], [1.15, 16, "out"], [1.3, 0]] },
              "Description": { "sx": [[0, 0], [1, 0], [1.3, 1, "over"]], "sy": [[0, 0], [1, 0], [1.3, 1, "over"]] },
              "Choices": { "y": [[0, 700], [1.05, 700], [1.38, -20, "out"], [1.52, 0]] } } },
            "Turn": { "time": 30, "loop": true, "keys": { "Reward/Light/rays": { "turn": [[0, 0], [30, 360, "line"]] } } },
            "Burn": { "time": 0.62, "loop": true, "keys": { "Pot/flames": { "sy": [[0, 1], [0.1, 1.12], [0.2, 0.94], [0.33, 1.1], [0.45, 0.92], [0.62, 1]] } } },
            "Steam": { "time": 2.6, "loop": true, "keys": {
              "Pot/SteamLeft": { "y": [[0, 80], [2.6, -120, "line"]], "alpha": [[0, 0], [0.8, 0.9], [1.6, 0.7], [2.6, 0]], "lean": [[0, -5], [0.85, 6], [1.7, -6], [2.6, 5]] },
              "Pot/SteamRight": { "y": [[0, 80], [2.6, -120, "line"]], "alpha": [[0, 0], [0.8, 0.9], [1.6, 0.7], [2.6, 0]], "lean": [[0, 5], [0.85, -6], [1.7, 6], [2.6, -5]], "late": 0.9 } } }
          },
          "layers": [
            { "triggers": { "Animate": "Animate" }, "states": { "Animate": {} } },
            { "start": "Turn", "states": { "Turn": {} } },
            { "start": "Burn", "states": { "Burn": {} } },
            { "start": "Steam", "states": { "Steam": {} } }
          ]
        }
        """;

    private static readonly Color RewardColor = Color.Parse("#2CB177");
    private static readonly Color PenaltyColor = Color.Parse("#DF6C73");
    /// <summary>
    /// In the order of the pots' indices, because SelectedPotIndex is used as the state: 0 is left,
    /// 2 is right.
    /// </summary>
    private static readonly string[] Pots = ["left", "middle", "right"];

    private Animator animator = null!;
    private MultiStateImage potImage = null!;
    private MultiStateImage brothImage = null!;
    private Image bonusIcon = null!;
    private SceneObject investmentCross = null!;
    private Label storyLabel = null!;
    private Label bonusDescriptionLabel = null!;
    private UiRect pot = null!;
    private UiRect reward = null!;
    private UiRect description = null!;
    private (WhatsCookingChoice Choice, ReactiveButtonView Button, Label Label)[] choices = [];

    public static SceneObject Build(Country country)
    {
        // A box without a size is a mere point, so Arrange can scale the pot without shifting the
        // place where it stands.
        var pot = Box(
                Picture("Pots/wisps").Named("SteamLeft").At(Align.Bottom, -190, 215), Picture("Pots/wisps").Named("SteamRight").At(Align.Bottom, 190, 215),
                Picture("Pots/flames").At(Align.Bottom, 0, -28),
                Stated(out var brothImage, "broth").Named("Broth"), Stated(out var potImage, "pot").Named("Body"))
            .Named("Pot").Sized(0, 0).At(Align.Bottom, 0, Ground);
        var reward = Box(
                Box(Picture("UI/rays").Sized(1900, 1900).At(Align.Centre), Picture("UI/glow").Sized(1100, 1100).At(Align.Centre)).Named("Light").With<Group>().At(Align.Centre),
                Box(Picture(out var icon, "ModifiersIcons/icon_star").Sized(360, 360).At(Align.Centre),
                    Picture("UI/Buttons/close").Named("Cross").Sized(150, 150).At(Align.Centre, 130, -130).As(out var cross)).Named("Prize").At(Align.Centre))
            .Named("Reward").Sized(0, 0).At(Align.Top);
        var buttons = Column(
                Buttons(Choice(WhatsCookingChoice.Free, Look.Double, out var free, out var freeText).Taped(110), Choice(WhatsCookingChoice.Stars, Look.Stars, out var stars, out var starsText)),
                Buttons(Choice(WhatsCookingChoice.KitchenNinja, Look.Money, out var ninja, out var ninjaText), Choice(WhatsCookingChoice.Accept, Look.Buy, out var accept, out var acceptText)))
            .Stretching().Named("Choices").On("UI/inset").Padded(new(36, 40, 36, 40)).Spaced(Theme.WideGap).Wide(1200).At(Align.Bottom, 0, 42);
        // The story hangs 200 below the upper edge and is 250 high, which makes the 450 of the
        // constant Story; a change to either has to be made there too. Reward and description get
        // no offset here, because Arrange sets it.
        return Box(
                WhatsCookingProps.Wall(country, "big"), reward, Picture("Pots/hob").Named("Hob").At(Align.Bottom, 0, -50), pot,
                Row(OneLine(out var description, Theme.Body)).Named("Description").Painted("UI/bubble").Padded(new(60, 0, 60, 8)).High(112).At(Align.Top), buttons,
                Box(Label(out var story, Theme.Story with { Size = 60 }).Filling(50, 24, 50, 30)).Named("Story").Painted("UI/bubble").Sized(1120, 250).At(Align.Top, 0, -200))
            .Named("Bonus").Filling().With<ObjectFigure>(figure => figure.Use(Clips)).With<Animator>()
            .With<WhatsCookingBonusView>(view =>
            {
                (view.animator, view.potImage, view.brothImage, view.bonusIcon, view.investmentCross) = (view.Owner.Require<Animator>(), potImage, brothImage, icon, cross);
                (view.storyLabel, view.bonusDescriptionLabel) = (story, description);
                (view.pot, view.reward, view.description) = (pot.Require<UiRect>(), reward.Require<UiRect>(), description.Owner.Parent!.Require<UiRect>());
                // SetViewModel and ShowChoices go through this list, so a button missing from it
                // would neither answer a tap nor be hidden.
                view.choices =
                [
                    (WhatsCookingChoice.Free, free, freeText), (WhatsCookingChoice.Stars, stars, starsText),
                    (WhatsCookingChoice.Accept, accept, acceptText), (WhatsCookingChoice.KitchenNinja, ninja, ninjaText),
                ];
            });
    }

    public void SetViewModel(WhatsCookingBonusViewModel viewModel)
    {
        foreach (var (choice, button, _) in choices)
        {
            var tapped = new ReactiveButtonViewModel();
            tapped.ButtonTapStream.Subscribe(_ => viewModel.Choose(choice));
            button.SetViewModel(tapped);
        }
        viewModel.RoundStream.Subscribe(round =>
        {
            Owner.SetActive(round is not null);
            if (round is null)
                return;
            // Comes before the trigger, so that the animation starts with this round's pictures
            // and texts.
            Refresh(round, viewModel);
            animator.SetTrigger("Animate");
        });
        // The ninja's button has another text once he is owned, and no new round comes to refresh
        // it.
        viewModel.KitchenNinjaArrivalStream.Subscribe(_ => ShowChoices(viewModel));
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Owner.Require<UiRect>().Resized += Arrange;
        Arrange();
    }

    /// <summary>
    /// The name of the enum's member becomes part of the object's name, as in FreeButton.
    /// </summary>
    private static SceneObject Choice(WhatsCookingChoice choice, Look look, out ReactiveButtonView button, out Label label) =>
        Button(out button, out label, look).Named($"{choice}Button");

    /// <summary>A picture for each of the pots; their lower edges lie on the same line.</summary>
    private static SceneObject Stated(out MultiStateImage image, string kind)
    {
        var made = Picture($"Pots/{kind}_left").At(Align.Bottom);
        image = made.Add<MultiStateImage>(states => states.SpritesForImage = [.. Pots.Select(pot => Stage.Current.Assets.Picture($"Pots/{kind}_{pot}"))]);
        return made;
    }

    private void Refresh(WhatsCookingRound round, WhatsCookingBonusViewModel viewModel)
    {
        var modifier = round.SelectedModifier;
        ShowPot(round.SelectedPotIndex);
        bonusIcon.Picture = modifier.IconSprite();
        investmentCross.SetActive(modifier.ModifierType == ModifierType.InvestmentLoss);
        storyLabel.Text = viewModel.Story;
        bonusDescriptionLabel.Text = viewModel.Description;
        bonusDescriptionLabel.Color = modifier.IsNegative ? PenaltyColor : RewardColor;
        ShowChoices(viewModel);
    }

    private void ShowChoices(WhatsCookingBonusViewModel viewModel)
    {
        foreach (var (choice, button, label) in choices)
        {
            label.Text = TextOf(choice, viewModel);
            button.Owner.SetActive(viewModel.IsOffered(choice));
        }
        // Whatever holds the buttons goes when none of its buttons is offered, rather than leaving
        // an empty row. Without a bought investment, for example, a change of income offers
        // neither Free nor Stars.
        foreach (var row in choices.GroupBy(choice => choice.Button.Owner.Parent!))
            row.Key.SetActive(row.Any(choice => viewModel.IsOffered(choice.Choice)));
    }

    private void ShowPot(int index)
    {
        potImage.SetState(index);
        brothImage.SetState(index);
        // The pots' pictures differ in size, so each rectangle takes the size of the picture just
        // set; otherwise it would keep that of the last pot.
        potImage.Image.Rect.Size = potImage.Image.Picture!.Size;
        brothImage.Image.Rect.Size = brothImage.Image.Picture!.Size;
        potImage.Image.Rect.AnchoredPosition = new(0, -11);
        // The same place as in WhatsCookingPotView, 57 below the rim: 236 - 57 = 179 for the left
        // pot and 249 for the middle one.
        brothImage.Image.Rect.AnchoredPosition = new(0, WhatsCookingPotView.RimOf(index) - 57);
        // Comes last, because the pot's scale depends on the height of the new picture.
        Arrange();
    }

    /// <summary>
    /// The term is put together from the verb and the way to pay: a penalty and stars give
    /// SKIP_FOR_STARS, where #1 becomes the price and #2 the star. The capitals come first and the
    /// replacements after, so that the icons' tags and the small x of x2 keep their letters.
    /// Whoever lacks the ninja reads the offer EVERY_TIME instead.
    /// </summary>
    private static string TextOf(WhatsCookingChoice choice, WhatsCookingBonusViewModel viewModel)
    {
        const string Twice = "x2";
        var verb = viewModel.IsPenalty ? "SKIP" : "DOUBLE";
        return choice switch
        {
            WhatsCookingChoice.Free => InCapitals($"{verb}_FOR_FREE").Replace("#1", Twice),
            WhatsCookingChoice.Stars => InCapitals($"{verb}_FOR_STARS").Replace("#1", $"{viewModel.PriceForSkip.Amount}").Replace("#2", InlineIcons.Star),
            WhatsCookingChoice.KitchenNinja when viewModel.HasKitchenNinja => InCapitals($"{verb}_NINJA").Replace("#1", InlineIcons.KitchenNinja),
            WhatsCookingChoice.KitchenNinja => $"{InCapitals($"{verb}_EVERY_TIME").Replace("#1", Twice)} {InlineIcons.KitchenNinja}",
            _ => InCapitals("ACCEPT"),
        };

        static string InCapitals(string term) => Translations.Get("WHATS_COOKING/WHATS_COOKING_BUTTON_LABEL/" + term).ToUpperInvariant();
    }

    /// <summary>In a low window everything between the story and the stove moves together and becomes smaller.</summary>
    private void Arrange()
    {
        // A window 1920 high leaves 1920 - 638 - 450 = 832 of room, about 0.69 of the usual. The
        // pot and the reward are scaled by that share within their limits, while the positions
        // follow the room without any. A pot's picture is enlarged 1.9 times at most, so one lower
        // than about 249 doesn't reach PotHeight.
        var room = Owner.Require<UiRect>().Height - Ground - Story;
        // The high one becomes no higher than the others.
        pot.Owner.LocalScale = new(Math.Min(1.9f, PotHeight / potImage.Image.Rect.Height) * Math.Clamp(room / UsualRoom, .5f, 1.2f));
        // Counted downwards from the upper edge: 832 of room gives -450 - 179 = -629.
        reward.AnchoredPosition = new(0, -Story - room * .215f);
        reward.Owner.LocalScale = new(Math.Clamp(room / UsualRoom, .55f, 1.15f));
        // Below the reward: the same room gives -450 - 341 = -791.
        description.AnchoredPosition = new(0, -Story - room * .41f);
    }
}
