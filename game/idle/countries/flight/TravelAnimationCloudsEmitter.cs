/*
 * Fills two layers with pictures once, at the first enabling, and afterwards shifts them left in
 * each frame. FarClouds and NearClouds must be set before that, as TravelAnimation does while it
 * builds the scene. The list of clouds links both halves: Add records each picture's rect, half
 * width and speed, and OnFrame works from these alone.
 */
using System.Numerics;
using Sizzlecrest.Engine.Drawing;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Idle.Countries.Flight;

/// <summary>
/// Lets clouds drift past: small, slow ones behind the plane, large ones before it. Whatever leaves at the left comes back at the right.
/// </summary>
public sealed class TravelAnimationCloudsEmitter : Component
{
    private const int Sprites = 3;
    private const float HalfWidth = Canvas.Width / 2;
    private readonly List<Cloud> clouds = [];

    private sealed record Cloud(UiRect Rect, float HalfSize, float Speed);

    public SceneObject FarClouds { get; set; } = null!;

    public SceneObject NearClouds { get; set; } = null!;

    protected override void OnFirstEnable()
    {
        base.OnFirstEnable();
        Add(FarClouds, "Travel/balloon", 1.05f, new(390, -680), 26, Color.White);
        var far = Color.Parse("#E3F3FB");
        // Speed grows with the square of the scale, which gives depth: .7 makes 73.5 units a
        // second, .4 only 24.
        foreach (var (x, y, scale) in new[] { (-360f, 800f, .7f), (480, 280, .6f), (-480, 210, .62f), (60, 420, .4f), (-90, -330, .5f), (560, -420, .66f) })
            Add(FarClouds, Sprite(), scale, new(x, y), 150 * scale * scale, far);
        // The same rule with a larger factor: 1.25 makes about 516 units a second, 2.1 about 1455.
        foreach (var (x, y, scale) in new[] { (450f, 576f, 1.25f), (-450, 446, 1.5f), (300, 156, 2.1f), (-560, 40, 1.9f) })
            Add(NearClouds, Sprite(), scale, new(x, y), 330 * scale * scale, Color.White);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        foreach (var cloud in clouds)
        {
            var place = cloud.Rect.AnchoredPosition - new Vector2(cloud.Speed * TravelAnimation.Step, 0);
            // X is the cloud's centre, so it wraps only once its right edge has left the screen.
            // It comes back with its left edge up to half its width beyond the right border, and
            // up to 30 units higher or lower than before, so that the pattern doesn't repeat.
            if (place.X < -HalfWidth - cloud.HalfSize)
                place = new(HalfWidth + cloud.HalfSize * (1 + Stage.Random.NextSingle()), place.Y + 60 * (Stage.Random.NextSingle() - .5f));
            cloud.Rect.AnchoredPosition = place;
        }
    }

    /// <summary>
    /// Counts what is already in the list, the balloon included, so the first cloud gets picture 2,
    /// then come 3, 1, 2 and so on.
    /// </summary>
    private string Sprite() => $"Travel/cloud_{clouds.Count % Sprites + 1}";

    private void Add(SceneObject layer, string picture, float scale, Vector2 place, float speed, Color color)
    {
        var size = Stage.Assets.Picture(picture).Size * scale;
        var made = Picture(picture).Tinted(color).Sized(size.X, size.Y).At(Align.Centre, place.X, place.Y);
        layer.Holding(made);
        clouds.Add(new(made.Require<UiRect>(), size.X / 2, speed));
    }
}
