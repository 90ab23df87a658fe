using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Sizzlecrest.Collection.Decorations;
using Sizzlecrest.Composition;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Effects;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Multipliers;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Gallery;
using Sizzlecrest.Idle.Chefery;
using Sizzlecrest.Idle.Chopping;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Idle.Investments.Cells;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Idle.Restaurant;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Sections;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Tests.Support;

/// <summary>The managers that earn and spend, put together as in the game but without a window, popups' views or files.</summary>
public sealed class TestRestaurant : IDisposable, IServerDateSource, IScenesManagementCenter, IGameLoading, IGameSaving, IPopupViews, IScreenBlocker,
    ITransactionProcessor
{
    private readonly Assets assets = SharedAssets.Take();
    private readonly GameComposition game;
    private readonly Subject<SceneLoadingState> sceneStates = new();
    private readonly ReplaySubject<Unit> loaded = new(1);

    /// <param name="travel">The rules of travelling.</param>
    /// <param name="replace">Binds the test's own in the place of the game's services.</param>
    public TestRestaurant(TravelData? travel = null, Action<Bindings>? replace = null)
    {
        Stage = new Stage(Device) { Assets = assets };
        English.Speak();
        game = GameComposition.OpenManagers(Stage, Nobody.As, bind =>
        {
            bind.Instance(travel ?? new TravelData { unlock_at = 30 });
            bind.Instance<IAudioManager>(Audio);
            bind.Instance<IServerDateSource>(this);
            bind.Instance<IScenesManagementCenter>(this);
            bind.Instance<IGameLoading>(this);
            bind.Instance<IGameSaving>(this);
            bind.Instance<IPopupViews>(this);
            bind.Instance<IScreenBlocker>(this);
            bind.Instance<ITransactionProcessor>(this);
            bind.Component<EffectsManager>();
            // Nobody is there to close the popup that every other level of the chefery opens.
            bind.Instance(Nobody.As<IRestaurantDecorDataDelayer>());
            replace?.Invoke(bind);
        });
        InternalTimer.FetchDateTimeFromServer().Subscribe();
    }

    /// <summary>Whether the pots come, for those who open them.</summary>
    public bool HasPots { get; init; }

    public FakeDevice Device { get; } = new();

    public Stage Stage { get; }

    public SilentAudio Audio { get; } = new();

    public Reports Reports { get; } = new();

    public IPopupsManager Popups => Get<IPopupsManager>();

    public ProgressReset ProgressReset => Get<ProgressReset>();

    public MultiplicationManager Multipliers => Get<MultiplicationManager>();

    public BankWithAnalytics Bank => Get<BankWithAnalytics>();

    public TransactionHandler Transactions => Get<TransactionHandler>();

    public InternalTimer InternalTimer => Get<InternalTimer>();

    public TimeManager Clock => Get<TimeManager>();

    public TravelAgency TravelAgency => Get<TravelAgency>();

    public CheferyManager Chefery => Get<CheferyManager>();

    public InvestmentsManager InvestmentsManager => Get<InvestmentsManager>();

    public ModifiersFactory ModifiersFactory => Get<ModifiersFactory>();

    public ModifiersManager Modifiers => Get<ModifiersManager>();

    public HUDBlocker HudBlocker => Get<HUDBlocker>();

    public IInvestmentsDataSource Investments => InvestmentsManager.InvestmentsDataSource;

    /// <summary>The advert that is being watched; it ends when the test changes its state.</summary>
    public ITransaction? Advert { get; private set; }

    public T Get<T>() where T : notnull => game.Get<T>();

    /// <summary>Starts the managers in the game's order, after their records have been handed over.</summary>
    /// <param name="coins">The balance that was saved.</param>
    /// <param name="stars">The stars that were saved.</param>
    /// <param name="laterFeatures">What the managers do that start after these.</param>
    public TestRestaurant Open(double coins = 0, double stars = 0, Action? laterFeatures = null)
    {
        // Without a screen their curtain would never rise again.
        Get<Occupancy>()["WC"].TriggerPause(!HasPots);
        Bank.LoadCountryBankData(new(coins));
        Bank.LoadSharedBankData(new(stars));
        Get<RecordOwners>().Start();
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
        chef.Initialize();
        return chef;
    }

    public CheferyCellViewModel CheferyCell() =>
        new(new SectionElementViewModel(0, Get<FocusingCenter>(), Audio), Chefery, Transactions, Multipliers, Bank, Get<IKitchenUpsManager>());

    public List<InvestmentCellViewModel> InvestmentCells()
    {
        var section = new InvestmentsSectionViewModel(new OneTypeElementSectionViewModel(0), Investments, Bank, Get<FocusingCenter>(), Audio);
        return [.. Enumerable.Range(0, section.InvestmentsCount).Select(section.CellViewModel)];
    }

    /// <summary>Builds the interface of the main scene over these managers.</summary>
    /// <param name="prepare">Changes the interface while it still sleeps.</param>
    public MainSceneUi AddInterface(Action<MainSceneUi>? prepare = null)
    {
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
        Assert.True(frame <= StageTime.LongestDelta, "The game counts no frame for more than that.");
        for (var left = seconds; left > frame / 2; left -= frame)
        {
            Device.Uptime += frame;
            Stage.RunFrame(frame);
        }
    }

    /// <summary>The player does something else for a while.</summary>
    public void Leave(double seconds)
    {
        Stage.SetFocus(false);
        Device.Uptime += seconds;
        Stage.SetFocus(true);
    }

    public void UnloadScene() => sceneStates.OnNext(SceneLoadingState.Unloaded);

    public void Dispose()
    {
        Stage.Dispose();
        SharedAssets.GiveBack(assets);
        Device.Dispose();
        Reports.Dispose();
    }

    public IObservable<Unit> DataLoadingFinishedStream => loaded;

    public IObservable<SceneLoadingState> LoadingStateStream => sceneStates;

    public IObservable<float> LoadingProgressStream => Observable.Never<float>();

    public IObservable<string> SceneLoadedStream => Observable.Never<string>();

    public IObservable<Unit> InputOnScreenBlockerStream => Observable.Never<Unit>();

    public IObservable<string?> RequestDate() => Observable.Return<string?>("Wed, 21 Oct 2026 07:28:00 GMT");

    public IObservable<Unit> SetUiBlocking(bool uiBlocking) => Observable.Return(Unit.Default);

    /// <summary>Nobody sees the popups: each is gone as soon as it is hidden.</summary>
    void IPopupViews.MakeOnFirstOpening<T>(T popup, Func<SceneObject> template, PopupPlace place) =>
        popup.PopupActiveStream.Where(isActive => !isActive).Subscribe(_ => popup.OnPopupHideAnimationEnd());

    bool ITransactionProcessor.DoesSupportCurrency(Currency currency) => currency == Currency.advertisment;

    void ITransactionProcessor.ProcessTransaction(ITransaction transaction) => Advert = transaction;

    public bool Save() => true;

    public void Save(Action onKept) => onKept();

    public void AddToDisposables(IDisposable disposable) { }

    public void LoadFirstScene() => throw new NotSupportedException();

    public Routine UnloadSceneAsync(string sceneName) => throw new NotSupportedException();

    public Routine LoadSceneAsync(string sceneName) => throw new NotSupportedException();
}
