using System.Collections;
using System.Numerics;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Effects;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Commentary;

/// <summary>Types what the chef says, above his hat.</summary>
public sealed class CommentaryPopupView : SubscribingComponent
{
    private const float TapSeconds = .5f;
    private const float TapReach = 20;

    /// <summary>From the chef's place in the restaurant to the top of his hat.</summary>
    private static readonly Vector2 HatTop = new(0, 378);

    /// <summary>The buttons below the balances stay free.</summary>
    private const float RoomAbove = 374;

    private const float Width = 1040, Height = 216, TailLength = 58;

    private const string Clips = """
        { "clips": {
            "Show": { "time": 0.22, "keys": { ".": {
                "sx": [[0, 0.6], [0.13, 1.05, "out"], [0.22, 1]], "sy": [[0, 0.5], [0.13, 1.07, "out"], [0.22, 1]], "alpha": [[0, 0], [0.06, 1]] } } },
            "Nod": { "time": 0.16, "keys": { ".": { "sx": [[0, 1], [0.07, 1.03, "out"], [0.16, 1]], "sy": [[0, 1], [0.07, 0.96, "out"], [0.16, 1]] } } } } }
        """;

    private CommentaryPopupViewModel? viewModel;
    private Chef? chef;
    private Routine? typing;

    public required SceneObject Bubble { get; init; }

    public required Label TypewritingText { get; init; }

    public static SceneObject Build()
    {
        var bubble = Box(
                Label(out var text, Theme.Body with { Size = 52, Color = Theme.Ink }).Filling(56, 44, 56, 52),
                Picture("UI/bubble_tail").At(Align.Bottom, -20, -TailLength))
            .Named("Bubble").On("UI/bubble").Sized(Width, Height).At(Align.Centre).Hidden()
            .With<UiRect>(rect => rect.Pivot = new(.5f, 0))
            .With<Group>().With<Afterimage>().With<ObjectFigure>(figure => figure.Use(Clips)).With<Animator>()
            .With<ReactiveActionView>();
        var made = Box(bubble).Named("Commentary").Filling();
        made.Attach(new CommentaryPopupView { Bubble = bubble, TypewritingText = text });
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
        viewModel.AsideStream.Where(_ => viewModel.IsActive).Subscribe(isAside =>
        {
            if (isAside)
                Bubble.SetActive(false);
            else
                Appear();
        }).AddToDisposeBag(disposeBag);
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
        (TypewritingText.Text, TypewritingText.VisibleLetters) = (line, 0);
        if (!viewModel!.IsAside)
            Appear();
        typing = StartRoutine(TypewriteText(line));
    }

    private void Appear()
    {
        var wasShown = Bubble.ActiveSelf;
        Bubble.SetActive(true);
        PlaceAtChef();
        Bubble.Require<Animator>().Play(wasShown ? "Nod" : "Show");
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
        var hat = Owner.ToLocal(screen.ToScene(world.ToScreen(chef.Owner.ToScene(HatTop))));
        var highest = Owner.Require<UiRect>().Area.Top - RoomAbove - Height;
        Bubble.Position = Owner.ToScene(hat with { Y = Math.Min(hat.Y, highest) });
    }
}
