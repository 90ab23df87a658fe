using System.Collections;
using System.Numerics;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Effects;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Fortune.Views;

/// <summary>Rockets burst all over its rectangle for as long as it is switched on.</summary>
public sealed class CofFireworksView : Component
{
    private static readonly Between SpawnTime = (.1f, 1);

    public static SceneObject Build() => Box().Named("Fireworks").With<CofFireworksView>();

    protected override void OnEnable()
    {
        base.OnEnable();
        StartRoutine(Spawn());
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        StopAllRoutines();
        foreach (var child in Owner.Children)
            child.Destroy();
    }

    private IEnumerator Spawn()
    {
        while (true)
        {
            yield return Wait.Seconds(SpawnTime.Pick(Stage.Random));
            var firework = CofFirework.Build(Stage.Random);
            firework.SetParent(Owner);
            firework.LocalPosition = (new Vector2(Stage.Random.NextSingle(), Stage.Random.NextSingle()) - new Vector2(.5f)) * Owner.Require<UiRect>().Size;
        }
    }
}

/// <summary>A large rocket and a small one, each with a flash and two rings of sparks, which sink as they fade.</summary>
public sealed class CofFirework : Component
{
    private const float DestroyTime = 1;
    private const string Clips = """
        {
          "clips": { "Burst": { "time": 1, "keys": {
            "Flash": { "alpha": [[0, 1], [0.22, 0]], "sx": [[0, 0.2], [0.22, 1.3, "out"]], "sy": [[0, 0.2], [0.22, 1.3, "out"]] },
            "Outer": { "alpha": [[0, 1], [0.5, 1], [0.95, 0]], "sx": [[0, 0], [0.5, 1, "out"], [1, 1.08]], "sy": [[0, 0], [0.5, 1, "out"], [1, 1.08]], "y": [[0, 0], [0.4, 0], [1, 46, "in"]] },
            "Inner": { "late": 0.08, "alpha": [[0, 1], [0.5, 1], [0.85, 0]], "sx": [[0, 0], [0.45, 1, "out"], [0.9, 1.06]], "sy": [[0, 0], [0.45, 1, "out"], [0.9, 1.06]], "y": [[0, 0], [0.4, 0], [0.9, 34, "in"]] } } } },
          "layers": [{ "start": "Burst", "states": { "Burst": {} } }]
        }
        """;

    private static readonly Color[] Colors = [.. new[] { "#FFD257", "#FF8FC0", "#8FE3B0", "#7FD0F5", "#C9A6FF", "#FF9A6B" }.Select(Color.Parse)];

    public static SceneObject Build(Random random)
    {
        var large = Burst(random, .8f + random.NextSingle() * .5f);
        var small = Burst(random, .35f + random.NextSingle() * .2f);
        small.LocalPosition = new(random.Next(-360, 360), random.Next(-260, 260));
        return Box(small, large).Named("Firework").With<CofFirework>();
    }

    private static SceneObject Burst(Random random, float scale)
    {
        var first = random.Next(Colors.Length);
        var (outer, inner) = (Colors[first], Colors[(first + 1 + random.Next(Colors.Length - 1)) % Colors.Length]);
        var made = Box(
                Picture("UI/glow").Sized(420, 420).Tinted(outer).Named("Flash"),
                Picture(random.Next(2) == 0 ? "Cof/Receipts/burst_drops" : "Cof/Receipts/burst_stars").Turned(random.Next(45)).Tinted(outer).Named("Outer"),
                Picture("Cof/Receipts/burst_core").Turned(random.Next(45)).Tinted(inner).Named("Inner"))
            .Named("Burst").With<ObjectFigure>(figure => figure.Use(Clips)).With<Animator>();
        made.LocalScale = new(scale);
        return made;
    }

    protected override void OnStart()
    {
        base.OnStart();
        StartRoutine(BurnOut());
    }

    private IEnumerator BurnOut()
    {
        yield return Wait.Seconds(DestroyTime);
        Owner.Destroy();
    }
}
