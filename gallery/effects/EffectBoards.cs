using System.Reactive.Linq;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Effects;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Gallery.Effects;

internal static class EffectBoards
{
    /// <summary>Each press of the button is a purchase.</summary>
    [Gallery("Effects/Fountain")]
    private static SceneObject BuyingFountain()
    {
        var viewModel = new SpriteFountainViewModel();
        var made = Button(out var button, Look.Buy, "BUY").Holding(Fountain(out var fountain, "UI/Icons/coin").At(Align.Centre)).At(Align.Centre);
        fountain.SetViewModel(viewModel);
        button.Tap.Subscribe(_ => viewModel.Burst());
        Observable.Interval(TimeSpan.FromSeconds(.7), Stage.Current.Scheduler).Subscribe(_ => viewModel.Burst());
        return made;
    }
}
