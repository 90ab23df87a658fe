using System.Text.Json;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Ui.Effects;

namespace Sizzlecrest.Idle.Restaurant;

/// <summary>A figure in the background that now and then does something, as a country's moments.json tells. Places count in world units.</summary>
/// <param name="Wait">Seconds from the end of one moment to the next, the least and the most.</param>
/// <param name="Chances">The weight of each clip but "idle".</param>
public sealed record RestaurantMoment(
    string Figure, float X, float Y, int Order, float[] Wait, IReadOnlyDictionary<string, float> Chances, string? Slot = null)
{
    private static readonly JsonSerializerOptions Options = new() { PropertyNameCaseInsensitive = true };

    public string Name => Assets.NameOf(Figure);

    public static IReadOnlyList<RestaurantMoment> Of(Stage stage, Country country) =>
        stage.Assets.Read($"Restaurants/{country.Folder()}/moments", static text => JsonSerializer.Deserialize<List<RestaurantMoment>>(text, Options) ?? []);

    public SceneObject Make()
    {
        var made = new SceneObject(Figure) { LocalPosition = new(X, Y), Order = Order };
        made.Add<RigDrawing>().Use(Figure);
        made.Add<RigPlayer>();
        made.Add<MomentSounds>();
        made.Add<BackgroundAnimationsController>(background =>
        {
            (background.ThresholdTimeMin, background.ThresholdTimeMax) = (Wait[0], Wait[1]);
            background.DifferentAnimationProbabilities = [.. Chances.Values];
        });
        return made;
    }
}
