/*
 * Works the menus of a running game by taps: a model says what can be claimed or changed, and for
 * listed things the position in the model's list gives the name of the cell to tap.
 * Player.GoShopping uses it after the shops, Player.Restore for the delivery that follows a
 * restoration. Where a result is checked, it is read from the model or the reports, not from the
 * screen.
 */
using System.Numerics;
using Sizzlecrest.Collection.Decorations;
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Core.Analytics.Events;
using Sizzlecrest.Engine.Input;
using Sizzlecrest.Pets.Behaviour;
using Sizzlecrest.Progress.Achievements;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Composition.Week;

/// <summary>Takes what was earned, and changes what can be changed, by taps.</summary>
internal sealed class Collector(TestGame game)
{
    /// <summary>For the first knives, hats, gloves and pets.</summary>
    private static readonly int[] CollectionAchievements = [26, 29, 32, 35];

    public void ClaimAchievements()
    {
        // Numbers are given before the filter, so they match the cells: if only the first and
        // fourth can be claimed, cells 0 and 3 are tapped. The list is copied because claiming
        // changes what the filter sees.
        foreach (var (place, achievement) in game.Get<IAchievementsDataSource>().GeneralAchievements.Index().Where(there => there.Item.CanBeClaimed).ToList())
            GoTo(achievement.Focus, $"GeneralAchievementCell{place}/ClaimButton");
        Assert.All(CollectionAchievements, id => Assert.Equal(AchievementState.Done, game.Get<AchievementManager>().Find(id)!.State));
    }

    public void ClaimRecipes()
    {
        var recipes = game.Get<ICKGManager>().CookbookModel.Recipes;
        foreach (var (page, recipe) in recipes.Index().Where(there => there.Item.IsAvailable).ToList())
            GoTo(recipe.Focus, $"RecipeCell{page}/ClaimButton");
        // One unlocked recipe is enough, even one from before this call.
        Assert.Contains(recipes, recipe => recipe.IsUnlocked);
    }

    public void ChangeDecoration()
    {
        var decorations = game.Get<IDecorationManager>();
        // Needs a decoration that is earned but not in use; without one, First throws.
        var (place, other) = decorations.RestaurantDecors.Decorations.Index()
            .First(there => decorations.RestaurantDecors.IsEarned(there.Item) && !decorations.IsDecorationActive(there.Item.Id));
        GoTo(other.Focus, $"RestaurantDecorCell{place}/RestaurantDecorButton");
        Assert.True(decorations.IsDecorationActive(other.Id));
    }

    public void ChangeLook()
    {
        game.Tap("DecorationTabBarItem/Button");
        game.Run(1);
        game.Tap("CustomizeButton");
        game.Run(1);
        game.Tap("RandomizeButton");
        game.Tap("ApplyButton");
        game.ReadNews();
    }

    public void PlayWithPet()
    {
        var pet = game.Stage.AllRoots().SelectMany(root => root.GetAllInChildren<PetController>()).Single().Owner;
        // The place is worked out anew for each tap, since the pet's matrix may have changed. An
        // event still in the reports since they were last cleared ends this at the first tap.
        game.RunUntil(() =>
        {
            game.TapWorld(Vector2.Transform(pet.Require<BoxCollider>().Centre, pet.Matrix));
            return game.Reports.Events.OfType<GameLoopPetInteractionAnalyticsEvent>().Any();
        });
    }

    /// <summary>A truck brings it, and it is put up at once.</summary>
    public void UnpackDelivery()
    {
        var decorations = game.Get<IDecorationManager>();
        game.Tap("DecorationTabBarItem/Button");
        game.Run(1);
        game.Tap("DeliveryCell/UnlockButton");
        game.Run(8);
        game.Tap("RestorationItemDrawingPopup/AcceptButton");
        game.Run(1);
        var drawn = decorations.RestorationItems.UnlockedIds[^1];
        // The cell is numbered by the place among the drawable items, not by the id: the third one
        // is RestorationCell2.
        var cell = $"RestorationCell{decorations.RestorationItems.Drawable.Index().First(there => there.Item.Id == drawn).Index}/RestaurantDecorButton";
        game.Tap(cell);
        game.Tap(cell);
        game.Run(1);
        game.TapText("OKAY");
        game.ReadNews();
        Assert.True(decorations.IsDecorationActive(drawn));
    }

    /// <summary>Follows an announcement to its cell, and taps the button there.</summary>
    private void GoTo(Action focus, string button)
    {
        // Closing the news at the end leaves the screen free for the next announcement.
        focus();
        game.Run(1.5);
        game.Tap(button);
        game.ReadNews();
    }
}
