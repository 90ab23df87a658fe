using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Collection.Customization.Screen;

/// <summary>Two heads, of which one is chosen.</summary>
public sealed class GenderSwitchView : Component
{
    private const float OtherHead = .55f;

    private ToggleSwitch toggle = null!;
    private (ReactiveButtonView Button, Image Head) woman;
    private (ReactiveButtonView Button, Image Head) man;

    /// <summary>The head that was tapped.</summary>
    public IObservable<Gender> SelectionStream => Observable.Merge(woman.Button.Tap.Select(_ => Gender.Female), man.Button.Tap.Select(_ => Gender.Male));

    public static SceneObject Build(out GenderSwitchView view)
    {
        view = new();
        var knob = Picture("UI/Buttons/gold").Sized(170, 106).At(Align.Left);
        var made = Box(
                Box(knob).Filling(12, 10, 12, 12),
                Row(Head("woman", out view.woman), Head("man", out view.man)).Filling(12, 10, 12, 12))
            .Named("GenderSwitch").Painted("UI/hud_capsule").Sized(372, 126)
            .With<ToggleSwitch>(toggle => toggle.Knob = knob.Require<UiRect>()).With(out view.toggle);
        made.Attach(view);
        return made;
    }

    public void Show(Gender gender)
    {
        toggle.SetOn(gender == Gender.Male);
        woman.Head.Alpha = gender == Gender.Female ? 1 : OtherHead;
        man.Head.Alpha = gender == Gender.Male ? 1 : OtherHead;
    }

    private static SceneObject Head(string name, out (ReactiveButtonView Button, Image Head) made)
    {
        var shape = Box(Picture(out var head, $"Customization/sign_{name}").Sized(92, 92).At(Align.Centre, 0, 2)).Named(name).Sized(174, 104)
            .With<UIButton>().With<Sizzlecrest.Ui.Audio.ButtonSoundsPlayer>().With<ReactiveButtonView>(out var button);
        made = (button, head);
        return shape;
    }
}
