using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Sizzlecrest.Collection.Restoration;
using Sizzlecrest.Composition;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy;
using Sizzlecrest.Economy.Effects;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Idle;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Idle.Investments.Cells;
using Sizzlecrest.Idle.Restaurant;
using Sizzlecrest.Localization;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Sections;

namespace Sizzlecrest.Tests.Support;

/// <summary>The managers that earn and spend, put together as in the game but without a window, popups' views or files.</summary>
public sealed class TestRestaurant : IDisposable, IApplicationEventsManager, IServerDateSource, IScenesManagementCenter, IGameLoading, IRestorationManager,
    ITransactionProcessorsFactory, ITransactionProcessor
{
    private readonly Subject<bool> focus = new();
    private readonly Subject<SceneLoadingState> sceneStates = new();
    private readonly ReplaySubject<Unit> loaded = new(1);

    public TestRestaurant(TravelData? travel = null)
    {
        Stage = new Stage(Device);
        English.Speak();
        IdleTemplates.Register(Stage.Templates);
        EconomyTemplates.Register(Stage.Templates);
        Popups = new TestPopups(Bank, Audio);
        Transactions = new TransactionHandler(this, new TransactionPopupManager(Popups));
        InternalTimer = new InternalTimer(new TimeToolsTimeAdapter(() => Device.Uptime), this);
        InternalTimer.FetchDateTimeFromServer().Subscribe();

        var resources = new ResourcesLoader();
        var texts = new ScriptLocalizationAdapter();
        Clock = Make<TimeManager>("Singletons/TimeManager");
        TravelAgency = new TravelAgency(resources, texts, travel ?? new TravelData { unlock_at = 30 });
        Chefery = new CheferyManager(resources);
        var investments = new InvestmentsDataSource(
            Multipliers, resources, TravelAgency, Transactions, new InvestmentsCsvReader(resources, Chefery, texts), Chefery, Clock, ProgressReset, this);
        InvestmentsManager = Make<InvestmentsManager>("Singletons/InvestmentsManager");
        Modifiers = Make<ModifiersManager>("Singletons/ModifiersManager");

        Clock.ConstructWithInjection(this, InternalTimer);
        Bank.ConstructWithInjection(ProgressReset);
        TravelAgency.ConstructWithInjection(this, Chefery);
        Chefery.ConstructWithInjection(Multipliers, this, TravelAgency, Transactions, ProgressReset);
        InvestmentsManager.ConstructWithInjection(Bank, Clock, investments);
        ModifiersFactory.ConstructWithInjection(resources, Bank, InvestmentsManager, Multipliers);
        var effects = Make<EffectsManager>();
        Modifiers.ConstructWithInjection(Clock, HudBlocker, Popups, ModifiersFactory, effects);
        OfflineIncome = Make<OfflineInvestmentCollectManager>();
        OfflineIncome.ConstructWithInjection(InvestmentsManager, Popups, Bank, Transactions, effects, Audio);
    }

    public FakeDevice Device { get; } = new();

    public Stage Stage { get; }

    public SilentAudio Audio { get; } = new();

    public Reports Reports { get; } = new();

    public TestPopups Popups { get; }

    public ProgressReset ProgressReset { get; } = new();

    public MultiplicationManager Multipliers { get; } = new();

    public BankWithAnalytics Bank { get; } = new();

    public TransactionHandler Transactions { get; }

    public InternalTimer InternalTimer { get; }

    public TimeManager Clock { get; }

    public TravelAgency TravelAgency { get; }

    public CheferyManager Chefery { get; }

    public InvestmentsManager InvestmentsManager { get; }

    public ModifiersFactory ModifiersFactory { get; } = new();

    public ModifiersManager Modifiers { get; }

    public OfflineInvestmentCollectManager OfflineIncome { get; }

    public HUDBlocker HudBlocker { get; } = new();

    public IInvestmentsDataSource Investments => InvestmentsManager.InvestmentsDataSource;

    public int RestorationsTotalCount { get; set; }

    /// <summary>The advert that is being watched; it ends when the test changes its state.</summary>
    public ITransaction? Advert { get; private set; }

    /// <summary>Starts the managers in the game's order, after their records have been handed over.</summary>
    /// <param name="coins">The balance that was saved.</param>
    /// <param name="stars">The stars that were saved.</param>
    /// <param name="laterFeatures">What the managers do that start after these.</param>
    public TestRestaurant Open(double coins = 0, double stars = 0, Action? laterFeatures = null)
    {
        Bank.LoadCountryBankData(new(coins));
        Bank.LoadSharedBankData(new(stars));
        Clock.Initialize();
        TravelAgency.Initialize();
        Bank.Initialize();
        Chefery.Initialize();
        InvestmentsManager.Initialize();
        Modifiers.Initialize();
        laterFeatures?.Invoke();
        loaded.OnNext(Unit.Default);
        return this;
    }

    /// <summary>Builds the restaurant with its chef, so that it can be tapped.</summary>
    public Chef AddChef()
    {
        WorldLayers.SetUp(Stage.Screen);
        Stage.Screen.Resize(640, 1136);
        var camera = new SceneObject("MainCamera") { Tag = Camera.MainTag };
        camera.Add<Camera>();
        Stage.Scenes.Lasting.Add(camera);
        var root = RestaurantScene.Build(Stage, Country.italy);
        var chef = ChoppingTemplates.AddChef(root.Require<RestaurantScene>());
        Stage.Scenes.Lasting.Add(root);
        chef.ConstructWithInjection(Popups, Popups, Chefery, Bank, Clock, Clock, Audio);
        chef.Initialize();
        return chef;
    }

    public CheferyCellViewModel CheferyCell() =>
        new(new SectionElementViewModel(0, Popups.FocusingCenter, Audio), Chefery, Transactions, Multipliers, Bank);

    public List<InvestmentCellViewModel> InvestmentCells()
    {
        var section = new InvestmentsSectionViewModel(new OneTypeElementSectionViewModel(0), Investments, Bank, Popups.FocusingCenter, Audio);
        return [.. Enumerable.Range(0, section.InvestmentsCount).Select(section.CellViewModel)];
    }

    /// <summary>Builds the interface of the main scene over these managers.</summary>
    /// <param name="prepare">Changes the interface while it still sleeps.</param>
    public MainSceneUi AddInterface(Action<MainSceneUi>? prepare = null)
    {
        object[] services = [this, Popups, Popups.FocusingCenter, HudBlocker, Modifiers, Chefery, Transactions, Multipliers, InvestmentsManager, Audio, Bank, Clock];
        Stage.Injector = target =>
        {
            var method = target.GetType().GetMethod("ConstructWithInjection");
            method?.Invoke(target, [.. method.GetParameters().Select(parameter => services.First(parameter.ParameterType.IsInstanceOfType))]);
        };
        Stage.Scenes.Lasting.Add(Canvas.MakeCamera());
        var ui = MainSceneUi.Build().Require<MainSceneUi>();
        prepare?.Invoke(ui);
        Stage.Scenes.Lasting.Add(ui.Owner);
        return ui;
    }

    /// <summary>A quick tap; places count in units of the restaurant, from its middle.</summary>
    public void Tap(float x, float y, int finger = 0)
    {
        Stage.Fingers.Press(new(x + 320, y + 568), finger);
        Stage.Fingers.Release(finger);
    }

    public void Run(double seconds, double frame = .02)
    {
        for (var left = seconds; left > frame / 2; left -= frame)
            Stage.RunFrame(frame);
    }

    /// <summary>The player does something else for a while.</summary>
    public void Leave(double seconds)
    {
        focus.OnNext(false);
        Device.Uptime += seconds;
        focus.OnNext(true);
    }

    public void UnloadScene() => sceneStates.OnNext(SceneLoadingState.Unloaded);

    public void Dispose()
    {
        Transactions.Dispose();
        Bank.Dispose();
        Stage.Dispose();
        Device.Dispose();
        Reports.Dispose();
    }

    public IObservable<bool> ApplicationFocusStream => focus;

    public IObservable<Unit> ApplicationQuitStream => Observable.Never<Unit>();

    public IObservable<Unit> DataLoadingFinishedStream => loaded;

    public IObservable<SceneLoadingState> LoadingStateStream => sceneStates;

    public IObservable<float> LoadingProgressStream => Observable.Never<float>();

    public IObservable<string> SceneLoadedStream => Observable.Never<string>();

    public IObservable<string?> RequestDate() => Observable.Return<string?>("Wed, 21 Oct 2026 07:28:00 GMT");

    ITransactionProcessor[] ITransactionProcessorsFactory.CreateTransactionProcessors() =>
        [.. new TransactionProcessorFactory(Bank).CreateTransactionProcessors(), this];

    bool ITransactionProcessor.DoesSupportCurrency(Currency currency) => currency == Currency.advertisment;

    void ITransactionProcessor.ProcessTransaction(ITransaction transaction) => Advert = transaction;

    public void AddToDisposables(IDisposable disposable) { }

    public void LoadFirstScene() => throw new NotSupportedException();

    public Routine UnloadSceneAsync(string sceneName) => throw new NotSupportedException();

    public Routine LoadSceneAsync(string sceneName) => throw new NotSupportedException();

    private T Make<T>() where T : Component, new() => Stage.Scenes.Lasting.Add(new SceneObject(typeof(T).Name)).Add<T>();

    private T Make<T>(string template) where T : Component => Stage.Scenes.Lasting.Add(Stage.Templates[template].Make()).Require<T>();
}
