using System.Numerics;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Input;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Events.Shows;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Input;

namespace Sizzlecrest.Events.Phone;

/// <summary>The telephone on its folding arm, which reaches into the restaurant when somebody calls.</summary>
public sealed class Phone : Component
{
    private const float Size = .86f * PictureDrawing.WorldScale;
    private const int ArmLayer = 0;
    private const int BellLayer = 1;

    private const string LabelClips = """
        {
          "clips": { "Call": { "time": 1.45, "loop": true, "keys": { ".": {
            "sx": [[0, 1], [0.12, 1.14, "out"], [0.3, 1], [0.72, 1], [0.84, 1.14, "out"], [1.02, 1], [1.45, 1]], "sy": [[0, 1], [0.12, 1.14, "out"], [0.3, 1], [0.72, 1], [0.84, 1.14, "out"], [1.02, 1], [1.45, 1]],
            "turn": [[0, -3], [0.72, 3], [1.45, -3]] } } } },
          "layers": [{ "start": "Call", "states": { "Call": {} } }]
        }
        """;

    /// <summary>Where it rests, as shares of the screen.</summary>
    private static readonly Vector2 Anchor = new(.16f, .474f);

    private static readonly TextStyle LabelStyle = Theme.OnColor(74, "#4B2417") with { Outline = .17f, Arch = 14 };
    private readonly Subject<Unit> tappedSubject = new();
    private SideEntrance entrance = null!;
    private SceneObject shown = null!;
    private Animator animator = null!;
    private Label label = null!;
    private OnActionSfxCreator bell = null!;
    private bool isCalling;

    /// <summary>The player answers it.</summary>
    public IObservable<Unit> PhoneTappedStream => tappedSubject.AsObservable();

    /// <summary>Where its rewards come from.</summary>
    public static Vector2 RewardsPlace =>
        (Stage.Current.Screen.MainCamera?.GetWorldPositionBasedOnScreenAnchor(Anchor) ?? Vector2.Zero) + new Vector2(0, 60);

    /// <summary>The telephone of a country, which waits beyond the left edge of the screen.</summary>
    public static SceneObject Build(Country country)
    {
        var figure = new SceneObject("Figure");
        figure.Add<RigDrawing>(drawing => drawing.Scale = Size).Use($"Rigs/Phone/{country.Folder()}/phone");
        var moved = figure.Add<Animator>();
        var words = new SceneObject("Label") { LocalScale = new(PictureDrawing.WorldScale), Order = 1 };
        var text = words.Add<Label>(label => (label.Style, label.Wraps, label.Alignment) = (LabelStyle, false, Align.Centre));
        var sign = new SceneObject("Sign", words) { LocalPosition = new(4, 160) };
        sign.Add<ObjectFigure>(moving => moving.Use(LabelClips));
        sign.Add<Animator>();

        var shown = new SceneObject("Telephone", figure, sign);
        shown.Add<BoxCollider>(area => (area.Centre, area.Size) = (new(0, 70), new(190, 200)));
        var taps = shown.Add<TapDetector>(taps => taps.IgnoresHastyTaps = true);
        // Who connects the call is painted before it is answered.
        var behindTheLine = new SceneObject("Operator").Hidden();
        behindTheLine.Add<RigDrawing>().Use($"Rigs/Operator/{country.Folder()}/operator");
        var made = new SceneObject("Phone", shown, behindTheLine) { Layer = WorldLayers.Notices };
        var entrance = made.Attach(new SideEntrance { Anchor = Anchor, Seconds = .2f });
        made.Add<Phone>(phone =>
        {
            (phone.entrance, phone.shown, phone.animator, phone.label) = (entrance, shown, moved, text);
            taps.OnTap += phone.OnTap;
        });
        return made.Hidden();
    }

    public void Initialize(IAudioManager audioManager) => bell = new(audioManager, "Audio/SFXMedium/phone_ring");

    /// <summary>Somebody is on the line. It rings as soon as it has come.</summary>
    public void AskForAnswer() => Call(ScriptLocalization.PHONE_LABELS.ANSWER);

    /// <summary>It rings for its reward.</summary>
    public void OfferReward() => Call(ScriptLocalization.PHONE_LABELS.CLAIM);

    /// <summary>Makes room for a while, or comes. Whoever is on the line waits.</summary>
    public void SetAside(bool isAside)
    {
        if (isAside == !entrance.IsInside)
            return;
        if (isAside)
        {
            SlideOut();
            return;
        }
        animator.Play("Unfold", ArmLayer);
        entrance.Enter(Ring);
    }

    /// <summary>The call is over.</summary>
    /// <param name="onGone">Is also called when it isn't there at all.</param>
    public void Leave(Action onGone)
    {
        HangUp();
        SlideOut(onGone);
    }

    private void SlideOut(Action? onGone = null)
    {
        if (entrance.IsInside)
            animator.Play("Fold", ArmLayer);
        entrance.Leave(onGone);
    }

    private void Call(string text)
    {
        isCalling = true;
        label.Text = text.ToUpperInvariant();
        if (entrance.IsInside)
            Ring();
    }

    private void Ring()
    {
        if (!isCalling)
            return;
        animator.Play("Ring", BellLayer);
        bell.CreateSoundWithoutStream(Unit.Default);
    }

    private void OnTap()
    {
        if (!isCalling || !entrance.IsInside)
            return;
        HangUp();
        tappedSubject.OnNext(Unit.Default);
    }

    private void HangUp()
    {
        isCalling = false;
        label.Text = "";
        animator.Play("Still", BellLayer);
    }
}
