/*
 * Holds one account object and one storage object that takes its request headers from it; both are
 * made when the stream from Initialize is subscribed to, and until then reading either property
 * throws.
 */
using Sizzlecrest.Core.Backend;

namespace Sizzlecrest.Core.Cloud;

/// <summary>Accounts and their files, for as long as the program runs.</summary>
public sealed class CloudServicesImpl(IWebClient webClient, IJsonConverter jsonConverter)
{
    private AccountAuthenticationImpl? authentication;
    private CloudStorageImpl? storage;

    public AccountAuthenticationImpl Authentication => authentication ?? throw new InvalidOperationException("The cloud services aren't there yet.");

    public ICloudStorageImpl Storage => storage ?? throw new InvalidOperationException("The cloud services aren't there yet.");

    public bool Initialized => storage is not null;

    public IObservable<Unit> Initialize() => Observable.Defer(() =>
    {
        // A further subscription keeps the existing pair, so storage and callers go on sharing one
        // account.
        authentication ??= new(webClient, jsonConverter);
        storage ??= new(authentication, webClient);
        return Observable.Empty<Unit>();
    });
}
