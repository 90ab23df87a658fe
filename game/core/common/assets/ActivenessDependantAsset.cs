using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Core.Common;

public sealed record ActivenessBasedAsset<T>(bool Active, T Assets);

/// <summary>Something that looks different when it is on. Of two options for one state, the first counts.</summary>
public class ActivenessDependantAsset<T>(params ActivenessBasedAsset<T>[] options)
{
    public T GetOptionForActiveness(bool active) =>
        (Array.Find(options, option => option.Active == active) ?? throw new ArgumentException($"{active} activeness is not supported.")).Assets;
}

public sealed class ActivenessDependantSprite(params ActivenessBasedAsset<Picture>[] options) : ActivenessDependantAsset<Picture>(options);
