namespace Sizzlecrest.Core.Application;

/// <summary>Turns focus, minimising and the end of the application into two streams, each change once.</summary>
public sealed class ApplicationEventsManager : Component, IApplicationEventsManager
{
    private readonly Subject<bool> applicationFocusSubject = new();
    private readonly Subject<Unit> applicationQuitSubject = new();
    private bool gameActive;

    public IObservable<bool> ApplicationFocusStream => applicationFocusSubject.AsObservable();

    public IObservable<Unit> ApplicationQuitStream => applicationQuitSubject.AsObservable();

    protected override void OnCreate()
    {
        base.OnCreate();
        // After a flight the player may be elsewhere.
        gameActive = Stage.HasFocus;
    }

    protected override void OnApplication(ApplicationEvent happened)
    {
        base.OnApplication(happened);
        if (happened == ApplicationEvent.Quitting)
            applicationQuitSubject.OnNext(Unit.Default);
        // A window can be brought back behind or beside another one.
        else
            SetActive(Stage.HasFocus && happened != ApplicationEvent.Minimised);
    }

    private void SetActive(bool isActive)
    {
        if (gameActive == isActive)
            return;
        gameActive = isActive;
        applicationFocusSubject.OnNext(isActive);
    }
}
