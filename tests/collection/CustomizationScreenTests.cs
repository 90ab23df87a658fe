using System.Numerics;
using Sizzlecrest.Collection.Customization;
using Sizzlecrest.Collection.Customization.Screen;
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Commentary;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Localization;
using Sizzlecrest.Progress.Achievements;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Menu;

namespace Sizzlecrest.Tests.Collection;

/// <summary>The dressing room, by taps.</summary>
public sealed class CustomizationScreenTests : IDisposable
{
    private readonly FakeDevice device = new();

    public void Dispose() => device.Dispose();

    [Fact]
    public void A_new_game_begins_before_the_mirror_and_keeps_what_was_chosen_there()
    {
        using (var game = Start(hasFirstLook: true))
        {
            Assert.True(Screen(game).IsActive);
            Assert.False(game.Get<IGuiController>().MenuView.Owner.IsActive);
            Assert.Contains("hat_none", WornSkins(game));
            game.Tap("GenderSwitch/man");
            game.Tap("FacialHairButton");
            Assert.Contains("hat_unisex_1", WornSkins(game));
            Choose(game, "TypesPalette", "facial_hair_male_1");
            Choose(game, "ColorsPalette", "14");
            game.Tap("NameInputField");
            game.Stage.Keyboard.Type("Rosa the Great");
            game.Tap("FinishButton");
            Assert.True(game.Get<IGuiController>().MenuView.Owner.IsActive);
            game.Run(3);
            Assert.Empty(game.Reports.Errors);
        }
        using var next = Start(hasFirstLook: true);
        Assert.False(Screen(next).IsActive);
        var chef = next.Get<ICustomizationManager>();
        Assert.Equal(("Rosa the Great", Gender.Male), (chef.PlayerName, chef.Gender));
        Assert.Equal(("facial_hair_male_1", "14"), Worn(next, CustomizablePart.Moustache));
    }

    [Fact]
    public void A_first_look_that_is_cut_off_waits_in_the_mirror_and_a_later_one_does_not()
    {
        List<string> chosen;
        using (var game = Start(hasFirstLook: true))
        {
            game.Tap("GenderSwitch/man");
            game.Tap("RandomizeButton");
            game.Tap("NameInputField");
            game.Stage.Keyboard.Type("Rosa");
            game.Run(.1);
            chosen = [.. WornSkins(game)];
            game.Stage.Quit();
        }
        using (var next = Start(hasFirstLook: true))
        {
            Assert.True(Screen(next).IsActive);
            Assert.Equal(("Rosa", Gender.Male), (Screen(next).PlayerName, Screen(next).Gender));
            // Beside the hair, the hat steps aside.
            next.Tap("ClothButton");
            Assert.Equal(chosen, WornSkins(next));
            next.Tap("FinishButton");
            OpenFromMenu(next);
            next.Tap("RandomizeButton");
            next.Stage.Quit();
        }
        using var last = Start(hasFirstLook: true);
        Assert.False(Screen(last).IsActive);
        OpenFromMenu(last);
        last.Tap("ClothButton");
        Assert.Equal(chosen, WornSkins(last));
    }

    [Fact]
    public void A_change_that_is_kept_costs_a_star()
    {
        using var game = Start();
        var before = Worn(game, CustomizablePart.ClothBody);
        OpenFromMenu(game);
        game.Tap("ClothButton");
        Choose(game, "TypesPalette", "cloth_unisex_3");
        game.Tap("ApplyButton");
        game.Run(1);
        game.TapText("BACK");
        game.Run(1);
        Assert.True(Screen(game).IsActive);
        // The player has left.
        game.Run(70);
        Assert.False(Screen(game).IsActive);
        Assert.Equal(before, Worn(game, CustomizablePart.ClothBody));

        game.Get<ICreditBank>().EnsureStars(3);
        OpenFromMenu(game);
        // Tried on and taken off again is no change.
        game.Tap("GlassesButton");
        Choose(game, "TypesPalette", "glasses_unisex_1");
        Choose(game, "ColorsPalette", "6");
        Choose(game, "TypesPalette", "glasses_none");
        game.Tap("ApplyButton");
        Assert.Equal((false, 3), (Screen(game).IsActive, game.Get<IBank>().Stars));

        OpenFromMenu(game);
        game.Tap("ClothButton");
        Choose(game, "TypesPalette", "cloth_unisex_3");
        game.Tap("ApplyButton");
        game.Run(1);
        Assert.Equal((false, 2), (Screen(game).IsActive, game.Get<IBank>().Stars));
        Assert.Equal("cloth_unisex_3", Worn(game, CustomizablePart.ClothSleeveLeft).Item1);
        Assert.True(game.Get<AchievementManager>().Find(47)!.CanBeClaimed);
        Assert.Contains(game.Get<CommentaryPopupViewModel>().TextToDisplay, Enumerable.Range(1, 7).Select(number => Translations.Get($"COMMENTARY/CHARACTER_CHANGE/RANDOM_{number}")));
        Assert.Empty(game.Reports.Errors);
    }

