/*
 * Shows the chef's words in a panel that tries to keep off him, what he points at and the swiping
 * hand. Tell only describes a step's part: on subscription one half stores the placement, fills
 * the labels and opens the popup through the view model, the other hides it. Place picks a height
 * from what chef and hands report as taken, and OnFrame repeats that for a while after the
 * window's height has changed. ConstructWithInjection has to run before Tell, which reads the view
 * model at once.
 */
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Tutorial.Screen;

/// <summary>
/// A wish only: Place tries this height first and takes another where the panel would cover
/// something.
/// </summary>
public enum TutorialPopupPlacement
{
    Top,
    Middle,
    Bottom,
}

/// <summary>Opens and closes the panel, with its sounds.</summary>
public sealed class TutorialPopupViewModel(IAudioManager audioManager) : BasePopupViewModel(audioManager);

/// <summary>What the little chef says. The moustache on the panel's edge is his.</summary>
public sealed class TutorialPopup : BasePopupView<TutorialPopupViewModel>
{
    private const float Width = 1140;
    private const float SpaceAbove = 50;
    private const float LowestHeight = 24;

    /// <summary>Pops up from its lower edge, and the moustache follows a little later; away again it's quicker.</summary>
    private const string Clips = """
        {
          "clips": {
            "Show": { "time": 0.42, "keys": {
              "Panel": { "alpha": [[0, 0], [0.06, 1]], "sx": [[0, 0.7], [0.16, 1.05, "out"], [0.26, 0.985], [0.36, 1]], "sy": [[0, 0.5], [0.18, 1.07, "out"], [0.28, 0.98], [0.38, 1]], "y": [[0, 60], [0.18, -8, "out"], [0.3, 0]] },
              "Panel/Moustache": { "y": [[0, 0], [0.1, 0], [0.24, -34, "out"], [0.36, 6, "in"], [0.42, 0]], "turn": [[0, 0], [0.1, 0], [0.24, -9], [0.36, 4], [0.42, 0]] } } },
            "Hide": { "time": 0.2, "keys": {
              "Panel": { "alpha": [[0, 1], [0.1, 1], [0.2, 0]], "sx": [[0, 1], [0.07, 1.03], [0.2, 0.8, "in"]], "sy": [[0, 1], [0.07, 1.04], [0.2, 0.66, "in"]] } } },
            "Twitch": { "time": 4.2, "loop": true, "keys": { "Panel/Moustache/Hair": {
              "turn": [[0, 0], [2.6, 0], [2.7, -5], [2.82, 6], [2.94, -4], [3.06, 3], [3.2, 0]], "sy": [[0, 1], [2.6, 1], [2.7, 1.1], [2.82, 0.94], [3.06, 1]] } } }
          },
          "layers": [{ "states": { "Show": {}, "Hide": {} } }, { "start": "Twitch", "states": { "Twitch": {} } }]
        }
        """;

    private static readonly Color HighlightColor = Color.Parse("#E8551E");
    private TutorialChef chef = null!;
    private TutorialHands hands = null!;
    private UiRect panel = null!;
    private Label specialHeader = null!;
    private Label stepText = null!;
    private Label buttonText = null!;
    private ReactiveButtonView button = null!;
    private TutorialPopupPlacement placement;
    private float placedFor;
    private double movesUntil;

    public IObservable<Unit> ButtonTap => button.Tap;

    public static SceneObject Build()
    {
        // Two nested boxes, because two clips turn them: Show moves Moustache while the looping
        // Twitch turns Hair. These names, like Panel below, are paths in Clips and must change
        // together with them.
        var moustache = Box(Picture("Rigs/MiniChef/tash").Named("Hair").Sized(210, 103).At(Align.Centre)).Named("Moustache").Sized(210, 103).At(Align.Top, 0, 44);
        var window = Column(
                Label(out var header, Theme.Heading with { Size = 80 }),
                Label(out var text, Theme.Story),
                Buttons(Button(out var button, out var action, Look.Buy).Named("TutorialPopupButton")).As(out var buttons),
                moustache)
            .Named("Panel").On("UI/bubble").Padded(new(80, 62, 80, 56)).Spaced(28).Wide(Width).With<Group>().At(Align.Bottom);
        buttons.Wide(560).Growing(0);
        return Box(window).Named("TutorialPopup").Filling().Hidden().With<ObjectFigure>(figure => figure.Use(Clips)).With<Animator>()
            .With<TutorialPopup>(popup =>
            {
                (popup.panel, popup.specialHeader, popup.stepText, popup.buttonText) = (window.Require<UiRect>(), header, text, action);
                popup.button = button;
            });
    }

