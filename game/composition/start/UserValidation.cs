/*
 * Settles in a fixed order what this device's saves and the backend allow, and gives back one
 * ValidationResult. The saves are repaired, then migrated, then judged; only usable ones go on to
 * the cloud settlement and the security check, whose status is mapped to a result.
 */
using System.Net;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Cloud;
using Sizzlecrest.Core.Persistence;

namespace Sizzlecrest.Composition;

public enum ValidationResult
{
    UnhandledStatusCode = -1,
    SaveCorrupted = 0,
    Ok = 200,
    Unauthorized = 401,
}

/// <summary>Decides whether the saves on this device can be used, and whether the backend knows this installation.</summary>
public sealed class UserValidation(UserSecurity userSecurity, SaveSet saveSet, MigrationSupervisor migrationSupervisor, CloudSaveSynchronization cloudSaveSynchronization)
{
    /// <summary>
    /// Defer puts off all of this until somebody subscribes, and each subscription runs it again.
    /// </summary>
    public IObservable<ValidationResult> ValidateUser() => Observable.Defer(() =>
    {
        SaveSet.Repair();
        migrationSupervisor.Migrate();
        // Unusable saves end here, before the cloud or the backend is asked.
        if (!saveSet.IsUsable())
            return Observable.Return(ValidationResult.SaveCorrupted);
        cloudSaveSynchronization.Settle();
        return userSecurity.CallSecurityCheck().Select(status =>
        {
            Log.Info($"Security check: {status}");
            // Both 200 and 204 count as Ok, while a 500 becomes UnhandledStatusCode.
            return status switch
            {
                HttpStatusCode.OK or HttpStatusCode.NoContent => ValidationResult.Ok,
                HttpStatusCode.Unauthorized => ValidationResult.Unauthorized,
                _ => ValidationResult.UnhandledStatusCode,
            };
        });
    });
}
