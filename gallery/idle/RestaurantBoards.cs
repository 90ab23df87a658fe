/*
 * Shows the restaurant with a chef who chops without any tapping. Each board picks a country and a
 * number of chops per second; Show builds the scene, adds the chef and puts a Busy on him. Busy
 * then either runs the endless Chop routine or, at zero, leaves the chef idle, while OnFrame keeps
 * feeding the rate to the animator.
 */
using System.Collections;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Idle.Restaurant;

namespace Sizzlecrest.Gallery.Idle;

/// <summary>The chef at work, without a game behind him.</summary>
internal static class RestaurantBoards
{
    [Gallery("Restaurants/Italy")]
    private static SceneObject Italy(Stage stage) => Show(stage, Country.italy, 2);

    [Gallery("Restaurants/USA")]
    private static SceneObject Usa(Stage stage) => Show(stage, Country.usa, 2);

    [Gallery("Restaurants/China")]
    private static SceneObject China(Stage stage) => Show(stage, Country.china, 2);

    [Gallery("Restaurants/Italy", "fast")]
    private static SceneObject Fast(Stage stage) => Show(stage, Country.italy, 14);

    [Gallery("Restaurants/Italy", "idle")]
    private static SceneObject Idle(Stage stage) => Show(stage, Country.italy, 0);

    private static SceneObject Show(Stage stage, Country country, int chopsPerSecond)
    {
        var root = RestaurantScene.Build(stage, country);
        ChoppingTemplates.AddChef(root.Require<RestaurantScene>()).Owner.Add<Busy>(busy => busy.ChopsPerSecond = chopsPerSecond);
        return root;
    }

    /// <summary>Chops by itself.</summary>
    private sealed class Busy : Component
    {
        private CharacterAnimator animator = null!;

        public int ChopsPerSecond { get; set; }

        /// <summary>
        /// The choice is made once, here, so the rate must be set before the start, as Show does in
        /// Add. Starting at zero keeps the division in Chop from being reached.
        /// </summary>
        protected override void OnStart()
        {
            base.OnStart();
            animator = new(Owner.Require<Animator>());
            if (ChopsPerSecond > 0)
                StartRoutine(Chop());
            else
                animator.SetChefIdle(true);
        }

        protected override void OnFrame()
        {
            base.OnFrame();
            animator.SetAnimatorTapSpeedValue(ChopsPerSecond, Stage.Time.Delta);
        }

        private IEnumerator Chop()
        {
            for (var coins = 125; ; coins++)
            {
                animator.PlayChopAnimation();
                Owner.Require<ChopCoinsSpawner>().SpawnCoin(coins, null);
                Owner.Require<VegetableSliceSpawner>().SpawnVegetableSlice(null);
                // The 1d makes this a division of doubles: 2 chops give 0.5 seconds and 14 about
                // 0.071, where whole numbers would give 0.
                yield return Wait.Seconds(1d / ChopsPerSecond);
            }
        }
    }
}
