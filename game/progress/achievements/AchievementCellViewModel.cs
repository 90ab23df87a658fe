using System.Reactive;
using System.Reactive.Linq;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Localization;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Sections;

namespace Sizzlecrest.Progress.Achievements;

/// <summary>What the menu says of an achievement.</summary>
public sealed class AchievementCellViewModel : SectionElementViewModel
{
    private const string Locks = "Menu/Achievements/Icons/menu_achievements_icon_";
    private const string Claimed = "Audio/SFXMedium/mission_completed";

    private readonly Achievement model;
    private readonly IResourcesLoader resourcesLoader;

    public AchievementCellViewModel(int elementId, Achievement model, IResourcesLoader resourcesLoader, FocusingCenter focusingCenter, IAudioManager audioManager)
        : base(elementId, focusingCenter, audioManager)
    {
        (this.model, this.resourcesLoader) = (model, resourcesLoader);
        model.WantsFocusStream.Subscribe(_ => OnCellFocusFromOutside()).AddToDisposeBag(disposeBag);
        new OnActionSfxCreator(audioManager, Claimed).SetActivationStream(model.ClaimStream.Select(_ => Unit.Default)).AddToDisposeBag(disposeBag);
    }

    public IObservable<Unit> UpdateStream => model.OnProgressStream;

    public AchievementState State => model.State;

    public bool CanBeClaimed => model.CanBeClaimed;

    public int CurrentLevel => model.CurrentLevel;

    public string ProgressString => $"{model.CurrentLevel}/{model.MaxLevel}";

    public bool IsProgressShown => model.CurrentLevel > 0 && model.CurrentLevel < model.MaxLevel;

    public string Title => State switch
    {
        AchievementState.Virgin => ScriptLocalization.ACHIEVEMENTS_CELL.UNLOCKS_AT,
        AchievementState.VirginSecret => ScriptLocalization.ACHIEVEMENTS_CELL.TIP,
        AchievementState.VirginAchieved => ScriptLocalization.ACHIEVEMENTS_CELL.ACHIEVED,
        _ => model.Name,
    };

    public string Description => State switch
    {
        AchievementState.VirginAchieved => model.Name,
        AchievementState.InProgress or AchievementState.InProgressAchieved => $"{ScriptLocalization.ACHIEVEMENTS_CELL.NEXT} {Goal}",
        AchievementState.Done => $"{ScriptLocalization.ACHIEVEMENTS_CELL.ACHIEVED} {Goal}",
        _ => Goal,
    };

    /// <summary>A padlock until the first level is claimed.</summary>
    public Picture? Icon => resourcesLoader.LoadSprite(State switch
    {
        AchievementState.Virgin => Locks + "locked",
        AchievementState.VirginSecret => Locks + "secret",
        AchievementState.VirginAchieved => Locks + "locked_colored",
        _ => model.IconName,
    });

    private string Goal => model.IsSecret && State != AchievementState.Done ? model.SecretDescription : model.UnlockDescription;

    public void Claim() => model.Claim();
}
