namespace Sizzlecrest.Core.Common;

public enum Platform
{
    iOS = 0,
    Android = 1,
}

public sealed record PlatformBasedAsset<T>(Platform Platform, T Value);

/// <summary>A value that depends on the platform. Of two options for one, the first counts.</summary>
public class PlatformDependantAsset<T>(params PlatformBasedAsset<T>[] options)
{
    public T GetOptionForPlatform(Platform platform) =>
        (Array.Find(options, option => option.Platform == platform) ?? throw new ArgumentException($"{platform} is not supported.")).Value;
}

public sealed class PlatformDependantBool(params PlatformBasedAsset<bool>[] options) : PlatformDependantAsset<bool>(options);

public interface IPlatformSourcing
{
    Platform Platform { get; }
}

/// <summary>The platform by which rules, headers and defaults are chosen. A desktop goes by Android's.</summary>
public sealed class PlatformSourcing : IPlatformSourcing
{
    public Platform Platform => Platform.Android;
}
