/*
 * PlatformSourcing reports Android as the platform in use, and PlatformDependantAsset looks up the
 * value listed for whichever platform it is given.
 */
namespace Sizzlecrest.Core.Common;

public enum Platform
{
    iOS = 0,
    Android = 1,
}

public interface IPlatformSourcing
{
    /// <summary>Whose shop, defaults and habits apply.</summary>
    Platform Platform { get; }
}

public sealed class PlatformSourcing : IPlatformSourcing
{
    public Platform Platform => Platform.Android;
}

public sealed record PlatformBasedAsset<T>(Platform Platform, T Value);

/// <summary>Something that differs between platforms.</summary>
public sealed class PlatformDependantAsset<T>(params PlatformBasedAsset<T>[] options)
{
    /// <summary>
    /// Searches in the order the options were passed, so a second one for the same platform is
    /// never reached.
    /// </summary>
    public T GetOptionForPlatform(Platform platform) =>
        (Array.Find(options, option => option.Platform == platform)
            ?? throw new ArgumentException($"{platform} is not supported.", nameof(platform))).Value;
}
