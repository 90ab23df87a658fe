using Sizzlecrest.Engine;
using Sizzlecrest.Tutorial;
using Sizzlecrest.Tutorial.Elements;
using Sizzlecrest.Tutorial.Missions;
using Sizzlecrest.Tutorial.Screen;

namespace Sizzlecrest.Composition;

/// <summary>The guided first session: there until it has been completed.</summary>
internal static class TutorialServices
{
    /// <summary>Off until the script is complete. Whoever wants to see it turns it on in their own worktree.</summary>
    public static bool IsOn => false;

    /// <param name="screen">Lies over popups and below the screen blocker.</param>
    public static void Install(Bindings bind, SceneObject screen)
    {
        // On the screen, from back to front: dimmer, chef, hands, words: bind.ComponentOf<T>(T.Build(), screen)
        bind.ComponentOf<TutorialScreenDimmer>(TutorialScreenDimmer.Build(), screen);
        bind.ComponentOf<TutorialChef>(TutorialChef.Build(), screen);
        bind.ComponentOf<TutorialHands>(TutorialHands.Build(), screen);
        bind.ComponentOf<TutorialPopup>(TutorialPopup.Build(), screen);

        // What the steps do and await: bind.New<T>()
        bind.New<TutorialObjectFinder>();
        bind.New<BlockingCovers>();
        bind.New<FreeInvestmentButton>();

        // The script and who plays it
        bind.New<TutorialProgressManager>();
        bind.New<TutorialMissionGenerator>();
        bind.New<TutorialTimersPauser>();
        bind.New<MenuElements>();
        bind.New<PopupElements>();
        bind.New<GameElements>();
    }
}
