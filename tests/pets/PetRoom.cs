using System.Numerics;
using System.Reflection;
using Sizzlecrest.Core.Clock;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Input;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Gallery;
using Sizzlecrest.Pets.Behaviour;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Pets;

/// <summary>A pet alone in a room of 640 units, with its clock and its luck in the test's hands.</summary>
public sealed class PetRoom : IDisposable
{
    public const double Frame = .02;

    private readonly FakeDevice device = new();
    private readonly Assets assets = SharedAssets.Take();

    /// <param name="pet">Who moves in.</param>
    /// <param name="luck">What every draw gives, from 0 to just below 1; null for real chance.</param>
    /// <param name="seed">Of real chance.</param>
    public PetRoom(PetController pet, float? luck = null, int seed = 1)
    {
        Stage = new Stage(device) { Assets = assets, Random = luck is { } share ? new Luck(share) : new Random(seed) };
        var clock = (GameClock)DispatchProxy.Create<ITimeManager, GameClock>();
        Stage.Injector = served => (served as PetController)?.ConstructWithInjection((ITimeManager)(object)clock);
        Clock = clock;
        Stage.Screen.Resize(640, 1136);
        var eye = new SceneObject("MainCamera") { Tag = Camera.MainTag };
        eye.Add<Camera>();
        Stage.Scenes.Lasting.Add(eye);
        RestaurantBoundaries.CalculateRestaurantBoundaries();
        Stage.Screen.Resized += RestaurantBoundaries.CalculateRestaurantBoundaries;
        Pet = pet;
        pet.StateEntered += state => Story.Add(state.Name);
        Floor = new SceneObject("Floor") { LocalPosition = new(80, -413) };
        Stage.Scenes.Lasting.Add(Floor);
        pet.Build().SetParent(Floor);
        Run(Frame);
    }

    public Stage Stage { get; }

    public PetController Pet { get; }

    public SceneObject Floor { get; }

    public GameClock Clock { get; }

    /// <summary>The states that the pet has entered, the same one again as often as it did.</summary>
    public List<string> Story { get; } = [];

    public void Run(double seconds)
    {
        for (var left = seconds; left > Frame / 2; left -= Frame)
            Stage.RunFrame(Frame);
    }

    /// <summary>Quick taps on the middle of the pet, one a frame.</summary>
    public void Tap(int times = 1)
    {
        var body = Pet.Owner.Require<BoxCollider>();
        for (var i = 0; i < times; i++)
        {
            Stage.Fingers.Press(Stage.Screen.MainCamera!.ToScreen(Vector2.Transform(body.Centre, Pet.Owner.Matrix)));
            Stage.Fingers.Release();
            Run(Frame);
        }
    }

    /// <summary>
    /// Lets a pet do something, taps it and tells what follows: "bow, stand, idle". As many states are told as are expected,
    /// and "…" in the place of one that doesn't come within two minutes.
    /// </summary>
    /// <param name="pet">A new one.</param>
    /// <param name="state">In which it is.</param>
    /// <param name="taps">None to see what it does by itself.</param>
    /// <param name="expected">What is asserted.</param>
    /// <param name="luck">What every draw gives, from 0 to just below 1.</param>
    public static void AssertStory(PetController pet, string state, int taps, string expected, float luck = .5f)
    {
        using var room = new PetRoom(pet, luck);
        pet.GoTo(state);
        room.Story.Clear();
        room.Tap(taps);
        var length = expected.Split(", ").Length;
        for (var second = 0.0; second < 120 && room.Story.Count < length; second += Frame)
            room.Run(Frame);
        if (room.Story.Count < length)
            room.Story.Add("…");
        Assert.Equal(expected, string.Join(", ", room.Story.Take(length)));
    }

    public void Dispose()
    {
        Stage.Dispose();
        SharedAssets.GiveBack(assets);
        device.Dispose();
    }

    /// <summary>The game's clock, which stands still in sleep mode.</summary>
    public class GameClock : Nobody
    {
        public bool Sleeps { get; set; }

        protected override object? Invoke(MethodInfo? targetMethod, object?[]? args) =>
            targetMethod!.Name == "get_DeltaTime" ? Sleeps ? 0f : Stage.Current.Time.Delta : base.Invoke(targetMethod, args);
    }

    private sealed class Luck(float share) : Random
    {
        public override float NextSingle() => share;

        public override double NextDouble() => share;

        public override int Next(int maxValue) => (int)(share * maxValue);
    }
}
