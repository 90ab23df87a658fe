using System.Numerics;
using System.Reactive.Linq;
using System.Runtime.CompilerServices;
using Sizzlecrest.Collection.Customization;
using Sizzlecrest.Composition;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Popups;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Tests.Support;

/// <summary>The whole game without a window, turned by hand: the same composition, the same taps as a player's.</summary>
public sealed class TestGame : IDisposable
{
    private readonly bool ownsDevice;
    private readonly Assets assets = SharedAssets.Take();
    private Scene? heldScene;
    private Scene? dressedScene;

    private TestGame(FakeDevice? device)
    {
        ownsDevice = device is null;
        Device = device ?? new FakeDevice();
        Stage = new Stage(Device) { Assets = assets };
        Backend = new FakeBackend(Stage);
        ConfigData.Use(FakeBackend.Settings);
        Log.WriteTo(LogLines.Add, fault =>
        {
            LogLines.Add(fault);
            LoggedFaults.Add(fault);
        });
    }

    public FakeDevice Device { get; }

    public Stage Stage { get; }

    public FakeBackend Backend { get; }

    public GameComposition Composition { get; private set; } = null!;

    public Reports Reports { get; } = new();

    public List<string> LogLines { get; } = [];

    public List<string> LoggedFaults { get; } = [];

    /// <summary>In seconds. Longer ones take a long day sooner.</summary>
    public double Frame { get; set; } = 1 / 50d;

    /// <summary>Lets the curtain fall every few minutes. Otherwise it would cover what most tests look at.</summary>
    public bool HasPots { get; set; }

    /// <summary>Opens a new game with the dressing room, as it does for players. Otherwise the chef keeps his first look.</summary>
    public bool HasFirstLook { get; set; }

    /// <summary>Begins a new game with the tutorial. Otherwise it is over before it starts.</summary>
    public bool IsGuided { get; set; }

    /// <summary>Called after each frame.</summary>
    public Action? FramePassed { get; set; }

    /// <summary>A started game whose main scene is ready. With the device of an earlier one, its progress goes on.</summary>
    public static TestGame New(FakeDevice? device = null, Country? startCountry = null)
    {
        var game = Unstarted(device);
        game.Open(startCountry);
        game.RunUntil(() => game.IsReady);
        if (game.Reports.Errors.Find(error => error.StartsWith("Main scene failed")) is { } fault)
            Assert.Fail($"{fault}\n{string.Join('\n', game.LogLines)}");
        return game;
    }

    /// <summary>A game whose backend can still be told what to do.</summary>
    public static TestGame Unstarted(FakeDevice? device = null) => new(device);

    /// <param name="startCountry">Where a new game begins.</param>
    /// <param name="webClient">Leads to another backend.</param>
    public void Open(Country? startCountry = null, IWebClient? webClient = null) =>
        Composition = GameComposition.Open(Stage, webClient ?? Backend, new(startCountry, IsGuided));

    /// <summary>The main scene plays with the player's progress, and the loading screen is gone.</summary>
    public bool IsReady => Saver is { IsLoaded: true } && Stage.Scenes.Find(Scenes.LoadingScene) is null;

    /// <summary>Nobody is there without a main scene, while one is still being built, or when it couldn't open.</summary>
    private ProgressSaver? Saver =>
        Stage.Scenes.Find(Scenes.MainSceneName)?.Roots.Select(root => root.Get<ProgressSaver>()).FirstOrDefault(saver => saver is not null);

    /// <summary>A service of the main scene, or of the whole game.</summary>
    public T Get<T>() where T : notnull => Composition.Get<T>();

    public void Run(double seconds) => Run(seconds, Frame);

    public void Run(double seconds, double frame)
    {
        for (var left = seconds; left > frame / 2; left -= frame)
        {
            HoldPots();
            PassDressingRoom();
            Device.Uptime += frame;
            Stage.RunFrame(frame);
            FramePassed?.Invoke();
        }
    }

