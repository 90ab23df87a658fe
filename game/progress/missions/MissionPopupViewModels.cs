using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Progress.Missions;

/// <summary>Says what to do, how much of it is done, and what it pays.</summary>
public sealed class MissionPopupViewModel : BasePopupWithDisablingLayerViewModel
{
    private readonly IMissionsManager missionsManager;
    private readonly IResourcesLoader resourcesLoader;

    public MissionPopupViewModel(IMissionsManager missionsManager, IResourcesLoader resourcesLoader, IAudioManager audioManager)
        : base(audioManager)
    {
        (this.missionsManager, this.resourcesLoader) = (missionsManager, resourcesLoader);
        // What it says is over: the capsule has better news.
        missionsManager.MissionProgressChangeStream.Where(progress => progress >= 1).Subscribe(_ => HidePopup()).AddToDisposeBag(disposeBag);
    }

    public IObservable<double> MissionProgressChangeStream => missionsManager.MissionProgressChangeStream;

    public string Description => Mission.GetDescription();

    public Picture? Icon => resourcesLoader.LoadSprite(Mission.ScenePath);

    public string Reward => $"{missionsManager.CurrentReward.InlineIconTag} {MissionTexts.Reward(missionsManager.CurrentReward)}";

    public string Tip => MissionTexts.Tip(missionsManager.CurrentReward);

    public float Progress => (float)Math.Min(1, Mission.Share);

    public string ProgressText => $"{Mission.AmountReached} / {Mission.Amount(Mission.Goal)}";

    private Mission Mission => missionsManager.CurrentMission;

    public ReactiveButtonViewModel CreateOkayButtonViewModel() => ButtonThat(HidePopup);

    /// <summary>Nobody is told to do what is done.</summary>
    public override void OpenPopup()
    {
        if (!missionsManager.IsMissionCompleted)
            base.OpenPopup();
    }
}

/// <summary>Hands out the reward of a finished mission.</summary>
public sealed class MissionCompletedPopupViewModel(IMissionsManager missionsManager, IResourcesLoader resourcesLoader, IAudioManager audioManager)
    : InfoPopupViewModel(audioManager)
{
    public string Description => missionsManager.CurrentMission.GetDescription();

    public Picture? RewardIcon => resourcesLoader.LoadSprite(missionsManager.CurrentReward.IconPath);

    public string Reward => MissionTexts.Reward(missionsManager.CurrentReward);

    public string Tip => MissionTexts.Tip(missionsManager.CurrentReward);

    public string CollectText =>
        $"{ScriptLocalization.GENERAL.COLLECT.ToUpperInvariant()} {InlineButtonRewardDescription.GetInlineTagForModifier(missionsManager.CurrentReward.ModifierType, missionsManager.CurrentReward.ValueWithBonus)}";

    /// <summary>An unfinished mission pays nothing.</summary>
    public override void OpenPopup()
    {
        if (!missionsManager.IsMissionCompleted)
            return;
        missionsManager.CurrentReward.Appraise();
        base.OpenPopup();
    }

    protected override void OnButtonTap()
    {
        if (!IsActive || IsOpening)
            return;
        base.OnButtonTap();
        missionsManager.CollectReward();
    }
}

internal static class MissionTexts
{
    public static string Reward(Modifier reward) => $"{ScriptLocalization.GENERAL.REWARD}: {reward.NameWithValues}";

    public static string Tip(Modifier reward) => ModifierTips.GetInlineTagForModifier(reward.ModifierType);
}
