using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Progress.Tracking;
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
    private readonly IAchievementPrizes prizes;
    private readonly IResourcesLoader resourcesLoader;

    public AchievementCellViewModel(
        int elementId, Achievement model, IAchievementPrizes prizes, IResourcesLoader resourcesLoader, FocusingCenter focusingCenter, IAudioManager audioManager)
        : base(elementId, focusingCenter, audioManager)
    {
        (this.model, this.prizes, this.resourcesLoader) = (model, prizes, resourcesLoader);
        model.WantsFocusStream.Subscribe(_ => OnCellFocusFromOutside()).AddToDisposeBag(disposeBag);
        new OnActionSfxCreator(audioManager, Claimed).SetActivationStream(model.ClaimStream.Select(_ => Unit.Default)).AddToDisposeBag(disposeBag);
    }

    public IObservable<Unit> UpdateStream => model.OnProgressStream;

    public AchievementState State => model.State;

    public bool CanBeClaimed => model.CanBeClaimed;

    public int CurrentLevel => model.CurrentLevel;

    public int MaxLevel => model.MaxLevel;

    /// <summary>Towards the next level: so many, or percent of what would take too long to read. What was reached stays reached, whatever there is now.</summary>
    public double Progress => Math.Floor((CanBeClaimed ? Target : Math.Min(model.CurrentValue / model.ValueOfOne, Target)) * (IsCounted ? 1 : 100 / Target));

    public string ProgressString => IsCounted ? $"{Progress}/{Target}" : $"{Progress}%";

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

    /// <summary>What claiming it brings, if there is something; otherwise a padlock until the first level is claimed.</summary>
    public Picture? Icon => resourcesLoader.LoadSprite((State, Prize) switch
    {
        (_, { } prize) => $"{Locks}won_{prize}",
        (AchievementState.Virgin, _) => Locks + "locked",
        (AchievementState.VirginSecret, _) => Locks + "secret",
        (AchievementState.VirginAchieved, _) => Locks + "locked_colored",
        _ => model.IconName,
    });

    /// <summary>Only what comes with a medal is collected.</summary>
    public string ClaimText => Prize is null ? ScriptLocalization.ACHIEVEMENTS_CELL.HANG_UP : ScriptLocalization.GENERAL.CLAIM;

    /// <summary>As the goal names it.</summary>
    private double Target => model.CurrentTarget / model.ValueOfOne;

    private bool IsCounted => Target < 1000;

    private string? Prize => !CanBeClaimed ? null : prizes.PrizeOf(model.Identifiers.ElementAt(model.CurrentLevel)) switch
    {
        null => null,
        CkgType.Hat => "hat",
        CkgType.Knife => "knife",
        CkgType.Glove => "glove",
        CkgType.Pet => "pet",
        _ => "recipe",
    };

    private string Goal => model.IsSecret && State != AchievementState.Done ? model.SecretDescription : model.UnlockDescription;

    public void Claim() => model.Claim();
}
