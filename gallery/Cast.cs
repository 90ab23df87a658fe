using System.Reactive;
using System.Reactive.Linq;
using System.Reflection;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Localization;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;

namespace Sizzlecrest.Gallery;

/// <summary>
/// Plays the game behind a view: real managers for what the player earns and buys, each made when it is first asked for, and
/// somebody who does nothing for all others.
/// </summary>
internal sealed class Cast
{
    private static readonly Type[] Managers =
    [
        typeof(BankWithAnalytics), typeof(MultiplicationManager), typeof(ModifiersManager), typeof(ProgressReset), typeof(TransactionHandler),
        typeof(TransactionProcessorFactory), typeof(TransactionPopupManager), typeof(TravelAgency), typeof(CheferyManager), typeof(InvestmentsCsvReader), typeof(InvestmentsDataSource),
        typeof(InvestmentsManager), typeof(ResourcesLoader), typeof(ScriptLocalizationAdapter), typeof(AudioManager), typeof(HUDBlocker), typeof(FocusingCenter),
        typeof(Loaded), typeof(TravelData),
    ];

    private readonly Dictionary<Type, object> playing = [];

    /// <param name="coins">The balance.</param>
    /// <param name="stars">Shared by all countries.</param>
    /// <param name="investments">The units of each investment, from the first one on.</param>
    public Cast(double coins, double stars, params int[] investments)
    {
        var bank = Get<BankWithAnalytics>();
        bank.LoadCountryBankData(new(coins));
        bank.LoadSharedBankData(new(stars));
        bank.Initialize();
        Get<TravelAgency>().Initialize();
        Get<CheferyManager>().Initialize();
        Get<InvestmentsManager>().Initialize();
        for (var id = 0; id < investments.Length; id++)
            Get<IInvestmentsDataSource>().ChangeInvestmentOnlineCount(id, investments[id]);
    }

    public T Get<T>() => (T)Get(typeof(T));

    /// <summary>Hands a component the services that it asks for.</summary>
    public void Inject(object component)
    {
        if (component.GetType().GetMethod("ConstructWithInjection") is { } method)
            method.Invoke(component, ServicesFor(method));
    }

    private object Get(Type service)
    {
        if (Managers.FirstOrDefault(service.IsAssignableFrom) is not { } manager)
            return Nobody.As(service);
        if (playing.TryGetValue(manager, out var found))
            return found;
        var constructor = manager.GetConstructors()[0];
        var made = playing[manager] = constructor.Invoke(ServicesFor(constructor));
        Inject(made);
        return made;
    }

    private object[] ServicesFor(MethodBase method) => [.. method.GetParameters().Select(parameter => Get(parameter.ParameterType))];

    private sealed class Loaded : IGameLoading
    {
        public IObservable<Unit> DataLoadingFinishedStream => Observable.Return(Unit.Default, Stage.Current.Scheduler);
    }
}