    private void HoldPots()
    {
        if (HasPots || !IsReady || Stage.Scenes.Find(Scenes.MainSceneName) is not { } scene || scene == heldScene)
            return;
        heldScene = scene;
        Get<Occupancy>()["WC"].TriggerPause(true);
    }

    private void PassDressingRoom()
    {
        if (HasFirstLook || Stage.Scenes.Find(Scenes.MainSceneName) is not { } scene || scene == dressedScene)
            return;
        if (Saver is not { } loading)
            return;
        dressedScene = scene;
        loading.DataLoadingFinishedStream.Take(1).Subscribe(_ => Get<ICustomizationManager>().SkipCustomizationOnTutorialError());
    }

    /// <summary>The player does something else for a while.</summary>
    public void Leave(double seconds)
    {
        Stage.SetFocus(false);
        Device.Uptime += seconds;
        Stage.SetFocus(true);
    }

    /// <summary>Closes whatever is open. Whoever only did that to a boost of the chops would be asked again.</summary>
    public void ClosePopups()
    {
        if (Get<CoffeeTimePopupViewModel>() is { IsActive: true } boost)
            boost.CreateViewModelForDeclineButton().OnTap();
        Get<IPopupsManager>().CloseAllActivePopups(null);
    }

    /// <param name="condition">What is waited for.</param>
    /// <param name="atMost">Seconds after which the test fails.</param>
    /// <param name="what">The condition as it is written.</param>
    public void RunUntil(Func<bool> condition, double atMost = 60, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        for (var left = atMost; !condition(); left -= Frame)
        {
            if (left <= 0)
                Assert.Fail($"This never happened: {what}\nThe log says:\n{string.Join('\n', LogLines)}\n{string.Join('\n', Reports.Errors)}");
            Run(Frame);
        }
    }

    /// <summary>Presses and lifts a finger on the surface of an object, as long as nothing lies over it.</summary>
    /// <param name="path">The object's name, or a path such as "ServerConnectionErrorPopup/Button".</param>
    public void Tap(string path) => Tap(Find(path).GetInChildren<TouchArea>(), path);

    /// <summary>Taps the foremost that says this, in capitals or not.</summary>
    public void TapText(string text) => Tap(
        Stage.Labels().LastOrDefault(label => label.Text.Equals(text, StringComparison.OrdinalIgnoreCase))?.Owner.GetInParents<TouchArea>(), text);

    private void Tap(TouchArea? area, string what)
    {
        if (area is null)
            throw new InvalidOperationException($"'{what}' takes no fingers.");
        Run(Frame);
        var point = Stage.PointOn(area.Owner);
        Stage.LookAt(point);
        if (Stage.Touches.At(point) is { } hit && hit != area)
            Assert.Fail($"'{hit.Owner}' lies over '{what}'.");
        Stage.Fingers.Press(point);
        Run(Frame);
        Stage.Fingers.Release();
        Run(Frame);
    }

    /// <summary>Taps a place in the restaurant.</summary>
    public void TapWorld(Vector2 place)
    {
        Stage.Fingers.Press(Stage.Screen.MainCamera!.ToScreen(place));
        Run(Frame);
        Stage.Fingers.Release();
        Run(Frame);
    }

    /// <summary>All that a player can read.</summary>
    public string Texts => string.Join('\n', Stage.Labels().Select(label => label.Text));

    /// <summary>The text of a label, or of the first one below an object.</summary>
    public string TextOf(string path) => Find(path).GetInChildren<Label>()?.Text ?? throw new InvalidOperationException($"'{path}' says nothing.");

    /// <summary>An active object by its name or path.</summary>
    public SceneObject Find(string path) => Stage.See(path);

    public void Dispose()
    {
        Reports.Dispose();
        Stage.Dispose();
        SharedAssets.GiveBack(assets);
        if (ownsDevice)
            Device.Dispose();
    }
}
