using Sizzlecrest.Tutorial;
using Sizzlecrest.Tutorial.Elements;
using Sizzlecrest.Tutorial.Missions;
using Sizzlecrest.Tutorial.Screen;
using Sizzlecrest.Tutorial.Sections;

namespace Sizzlecrest.Composition;

/// <summary>The guided first session: there until it has been completed.</summary>
internal static class TutorialServices
{
    /// <param name="screen">Lies over popups and below the screen blocker.</param>
    public static void Install(Bindings bind, SceneObject screen)
    {
        bind.ComponentOf<Intermission>(Intermission.Build(), screen);

        // What guides the player, from back to front
        bind.New<TutorialObjectFinder>();
        bind.ComponentOf<TutorialScreenDimmer>(TutorialScreenDimmer.Build(), screen);
        bind.ComponentOf<TutorialChef>(TutorialChef.Build(), screen);
        bind.ComponentOf<TutorialHands>(TutorialHands.Build(), screen);
        bind.ComponentOf<TutorialPopup>(TutorialPopup.Build(), screen);
        bind.New<BlockingCovers>();
        bind.New<FreeInvestmentButton>();

        // What the steps do with the game, and await from it
        bind.New<MenuElements>();
        bind.New<PopupElements>();
        bind.New<GameElements>();
        bind.New<DecorationElements>();
        bind.New<PotElements>();

        // The script, and who plays it
        bind.New<TutorialProgressManager>();
        bind.New<TutorialMissionGenerator>();
        bind.OnDemand<TutorialCast>();
        bind.New<TutorialRunner>();
    }
}
