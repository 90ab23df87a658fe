using System.Numerics;
using System.Text.Json;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Engine.Animation;

/// <summary>
/// Lets an <see cref="Animator"/> move scene objects: its parts are children by their path ("Panel/Title"), "." is the
/// object itself. Opacity goes to a part's <see cref="Group"/>, or to what it draws.
/// </summary>
public sealed class ObjectFigure : Component, IPosable
{
    private readonly List<Part> parts = [];
    private readonly PoseMap map = new();
    private AnimatorPlan? plan;

    /// <summary>Numbers the values of the parts.</summary>
    public PoseMap Map => map;

    /// <summary>The states of the clips in use.</summary>
    public AnimatorPlan Plan => plan ?? throw new InvalidOperationException($"'{Name}' has no clips.");

    /// <summary>Takes clips, and layers if there are any, in the text form of animation files.</summary>
    public ObjectFigure Use(string json)
    {
        using var document = JsonDocument.Parse(json);
        var clips = document.RootElement.GetProperty("clips");
        foreach (var name in clips.EnumerateObject().Where(clip => clip.Value.TryGetProperty("keys", out _))
            .SelectMany(clip => clip.Value.GetProperty("keys").EnumerateObject()).Select(part => part.Name).Distinct())
        {
            parts.Add(new Part(name, map.Count));
            for (var value = PoseValue.X; value <= PoseValue.Blue; value++)
                map.Add(name, value, PoseMap.RestOf(value));
        }
        plan = AnimatorPlan.Read(document.RootElement, ClipReader.Read(clips, map, mayGrow: false));
        return this;
    }

    /// <summary>Moves the parts into a pose.</summary>
    public void Show(ReadOnlySpan<float> pose)
    {
        foreach (var part in parts)
        {
            part.Target ??= part.Name == "." ? Owner : Owner.Child(part.Name) ?? throw new InvalidOperationException($"'{Name}' has no part '{part.Name}'.");
            var said = pose.Slice(part.First, (int)PoseValue.Blue + 1);
            var place = PartPlace.Matrix(said[0], said[1], said[2], said[3], said[4], said[5], said[6]);
            // Clips point downwards, scenes upwards.
            part.Target.Pose = new Matrix3x2(place.M11, -place.M12, -place.M21, place.M22, place.M31, -place.M32);
            part.Look(said);
        }
    }

    private sealed class Part(string name, int first)
    {
        private Group? group;
        private Drawable? drawable;
        private bool isSearched;

        public string Name { get; } = name;

        public int First { get; } = first;

        public SceneObject? Target { get; set; }

        public void Look(ReadOnlySpan<float> said)
        {
            if (!isSearched)
            {
                isSearched = true;
                group = Target!.Get<Group>();
                drawable = group is null ? Target.Get<Drawable>() : null;
            }
            var alpha = said[(int)PoseValue.Alpha];
            if (group is not null)
                group.Alpha = alpha;
            else if (drawable is not null)
                drawable.Alpha = alpha;
        }
    }
}
