using System.Reactive.Linq;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Fortune.Round;
using Sizzlecrest.Fortune.Views;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Tests.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Tests.Fortune;

public sealed class TheatreTests : WidgetStage
{
    public TheatreTests() => English.Speak();

    [Fact]
    public void Closing_curtains_come_before_everything_and_report_only_their_last_move()
    {
        var curtains = Box(Box().Named("Scenery"), CofCurtainsView.Build(), Box().Named("Cookies")).Filling();
        Show(curtains);
        var view = curtains.GetInChildren<CofCurtainsView>()!;
        Move(open: true);
        Frames(3);
        Move(open: false);
        Frames(2);
        Assert.Equal(2, view.Owner.SiblingIndex);
        Frames(28);
        Assert.Equal(["closed"], Seen);

        Move(open: true);
        Frames(30);
        Assert.Equal(1, view.Owner.SiblingIndex);
        Assert.Equal(["closed", "open"], Seen);

        void Move(bool open)
        {
            var curtain = new CofCurtainsViewModel(open);
            curtain.OpenAnimationFinishedStream.Subscribe(_ => Seen.Add("open"));
            curtain.CloseAnimationFinishedStream.Subscribe(_ => Seen.Add("closed"));
            view.SetViewModel(curtain);
        }
    }

    [Theory]
    [InlineData(1, "1 2- 3- 4- 5*-", "1- 2 3- 4- 5*- 6-")]
    [InlineData(4, "3- 4 5*- 6- 7- 8-", "4- 5* 6- 7- 8- 9-")]
    [InlineData(95, "94- 95* 96- 97- 98- -", "95*- 96 97- 98- - -")]
    public void A_passed_level_moves_every_card_on(int level, string before, string after)
    {
        var view = Show(CofLevelCardsHolderView.Build()).Require<CofLevelCardsHolderView>();
        view.SetViewModel(new(new(level), CofLevelCardsHolderViewState.Visible, 99));
        Frames(6);
        Assert.Equal(before, Cards());
        view.SetViewModel(new(new(level + 1), CofLevelCardsHolderViewState.Increment, 99));
        Frames(6);
        Assert.Equal(after, Cards());

        // From left to right: the number, whether it glows, and whether it lies in the shade.
        string Cards() => string.Join(' ', view.Owner.GetAllInChildren<CofLevelCardView>().OrderBy(card => card.Owner.Position.X).Select(card =>
            card.Owner.GetInChildren<Label>()!.Text + (card.Owner.Child("card_glow")!.IsActive ? "*" : "") + (card.Owner.Child("card_grey")!.IsActive ? "-" : "")));
    }

    [Fact]
    public void Only_one_cookie_can_be_taken_until_the_plates_come_again()
    {
        var view = Show(CofCookiesView.Build()).Require<CofCookiesView>();
        Offer();
        Frames(10);
        foreach (var cookie in new[] { 2, 1, 2 })
            Tap(cookie);
        Assert.Equal(["2"], Seen);
        Assert.Equal([true, false, true], view.Owner.GetAllInChildren<CofCookieSmallView>().Select(cookie => cookie.Owner.GetInChildren<CofCookiesRandomShaker>() is not null));
        Offer();
        Frames(10);
        Tap(3);
        Assert.Equal(["2", "3"], Seen);

        void Offer()
        {
            var row = new CofCookiesViewModel(CofCookiesViewState.Show, new SilentAudio());
            row.CookieTappedStream.Subscribe(index => Seen.Add($"{index + 1}"));
            view.SetViewModel(row);
        }

        void Tap(int number)
        {
            var point = stage.PointOn(stage.See($"Cookies/Cookie{number}"));
            Touch(point, point, 1);
        }
    }

    [Theory]
    [InlineData(1)]
    [InlineData(9)]
    public void A_cookie_shows_what_is_in_it_once_it_has_come_and_the_server_has_answered(int framesUntilAnswer)
    {
        var view = Show(CofCookieView.Build()).Require<CofCookieView>();
        view.ZoomCookieFromPosition(new(100, -200));
        Frames(framesUntilAnswer);
        var opened = new CofCookieViewModel(visible: true, new(null, false, "x2 Olive Farm", ""), new SilentAudio());
        opened.RewardDidShowStream.Subscribe(_ => Seen.Add("shown"));
        view.SetViewModel(opened);
        // Ten frames until the prize is out, in which the flight ends too.
        Frames(9);
        Assert.Empty(Seen);
        Assert.DoesNotContain("x2 Olive Farm", stage.Labels().Select(label => label.Text));
        Frames(4);
        Assert.Equal(["shown"], Seen);
        Assert.Contains("x2 Olive Farm", stage.Labels().Select(label => label.Text));

        var point = stage.PointOn(stage.See("OpenedCookie/DoneButton"));
        Touch(point, point, 1);
        Assert.False(view.Owner.IsActive);
    }

    [Fact]
    public void The_little_chef_greets_waits_and_rejoices_anew_over_each_prize()
    {
        var chef = Show(CofMiniChefController.Build()).Require<CofMiniChefController>();
        var figure = chef.Owner.Require<RigPlayer>();
        figure.Started += clip => Seen.Add(clip);
        chef.StartCofMiniChefSetup();
        chef.CofShowMiniChef();
        Frames(120);
        Assert.Equal(MiniChefConstants.StandardCofTutorialStartAnimationName, Seen[0]);
        Assert.Equal([MiniChefConstants.StandardCofTutorialLoopAnimationName, MiniChefConstants.StandardCofTutorialActionAnimationName], Seen.Skip(1).Distinct().Order().Reverse());

        chef.CofHideMiniChef();
        chef.ClaimCofMiniChefStart(CofMiniChefClaimLevel.Hero);
        Seen.Clear();
        chef.CofMiniChefReactOnNewItem();
        Frames(5);
        chef.CofMiniChefReactOnNewItem();
        Frames(55);
        Assert.Equal(["hero_cof_claim", "hero_cof_claim", "hero_cof_claim_idle", "hero_cof_claim_idle"], Seen);
    }
}
