using Sizzlecrest.Engine.Audio;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Resources;

namespace Sizzlecrest.Core.Common;

/// <summary>What comes with the game, by resource path.</summary>
public interface IResourcesLoader
{
    /// <summary>None for an empty path; a path that leads nowhere gives a loud placeholder.</summary>
    Picture? LoadSprite(string path);

    /// <summary>One picture of a folder of pictures that belong together.</summary>
    Picture? LoadSpriteFromAtlas(string sprite, string atlas);

    string LoadTextFromTextAsset(string path);

    /// <summary>What such a text says.</summary>
    T Read<T>(string path, Func<string, T> read);

    /// <summary>None when nothing is registered under the path.</summary>
    Template? LoadTemplate(string path);

    /// <summary>None when there is no such sound.</summary>
    SoundClip? LoadAudioClip(string path);
}

public sealed class ResourcesLoader : IResourcesLoader
{
    public Picture? LoadSprite(string path) => path.Length == 0 ? null : Stage.Current.Assets.Picture(path);

    public Picture? LoadSpriteFromAtlas(string sprite, string atlas) => LoadSprite($"{atlas}/{sprite}");

    public string LoadTextFromTextAsset(string path) => Stage.Current.Assets.Text(path);

    public T Read<T>(string path, Func<string, T> read) => Stage.Current.Assets.Read(path, read);

    public Template? LoadTemplate(string path) =>
        Stage.Current.Templates.Has(path.Trim()) ? Stage.Current.Templates[path.Trim()] : null;

    public SoundClip? LoadAudioClip(string path) => Stage.Current.Assets.Sound(path);
}
