using System.Net;

namespace Sizzlecrest.Core.Backend;

/// <summary>Asks the backend whether this installation may go on with its progress.</summary>
public sealed class UserSecurity(InstallationInfo installationInfo, IWebClient webClient)
{
    /// <summary>The status of the backend's answer; 0 when there was none, or only one of somebody in between.</summary>
    public IObservable<HttpStatusCode> CallSecurityCheck() => installationInfo.GetInstallationToken()
        .SelectMany(token => webClient.Get($"{ConfigData.BaseUrl}/api/v1/security_check", GetHeaders(token)))
        .Select(_ => HttpStatusCode.OK)
        .Catch((RequestException fault) => Observable.Return(fault.Refusal ?? 0));

    public static Dictionary<string, string> GetHeaders(string token) => SystemInformation.Headers(token);
}
