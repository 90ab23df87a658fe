/*
 * Builds the pieces that the call popup and the reward popup have in common, and dresses them for
 * a country. The constructor makes the scene objects, which each popup places in its layout
 * through Title, Call and Reward. Show then sets pictures, texts and colours and starts the
 * operator's clip; it replaces what was there, so the same parts serve one opening after another.
 */
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Events.Phone;

/// <summary>What both popups of a call show, each country in its own colours: the title, the operator who connects it, and the reward.</summary>
public sealed class PhonePopupParts
{
    private readonly SceneObject ribbon = Ribbon(out _);
    private readonly Image pattern;
    private readonly SceneObject callImage;
    private readonly Image badge;
    /// <summary>
    /// Null once the advert is watched, as the sticker then holds a tape and a check instead of
    /// text. Show has to test for that.
    /// </summary>
    private readonly Label? badgeLabel;
    private readonly Image rewardBackground;
    private readonly Image rewardIcon;
    private readonly Label rewardLabel;

    /// <param name="isWatched">The advert is over: the sticker no longer announces it.</param>
    public PhonePopupParts(bool isWatched = false)
    {
        // Only the frame for the operator: the rig is chosen in Show, when the country is known.
        callImage = Box().At(Align.Centre).With<RigDrawing>(figure => figure.Scale = 1).With<RigPlayer>();
        var sticker = Picture(out badge, "Phone/Italy/badge").Turned(10).At(Align.UpperRight, 56, 44);
        if (isWatched)
            sticker.Holding(Picture("UI/Buttons/video_tape").Sized(132, 111).At(Align.Centre, 0, 6), Picture("UI/Icons/check").Sized(84, 76).At(Align.Centre, 44, -38));
        else
            sticker.Holding(Label(out badgeLabel, Theme.OnColor(44, "#B93224")).Sized(164, 120).At(Align.Centre));
        Call = Box(Picture(out pattern, "Phone/Italy/pattern").Filling(), callImage, sticker).Sized(980, 500);
        Reward = Box(
                Picture(out rewardIcon, "ModifiersIcons/icon_star").Sized(164, 164).At(Align.Left, 34),
                Column(
                    Label($"<uppercase>{ScriptLocalization.GENERAL.REWARD}:", Theme.Body with { Size = 44 }),
                    OneLine(out rewardLabel, Theme.Story)).Aligned(Align.Centre).Sized(720, 180).At(Align.Right, -30))
            .On("Phone/Italy/reward").Sized(980, 212);
        // The picture laid under the box by On is kept as an Image, so that Show can exchange it
        // for that of the country.
        rewardBackground = Reward.Require<Image>();
    }

    public SceneObject Title => ribbon;

    public SceneObject Call { get; }

    public SceneObject Reward { get; }

    /// <param name="country">Whose colours they wear.</param>
    /// <param name="title">On the ribbon.</param>
    /// <param name="clip">What the operator does.</param>
    /// <param name="reward">What there is to win, or was won.</param>
    public void Show(Country country, string title, string clip, Modifier reward)
    {
        // Kind chooses the ribbon and the style of its title, edge goes into the style of the
        // badge text, and value colours the reward's name. A country without a row of its own
        // takes the last one, so a new country works without a change here as long as its pictures
        // and rig exist.
        var (kind, edge, value) = country switch
        {
            Country.usa => ("blue", "#B52B63", Theme.Online),
            Country.china => ("gold", "#8E2420", Theme.Good),
            _ => ("", "#B03025", Theme.Good),
        };
        var assets = Stage.Current.Assets;
        var folder = $"Phone/{country.Folder()}/";
        // China gets UI/ribbon_gold and the USA UI/ribbon_blue, while the others share the plain
        // UI/ribbon.
        ribbon.Require<Image>().Picture = assets.Picture(kind.Length == 0 ? "UI/ribbon" : $"UI/ribbon_{kind}");
        // Inactive labels are searched too, so the title is found even if the popup isn't active
        // yet. The ribbon must contain a label, as the next step uses it unchecked.
        var titleLabel = ribbon.GetInChildren<Label>(alsoInactive: true)!;
        (titleLabel.Style, titleLabel.Text) = (Theme.TitleOn(kind), title);
        pattern.Picture = assets.Picture(folder + "pattern");
        badge.Picture = assets.Picture(folder + "badge");
        if (badgeLabel is not null)
            (badgeLabel.Style, badgeLabel.Text) = (Theme.OnColor(44, edge), $"<uppercase>{ScriptLocalization.PHONE_AD.BADGE_INFO}");
        rewardBackground.Picture = assets.Picture(folder + "reward");
        // Icon and text come from the reward itself, so a new kind of reward needs no case here.
        rewardIcon.Picture = reward.IconSprite();
        (rewardLabel.Style, rewardLabel.Text) = (Theme.Story with { Color = value }, reward.NameWithValues);
        // The rig comes before the clip: Play is to find the movement in the operator of this
        // country. The callers pass "call" or "thanks", so each operator rig needs both.
        callImage.Require<RigDrawing>().Use($"Rigs/Operator/{country.Folder()}/operator");
        callImage.Require<RigPlayer>().Play(clip);
    }

    /// <summary>What callers say, in the ink of their country.</summary>
    public static Color InkOf(Country country) => country switch
    {
        Country.usa => Color.Parse("#3C5A86"),
        Country.china => Color.Parse("#8E4A2C"),
        _ => Theme.SoftInk,
    };
}
