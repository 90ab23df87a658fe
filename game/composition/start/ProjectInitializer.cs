using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Cloud;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Composition;

/// <summary>Starts the services that live as long as the application.</summary>
public sealed class ProjectInitializer
{
    private readonly ReplaySubject<Unit> initializeSubject = new(1);
    private readonly CloudServicesImpl cloudServices;
    private readonly SocialSdkImpl socialSdkImpl;
    private readonly GameSystemPopups gameSystemPopups;

    public ProjectInitializer(
        IAudioManager audioManager,
        AudioSettingsMediator audioSettingsMediator,
        CloudServicesImpl cloudServices,
        SocialSdkImpl socialSdkImpl,
        GameSystemPopups gameSystemPopups)
    {
        this.cloudServices = cloudServices;
        this.socialSdkImpl = socialSdkImpl;
        this.gameSystemPopups = gameSystemPopups;
        audioManager.Initialize();
        audioSettingsMediator.Initialize();
        ErrorReporting.Initialize();
        AnalyticsEventReportingSystem.Initialize();
        StartServices();
    }

    /// <summary>Emits once all services are ready; repeated to later subscribers.</summary>
    public IObservable<Unit> InitializeStream => initializeSubject.AsObservable();

    private void StartServices() => cloudServices.Initialize().Merge(socialSdkImpl.Initialize()).Subscribe(
        _ => { },
        fault =>
        {
            Log.Error("Project failed to initialize.");
            Log.Error(fault);
            var description = fault is IOException or UnauthorizedAccessException
                ? ScriptLocalization.POPUP_OPENING_FAILED.LOCKED_FILE.Replace("#1", $"\n{SavePaths.Data}\n")
                : ScriptLocalization.POPUP_OPENING_FAILED.DESCRIPTION;
            gameSystemPopups.DiskErrorPopup.Tell(ScriptLocalization.POPUP_OPENING_FAILED.TITLE, description, StartServices);
        },
        () => initializeSubject.OnNext(Unit.Default));
}
