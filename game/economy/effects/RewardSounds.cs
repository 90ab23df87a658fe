using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Ui.Audio;

namespace Sizzlecrest.Economy.Effects;

/// <summary>What is heard when a reward is paid; silence for boosts, which are seen to begin.</summary>
public sealed class RewardSounds(IAudioManager audioManager)
{
    /// <summary>Seconds of income that lie under a cloche with a heap.</summary>
    private const double Heap = 150;

    private (string Path, long Frame) latest;

    public void Play(Modifier reward, InGameEvent inGameEvent)
    {
        switch (reward.ModifierType)
        {
            case ModifierType.BoilingCoins when inGameEvent == InGameEvent.ServingPlatter && reward.Value < Heap:
                Play("Audio/SFXMedium/platter_coins_small");
                break;
            case ModifierType.BoilingCoins or ModifierType.ChangeCoins:
                PlayCoins();
                break;
            case ModifierType.StarsReward:
                Play("Audio/SFXMedium/platter_stars");
                break;
            default:
                break;
        }
    }

    public void PlayCoins() => Play("Audio/SFXMedium/platter_coins_big");

    /// <summary>Of several heaps that are paid together, one is heard.</summary>
    private void Play(string path)
    {
        var now = (path, Stage.Current.Time.Frame);
        if (now == latest)
            return;
        latest = now;
        audioManager.SfxPlayingObserver.OnNext(new Sound(path));
    }
}
