using System.Diagnostics;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Core.Cloud;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Pretend;
using Sizzlecrest.Economy.Purchases;
using Sizzlecrest.Services;
using Sizzlecrest.Services.Notifications;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Settings;

namespace Sizzlecrest.Composition;

/// <summary>The services that live as long as the application.</summary>
internal static class ProjectInstaller
{
    public static void InstallBindings(Bindings bind, IWebClient webClient)
    {
        bind.ComponentOf<GameSystemPopups>(GameSystemPopups.Build());
        bind.Instance(webClient);
        InstallServices(bind);

        // Saves, and what the backend knows of this installation
        bind.New<InstallationInfo>();
        bind.New<MigrationValidation>();
        bind.New<UserSecurity>();
        bind.New<RulesReader>();
        bind.New<SaveSet>();
        bind.New<SaveWriter>();
        bind.New<SavingTrouble>();
        bind.New<MigrationSupervisor>();

        bind.Component<ScenesManagementCenter>();
        bind.New<FailedScene>();
        bind.New<CloudServicesImpl>();
        bind.New<PretendSocialSdk>();
        bind.New<SocialSdkImpl>();
        bind.New<CloudSaveSynchronization>();
        bind.New<DamagedSaves>();
        bind.New<SizzlecrestSettings>();
        bind.New<AudioSettingsMediator>();
        bind.Component<AudioManager>();
        bind.Component<Reachability>();

        // What is paid outside the game: a real shop and a real ad network take these places
        bind.ComponentOf<PretendShop>(PretendShop.Build());
        bind.ComponentOf<PretendAdNetwork>(PretendAdNetwork.Build());
        bind.New<InAppPurchaser>();

        bind.Instance(new DesktopNotifications(Stage.Current.Assets.Find("UI/window_icon", "svg") ?? ""));

        // The start itself: asked for once the loading screen is there
        bind.OnDemand<ProjectInitializer>();
        bind.OnDemand<UserValidation>();
        bind.OnDemand<GameRoot>();
    }

    /// <summary>What needs neither files nor a backend.</summary>
    public static void InstallServices(Bindings bind)
    {
        bind.Instance(Stopwatch.StartNew());
        bind.New<JsonConverter>();
        bind.New<ResourcesLoader>();
        bind.New<ScriptLocalizationAdapter>();
        bind.New<PlatformSourcing>();
        bind.New<AccountTie>();

        // The clock that nobody can set
        bind.Instance(new TimeToolsTimeAdapter(() => Stage.Current.Device.Uptime));
        bind.New<ServerDateSource>();
        bind.New<InternalTimer>();
    }
}
