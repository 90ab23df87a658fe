using Sizzlecrest.Tutorial.Screen;
using static Sizzlecrest.Localization.ScriptLocalization.TUTORIAL_SECTION_FIRST_COOKING;

namespace Sizzlecrest.Tutorial.Sections;

/// <summary>The player is free, until the curtain falls for the first time: Zori'z Ozuvodu needs a word.</summary>
public sealed class TutorialWhatsCookingSection(TutorialCast cast) : TutorialSection(cast, "FirstCooking")
{
    public override IEnumerable<TutorialStep> Steps =>
    [
        Step("WaitForWhatsCooking") with { Conditions = [Cast.Pots.Begin()] },
        Step("ShowHowToCook") with
        {
            ResumesOneEarlier = true,
            Requirements = [Cast.Pots.AreShown(), Cast.Pots.HoldEvents()],
            Extras =
            [
                Dimmer.DimAround("WhatsCooking", "Pots"),
                Chef.Welcome(),
                Say(TutorialPopupPlacement.Top, SHOW_HOW_TO_COOK_CONTENT),
                Cast.Hands.SwipeOverPots(),
            ],
            // Steam rises over the pots, which must not shine through it, also while the chef is still on his way.
            Conditions = [Cast.Pots.OneIsChosen(), Dimmer.Lighten()],
        },
        Step("WaitForCookingOver") with { Requirements = [Cast.Pots.HoldEvents()], Conditions = [Cast.Pots.AreOver()] },
    ];
}
