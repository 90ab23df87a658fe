using System.Collections;
using System.Numerics;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Effects;
using Sizzlecrest.Ui.Menu.Hud;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Events.Microwave;

/// <summary>What came out: it flies from the window of the microwave to the middle of the screen, and waits to be collected.</summary>
public sealed class MicrowaveCongratulationsView : Component
{
    private const string Clips = """
        {
          "clips": {
            "Open": { "time": 0.9, "keys": {
              "Dark": { "alpha": [[0, 0], [0.25, 1]] },
              "Light": { "alpha": [[0.2, 0], [0.55, 1]], "sx": [[0.2, 0.4], [0.6, 1, "out"]], "sy": [[0.2, 0.4], [0.6, 1, "out"]] },
              "Title": { "alpha": [[0, 0], [0.04, 1]], "sx": [[0, 0.3], [0.16, 1.25, "out"], [0.3, 1, "smooth"]], "sy": [[0, 0.3], [0.16, 1.25, "out"], [0.3, 1, "smooth"]], "turn": [[0, -9], [0.16, 5, "out"], [0.3, 0, "smooth"]] },
              "Bonus": { "x": [[0, -262], [0.45, 0, "smooth"]], "y": [[0, -12], [0.2, -130, "out"], [0.45, 0, "in"]], "sx": [[0, 0.49], [0.45, 1.12, "smooth"], [0.6, 1, "smooth"]], "sy": [[0, 0.49], [0.45, 1.12, "smooth"], [0.6, 1, "smooth"]] },
              "Value": { "alpha": [[0.42, 0], [0.46, 1]], "sx": [[0.42, 0.4], [0.56, 1.2, "out"], [0.68, 1, "smooth"]], "sy": [[0.42, 0.4], [0.56, 1.2, "out"], [0.68, 1, "smooth"]] },
              "Description": { "alpha": [[0.55, 0], [0.7, 1]], "y": [[0.55, 30], [0.75, 0, "out"]] },
              "Claim": { "alpha": [[0.65, 0], [0.7, 1]], "sx": [[0.65, 0.7], [0.8, 1.06, "out"], [0.9, 1, "smooth"]], "sy": [[0.65, 0.7], [0.8, 1.06, "out"], [0.9, 1, "smooth"]] } } },
            "Close": { "time": 0.3, "keys": {
              "Dark": { "alpha": [[0, 1], [0.3, 0]] },
              "Light": { "alpha": [[0, 1], [0.2, 0]], "sx": [[0, 1], [0.2, 1.3]], "sy": [[0, 1], [0.2, 1.3]] },
              "Title": { "alpha": [[0, 1], [0.15, 0]], "y": [[0, 0], [0.15, -60, "in"]] },
              "Value": { "alpha": [[0, 1], [0.1, 0]] },
              "Description": { "alpha": [[0, 1], [0.1, 0]] },
              "Claim": { "alpha": [[0, 1], [0.12, 0]], "sx": [[0, 1], [0.12, 0.9]], "sy": [[0, 1], [0.12, 0.9]] } } },
            "Shine": { "time": 30, "loop": true, "keys": { "Light/Rays": { "turn": [[0, 0], [30, 360]] } } },
            "Float": { "time": 2.4, "loop": true, "keys": {
              "Bonus/Icon": { "sx": [[0, 1, "smooth"], [1.2, 1.05, "smooth"], [2.4, 1]], "sy": [[0, 1, "smooth"], [1.2, 1.05, "smooth"], [2.4, 1]] },
              "Light/Spark1": { "alpha": [[0, 0.2, "smooth"], [0.5, 1, "smooth"], [1.2, 0.2], [2.4, 0.2]], "turn": [[0, 0], [2.4, 90]] },
              "Light/Spark2": { "alpha": [[0, 0.2], [0.7, 0.2, "smooth"], [1.3, 1, "smooth"], [2, 0.2], [2.4, 0.2]], "turn": [[0, 0], [2.4, 90]] },
              "Light/Spark3": { "alpha": [[0, 1, "smooth"], [0.6, 0.2], [1.6, 0.2, "smooth"], [2.4, 1]], "turn": [[0, 0], [2.4, 90]] } } }
          },
          "layers": [
            { "start": "Open", "states": { "Open": {}, "Close": {} } },
            { "start": "Shine", "states": { "Shine": {} } },
            { "start": "Float", "states": { "Float": {} } }
          ]
        }
        """;

    private const float FlightTime = .42f;
    private const float LandingScale = .22f;
    private static readonly Color RewardColor = Color.Parse("#FFE58A");
    private Animator animator = null!;
    private Image bonusImage = null!;
    private Label bonusValueLabel = null!;
    private Label bonusDescriptionLabel = null!;
    private Label claimButtonLabel = null!;
    private SceneObject bonusContainer = null!;
    private Vector2 bonusPlace;
    private string? hudIcon;

    public ReactiveButtonView ClaimButton { get; private set; } = null!;