    public void ConstructWithInjection(IAudioManager audioManager, TutorialChef chef, TutorialHands hands)
    {
        (this.chef, this.hands) = (chef, hands);
        hands.TapOn(button.Owner);
        SetViewModel(new(audioManager));
    }

    /// <param name="placement">Where on the screen. The panel moves on where it would cover the little chef, or what is to be touched.</param>
    /// <param name="text">Translated; words between {1{ and }1} stand out.</param>
    /// <param name="button">Without it the player has something else to press.</param>
    /// <param name="header">A title above the text.</param>
    public TutorialExtra Tell(TutorialPopupPlacement placement, string text, string? button = null, string? header = null) => new(ExtraPriority.Words,
        EndOf(ViewModel.PopupShowAnimationEndStream, () =>
        {
            // Runs on showing, not when Tell is called: the panel is shared, and an extra made
            // early mustn't alter what is still being read.
            this.placement = placement;
            Write(specialHeader, specialHeader.Owner, header);
            // The text must not be null, unlike header and button, for which Write hides the line.
            Write(stepText, stepText.Owner, text.Replace("{1{", $"<color={HighlightColor}>").Replace("}1}", "</color>"));
            Write(buttonText, this.button.Owner.Parent!, button);
            ViewModel.OpenPopup();
        }),
        EndOf(ViewModel.PopupHideAnimationEndStream, ViewModel.HidePopup));

    protected override void SetupAnimations() => Use(new OpenClosePopupAnimationPlayer(animator, "Show", "Hide"));

    protected override void ShowContents() => Place();

    protected override void OnFrame()
    {
        base.OnFrame();
        // The chef may take another place after the window has changed.
        if (placedFor != Owner.Require<UiRect>().Height)
            movesUntil = Stage.Time.UnscaledNow + .3;
        // Place brings placedFor up to date, so the comparison above notices a change only once.
        // The deadline keeps the panel following for .3 seconds more, while the chef, who moves
        // later in the frame, finds his place.
        if (Stage.Time.UnscaledNow < movesUntil)
            Place();
    }

    private static void Write(Label label, SceneObject line, string? text)
    {
        line.SetActive(!string.IsNullOrEmpty(text));
        label.Text = text ?? "";
    }

    /// <summary>
    /// Listens before it starts, so that an animation which ends at once isn't missed. Only the
    /// first end counts, and it arrives as completion, without a value. Disposing stops the
    /// listening but doesn't undo the start.
    /// </summary>
    private static IObservable<Unit> EndOf(IObservable<Unit> animation, Action start) => Observable.Create<Unit>(observer =>
    {
        var end = animation.Take(1).IgnoreElements().Subscribe(observer);
        start();
        return end;
    });

    private void Place()
    {
        // New texts change the panel's height, and the sums below need the new one.
        panel.LayOutNow();
        placedFor = Owner.Require<UiRect>().Height;
        var taken = chef.Taken.Concat(hands.Taken).ToList();
        // In a low window only the space below his feet may be left.
        var lowest = taken.Count == 0 ? 0 : Math.Max(LowestHeight, taken.Min(area => area.Y) + placedFor / 2 - panel.Height - SpaceAbove);
        // Areas count from the layer's middle, heights from its lower edge, hence the added half.
        // With a layer 2000 high, a panel of 500 and the highest top at 100 this gives 1101, one
        // unit clear of it; the cap would be 1450.
        var above = Math.Min(taken.Select(area => area.Top).DefaultIfEmpty().Max() + placedFor / 2 + 1, placedFor - panel.Height - SpaceAbove);
        float[] heights = [HeightOf(placement), HeightOf(TutorialPopupPlacement.Top), HeightOf(TutorialPopupPlacement.Middle), HeightOf(TutorialPopupPlacement.Bottom), above];
        // The first free height wins. As float? a failed search gives null instead of 0, and so
        // falls through to lowest, where an overlap may remain.
        panel.AnchoredPosition = new(0, heights.Cast<float?>().FirstOrDefault(height => !taken.Any(AreaAt(height!.Value).Overlaps)) ?? lowest);
    }

    /// <summary>
    /// The headroom for the moustache counts as part of the panel.
    /// </summary>
    private Rect AreaAt(float height) => new(-panel.Width / 2, height - placedFor / 2, panel.Width, panel.Height + SpaceAbove);

    /// <summary>Of the panel's lower edge above that of the screen.</summary>
    private float HeightOf(TutorialPopupPlacement place)
    {
        var share = place switch
        {
            TutorialPopupPlacement.Bottom => .1f,
            TutorialPopupPlacement.Middle => .4f,
            _ => .7f,
        };
        // The cap keeps panel and headroom below the upper edge: in a layer of 1600 a panel of 600
        // gets 950 for Top, not 1120.
        return Math.Min(share * placedFor, placedFor - panel.Height - SpaceAbove);
    }
}
