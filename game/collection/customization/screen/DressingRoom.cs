/*
 * Shows the chef trying on looks on a stage with sparkles, behind two curtains, and lets him react
 * to each change. Build puts the objects together and gives the animator its clips, SetViewModel
 * joins the streams of changes into one reaction, and DrawCurtains plays the opening. A reaction
 * plays one clip on the chef, and its completion brings back his pose. While the room is enabled,
 * it is fitted to the screen at once and after every resize.
 */
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Idle.Restaurant;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Collection.Customization.Screen;

/// <summary>The chef on a cake stand before his mirror. The room is as high as what the wardrobe leaves of the screen.</summary>
public sealed class DressingRoom : SubscribingComponent
{
    private const string Pictures = "Customization/";
    private const string Standing = "Pose";
    private const string Pleased = "NewLook";

    /// <summary>The height for which everything here is placed.</summary>
    private const float Height = 1402;

    /// <summary>
    /// The keys address objects by the names given in Build, such as Left or Stage/Sparkle1, so a
    /// name has to change in both places. The two layers let the curtains open while the sparkles
    /// go on looping. The last sparkle starts at 2.5 and takes 0.9, so it is gone at 3.4, before
    /// the loop of 3.6 begins again.
    /// </summary>
    private const string Clips = """
        {
          "clips": {
            "open": { "time": 0.7, "keys": {
              "Left": { "sx": [[0, 2.7], [0.12, 2.7], [0.7, 1, "out"]] },
              "Right": { "sx": [[0, 2.7], [0.12, 2.7], [0.7, 1, "out"]] } } },
            "twinkle": { "time": 3.6, "loop": true, "keys": {
              "Stage/Sparkle1": { "sx": [[0, 0], [0.3, 1], [0.9, 0]], "sy": [[0, 0], [0.3, 1], [0.9, 0]], "turn": [[0, -30], [0.9, 40]] },
              "Stage/Sparkle2": { "sx": [[0, 0], [0.3, 0.8], [0.9, 0]], "sy": [[0, 0], [0.3, 0.8], [0.9, 0]], "turn": [[0, -30], [0.9, 40]], "late": 0.9 },
              "Stage/Sparkle3": { "sx": [[0, 0], [0.3, 0.9], [0.9, 0]], "sy": [[0, 0], [0.3, 0.9], [0.9, 0]], "turn": [[0, -30], [0.9, 40]], "late": 1.7 },
              "Stage/Sparkle4": { "sx": [[0, 0], [0.3, 0.65], [0.9, 0]], "sy": [[0, 0], [0.3, 0.65], [0.9, 0]], "turn": [[0, -30], [0.9, 40]], "late": 2.5 } } } },
          "layers": [{ "start": "open", "states": { "open": {} } }, { "start": "twinkle", "states": { "twinkle": {} } }]
        }
        """;

    /// <summary>
    /// What Fit scales: the stage, with everything on it, and both curtains. The pelmet keeps its
    /// size.
    /// </summary>
    private SceneObject[] scaled = [];
    private Animator animator = null!;
    private RigPlayer chef = null!;

    public static SceneObject Build()
    {
        var room = new DressingRoom();
        var made = Box(
                Box(
                        Picture(Pictures + "wall").At(Align.Top), Picture(Pictures + "floor").At(Align.Top, 0, -1180),
                        Picture(Pictures + "mirror").At(Align.Top, 0, -268),
                        Picture(Pictures + "stand").At(Align.Top, 0, -1254),
                        Box().Named("Chef").With<RigDrawing>(chef => chef.Use("Rigs/Chef/chef").Scale = 1).With(out room.chef).With<DressedChef>(chef => chef.TriesOn = true).At(Align.Top, -10, -1062),
                        Sparkle(1, -340, 520), Sparkle(2, 340, 470), Sparkle(3, 370, 960), Sparkle(4, -378, 930))
                    .Named("Stage").At(Align.Top).As(out var stage),
                Picture(Pictures + "curtain").Named("Left").At(Align.UpperLeft).As(out var left),
                Box(Picture(out var mirrored, Pictures + "curtain").Filling()).Named("Right").Sized(260, 1260).At(Align.UpperRight).As(out var right),
                Picture(Pictures + "pelmet").At(Align.Top))
            .Named("DressingRoom").Filling().With<ObjectFigure>(figure => figure.Use(Clips)).With(out room.animator);
        // The right curtain uses the left one's picture, mirrored. It fills a box of its own, and
        // that box is what the clip and Fit address as the right curtain.
        mirrored.IsMirrored = true;
        room.scaled = [stage, left, right];
        made.Attach(room);
        return made;
    }

    /// <summary>
    /// Selecting another part is left out, since it changes nothing the chef wears. Each call adds
    /// a subscription, so it is meant to be called once for a room.
    /// </summary>
    public void SetViewModel(CustomizationCanvasViewModel viewModel) =>
        Observable.Merge(Changes(viewModel.TypeChangeStream), Changes(viewModel.ColorChangeStream), Changes(viewModel.GenderChangeStream), Changes(viewModel.RandomizeStream))
            .Subscribe(_ => Please()).AddToDisposeBag(disposeBag);

    /// <summary>Shows who stands behind them.</summary>
    public void DrawCurtains() => animator.Play("open");

    protected override void OnCreate()
    {
        base.OnCreate();
        // Only the end of the pleased clip leads back to the pose; without the check, the end of
        // the pose would start it again as well.
        chef.Completed += clip =>
        {
            if (clip == Pleased)
                chef.Play(Standing);
        };
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Stage.Screen.Resized += Fit;
        // The screen may have been resized while the room was off and not listening, so the fit is
        // made anew each time.
        Fit();
        // Starts from the pose, also when the room was closed in the middle of a hop.
        chef.Play(Standing);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Stage.Screen.Resized -= Fit;
    }

    private static IObservable<Unit> Changes<T>(IObservable<T> stream) => stream.Select(_ => Unit.Default);

    private static SceneObject Sparkle(int number, float x, float y) => Box(Picture(Pictures + "sparkle").At(Align.Centre)).Named($"Sparkle{number}").At(Align.Top, x, -y);

    /// <summary>He hops, unless he is hopping already.</summary>
    private void Please()
    {
        // One choice can raise two streams, as when an item brings a colour along; the second
        // finds the hop under way and doesn't start it over.
        if (chef.IsRunning && chef.Clip != Pleased)
            chef.Play(Pleased);
    }

    /// <summary>
    /// Width divided by the screen's ratio gives the canvas height; what remains above the wardrobe
    /// is measured against the height the room was laid out for. If 701 units remain, the scale is
    /// 701 / 1402 = 0.5.
    /// </summary>
    private void Fit()
    {
        var scale = (Canvas.Width / Stage.Screen.Ratio - WardrobeView.Height) / Height;
        foreach (var part in scaled)
            part.LocalScale = new(scale);
    }
}
