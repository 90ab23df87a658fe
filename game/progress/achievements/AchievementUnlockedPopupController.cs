using System.Collections;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Restaurant;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Progress.Achievements;

/// <summary>Serves what was achieved, one after another, when nothing else has the player's eyes.</summary>
public sealed class AchievementUnlockedPopupController : SubscribingComponent
{
    private const string ShowPopup = "ShowPopup", ShowMedal = "ShowMedal";
    private const float SecondsToRead = 1.5f;

    /// <summary>Fingers go on for a moment, also where the pan comes to lie: they chop.</summary>
    private const float SecondsToNotice = .5f;

    private const float SecondsToFade = .15f;

    /// <summary>The medal rings in the pan like a lid that comes down, a quarter of a second later.</summary>
    private const string MedalSound = "Audio/SFXMedium/platter_down";
    private const float SecondsToMedal = .38f;

    /// <summary>The pan lies on the floor, where it hides least. Before an open card it would hide what can be bought there, so only the medal comes.</summary>
    private const float Size = .72f, Floor = 216;

    /// <summary>As far as it can go to the side, away from a cloche.</summary>
    private const float Aside = 204;

    private const string Clips = """
        { "clips": { "ShowPopup": { "time": 4.2, "keys": {
            "Pan": { "x": [[0, -1320], [0.34, 30, "out"], [0.5, -8], [0.62, 0], [3.75, 0], [3.9, 24], [4.2, -1320, "in"]],
                     "turn": [[0, -3], [0.34, 1.2, "out"], [0.5, -0.5], [0.62, 0]] },
            "Pan/Medal": { "y": [[0.3, -420], [0.62, 0, "in"], [0.72, -34, "out"], [0.84, 0, "in"]], "alpha": [[0.28, 0], [0.34, 1]],
                           "sx": [[0.6, 1], [0.66, 1.12], [0.78, 1]], "sy": [[0.6, 1], [0.66, 0.86], [0.78, 1]], "turn": [[0.3, -50], [0.62, 0]] },
            "Pan/Texts": { "alpha": [[0.5, 0], [0.75, 1]], "x": [[0.5, -40], [0.8, 0, "out"]] } } },
            "ShowMedal": { "time": 1.7, "keys": {
            "Tab/Medal": { "y": [[0, 560], [0.38, 0, "in"], [0.5, 44, "out"], [0.62, 0, "in"]], "alpha": [[0, 0], [0.06, 1], [1.5, 1], [1.7, 0]],
                           "sx": [[0.36, 1], [0.42, 1.16], [0.54, 1], [1.45, 1], [1.7, 0.4, "in"]], "sy": [[0.36, 1], [0.42, 0.82], [0.54, 1], [1.45, 1], [1.7, 0.4, "in"]],
                           "turn": [[0, -50], [0.38, 0]] } } } },
          "layers": [{ "states": { "ShowPopup": {}, "ShowMedal": {} } }] }
        """;

    private readonly Queue<AchievementUnlockData> achievementsToShow = new();
    private IAchievementsDataSource achievements = null!;
    private IServingPlatterManager platters = null!;
    private IAudioManager audioManager = null!;
    private Group group = null!;
    private Button button = null!;
    private UiRect pan = null!;
    private Label achievementNameText = null!;
    private Image[] icons = [];
    private SceneObject medalOnTab = null!;
    private AchievementUnlockData? shown;
    private float aside;
    private bool hasToWait;
    private bool hasCard;
    private double readAt;
    private double answersAt;

    /// <summary>The picture on the tab of the achievements' card, with its count.</summary>
    private SceneObject Tab => field ??= Owner.GetInParents<Canvas>()!.Owner.GetInChildren<ClaimableAchievementsBadge>(alsoInactive: true)!.Owner.Parent!;

    /// <summary>A breakfast is served left and right, and opens by itself.</summary>
    private float SideOfCloche => platters.VipBreakfastInProgress ? 0 : Math.Sign(platters.CurrentPlatterPosition.X);

    public static SceneObject Build()
    {
        var texts = Column(
                OneLine(out _, Theme.OnColor(48, "#7E4226") with { Color = Color.Parse("#FFE9C4") }, ScriptLocalization.ACHIEVEMENTS_POPUP.ACHIEVEMENT_UNLOCKED).Aligned(Align.Left),
                OneLine(out var name, Theme.OnColor(84, "#6B3420")).Aligned(Align.Left).High(96))
            .Named("Texts").Spaced(2).Stretching().With<Group>().Sized(690, 164).At(Align.UpperLeft, 372, -72);
        var pan = Picture("UI/achievement_pan").Named("Pan").Holding(texts, Medal(out var icon).At(Align.UpperLeft, 39, -38)).With<Button>().At(Align.Bottom);
        var tab = Box(Medal(out var iconOnTab).At(Align.Centre)).Named("Tab").Hidden();
        pan.LocalScale = tab.LocalScale = new(Size);
        return Box(pan, tab).Named("AchievementUnlockedPopup").Filling().Hidden()
            .With<ObjectFigure>(figure => figure.Use(Clips)).With<Animator>()
            .With<Group>()
            .With<AchievementUnlockedPopupController>(popup =>
                {
                    (popup.achievementNameText, popup.icons, popup.medalOnTab) = (name, [icon, iconOnTab], tab);
                    (popup.pan, popup.button, popup.group) = (pan.Require<UiRect>(), pan.Require<Button>(), popup.Owner.Require<Group>());
                });
    }

