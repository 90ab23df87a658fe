using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Economy.Popups;

/// <summary>Asks whether a boost of the chops should begin now, about one after the other. Declining gives it up.</summary>
public sealed class CoffeeTimePopupViewModel(IPopupsManager popupsManager, IAudioManager audioManager) : TwoOptionsPopupViewModel(audioManager)
{
    private readonly Queue<(int CutValueMultiplier, Action Start)> boosts = [];

    public int CutValueMultiplier => boosts.TryPeek(out var boost) ? boost.CutValueMultiplier : 1;

    public void OpenPopup(int cutValueMultiplier, Action onAcceptAction)
    {
        boosts.Enqueue((cutValueMultiplier, onAcceptAction));
        OpenPopup();
    }

    protected override void OnAccept()
    {
        if (boosts.TryDequeue(out var boost))
            boost.Start();
        popupsManager.CloseAllActivePopups(AskAboutNext);
    }

    protected override void OnDecline()
    {
        base.OnDecline();
        boosts.TryDequeue(out _);
        AskAboutNext();
    }

    private void AskAboutNext()
    {
        if (boosts.Count > 0)
            OpenPopup();
    }
}
