/*
 * Shows a full advert card for a few seconds and reports whether it was watched or skipped. Build
 * makes the card once and leaves it hidden; Show fills it with a random investment, sets the end
 * time and activates it. From then on OnFrame moves the countdown, and either the time running out
 * or the skip button leads to End, which hides the card and calls back.
 */
using System.Globalization;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Services.Adverts;
using Sizzlecrest.Ui;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Economy.Pretend;

/// <summary>An advert for something that the player may own one day. It counts down, and can be skipped.</summary>
public sealed class PretendAdvertCard : Component
{
    private const double Seconds = 5;

    /// <summary>Investments, whose names, pictures and praise the game has anyway.</summary>
    private static readonly List<string> Advertised = ["bakers_shop", "candy_store", "ice_cream_parlor", "herd_of_sheep", "tortellini_factory", "truffle_company"];

    private readonly NonRepeatableRandomElementPicker<string> adverts = new(Advertised);
    private Label nameLabel = null!;
    private Label praiseLabel = null!;
    private Label countdownLabel = null!;
    private Slider countdown = null!;
    private Image picture = null!;
    private Button skip = null!;
    /// <summary>
    /// Set only while an advert awaits its result; End clears it.
    /// </summary>
    private Action<AdResult>? onEnd;
    private double end;

    public static SceneObject Build()
    {
        // Made before the layout, because the layout writes its parts straight into the fields of
        // this instance. Attach joins it to the finished card.
        var made = new PretendAdvertCard();
        var card = Popup(
            Ribbon(out _, ScriptLocalization.PRETEND_ADVERT.TITLE, "violet"),
            Scene("stage_day").Holding(Picture(out made.picture, "UI/glow").Sized(480, 480).At(Align.Centre)),
            OneLine(out made.nameLabel, Theme.Heading with { Size = 84 }).Named("Name"),
            Label(out made.praiseLabel, Theme.Story).High(150),
            Box(ProgressBar(out made.countdown, "violet").Filling(), OneLine(out made.countdownLabel, Look.Double.Letters()).Filling(20, 4, 20, 8)).High(92).Growing(),
            Buttons(Button(out var skip, Look.Quiet, ScriptLocalization.PRETEND_ADVERT.SKIP).Named("SkipButton")));
        made.skip = skip.Owner.Require<Button>();
        made.skip.Clicks.Subscribe(_ => made.End(AdResult.Skipped));
        made.picture.KeepsAspect = true;
        card.Attach(made);
        return card.Named("PretendAdvertCard").Hidden();
    }

    public void Show(Action<AdResult> onEnd)
    {
        this.onEnd = onEnd;
        var advert = adverts.PickRandomElement();
        picture.Picture = Stage.Assets.Picture("Investments/Italy/" + advert);
        nameLabel.Text = Translations.Get("INVESTMENTS/ITALY/" + advert.ToUpperInvariant());
        praiseLabel.Text = Translations.Get("COMMENTARY/INVESTMENTS/ITALY/" + advert.ToUpperInvariant());
        // Measured in unscaled time, as in OnFrame, so slowing or stopping the game's time doesn't
        // stretch the advert.
        end = Stage.Time.UnscaledNow + Seconds;
        Owner.SetActive(true);
        // The button that led here lay about where one skips now: a second tap on it must not cost the reward.
        skip.Rest(1.2);
        var animator = Owner.Require<Animator>();
        animator.SetFloat("Visible", 1);
        animator.Play("Show");
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        var left = end - Stage.Time.UnscaledNow;
        if (left <= 0)
        {
            End(AdResult.Finished);
            return;
        }
        // With 2 of the 5 seconds gone, left is 3, so the bar stands at 1 - 3 / 5 = 0.4 and the
        // label says 3. Rounding up makes 2.1 read as 3, and 0 never appears since the advert has
        // ended by then.
        countdown.Value = (float)(1 - left / Seconds);
        countdownLabel.Text = ScriptLocalization.PRETEND_ADVERT.COUNTDOWN.Replace("#1", Math.Ceiling(left).ToString(CultureInfo.InvariantCulture));
    }

    private void End(AdResult result)
    {
        Owner.SetActive(false);
        // The callback is taken out before it runs, so it may call Show again without its new
        // callback being wiped, and a second End tells nobody. The card is already inactive, so
        // PretendAdNetwork.IsReady is true again by then.
        var told = onEnd;
        onEnd = null;
        told?.Invoke(result);
    }
}