    [Fact]
    public void Whoever_rolls_the_dice_sees_the_hat_too()
    {
        using var game = Start(hasFirstLook: true);
        var hats = new HashSet<string>();
        while (hats.Count < 3)
        {
            game.Tap("RandomizeButton");
            game.Run(.1);
            hats.Add(WornSkins(game).Single(skin => skin.StartsWith("hat_")));
        }
        Screen(game).ChangeType("hair_female_1");
        Assert.Contains("hat_none", WornSkins(game));
    }

    [Fact]
    public void Nobody_in_the_restaurant_sees_the_hat_come_off()
    {
        using var game = Start();
        game.Get<ICKGManager>().FindCkgById(402)!.SetDisplayed(true);
        OpenFromMenu(game);
        Assert.DoesNotContain("WOOL-KNIT_CAP", WornSkins(game));
        Assert.Contains("WOOL-KNIT_CAP", game.Get<Chef>().Owner.Require<RigDrawing>().Skins);
    }

    /// <summary>Whoever follows them from here would never see the menu behind the curtain.</summary>
    [Fact]
    public void News_wait_until_the_chef_is_dressed()
    {
        using var game = Start();
        game.Tap("UpgradesTabBarItem");
        game.Run(1);
        while (game.Get<ICheferyManager>().CheferyLevel < 5)
            game.Get<ICheferyManager>().UpgradeCheferyLevel();
        OpenFromMenu(game);
        game.Run(1);
        Assert.DoesNotContain("New decoration", game.Texts);
        game.Tap("BackButton");
        game.Run(1);
        Assert.Contains("New decoration", game.Texts);
    }

    /// <summary>However often he is asked in, and however soon he leaves.</summary>
    [Fact]
    public void The_door_of_the_dressing_room_never_jams()
    {
        using var game = Start();
        var room = Screen(game);
        foreach (var frames in new[] { 0, 0, 1, 2, 3 })
        {
            room.ShowCustomization();
            room.ShowCustomization();
            game.RunUntil(() => room.IsActive);
            game.Run(frames * .02);
            room.HideAndRestore();
            game.Run(.2);
            Assert.True(game.Get<IGuiController>().MenuView.Owner.IsActive);
        }
        OpenFromMenu(game);
        game.Tap("HatButton");
        Assert.Equal(CustomizablePreviewPart.Hat, room.CustomizablePreviewPart);
        Assert.Empty(game.Reports.Errors);
    }

    /// <summary>With a new hat he hops about first.</summary>
    [Fact]
    public void The_chef_is_photographed_with_the_hat_that_he_wears()
    {
        using var game = Start();
        game.Run(1);
        var hat = game.Get<ICKGManager>().FindCkgById(402)!;
        hat.SetDisplayed(true);
        game.Run(2);
        Assert.Null(game.Stage.Find("FaceCamera"));
        game.Run(.5);
        Assert.NotNull(game.Stage.Find("FaceCamera"));
        game.Run(.5);
        Assert.Null(game.Stage.Find("FaceCamera"));
        hat.SetDisplayed(false);
        game.Run(.1);
        Assert.NotNull(game.Stage.Find("FaceCamera"));
        game.Run(.5);
        Assert.Null(game.Stage.Find("FaceCamera"));
        // The graphics card may lose the photo while the machine sleeps.
        using var renderer = new Renderer(game.Stage, new RecordedGraphics());
        hat.SetDisplayed(true);
        game.Run(2.5);
        renderer.Draw();
        game.Run(.5);
        Assert.Null(game.Stage.Find("FaceCamera"));
        game.Device.Uptime += 10;
        game.Run(.1);
        Assert.NotNull(game.Stage.Find("FaceCamera"));
    }

    [Fact]
    public void Woman_and_man_keep_their_own_choices_until_the_screen_closes()
    {
        using var game = Start(hasFirstLook: true);
        var screen = Screen(game);
        Choose(game, "TypesPalette", "hair_female_1");
        game.Tap("EarringsButton");
        game.Tap("GenderSwitch/man");
        Assert.Equal((CustomizablePreviewPart.FacialHair, "facial_hair_male_4"), (screen.CustomizablePreviewPart, screen.TypeId));
        game.Tap("HairButton");
        Choose(game, "TypesPalette", "hair_male_2");
        game.Tap("GenderSwitch/woman");
        Assert.Equal("hair_female_1", screen.TypeId);
        game.Tap("GenderSwitch/man");
        Assert.Equal("hair_male_2", screen.TypeId);
    }

