using System.Numerics;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Engine.Ui;

namespace Sizzlecrest.Tests.Support;

/// <summary>What a player sees, for whoever taps in the place of one.</summary>
public static class Sight
{
    /// <summary>An active object by its name, and those below it by the rest of the path, however deep: "ServerConnectionErrorPopup/Button".</summary>
    public static SceneObject See(this Stage stage, string path) =>
        stage.TryToSee(path) ?? throw new InvalidOperationException($"There is no '{path}' on the screen.");

    /// <summary>The same; null as long as it isn't there.</summary>
    public static SceneObject? TryToSee(this Stage stage, string path)
    {
        var names = path.Split('/');
        var found = stage.Find(names[0]);
        foreach (var name in names.Skip(1))
            found = found?.GetAllInChildren<UiRect>().Find(rect => rect.Name == name)?.Owner;
        return found;
    }

    /// <summary>All labels that are there to be read, the foremost last.</summary>
    public static IEnumerable<Label> Labels(this Stage stage) => stage.AllRoots().SelectMany(root => root.GetAllInChildren<Label>());

    /// <summary>A player looks first: what has just come to light takes no taps.</summary>
    public static void LookAt(this Stage stage, Vector2 point)
    {
        while (stage.Touches.WouldBeHasty(point))
            stage.RunFrame(.1);
    }

    /// <summary>Where a finger finds the middle of something.</summary>
    public static Vector2 PointOn(this Stage stage, SceneObject target) =>
        stage.Screen.Cameras.Last(camera => camera.Shows(target)).ToScreen(target.Require<UiRect>().WorldCorners.Centre);
}
