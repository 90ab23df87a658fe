using System.Reactive;
using System.Reactive.Linq;
using System.Reflection;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Economy.Wallet;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Restaurant;
using Sizzlecrest.Localization;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Hud;

namespace Sizzlecrest.Gallery.Menu;

/// <summary>The main scene's interface without a game behind it.</summary>
internal static class MenuBoards
{
    [Gallery("Menu")]
    private static SceneObject Closed(Stage stage) => Show(stage);

    [Gallery("Menu", "upgrades")]
    private static SceneObject Upgrades(Stage stage) => Show(stage, ui => OpenCard(ui, 0));

    [Gallery("Menu", "games")]
    private static SceneObject Games(Stage stage) => Show(stage, ui => OpenCard(ui, 4));

    [Gallery("Menu", "coins")]
    private static SceneObject Coins(Stage stage) => Show(stage, ui => Explain(ui, "HUD/Coins"));

    [Gallery("Menu", "settings")]
    private static SceneObject Settings(Stage stage) => Show(stage, ui => Explain(ui, "HUD/SettingsButton"));

    private static void OpenCard(SceneObject ui, int id) => ui.Require<GUIController>().MenuViewModel!.EnableCardWithId(id);

    private static void Explain(SceneObject ui, string path)
    {
        var info = ui.Child(path)!.Require<HUDInfo>();
        info.Popup.OpenHudPopup(Translations.Get(info.InfoTag), info);
    }

    private static SceneObject Show(Stage stage, Action<SceneObject>? then = null)
    {
        Translations.Use(new Language(stage.Assets.Text("Texts/en")));
        var blocker = new HUDBlocker();
        Bank.LoadCountryBankData(new(12_345_678));
        Bank.LoadSharedBankData(new(48));
        Bank.Initialize();
        stage.Injector = component => Inject(component, blocker);
        var ui = MainSceneUi.Build();
        ui.Child("HUD/CoinsPerSecond/Box/Amount")!.Require<Label>().Text = "3.2 K / sec";
        ui.Require<MainSceneUi>().TappingSpeed.SetCurrentTapPerSecond(7);
        ui.Add<Starter>(starter => starter.Start = then);
        WorldLayers.SetUp(stage.Screen);
        return new SceneObject("MenuBoard", RestaurantScene.Build(stage, Country.italy), ui);
    }

    private static void Inject(object component, HUDBlocker blocker)
    {
        var method = component.GetType().GetMethod("ConstructWithInjection");
        method?.Invoke(component, [.. method.GetParameters().Select(parameter => Service(parameter.ParameterType, blocker))]);
    }

    private static object Service(Type type, HUDBlocker blocker) =>
        type.IsInstanceOfType(Bank) ? Bank : type == typeof(HUDBlocker) ? blocker : type == typeof(IGameLoading) ? new Loaded() : type == typeof(IModifiersManager) ? new ModifiersManager()
        : type == typeof(FocusingCenter) ? new FocusingCenter() : Nobody.As(type);

    private static readonly BankWithAnalytics Bank = new();

    private sealed class Loaded : IGameLoading
    {
        public IObservable<Unit> DataLoadingFinishedStream => Observable.Return(Unit.Default, Stage.Current.Scheduler);
    }

    /// <summary>Waits until the cards are built.</summary>
    private sealed class Starter : Component
    {
        public Action<SceneObject>? Start { get; set; }

        protected override void OnFrame()
        {
            if (Stage.Time.Frame < 20)
                return;
            Start?.Invoke(Owner);
            Remove();
        }
    }
}

/// <summary>A service that does nothing and knows nothing.</summary>
public class Nobody : DispatchProxy
{
    public static object As(Type service) => Create(service, typeof(Nobody));

    protected override object? Invoke(MethodInfo? targetMethod, object?[]? args)
    {
        var type = targetMethod!.ReturnType;
        if (type == typeof(void) || !type.IsValueType)
            return type.IsGenericType && type.GetGenericTypeDefinition() == typeof(IObserver<>)
                ? typeof(Nobody).GetMethod(nameof(Deaf), BindingFlags.NonPublic | BindingFlags.Static)!.MakeGenericMethod(type.GetGenericArguments()).Invoke(null, null)
                : null;
        return Activator.CreateInstance(type);
    }

    private static IObserver<T> Deaf<T>() => Observer.Create<T>(_ => { });
}
