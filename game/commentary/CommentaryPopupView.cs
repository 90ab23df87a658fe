using System.Collections;
using System.Numerics;
using System.Reactive.Linq;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Effects;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Commentary;

/// <summary>Types what the chef says: above his hat, or beside his mouth where a wide window leaves no room above.</summary>
public sealed class CommentaryPopupView : SubscribingComponent
{
    private const float TapSeconds = .5f;
    private const float TapReach = 20;

    /// <summary>From the chef's place in the restaurant to the top of his hat, and to where his words leave him on the right.</summary>
    private static readonly Vector2 HatTop = new(0, 378), Mouth = new(142, 146);

    /// <summary>The buttons below the balances stay free, and his hat but for its rim.</summary>
    private const float RoomAbove = 374, HiddenHat = 70;

    private const float Width = 1040, Height = 216, BesideWidth = 470, BesideMargin = 14;

    /// <summary>From the lower edge to the tail's middle, and how far that reaches out.</summary>
    private const float BesideTail = 110, TailLength = 58;

    private const string Clips = """
        { "clips": {
            "Show": { "time": 0.22, "keys": { ".": {
                "sx": [[0, 0.6], [0.13, 1.05, "out"], [0.22, 1]], "sy": [[0, 0.5], [0.13, 1.07, "out"], [0.22, 1]], "alpha": [[0, 0], [0.06, 1]] } } },
            "Nod": { "time": 0.16, "keys": { ".": { "sx": [[0, 1], [0.07, 1.03, "out"], [0.16, 1]], "sy": [[0, 1], [0.07, 0.96, "out"], [0.16, 1]] } } } } }
        """;

    private CommentaryPopupViewModel? viewModel;
    private Chef? chef;
    private Routine? typing;
    private float besideRoom;

    public required SceneObject Bubble { get; init; }

    public required Label TypewritingText { get; init; }

    public required SceneObject TailBelow { get; init; }

    public required SceneObject TailBeside { get; init; }

    public static SceneObject Build()
    {
        var bubble = Box(
                Label(out var text, Theme.Body with { Size = 52, Color = Theme.Ink }).Filling(56, 44, 56, 52),
                Picture("UI/bubble_tail").At(Align.Bottom, -20, -TailLength).As(out var below),
                Picture("UI/bubble_tail").At(Align.LowerLeft, 0, BesideTail).As(out var beside))
            .Named("Bubble").On("UI/bubble").Sized(Width, Height).At(Align.Centre).Hidden()
            .With<UiRect>(rect => rect.Pivot = new(.5f, 0))
            .With<Group>().With<Afterimage>().With<ObjectFigure>(figure => figure.Use(Clips)).With<Animator>()
            .With<ReactiveActionView>();
        (beside.LocalTurn, beside.LocalScale, beside.Require<UiRect>().Pivot) = (-90, new(-1, 1), new(.5f, .84f));
        var made = Box(bubble).Named("Commentary").Filling();
        made.Attach(new CommentaryPopupView { Bubble = bubble, TypewritingText = text, TailBelow = below, TailBeside = beside });
        return made;
    }

    public void ConstructWithInjection(CommentaryPopupViewModel viewModel, Chef chef)
    {
        this.chef = chef;
        SetViewModel(viewModel);
    }

    public void SetViewModel(CommentaryPopupViewModel viewModel)
    {
        this.viewModel = viewModel;
        var tap = new ReactiveTapViewModel(TapSeconds, TapReach);
        tap.ElelementTapStream.Subscribe(_ => viewModel.OnTap()).AddToDisposeBag(disposeBag);
        Bubble.Require<ReactiveActionView>().SetViewModel(tap);
        viewModel.NewModelStream.Subscribe(_ => Show(viewModel.TextToDisplay)).AddToDisposeBag(disposeBag);
        viewModel.TypewriterTapStream.Where(_ => typing is not null).Subscribe(_ => FinishTyping()).AddToDisposeBag(disposeBag);
        viewModel.PopupActiveStream.Where(isActive => !isActive).Subscribe(_ => Hide()).AddToDisposeBag(disposeBag);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (Bubble.ActiveSelf)
            PlaceAtChef();
    }

    private void Show(string line)
    {
        typing?.Stop();
        var wasShown = Bubble.ActiveSelf;
        (TypewritingText.Text, TypewritingText.VisibleLetters) = (line, 0);
        Bubble.SetActive(true);
        besideRoom = -1;
        PlaceAtChef();
        Bubble.Require<Animator>().Play(wasShown ? "Nod" : "Show");
        typing = StartRoutine(TypewriteText(line));
    }

    private void Hide()
    {
        typing?.Stop();
        typing = null;
        Bubble.SetActive(false);
    }

    /// <summary>Spaces take no time.</summary>
    private IEnumerator TypewriteText(string line)
    {
        var due = 0f;
        for (var letter = 0; letter < line.Length; letter++)
        {
            TypewritingText.VisibleLetters = letter + 1;
            if (line[letter] == ' ')
                continue;
            // Several letters may fall into one frame.
            for (due += viewModel!.AppearingDelay; due > 0; due -= Stage.Time.Delta)
                yield return null;
        }
        FinishTyping();
    }

    private void FinishTyping()
    {
        typing?.Stop();
        typing = null;
        TypewritingText.VisibleLetters = null;
        viewModel!.NotifyTextAnimationWasFinished();
    }

    private void PlaceAtChef()
    {
        if (chef is null || Stage.Screen.MainCamera is not { } world || Owner.GetInParents<Canvas>()?.Camera is not { } screen)
            return;
        var room = Owner.Require<UiRect>().Area;
        var (hat, mouth) = (See(HatTop), See(Mouth));
        var highest = room.Top - RoomAbove - Height;
        var isBeside = hat.Y > highest + HiddenHat;
        Shape(isBeside ? room.Right - BesideMargin - mouth.X - TailLength : 0);
        Bubble.Position = Owner.ToScene(isBeside ? mouth + new Vector2(TailLength, -BesideTail) : hat with { Y = Math.Min(hat.Y, highest) });

        Vector2 See(Vector2 part) => Owner.ToLocal(screen.ToScene(world.ToScreen(chef.Owner.ToScene(part))));
    }

    /// <param name="beside">How much room is beside him; 0 to stand above him.</param>
    private void Shape(float beside)
    {
        if (besideRoom == beside)
            return;
        besideRoom = beside;
        var (rect, text, isBeside) = (Bubble.Require<UiRect>(), TypewritingText.Owner.Require<UiRect>(), beside > 0);
        TailBelow.SetActive(!isBeside);
        TailBeside.SetActive(isBeside);
        TypewritingText.FontSize = isBeside ? 44 : 52;
        rect.Pivot = new(isBeside ? 0 : .5f, 0);
        rect.Size = new(isBeside ? Math.Min(beside, BesideWidth) : Width, Height);
        text.Stretch(isBeside ? 40 : 56, 44, isBeside ? 34 : 56, 52);
        if (isBeside)
            rect.Height = TypewritingText.PreferredHeight + 96;
    }
}
