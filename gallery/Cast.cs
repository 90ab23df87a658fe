using System.Reactive;
using System.Reactive.Linq;
using Sizzlecrest.Composition;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine;
using Sizzlecrest.Idle.Investments;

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
            replace(bind);
        });
        Get<Bank>().LoadCountryBankData(new(coins));
        Get<Bank>().LoadSharedBankData(new(stars));
        Get<RecordOwners>().Start();
    }

    public T Get<T>() where T : notnull => game.Get<T>();

    private sealed class Loaded : IGameLoading
    {
        public IObservable<Unit> DataLoadingFinishedStream => Observable.Return(Unit.Default, Stage.Current.Scheduler);
    }
}
