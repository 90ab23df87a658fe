using System.Numerics;
using Sizzlecrest.Engine.Resources;

namespace Sizzlecrest.Core.Common;

public static class SceneObjectExtensions
{
    /// <summary>Makes a copy of a template that sits straight on its parent, whatever place the template has.</summary>
    public static SceneObject InstantiateSceneObject(this SceneObject parent, Template template)
    {
        var copy = template.Make();
        copy.LocalPosition = Vector2.Zero;
        copy.LocalTurn = 0;
        copy.LocalScale = Vector2.One;
        copy.SetParent(parent);
        return copy;
    }

    /// <summary>The children go at the end of the frame.</summary>
    public static void DestroyAllChildren(this SceneObject parent)
    {
        for (var i = parent.Children.Count - 1; i >= 0; i--)
            parent.Children[i].Destroy();
    }

    public static void DestroyAllChildrenImmediately(this SceneObject parent)
    {
        for (var i = parent.Children.Count - 1; i >= 0; i--)
            parent.Children[i].DestroyNow();
    }
}
