using Sizzlecrest.Commentary;

namespace Sizzlecrest.Composition;

internal static class CommentaryServices
{
    public static void Install(Bindings bind, SceneObject speechRoot)
    {
        bind.ComponentOf<CommentaryPopupView>(CommentaryPopupView.Build(), speechRoot);
        bind.New<CommentaryPopupViewModel>();
        bind.New<IdleDetector>();
        bind.New<CharacterCommentary>();
    }
}
