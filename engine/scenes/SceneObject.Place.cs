using System.Numerics;

namespace Sizzlecrest.Engine;

// Where the object is.
public sealed partial class SceneObject
{
    private Vector2 localPosition;
    private float localTurn;
    private Vector2 localScale = Vector2.One;
    private Matrix3x2 pose = Matrix3x2.Identity;
    private Matrix3x2 matrix;
    private bool matrixIsStale = true;

    /// <summary>The place relative to the parent, in units, y upwards.</summary>
    public Vector2 LocalPosition
    {
        get => localPosition;
        set => Change(ref localPosition, value);
    }

    /// <summary>Degrees, anticlockwise, relative to the parent.</summary>
    public float LocalTurn
    {
        get => localTurn;
        set => Change(ref localTurn, value);
    }

    /// <summary>How much larger than drawn, along its own axes and relative to the parent; a negative part mirrors it.</summary>
    public Vector2 LocalScale
    {
        get => localScale;
        set => Change(ref localScale, value);
    }

    /// <summary>
    /// What an animation adds to the place, in the object's own units. Game and layout set the place and never this,
    /// so neither disturbs the other.
    /// </summary>
    public Matrix3x2 Pose
    {
        get => pose;
        set => Change(ref pose, value);
    }

    /// <summary>The place in the scene.</summary>
    public Vector2 Position
    {
        get => Matrix.Translation;
        set => LocalPosition = Parent is null ? value : Parent.ToLocal(value);
    }

    /// <summary>Leads from this object's own units to the scene's.</summary>
    public Matrix3x2 Matrix
    {
        get
        {
            if (!matrixIsStale)
                return matrix;
            matrix = LocalMatrix();
            if (Parent is not null)
                matrix *= Parent.Matrix;
            matrixIsStale = false;
            return matrix;
        }
    }

    /// <summary>Where a point of the object's own units is in the scene.</summary>
    public Vector2 ToScene(Vector2 localPoint) => Vector2.Transform(localPoint, Matrix);

    /// <summary>Where a place in the scene is in the object's own units.</summary>
    public Vector2 ToLocal(Vector2 scenePoint) =>
        Matrix3x2.Invert(Matrix, out var inverse) ? Vector2.Transform(scenePoint, inverse) : Vector2.Zero;

    private Matrix3x2 LocalMatrix()
    {
        var (sin, cos) = localTurn == 0 ? (0f, 1f) : MathF.SinCos(localTurn * (MathF.PI / 180));
        var place = new Matrix3x2(
            cos * localScale.X, sin * localScale.X,
            -sin * localScale.Y, cos * localScale.Y,
            localPosition.X, localPosition.Y);
        return pose.IsIdentity ? place : pose * place;
    }

    private void Change<T>(ref T field, T value) where T : IEquatable<T>
    {
        if (field.Equals(value))
            return;
        field = value;
        PlaceChanged();
    }

    private void PlaceChanged()
    {
        if (matrixIsStale)
            return;
        matrixIsStale = true;
        foreach (var child in children)
            child.PlaceChanged();
    }
}