    [Theory]
    [InlineData(7, 10, 1, new[] { 8, 9, 0, 1, 2, 3, 4 })]
    [InlineData(13, 4, 0, new[] { 2, 3, 0, 1, 2, 3, 0, 1, 2, 3, 0, 1, 2 })]
    [InlineData(13, 4, -1, new[] { 1, 2, 3, 0, 1, 2, 3, 0, 1, 2, 3, 0, 1 })]
    [InlineData(7, 1, 0, new[] { 0, 0, 0, 0, 0, 0, 0 })]
    public void A_ring_closes_whatever_is_in_its_middle(int places, int items, int focus, int[] expected)
    {
        var around = places == 7
            ? new TypesPaletteViewModel([.. Enumerable.Range(0, items).Select(_ => new TypeImagePreviewData())]).Around(focus)
            : new ColorsPaletteViewModel([.. Enumerable.Range(0, items).Select(_ => new PaletteColorData())]).Around(focus);
        Assert.Equal(expected, around);
    }

    /// <summary>However it is pushed, the ring rests with something in its middle, and that is what the chef wears.</summary>
    [Theory]
    [InlineData(-90, .3)]
    [InlineData(260, .2)]
    [InlineData(-300, .06)]
    public void A_ring_comes_to_rest_on_what_is_chosen(float way, double seconds)
    {
        using var game = Start(hasFirstLook: true);
        foreach (var ring in (string[])["TypesPalette", "ColorsPalette"])
        {
            var start = game.Stage.PointOn(game.Find(ring));
            game.Stage.Fingers.Press(start);
            for (var step = 1; step <= 5; step++)
            {
                game.Stage.Fingers.Move(start + new Vector2(way * step / 5, 0));
                game.Run(seconds / 5);
            }
            game.Stage.Fingers.Release();
            game.Run(2);
            var middle = Items(game, ring).MinBy(item => Vector2.Distance(game.Stage.PointOn(item.Face), start));
            Assert.InRange(Vector2.Distance(game.Stage.PointOn(middle.Face), start), 0, 1);
            Assert.Equal(middle.Id, ring == "TypesPalette" ? Screen(game).TypeId : Screen(game).ColorId);
        }
        var chosen = (Screen(game).TypeId, Screen(game).ColorId);
        game.Tap("FinishButton");
        Assert.Equal(chosen, Worn(game, CustomizablePart.HairTop));
    }

    /// <summary>Also when a color has to come with it.</summary>
    [Fact]
    public void Each_choice_is_heard_once()
    {
        using var game = Start(hasFirstLook: true);
        var speaker = new RecordingSoundDevice();
        game.Stage.SoundDevice = speaker;
        game.Tap("GlassesButton");
        var atOnce = new List<int>();
        game.FramePassed = () => atOnce.Add(speaker.Heard.Split("menu_cell_tap").Length - 1);
        Choose(game, "TypesPalette", "glasses_unisex_1");
        Assert.Equal(1, atOnce.Max());
    }

    private TestGame Start(bool hasFirstLook = false)
    {
        var game = TestGame.Unstarted(device);
        game.HasFirstLook = hasFirstLook;
        game.Open();
        game.RunUntil(() => game.IsReady);
        game.Run(.5);
        return game;
    }

    private static CustomizationCanvasViewModel Screen(TestGame game) => game.Get<CustomizationCanvasViewModel>();

    private static void OpenFromMenu(TestGame game)
    {
        game.Tap("DecorationTabBarItem/Button");
        game.Run(1);
        game.Tap("CustomizeButton");
        game.Run(1);
        Assert.True(Screen(game).IsActive);
    }

    /// <summary>By the chef before the mirror.</summary>
    private static IReadOnlyList<string> WornSkins(TestGame game) => game.Find("DressingRoom/Stage/Chef").Require<RigDrawing>().Skins;

    private static (string, string) Worn(TestGame game, CustomizablePart layer) =>
        game.Get<ICustomizationManager>().ActiveElementsData[layer] is var element ? (element.ElementId, element.ColorPackId) : default;

    /// <summary>Taps the nearest of the ring's places that show it.</summary>
    private static void Choose(TestGame game, string ring, string id)
    {
        var middle = game.Stage.PointOn(game.Find(ring));
        var place = game.Stage.PointOn(Items(game, ring).Where(item => item.Id == id).MinBy(item => Vector2.Distance(game.Stage.PointOn(item.Face), middle)).Face);
        game.Stage.Fingers.Press(place);
        game.Run(.05);
        game.Stage.Fingers.Release();
        game.Run(1);
    }

    private static IEnumerable<(string Id, SceneObject Face)> Items(TestGame game, string ring)
    {
        var screen = Screen(game);
        var shown = game.Find(ring);
        return ring == "TypesPalette"
            ? shown.GetAllInChildren<TypeItemView>().Select(item => (screen.Types[item.Index].Id, item.Face))
            : shown.GetAllInChildren<PaletteItemView>().Select(item => (screen.Colors[item.Index].Id, item.Face));
    }
}
