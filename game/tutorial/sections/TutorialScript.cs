namespace Sizzlecrest.Tutorial.Sections;

/// <summary>The whole first session in the order in which it is played.</summary>
public sealed class TutorialScript
{
    public TutorialScript(TutorialCast cast)
    {
        Missions = StepsOf(
            new TutorialWelcomeSection(cast),
            new TutorialTappingSection(cast),
            new TutorialInvestmentsOnlineSection(cast),
            new TutorialCoinsEarningSection(cast, "FirstTutorialEarning"),
            new TutorialInvestmentOfflineSection(cast),
            new TutorialCoinsEarningSection(cast, "SecondTutorialEarning"),
            new TutorialRaiseCheferySection(cast),
            new TutorialRaiseCheferyRewards(cast));
        Decoration = StepsOf(new TutorialPostMissionSection(cast));
        Cooking = StepsOf(new TutorialWhatsCookingSection(cast));
        Steps = [.. Missions, .. Decoration, .. Cooking];
    }

    /// <summary>Lead through the missions of the first session.</summary>
    public IReadOnlyList<TutorialStep> Missions { get; }

    /// <summary>Follow the missions; behind them the player is free.</summary>
    public IReadOnlyList<TutorialStep> Decoration { get; }

    /// <summary>Wait for the first pots.</summary>
    public IReadOnlyList<TutorialStep> Cooking { get; }

    public List<TutorialStep> Steps { get; }

    private static List<TutorialStep> StepsOf(params TutorialSection[] sections) => [.. sections.SelectMany(section => section.Steps)];
}
