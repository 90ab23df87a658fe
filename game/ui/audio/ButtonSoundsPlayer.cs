using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine.Ui;

namespace Sizzlecrest.Ui.Audio;

/// <summary>Lets the button on its object click.</summary>
public sealed class ButtonSoundsPlayer : SubscribingComponent
{
    private const string Click = "Audio/SFXSmall/button_click";
    private IAudioManager? audioManager;

    public void ConstructWithInjection(IAudioManager audioManager) => this.audioManager = audioManager;

    protected override void OnCreate()
    {
        base.OnCreate();
        if (audioManager is not null)
            new OnActionSfxCreator(audioManager, Click).SetActivationStream(Owner.Require<Button>().Clicks).AddToDisposeBag(disposeBag);
    }
}
