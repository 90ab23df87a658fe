namespace Sizzlecrest.Core.Common;

public interface IState
{
    void OnEnter();

    void OnUpdate();

    void OnExit();
}

/// <summary>A state that acts on the object that owns the state machine.</summary>
public class BaseState<TParent>(TParent parent) : IState
{
    protected readonly TParent parent = parent;

    public virtual void OnEnter() { }

    public virtual void OnUpdate() { }

    public virtual void OnExit() { }
}

/// <summary>A minimal state machine; its owner updates it once a frame.</summary>
public sealed class StateManager
{
    private IState? currentState;

    /// <summary>Setting leaves the old state and enters the new one, also when both are the same.</summary>
    public IState? CurrentState
    {
        get => currentState;
        set
        {
            currentState?.OnExit();
            currentState = value;
            value?.OnEnter();
        }
    }

    public void UpdateStateManager() => currentState?.OnUpdate();
}
