namespace Sizzlecrest.Ui.Audio;

/// <summary>Lets each tap on the button be heard, whatever it brings about.</summary>
public sealed class ButtonSoundsPlayer : SubscribingComponent
{
    private IAudioManager? audioManager;

    public string Sound { get; set; } = "Audio/SFXSmall/button_click";

    public void ConstructWithInjection(IAudioManager audioManager) => this.audioManager = audioManager;

    protected override void OnCreate()
    {
        base.OnCreate();
        if (audioManager is not null)
            new OnActionSfxCreator(audioManager, Sound).SetActivationStream(Owner.Require<Button>().Clicks).AddToDisposeBag(disposeBag);
    }
}
