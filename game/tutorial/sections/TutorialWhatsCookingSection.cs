using Sizzlecrest.Tutorial.Screen;
using static Sizzlecrest.Localization.ScriptLocalization.TUTORIAL_SECTION_FIRST_COOKING;

namespace Sizzlecrest.Tutorial.Sections;

/// <summary>The player is free, until the curtain falls for the first time: Zori'z Ozuvodu needs a word.</summary>
public sealed class TutorialWhatsCookingSection(TutorialCast cast) : TutorialSection(cast, "FirstCooking")
{
    public override IEnumerable<TutorialStep> Steps =>
    [
        Step("WaitForWhatsCooking") with { Conditions = [Game.PotsBegin()] },
        Step("ShowHowToCook") with
        {
            ResumesOneEarlier = true,
            Requirements = [Game.PotsAreShown(), Game.HoldTimers()],
            Extras =
            [
                Dimmer.DimAround("WhatsCooking", "Pots"),
                Chef.Welcome(),
                Say(TutorialPopupPlacement.Top, SHOW_HOW_TO_COOK_CONTENT),
                Cast.Hands.SwipeOverPots(),
            ],
            Conditions = [Game.PotIsChosen()],
        },
        Step("WaitForCookingOver") with { Requirements = [Game.HoldTimers()], Conditions = [Game.PotsAreOver()] },
    ];
}
