using System.Reflection;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Gallery.Idle;
using Sizzlecrest.Gallery.Pets;
using Sizzlecrest.Ui;

namespace Sizzlecrest.Gallery;

/// <summary>One thing to look at.</summary>
/// <param name="Name">Its resource path, with a state behind a colon if it has several.</param>
/// <param name="Kind">What it is, for the list.</param>
/// <param name="Build">Makes it as a sleeping object.</param>
internal sealed record Entry(string Name, string Kind, Func<Stage, SceneObject> Build)
{
    /// <summary>Everything there is: what the game's code marks, pets, templates, figures and pictures.</summary>
    public static IReadOnlyList<Entry> All(Stage stage) =>
        [.. Marked(), .. PetBoards.All, .. MomentBoards.All(stage), .. Templates(stage), .. Figures(stage), .. Pictures(stage)];

    private static IEnumerable<Entry> Marked() =>
        from assembly in new[] { typeof(WorldLayers).Assembly, typeof(Entry).Assembly }
        from type in assembly.GetTypes()
        from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
        from mark in method.GetCustomAttributes<GalleryAttribute>()
        select new Entry(mark.Name, "view", stage => (SceneObject)method.Invoke(null, method.GetParameters().Length == 0 ? [] : [stage])!);

    private static IEnumerable<Entry> Templates(Stage stage) =>
        stage.Templates.Paths.Order().Select(path => new Entry(path, "template", stage => stage.Templates[path].Make()));

    private static IEnumerable<Entry> Figures(Stage stage) =>
        from path in stage.Assets.List("", "json")
        where stage.Assets.Text(path).Contains("\"bones\"", StringComparison.Ordinal)
        select new Entry(path, "figure", _ =>
        {
            var made = new SceneObject(path);
            made.Add<RigDrawing>().Use(path);
            return made;
        });

    private static IEnumerable<Entry> Pictures(Stage stage) =>
        from path in stage.Assets.List("", "svg")
        select new Entry(path, "picture", stage =>
        {
            var made = new SceneObject(path);
            made.Add<PictureDrawing>(drawing => drawing.Picture = stage.Assets.Picture(path));
            return made;
        });
}
