/*
 * Plays money and reward effects over and over, so that they can be watched without playing. The
 * fountain board drives its view model from taps and from a timer. The others hand Rewards a
 * modifier type, a value and a callback; Rewards puts the effects under a restaurant, makes a
 * fresh modifier for each round and passes both to the callback, which picks its effect out of the
 * children and starts it.
 */
using System.Reactive.Linq;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Effects;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Idle.Restaurant;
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
        // Interval waits before its first value, so the first burst without a tap comes after .7
        // seconds.
        Observable.Interval(TimeSpan.FromSeconds(.7), Stage.Current.Scheduler).Subscribe(_ => viewModel.Burst());
        return made;
    }

    [Gallery("Effects/BoilingCoins")]
    private static SceneObject BoilingCoins() => Rewards(ModifierType.BoilingCoins, 12345678, (effects, reward) =>
        effects.GetAllInChildren<AddCoinsBurstEffect>()[0].SpawnCoinsBurst(new(-216, -152), reward, true));

    [Gallery("Effects/Stars")]
    private static SceneObject Stars() => Rewards(ModifierType.StarsReward, 5, (effects, reward) =>
        effects.GetAllInChildren<StarsBurstEffect>()[0].SpawnStar(new(-216, -152), reward, true));

    [Gallery("Effects/CoinsLost")]
    private static SceneObject CoinsLost() => Rewards(ModifierType.BankStatement, .5, (effects, reward) =>
        effects.GetAllInChildren<CoinsLostEffect>()[0].SpawnCoinsRain(new(0, 200), reward), isNegative: true);

    /// <summary>
    /// The callback casts the modifier, so the factory has to answer InvestmentLoss with a
    /// BestInvestmentLossModifier; another type would throw.
    /// </summary>
    [Gallery("Effects/InvestmentLost")]
    private static SceneObject InvestmentLost() => Rewards(ModifierType.InvestmentLoss, 3, (effects, loss) =>
        effects.GetAllInChildren<InvestmentLostEffect>()[0].SpawnEffect((BestInvestmentLossModifier)loss), isNegative: true);

    /// <summary>The same again every few seconds, in a restaurant.</summary>
    private static SceneObject Rewards(ModifierType type, double value, Action<SceneObject, Modifier> play, bool isNegative = false)
    {
        var stage = Stage.Current;
        var restaurant = RestaurantScene.Build(stage, Country.italy);
        var effects = EffectTemplates.RewardEffects();
        // Built apart and hung under the other effects, because InvestmentLost searches their
        // children for it.
        InvestmentLostEffect.Build().SetParent(effects);
        effects.SetParent(restaurant);
        var rewards = new Cast(24_691_356, 0, 9, 9, 9, 9).Get<IModifiersFactory>();
        // StartWith puts a value ahead of the interval and Delay shifts them all, so rounds come
        // at .1, 3.1, 6.1 seconds and so on. The check runs before play, so the first round after
        // the effects are destroyed ends the subscription instead of using them.
        Observable.Interval(TimeSpan.FromSeconds(3), stage.Scheduler).StartWith(0).Delay(TimeSpan.FromSeconds(.1), stage.Scheduler)
            .TakeWhile(_ => !effects.IsDestroyed).Subscribe(_ => play(effects, rewards.CreateModifier(new("", "", "", "", value, 1, type, isNegative))!));
        return restaurant;
    }
}
