/*
 * Runs the stage in a window, builds the current entry through the showroom and, if a shot is
 * asked for, saves one picture and quits. Update steps the stage and fits the camera once the
 * renderer has settled; Draw then counts quiet frames before it takes the photo. Both depend on
 * isFitted, which Show sets anew for the entry.
 */
using Microsoft.Xna.Framework;
using Sizzlecrest.Desktop;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Input;

namespace Sizzlecrest.Gallery;

/// <summary>Shows one entry at a time.</summary>
internal sealed class GalleryWindow : StageWindow
{
    private const int SettledFrames = 12;
    private readonly Options options;
    private readonly IReadOnlyList<Entry> entries;
    private readonly Showroom room;
    private int current;
    private int settled;
    private bool isFitted;

    public GalleryWindow(Stage stage, Options options, IReadOnlyList<Entry> entries) : base(stage, "Gallery", options.Size)
    {
        (this.options, this.entries) = (options, entries);
        room = new(stage);
        stage.Keyboard.Pressed += key =>
        {
            // Left adds Count - 1 instead of taking one away, so the index can't turn negative:
            // from 0 of 5 it leads to 4.
            if (entries.Count > 1 && key is (Key.Left or Key.Right))
                Show(current + (key == Key.Right ? 1 : entries.Count - 1));
        };
        Show(0);
    }

    private void Show(int index)
    {
        current = index % entries.Count;
        var entry = entries[current];
        Window.Title = entry.Name;
        if (room.Show(entry).Get<RigDrawing>() is { } figure)
            Play(figure);
        isFitted = options.IsWhole || entry.Kind is "view" or "template";
    }

    private void Play(RigDrawing figure)
    {
        figure.Wear(options.Skins);
        // A named clip wins over the animator. Without either, idle comes before the first clip,
        // and a figure without clips stays still.
        if (options.Clip is null && figure.Plan.Layers.Any(layer => layer.Start is not null))
            figure.Owner.Add<Animator>();
        else if ((options.Clip ?? figure.Rig.Clips.Keys.FirstOrDefault(name => name == "idle") ?? figure.Rig.Clips.Keys.FirstOrDefault()) is { } clip)
            figure.Owner.Add<RigPlayer>().Play(clip);
    }

    /// <summary>Nothing waits for the focus here, and time stands still for the picture.</summary>
    protected override void Update(GameTime gameTime)
    {
        var isWaiting = options.Shot is null || Stage.Time.UnscaledNow < options.After;
        // For a shot, time goes in fixed steps, about 90 for 1.5 seconds, and then by zero, so the
        // picture doesn't depend on the machine's speed.
        Stage.RunFrame(options.Shot is null ? gameTime.ElapsedGameTime.TotalSeconds : isWaiting ? 1 / 60d : 0);
        if (!isFitted && Renderer.IsSettled)
            Fit();
        ExitIfTold();
    }

    private void Fit()
    {
        var covered = Renderer.Measure(room.World);
        if (covered.IsEmpty)
            return;
        isFitted = true;
        var world = room.World;
        var (low, high) = (world.ToScene(covered.Corner), world.ToScene(covered.Corner + covered.Size));
        world.Owner.LocalPosition = (low + high) / 2;
        // Half the extent would touch the edges, .55 leaves a tenth more. For 400 by 200 at a
        // ratio of .5 the width decides: max(200, 800) * .55 = 440.
        world.HalfHeight = Math.Max(high.Y - low.Y, (high.X - low.X) / Stage.Screen.Ratio) * .55f;
    }

    protected override void Draw(GameTime gameTime)
    {
        base.Draw(gameTime);
        if (options.Shot is not { } file || Stage.Time.UnscaledNow < options.After)
            return;
        settled = Renderer.IsSettled && isFitted ? settled + 1 : 0;
        if (settled < SettledFrames)
            return;
        File.WriteAllBytes(file, Renderer.TakePhoto().ToPng());
        Exit();
    }
}
