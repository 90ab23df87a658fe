using Sizzlecrest.Core.Backend;

namespace Sizzlecrest.Ui.Sharing;

/// <summary>The social networks where players find the game, in the order in which they are shown.</summary>
public interface ISocialServicesProvider
{
    IReadOnlyList<SocialService> SocialServices { get; }
}

/// <summary>Those of this build that have an address: a release brings its own.</summary>
public sealed class SocialServicesProvider : ISocialServicesProvider
{
    public IReadOnlyList<SocialService> SocialServices { get; } = [.. ConfigData.SocialServices.Where(service => service.Address is { IsAbsoluteUri: true })];
}
