/*
 * Holds the backend's relative addresses and the names under which its answers and the saves are
 * kept. The class is partial, so a name may be used only once across all its parts. The values are
 * constants and get built into the code that uses them, so that code has to be rebuilt after a
 * change.
 */
namespace Sizzlecrest.Core.Common;

public static partial class Constants
{
    // ---- The backend

    public const string SynchronizationInstallationIdUrl = "api/v1/install";
    public const string SecurityCheckUrl = "api/v1/security_check";
    public const string MigrateUrl = "api/v1/install/migrate";
    public const string SynchronizationUrlStore = "api/v1/rules/store";
    public const string SynchronizationUrlCkg = "api/v1/rules/ckg";
    public const string SynchronizationUrlMicrowave = "api/v1/rules/microwave";
    public const string SynchronizationUrlKitchenUps = "api/v1/rules/kitchenups";
    public const string SynchronizationUrlWhatsCooking = "api/v1/rules/whatscooking";
    public const string SynchronizationUrlTravel = "api/v1/rules/travel_agency";
    public const string SynchronizationUrlRules = "api/v1/rules/game_rules";
    public const string SynchronizationUrlPurchasables = "api/v1/rules/purchasables";
    public const string CofUrlGetState = "api/v1/cof";
    /// <summary>
    /// A format, not a finished address: string.Format with 7 and 2 gives api/v1/cof/7/open/2. The
    /// addresses below take only the first value.
    /// </summary>
    public const string CofUrlPostSelectedCookie = "api/v1/cof/{0}/open/{1}";
    public const string CofUrlPostRoachAccept = "api/v1/cof/{0}/cockroach/accept";
    public const string CofUrlPostRoachKill = "api/v1/cof/{0}/cockroach/kill";
    public const string CofUrlPostEndGame = "api/v1/cof/{0}/claim";

    // ---- What the backend last said

    public const string SynchronizationFileInstallationToken = "installation_token.dat";
    /// <summary>
    /// From here on each file has an address above whose constant ends in the same word, such as
    /// Store or Ckg. The texts themselves can differ, as in micro.dat and rules/microwave, so
    /// neither can be worked out from the other.
    /// </summary>
    public const string SynchronizationFileStore = "store.dat";
    public const string SynchronizationFileCkg = "ckg.dat";
    public const string SynchronizationFileMicrowave = "micro.dat";
    public const string SynchronizationFileKitchenUps = "kitchen_ups.dat";
    public const string SynchronizationFileWhatsCooking = "whats_cooking.dat";
    public const string SynchronizationFileTravel = "travel.dat";
    public const string SynchronizationFileRules = "rules.dat";
    public const string SynchronizationFilePurchasables = "purchasables.dat";

    // ---- Saves

    public const string FolderWithSavesName = "Saves";
    public const string TempSavesFolder = "TempSaves";
    public const string FileWithValidationData = "savesValidation";
    public const string FileWithSaveVersionName = "saveInfo";
    public const string SaveVersion1 = "Version1";
    /// <summary>
    /// A save is found again only by its name, so changing one of these leaves existing saves
    /// behind under the old name.
    /// </summary>
    public const string SharedGameSaveFileName = "sharedGameSave";
    public const string ItalySaveFileName = "italySave";
    public const string UsaSaveFileName = "usaSave";
    public const string ChinaSaveFileName = "chinaSave";
    public const string StagingFileName = "staging";
    public const string TutorialSaveFileName = "tutorialSave";
    public const string CloudSavesDirectory = "saves";
    public const string CloudSavesPackageName = "saves_package";
    /// <summary>
    /// Differs from CloudSavesPackageName so that both packages can lie in one folder without one
    /// overwriting the other.
    /// </summary>
    public const string TempCloudSavesPackageName = "temp_saves_package";
}
