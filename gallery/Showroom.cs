/*
 * Prepares the stage once and then swaps entries on it. The constructor sets up layers, texts,
 * cameras and canvas and remembers them as its own; Show clears away everything else, builds the
 * entry and puts it where it can be seen.
 */
using System.Numerics;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Localization;
using Sizzlecrest.Ui;

namespace Sizzlecrest.Gallery;

/// <summary>Cameras, a canvas and English texts on an empty stage, for one entry at a time.</summary>
internal sealed class Showroom
{
    private readonly Stage stage;
    private readonly SceneObject canvas = Shapes.Box().With<Canvas>();
    private readonly IReadOnlyList<SceneObject> own;

    public Showroom(Stage stage)
    {
        this.stage = stage;
        WorldLayers.SetUp(stage.Screen);
        Translations.Use(new Language(stage.Assets.Text("Texts/en")));
        var eye = new SceneObject("MainCamera") { Tag = Camera.MainTag };
        World = eye.Add<Camera>(camera => camera.Background = Color.Parse("#F3E3CB"));
        stage.Scenes.Lasting.Add(eye);
        stage.Scenes.Lasting.Add(Canvas.MakeCamera());
        stage.Scenes.Lasting.Add(canvas);
        // Has to come after the three additions: what is missing from this list gets destroyed at
        // the next Show.
        own = [.. stage.Scenes.Lasting.Roots];
    }

    /// <summary>Sees what stands in no interface.</summary>
    public Camera World { get; }

    public SceneObject Show(Entry entry)
    {
        Clear();
        var shown = entry.Build(stage);
        // Interface parts without a canvas of their own need this one around them; the rest stands
        // directly in the scene.
        if (shown.Get<UiRect>() is not null && shown.Get<Canvas>() is null)
            shown.SetParent(canvas);
        else
            stage.Scenes.Lasting.Add(shown);
        (World.HalfHeight, World.Owner.LocalPosition, World.IsCovered) = (568, Vector2.Zero, false);
        return shown;
    }

    /// <summary>The last entry's managers would go on with their events.</summary>
    private void Clear()
    {
        // The list is a copy, since destroying objects changes the collections it is drawn from.
        foreach (var other in canvas.Children.Concat(stage.Scenes.Lasting.Roots.Except(own)).ToList())
            other.DestroyNow();
        stage.Scenes.Lasting.Injector = null;
    }
}