    public static SceneObject Build()
    {
        var description = Theme.OnColor(62, "#4B2417");
        var made = Box(
                Box().Named("Dark").With<Image>(dark => dark.Color = Color.Parse("#2B120CF8")).With<TouchArea>().Filling(-400, -400, -400, -400),
                Box(
                        Picture("UI/rays").Named("Rays").Sized(2300, 2300).At(Align.Centre),
                        Picture("UI/glow").Sized(1000, 1000).At(Align.Centre),
                        Picture("UI/sparkle").Named("Spark1").Sized(110, 110).At(Align.Centre, -340, 180),
                        Picture("UI/sparkle").Named("Spark2").Sized(130, 130).At(Align.Centre, 340, 130),
                        Picture("UI/sparkle").Named("Spark3").Sized(90, 90).At(Align.Centre, 300, -140))
                    .Named("Light").With<Group>().Sized(10, 10).At(Align.Centre, 0, 210),
                Label(ScriptLocalization.MICROWAVE_CONGRATULATIONS.TITLE.ToUpperInvariant(), Theme.OnColor(190, "#2F7D21") with { Arch = 50, Outline = .1f })
                    .Named("Title").Sized(1100, 260).At(Align.Centre, 0, 600),
                Box(Picture(out var icon, "ModifiersIcons/icon_star").Named("Icon").Sized(420, 420).At(Align.Centre)).Named("Bonus").Sized(420, 420).At(Align.Centre, 0, 226),
                Label(out var value, Theme.Prize with { Size = 150 }).Named("Value").Sized(900, 190).At(Align.Centre, 0, -10),
                Label(out var words, description).Named("Description").Sized(1100, 190).At(Align.Centre, 0, -194),
                Button(out var claim, out var text, Look.Buy).Named("Claim").Sized(880, Theme.LargeButtonHeight).At(Align.Centre, 0, -404))
            .Named("Congratulations").Filling();
        text.FontSizeMax = 74;
        foreach (var part in new[] { "Title", "Value", "Description", "Claim" })
            made.Child(part)!.With<Group>();
        made.Add<ObjectFigure>(figure => figure.Use(Clips));
        var moved = made.Add<Animator>();
        return made.With<MicrowaveCongratulationsView>(view =>
        {
            (view.animator, view.bonusImage, view.bonusValueLabel, view.bonusDescriptionLabel) = (moved, icon, value, words);
            (view.ClaimButton, view.claimButtonLabel, view.bonusContainer) = (claim, text, icon.Owner.Parent!);
            view.bonusPlace = view.bonusContainer.Require<UiRect>().AnchoredPosition;
        }).Hidden();
    }

    public void OpenView(Modifier reward)
    {
        bonusImage.Picture = Stage.Assets.Picture(reward.IconPath);
        bonusValueLabel.Text = RewardAmount.Of(reward.ModifierType, reward.Value);
        var description = reward.ModifierType == ModifierType.InvestmentsIncome ? reward.Name : reward.NameWithValues;
        bonusDescriptionLabel.Text = ScriptLocalization.MICROWAVE_CONGRATULATIONS.DESCRIPTION.Replace("#1", $"\n<color={RewardColor}>{description}</color>");
        claimButtonLabel.Text = $"{ScriptLocalization.GENERAL.COLLECT.ToUpperInvariant()} {InlineButtonRewardDescription.GetInlineTagForModifier(reward.ModifierType, reward.ValueWithBonus)}";
        hudIcon = reward.ModifierType switch
        {
            ModifierType.BoilingCoins => HudTarget.Coins,
            ModifierType.StarsReward => HudTarget.Stars,
            _ => null,
        };
        StopAllRoutines();
        PlaceBonus(bonusPlace, 1);
        Owner.SetActive(true);
        animator.Play("Open");
    }

    public void CloseView() => Owner.SetActive(false);

    /// <summary>Lets the reward go where it is kept: coins and stars to the top of the screen.</summary>
    public void Collect()
    {
        if (!Owner.IsActive)
            return;
        animator.Play("Close");
        StartRoutine(FlyAway(hudIcon is null ? null : Stage.FindByTag(hudIcon)));
    }

    private IEnumerator FlyAway(SceneObject? icon)
    {
        var start = bonusContainer.Position;
        for (var share = 0f; share < 1; share += Stage.Time.Delta / FlightTime)
        {
            PlaceBonus(bonusPlace, float.Lerp(1, icon is null ? 0 : LandingScale, Ease.In.At(share)));
            if (icon is not null)
                bonusContainer.Position = Vector2.Lerp(start, icon.Position, Ease.Smooth.At(share));
            yield return null;
        }
        icon?.Get<IHUDCurrencyIcon>()?.Resize();
        CloseView();
    }

    private void PlaceBonus(Vector2 place, float scale)
    {
        bonusContainer.Require<UiRect>().AnchoredPosition = place;
        bonusContainer.LocalScale = new(scale);
    }
}