    public void ConstructWithInjection(
        IAchievementsDataSource achievements,
        IPopupsManager popupsManager,
        IServingPlatterManager platters,
        IChef chef,
        IGameLoading gameLoading,
        ITutorialProgress tutorialProgress,
        IAudioManager audioManager,
        Occupancy restaurant)
    {
        (this.achievements, this.platters, this.audioManager) = (achievements, platters, audioManager);
        achievements.AchievementUnlockedStream.Subscribe(unlocked =>
        {
            achievementsToShow.Enqueue(unlocked);
            ShowNext();
        }).AddToDisposeBag(disposeBag);
        // With a card open, the medal still finds its tab.
        restaurant.WatchAside(Occupant.AboveCards).Subscribe(isTaken =>
        {
            hasToWait = isTaken;
            if (isTaken)
                KeepUnread();
            ShowNext();
        }).AddToDisposeBag(disposeBag);
        restaurant.Watch(Occupant.Card).Subscribe(isOpen =>
        {
            hasCard = isOpen;
            if (isOpen && !hasToWait)
                KeepUnread();
        }).AddToDisposeBag(disposeBag);
        gameLoading.DataLoadingFinishedStream.Take(1).Where(_ => !tutorialProgress.IsTutorialInFreeMode).Subscribe(_ => RememberUnseen()).AddToDisposeBag(disposeBag);
        chef.ChopStream.Subscribe(_ => answersAt = Stage.Time.Now + SecondsToNotice).AddToDisposeBag(disposeBag);
        button.Clicks.Where(_ => tutorialProgress.AreMissionsOver && shown is not null).Subscribe(_ =>
        {
            var identifier = shown!.Identifier;
            popupsManager.CloseAllActivePopups(() => achievements.FocusOnAchievement(identifier));
            Close();
            ShowNext();
        }).AddToDisposeBag(disposeBag);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        StartRoutine(Serve());
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        aside += (SideOfCloche - aside) * Math.Min(1, 10 * Stage.Time.Delta);
        pan.AnchoredPosition = new(-aside * Aside, Floor);
        if (medalOnTab.ActiveSelf)
            medalOnTab.Position = Tab.Position;
        var isInTheWay = hasToWait || (hasCard && pan.Owner.ActiveSelf);
        button.IsEnabled = Stage.Time.Now >= answersAt && !isInTheWay;
        if (!isInTheWay)
            return;
        group.Alpha -= Stage.Time.Delta / SecondsToFade;
        if (group.Alpha > 0)
            return;
        Close();
        ShowNext();
    }

    private static SceneObject Medal(out Image icon)
    {
        var medal = Picture("UI/medal_gold").Named("Medal").Sized(226, 232).Holding(Picture(out icon, "UI/Icons/tab_achievements").Sized(136, 136).At(Align.Centre, 0, 2)).With<Group>();
        icon.KeepsAspect = true;
        return medal;
    }

    /// <summary>One deed may be worth an achievement and a popup. Nobody has read the first by then.</summary>
    private void KeepUnread()
    {
        if (shown is null || Stage.Time.Now >= readAt)
            return;
        achievementsToShow.Enqueue(shown);
        // A popup of the stack is told of twice, as a card first.
        readAt = 0;
    }

    /// <summary>The first session shows none before its end, and may have been left meanwhile.</summary>
    private void RememberUnseen()
    {
        foreach (var achievement in achievements.Claimable.Except(achievementsToShow.Select(waiting => waiting.Achievement)).ToList())
            achievementsToShow.Enqueue(new(achievement, achievement.CurrentLevel, achievement.Identifiers.ElementAt(achievement.CurrentLevel)));
    }

    private void ShowNext()
    {
        if (shown is not null || hasToWait)
            return;
        // Whoever has claimed it meanwhile knows.
        while (achievementsToShow.TryDequeue(out shown) && shown.Achievement.CurrentLevel > shown.Level) { }
        if (shown is null)
            return;
        achievementNameText.Text = shown.Achievement.NameForLevel(shown.Level);
        foreach (var icon in icons)
            icon.Picture = Stage.Assets.Picture(shown.Achievement.IconName);
        medalOnTab.SetActive(hasCard);
        pan.Owner.SetActive(!hasCard);
        aside = SideOfCloche;
        group.Alpha = 1;
        (readAt, answersAt) = (Stage.Time.Now + SecondsToRead, Stage.Time.Now + SecondsToNotice);
        Owner.SetActive(true);
    }

    private IEnumerator Serve()
    {
        var animator = Owner.Require<Animator>();
        var clip = hasCard ? ShowMedal : ShowPopup;
        animator.Play(clip);
        yield return Wait.Seconds(SecondsToMedal);
        audioManager.SfxPlayingObserver.OnNext(new Sound(MedalSound));
        yield return Wait.Seconds((float)animator.LengthOf(clip) - SecondsToMedal);
        Close();
        ShowNext();
    }

    private void Close()
    {
        shown = null;
        Owner.SetActive(false);
    }
}
