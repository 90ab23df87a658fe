using System.Numerics;
using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Events.Orders;
using Sizzlecrest.Events.Timers;
using Sizzlecrest.Events.Whatscooking;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Cards;

namespace Sizzlecrest.Tests.Events;

public sealed class EventTimersTests : IDisposable, IServingPlatterManager, IWhatsCookingManager, ICofManager, IGuiController, ICustomizationCanvasViewModel
{
    private readonly Subject<bool> breakfast = new();
    private readonly ReplaySubject<bool> pots = new(1);
    private readonly Subject<bool> cookies = new();
    private readonly Subject<bool> customization = new();
    private readonly TestRestaurant restaurant;

    public EventTimersTests() => restaurant = new(replace: bind =>
    {
        bind.Instance<IServingPlatterManager>(this);
        bind.Instance<IWhatsCookingManager>(this);
        bind.Instance<ICofManager>(this);
        bind.Instance<IGuiController>(this);
    });

    public bool IsActive { get; private set; }

    /// <summary>The first letters of the timers that hold.</summary>
    private string Held
    {
        get
        {
            var timers = restaurant.Clock.TimersHolder;
            (char Name, bool IsPaused)[] all =
            [
                ('S', timers.ServingPlatterTimer.IsPaused), ('P', timers.PhoneTimer.IsPaused),
                ('O', timers.SpecialOrderTimer.IsPaused), ('W', timers.WhatsCookingTimer.IsPaused),
            ];
            return string.Concat(all.Where(timer => timer.IsPaused).Select(timer => timer.Name));
        }
    }

    public void Dispose() => restaurant.Dispose();

    private Modifier Boost(ModifierType type) => restaurant.ModifiersFactory.CreateModifier(
        new PeriodicalModifierSaveLoadData("", "", "", "", 2, 1, type, false, 20, 20, MultiplicationSource.Phone))!;

    [Fact]
    public void Each_reason_holds_its_timers_however_often_it_is_told()
    {
        restaurant.Open();
        Assert.Equal("", Held);
        foreach (var (reason, held) in new[] { (breakfast, "SPO"), (cookies, "SPOW"), (customization, "SPOW") })
        {
            reason.OnNext(false);
            reason.OnNext(true);
            reason.OnNext(true);
            Assert.Equal(held, Held);
            reason.OnNext(false);
            Assert.Equal("", Held);
        }

        pots.OnNext(true);
        breakfast.OnNext(true);
        pots.OnNext(false);
        pots.OnNext(false);
        Assert.Equal("SPO", Held);
        breakfast.OnNext(false);
        Assert.Equal("", Held);
    }

    [Theory]
    [InlineData(ModifierType.CutValue, "SPOW")]
    [InlineData(ModifierType.InvestmentsIncome, "W")]
    [InlineData(ModifierType.SpecialOrder, "W")]
    public void A_boost_holds_its_timers_also_when_it_is_announced_twice(ModifierType type, string held)
    {
        restaurant.Open();
        var boost = type == ModifierType.SpecialOrder ? new SpecialOrderModifier(restaurant.Get<IResourcesLoader>()) : Boost(type);
        for (var times = 2; times > 0; times--)
            restaurant.Modifiers.AddModifier(boost, InGameEvent.None, startModifierInManager: true);
        while (restaurant.Popups.IsPopupsStackPopulated)
            restaurant.Get<CoffeeTimePopupViewModel>().CreateViewModelForAcceptButton().OnTap();
        Assert.Equal(held, Held);
        boost.EndUsingModifier();
        restaurant.Run(41);
        Assert.Equal("", Held);
    }

    [Fact]
    public void A_game_that_was_left_in_the_middle_goes_on_counting_afterwards()
    {
        IsActive = true;
        pots.OnNext(true);
        restaurant.Modifiers.LoadModifiersData(new([(PeriodicalModifierSaveLoadData)Boost(ModifierType.InvestmentsIncome).Save()!]));
        restaurant.Open();
        Assert.Equal("SPOW", Held);
        pots.OnNext(false);
        Assert.Equal("W", Held);
        restaurant.Run(21);
        Assert.Equal("", Held);
    }

    bool IServingPlatterManager.VipBreakfastInProgress => false;

    IObservable<bool> IServingPlatterManager.VipBreakfastActiveStream => breakfast;

    Vector2 IServingPlatterManager.CurrentPlatterPosition => default;

    IObservable<double> IServingPlatterManager.StarsFromClocheStream => Observable.Never<double>();

    IObservable<Unit> IServingPlatterManager.ClocheOpenedStream => Observable.Never<Unit>();

    void IServingPlatterManager.CommenceVipBreakfast(int numberOfCloches) { }

    IObservable<bool> IWhatsCookingManager.WhatsCookingActiveStream => pots;

    bool IWhatsCookingManager.IsChoosing => false;

    bool IWhatsCookingManager.KitchenUpNinjaPurchased => false;

    WhatsCookingData IWhatsCookingManager.WhatsCookingData => new();

    IObservable<Unit> IWhatsCookingManager.WhatCookingFinishStream => Observable.Never<Unit>();

    IObservable<Unit> IWhatsCookingManager.AnimationFinishStream => Observable.Never<Unit>();

    IObservable<int> IWhatsCookingManager.PotSelectedStream => Observable.Never<int>();

    bool ICofManager.IsCookiesOfFortunePopupActive => false;

    IObservable<bool> ICofManager.CookiesOfFortunePopupActiveStream => cookies;

    MenuView IGuiController.MenuView => null!;

    MenuViewModel? IGuiController.MenuViewModel => null;

    float IGuiController.HudHeight => 0;

    float IGuiController.TabBarHeight => 0;

    bool IGuiController.IsRestaurantAlone => false;

    void IGuiController.ShowRestaurantOnly(bool isAlone) { }

    ICustomizationCanvasViewModel IGuiController.CustomizationCanvasViewModel => this;

    bool ICustomizationCanvasViewModel.IsActive => false;

    IObservable<bool> ICustomizationCanvasViewModel.VisibleStream => customization;

    void ICustomizationCanvasViewModel.HideAndRestore() { }
}
