using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Gallery.Widgets;

/// <summary>Widgets in one of their states, as several boards show them.</summary>
internal static class Samples
{
    public static SceneObject Switch(bool isOn)
    {
        var made = Toggle(out _, out var toggle);
        toggle.SetOn(isOn);
        return made;
    }

    public static SceneObject Bar(float progress)
    {
        var made = LoadingBar(out CellLoadingElementView view).Wide(600);
        var model = new CellLoadingElementViewModel(1, .04f);
        view.SetViewModel(model);
        model.SetProgress(progress);
        return made;
    }

    /// <summary>Looks as if a finger were on it.</summary>
    public static SceneObject Held(SceneObject button)
    {
        var animator = button.Require<ButtonAnimator>();
        animator.Remove();
        button.Attach(new HeldAnimator { ButtonContentContainer = animator.ButtonContentContainer });
        return button;
    }

    private sealed class HeldAnimator : ButtonAnimator
    {
        protected override void SetNormalButton() => SetPressedButton();
    }
}
