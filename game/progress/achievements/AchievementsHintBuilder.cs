using static Sizzlecrest.Progress.Tracking.InternalEventType;

namespace Sizzlecrest.Progress.Achievements;

/// <summary>Says in a few words how an achievement is earned, for what comes with it.</summary>
public interface IAchievementsHintBuilder
{
    string GetHintBasedOnAchievementID(int achievementID);
}

public sealed class AchievementsHintBuilder(AchievementManager achievementManager, IScriptLocalization scriptLocalization) : IAchievementsHintBuilder
{
    public string GetHintBasedOnAchievementID(int achievementID)
    {
        var achievement = achievementManager.Find(achievementID);
        var term = achievement?.SupportedEvents switch
        {
            [Restoration] => "RESTORING",
            [RestorationPetUnlock] => "OWNING_PETS",
            [InvestmentPurchase] => "INVESTING_ONLINE",
            [InvestmentOfflineLevelUpgrade] => "INVESTING_OFFLINE",
            [CookiesOfFortunePlay] => "PLAYING_COF",
            [CheferyLevelUpgrade] => "CHEFERY",
            [RegionChange, InvestmentPurchase] => "GROW_NO_INVESTING",
            [TapFastEnd] => "CHOPPING_FAST",
            [CheferyLevelUpgrade, Tap] => "CHEFERY_NO_CHOP",
            [CheferyLevelUpgrade, RegionChange, WillTravelToAnotherCountry] => "STARTING_DECOR",
            [MissionCompleted] => "MISSIONS",
            [Tap] => "CHOPPING",
            [ClocheOpen] => "CLOCHES",
            [DidTravelToAnotherCountry] => "TRAVELING",
            [CookiesOfFortuneRoachKill] => "COCKROACHES",
            [PuzzleUnlock] => "PET_PUZZLE",
            [Update] => "ONE_IN_A_MILLION",
            _ => null,
        };
        if (term is null)
            return ScriptLocalization.GENERAL_HINT.SECRET;
        var hint = scriptLocalization.Get("GENERAL/HINT/" + term);
        return achievement!.Country == Country.none
            ? hint
            : $"{hint} {ScriptLocalization.GENERAL.IN.Replace("#1", scriptLocalization.GetCountryInSentence(achievement.Country))}";
    }
}
