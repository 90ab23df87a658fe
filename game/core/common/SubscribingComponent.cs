namespace Sizzlecrest.Core.Common;

/// <summary>A component that follows streams until it is destroyed.</summary>
public abstract class SubscribingComponent : Component
{
    protected readonly DisposeBag disposeBag = new();

    protected override void OnDestroy()
    {
        base.OnDestroy();
        disposeBag.ClearDisposables();
    }
}
