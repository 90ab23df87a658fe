/*
 * Checks that a burst asked for while the fountain is hidden is dropped, not saved up until it is
 * shown. The second burst proves that the same fountain does give its 14 particles when it is
 * visible.
 */
using Sizzlecrest.Engine.Effects;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Effects;

namespace Sizzlecrest.Tests.Ui.Effects;

public sealed class SpriteFountainTests : StageTest
{
    [Fact]
    public void What_is_bought_behind_a_closed_card_leaves_no_coins_there()
    {
        var (made, burst) = (GameShapes.Fountain(out var fountain, "UI/Icons/coin"), new SpriteFountainViewModel());
        stage.Scenes.Lasting.Add(made);
        fountain.SetViewModel(burst);
        made.SetActive(false);
        burst.Burst();
        made.SetActive(true);
        Assert.Equal(0, made.Require<Particles>().Count);
        burst.Burst();
        Assert.Equal(14, made.Require<Particles>().Count);
    }
}
