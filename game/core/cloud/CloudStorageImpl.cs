/*
 * Moves whole files between the disk or memory and the backend: both transfers go through Ask,
 * which sends the request, hands the reply to the transfer's own step and passes on only
 * completion or failure.
 */
using System.Net;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Persistence;

namespace Sizzlecrest.Core.Cloud;

/// <summary>The files that the backend keeps for the signed-in user.</summary>
public sealed class CloudStorageImpl(AccountAuthenticationImpl authentication, IWebClient webClient) : ICloudStorageImpl
{
    public IObservable<Unit> DownloadFile(string fileSourcePath, string fileDestinationPath) =>
        Ask(() => webClient.Get(AddressOf(fileSourcePath), authentication.Headers), reply => Disk.WriteAll(fileDestinationPath, reply.Body));

    public IObservable<Unit> UploadFile(byte[] content, string targetPath) =>
        Ask(() => webClient.Post(AddressOf(targetPath), content, authentication.Headers), reply => reply.Confirm());

    private static string AddressOf(string path) => $"{ConfigData.BaseUrl}/api/v1/files/{path}";

    /// <summary>
    /// Defer builds the request at subscription, so it carries the headers of that moment. An
    /// exception from the step that uses the reply ends the stream as an error.
    /// </summary>
    private IObservable<Unit> Ask(Func<IObservable<WebReply>> request, Action<WebReply> use) => Observable.Defer(request)
        .Do(use, fault =>
        {
            // The password has changed since.
            if (fault is RequestException { Refusal: HttpStatusCode.Unauthorized })
                authentication.Forget();
        })
        .SelectMany(_ => Observable.Empty<Unit>());
}
