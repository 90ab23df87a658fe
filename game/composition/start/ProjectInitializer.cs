using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Sizzlecrest.Core.Analytics;
using Sizzlecrest.Core.Cloud;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Ui.Audio;

namespace Sizzlecrest.Composition;

/// <summary>Starts the services that live as long as the application.</summary>
public sealed class ProjectInitializer
{
    private readonly ReplaySubject<Unit> initializeSubject = new(1);

    public ProjectInitializer(
        IAudioManager audioManager, AudioSettingsMediator audioSettingsMediator, CloudServicesImpl cloudServices, SocialSdkImpl socialSdkImpl)
    {
        audioManager.Initialize();
        audioSettingsMediator.Initialize();
        ErrorReporting.Initialize();
        AnalyticsEventReportingSystem.Initialize();
        cloudServices.Initialize().Merge(socialSdkImpl.Initialize()).Subscribe(
            _ => { },
            fault =>
            {
                Log.Error("Project failed to initialize.");
                Log.Error(fault);
            },
            () => initializeSubject.OnNext(Unit.Default));
    }

    /// <summary>Emits once all services are ready; repeated to later subscribers.</summary>
    public IObservable<Unit> InitializeStream => initializeSubject.AsObservable();
}
