using System.Text.Json;
using Sizzlecrest.Core.Persistence;

namespace Sizzlecrest.Core.Backend;

/// <summary>Keeps the token by which the backend knows this installation.</summary>
public sealed class InstallationInfo(IWebClient webClient, IJsonConverter jsonConverter, SaveSet saveSet)
{
    private IObservable<string>? request;

    /// <summary>The token from its file, or a new one. Whoever asks while one is on its way gets that one.</summary>
    public IObservable<string> GetInstallationToken() =>
        Observable.Defer(() => saveSet.Alone(ReadToken) is { } known ? Observable.Return(known) : request ??= RequestToken());

    /// <summary>The same, but no frame waits for saves that are just being written.</summary>
    public IObservable<string> GetInstallationTokenBeside() => ObservableHelpers.FromBeside(() => saveSet.Alone(ReadToken))
        .SelectMany(known => known is null ? GetInstallationToken() : Observable.Return(known));

    private static string? ReadToken()
    {
        try
        {
            return BinarySerializer.Load<InstallationToken>(SavePaths.InSaves(SavePaths.TokenFile))?.Value;
        }
        catch (Exception fault) when (BinarySerializer.IsDamage(fault))
        {
            return null;
        }
    }

    private IObservable<string> RequestToken() => webClient
        .Get($"{ConfigData.BaseUrl}/api/v1/install", SystemInformation.Headers())
        .Select(reply => jsonConverter.ObjectFromJson<InstallationToken>(reply.Text))
        .Select(token => token.Value is null ? throw new JsonException("The backend's answer holds no token.") : saveSet.Alone(() => Keep(token)))
        .Finally(() => request = null)
        .Replay(1)
        .RefCount();

    private string Keep(InstallationToken token)
    {
        // Beside saves that have been counted, another file would make them look damaged.
        if (File.Exists(SavePaths.InSaves(SavePaths.CountFile)))
            saveSet.Replace((SavePaths.TokenFile, BinarySerializer.Write(token)));
        else
        {
            Disk.CreateFolder(SavePaths.Saves);
            BinarySerializer.Save(SavePaths.InSaves(SavePaths.TokenFile), token);
        }
        return token.Value!;
    }
}
