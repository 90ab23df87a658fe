using System.Reactive;
using System.Reactive.Linq;
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Composition;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Purchases;
using Sizzlecrest.Economy.Starstore;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine;
using Sizzlecrest.Events.Microwave;
using Sizzlecrest.Events.Whatscooking;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Ui.Settings;

namespace Sizzlecrest.Gallery;

/// <summary>Plays the game behind a view: its own managers, and somebody who does nothing for what is missing without a screen.</summary>
internal sealed class Cast
{
    private readonly GameComposition game;

    /// <param name="coins">The balance.</param>
    /// <param name="stars">Shared by all countries.</param>
    /// <param name="investments">The units of each investment, from the first one on.</param>
    public Cast(double coins = 0, double stars = 0, params int[] investments)
        : this(_ => { }, coins, stars)
    {
        for (var id = 0; id < investments.Length; id++)
            Get<IInvestmentsDataSource>().ChangeInvestmentOnlineCount(id, investments[id]);
    }

    /// <param name="replace">Binds others in the place of the game's own services.</param>
    /// <param name="coins">The balance.</param>
    /// <param name="stars">Shared by all countries.</param>
    public Cast(Action<Bindings> replace, double coins = 0, double stars = 0)
    {
        game = GameComposition.OpenManagers(Stage.Current, Nobody.As, bind =>
        {
            bind.Instance<IGameLoading>(new Loaded());
            bind.Instance(Read<KitchenUpDataCollection>("kitchenups"));
            bind.Instance(Read<Rules>("game_rules"));
            bind.New<SizzlecrestSettings>();
            bind.Instance<IPriceFetcher>(new PriceTags());
            bind.Instance(Read<StoreData>("store"));
            bind.Instance(Read<MicrowaveData>("microwave"));
            bind.Instance(Read<WhatsCookingData>("whatscooking"));
            bind.Instance(Read<CkgCollectionData>("ckg"));
            replace(bind);
        });
        Get<Bank>().LoadCountryBankData(new(coins));
        Get<Bank>().LoadSharedBankData(new(stars));
        Get<RecordOwners>().Start();
    }

    public T Get<T>() where T : notnull => game.Get<T>();

    private static T Read<T>(string rules) where T : class =>
        new JsonConverter().ObjectFromJson<T>(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "rules", rules + ".json")));

    private sealed class PriceTags : IPriceFetcher
    {
        public void FetchPrice(string storeId, Action<string> fetchCompletion) => fetchCompletion("$4.99");

        public void FetchPriceData(string storeId, Action<StorePriceData> fetchCompletion) => fetchCompletion(new("$4.99", 4.99m));
    }

    private sealed class Loaded : IGameLoading
    {
        public IObservable<Unit> DataLoadingFinishedStream => Observable.Return(Unit.Default, Stage.Current.Scheduler);
    }
}
