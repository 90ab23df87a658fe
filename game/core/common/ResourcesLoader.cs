using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Core.Common;

/// <summary>What comes with the game, by resource path.</summary>
public interface IResourcesLoader
{
    /// <summary>None for an empty path; a path that leads nowhere gives a loud placeholder.</summary>
    Picture? LoadSprite(string path);

    string LoadTextFromTextAsset(string path);
}

public sealed class ResourcesLoader : IResourcesLoader
{
    public Picture? LoadSprite(string path) => path.Length == 0 ? null : Stage.Current.Assets.Picture(path);

    public string LoadTextFromTextAsset(string path) => Stage.Current.Assets.Text(path);
}
