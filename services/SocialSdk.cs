namespace Sizzlecrest.Services;

/// <summary>The kit of a social network, which counts where players come from.</summary>
public interface ISocialSdk
{
    bool IsInitialized { get; }

    /// <param name="onAnswer">Is called once, whether or not it worked.</param>
    void Initialize(Action onAnswer);

    /// <summary>Says that the game was opened.</summary>
    void ActivateApp();
}

/// <summary>Plays a network that is always there and counts nobody.</summary>
public sealed class PretendSocialSdk : ISocialSdk
{
    public bool IsInitialized { get; private set; }

    public void Initialize(Action onAnswer)
    {
        IsInitialized = true;
        onAnswer();
    }

    public void ActivateApp() { }
}
