using System.Numerics;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Resources;

namespace Sizzlecrest.Engine.Animation;

/// <summary>
/// Draws a figure. What moves it is an <see cref="Animator"/> or a <see cref="RigPlayer"/> on the same object.
/// A <see cref="RigFront"/> can draw its near parts later, so that a table fits between a chef and the hands.
/// </summary>
public sealed class RigDrawing : Drawable, IPosable
{
    private readonly Dictionary<string, Raster> pictures = [];
    private readonly List<string> skins = [];
    private readonly Dictionary<int, float> pushes = [];
    private readonly Dictionary<int, float> dyes = [];
    private Rig rig = null!;
    private float[] pose = [];
    private Matrix3x2[] places = [];
    private DrawnSlot[] drawn = [];
    private int count;
    private bool isStale = true;

    /// <summary>Units for one unit of the figure: half in the world, 1 in the interface.</summary>
    public float Scale { get; set; } = PictureDrawing.WorldScale;

    /// <summary>Looks the other way.</summary>
    public bool IsMirrored { get; set; }

    /// <summary>Set by a <see cref="RigFront"/> that draws the parts with a height of 1 and more.</summary>
    internal bool HasFront { get; set; }

    /// <summary>The figure in use.</summary>
    public Rig Rig => rig;

    /// <summary>Numbers the values of the figure's poses.</summary>
    public PoseMap Map => rig.Map;

    /// <summary>The states of the figure.</summary>
    public AnimatorPlan Plan => rig.Plan;

    /// <summary>The skins that the figure wears; each in turn exchanges pictures.</summary>
    public IReadOnlyList<string> Skins => skins;

    /// <summary>Takes a figure from the assets: "Rigs/Chef/chef".</summary>
    public RigDrawing Use(string path)
    {
        var assets = Stage.Assets;
        var folder = Assets.FolderOf(path);
        return Use(assets.Rig(path), part => assets.Picture(folder + part));
    }

    /// <summary>Takes a figure whose pictures come from elsewhere.</summary>
    public RigDrawing Use(Rig figure, Func<string, Raster> pictureOf)
    {
        rig = figure;
        pictures.Clear();
        foreach (var name in figure.Pictures)
            pictures[name] = pictureOf(name);
        pose = figure.Map.Rest.ToArray();
        pushes.Clear();
        dyes.Clear();
        places = new Matrix3x2[figure.BoneCount];
        drawn = new DrawnSlot[figure.SlotCount];
        isStale = true;
        return this;
    }

    /// <summary>Puts on these skins and takes off all others.</summary>
    public void Wear(params IEnumerable<string> worn)
    {
        skins.Clear();
        skins.AddRange(worn);
        isStale = true;
    }

    /// <summary>Puts the figure into a pose.</summary>
    public void Show(ReadOnlySpan<float> shown)
    {
        shown.CopyTo(pose);
        foreach (var (channel, distance) in pushes)
            pose[channel] += distance;
        foreach (var (channel, light) in dyes)
            pose[channel] = light;
        isStale = true;
    }

    /// <summary>Gives these parts another colour than their clips do, and all others their own again.</summary>
    public void Dye(params IEnumerable<KeyValuePair<string, Color>> parts)
    {
        foreach (var channel in dyes.Keys)
            pose[channel] = rig.Map.Rest[channel];
        dyes.Clear();
        foreach (var (part, color) in parts)
        {
            var red = rig.Map.Find(part, PoseValue.Red);
            (dyes[red], dyes[red + 1], dyes[red + 2]) = (color.R, color.G, color.B);
        }
        foreach (var (channel, light) in dyes)
            pose[channel] = light;
        isStale = true;
    }

    /// <summary>Turns a bone further than its clips do, in degrees clockwise, until it's told otherwise: for what dangles.</summary>
    public void Bend(string bone, float degrees) => Push(rig.Map.Find(bone, PoseValue.Turn), degrees);

    /// <summary>Moves a bone further down than its clips do, in the figure's units: for a shadow that stays on the floor.</summary>
    public void Lower(string bone, float distance) => Push(rig.Map.Find(bone, PoseValue.Y), distance);

    /// <summary>
    /// What the figure shows now, the hindmost first, each with the way from the picture's units (downwards, from its upper left
    /// corner) to the object's: for a figure that falls apart.
    /// </summary>
    public IEnumerable<(string Name, Raster Picture, Matrix3x2 Place)> Parts()
    {
        Settle();
        return [.. drawn.Take(count).Select(part => (part.Picture, pictures[part.Picture], part.Place * ToObject()))];
    }

    /// <summary>Where a bone is, in the object's own units.</summary>
    public Vector2 BonePlace(string bone)
    {
        Settle();
        return Vector2.Transform(places[rig.BoneIndex(bone)].Translation, ToObject());
    }

    protected internal override void Draw(DrawList list) => DrawParts(list, float.MinValue, HasFront ? 1 : float.MaxValue);

    internal void DrawParts(DrawList list, float from, float below)
    {
        Settle();
        var (matrix, color) = (ToObject() * list.Matrix, list.Color);
        for (var i = 0; i < count; i++)
        {
            ref readonly var part = ref drawn[i];
            if (part.Z < from || part.Z >= below || !pictures.TryGetValue(part.Picture, out var picture))
                continue;
            list.Matrix = Matrix3x2.CreateScale(1, -1) * part.Place * matrix;
            list.Color = color;
            list.Add(picture, new Rect(new Vector2(0, -picture.Size.Y), picture.Size),
                Drawing.Color.From(part.Colour.X / 255, part.Colour.Y / 255, part.Colour.Z / 255, part.Alpha));
        }
    }

    // The figure's units point downwards.
    private Matrix3x2 ToObject() => Matrix3x2.CreateScale(IsMirrored ? -Scale : Scale, -Scale);

    private void Push(int channel, float distance)
    {
        pose[channel] += distance - pushes.GetValueOrDefault(channel);
        pushes[channel] = distance;
        isStale = true;
    }

    private void Settle()
    {
        if (!isStale)
            return;
        isStale = false;
        rig.Place(pose, places);
        count = rig.Draw(pose, places, skins, drawn);
    }
}
