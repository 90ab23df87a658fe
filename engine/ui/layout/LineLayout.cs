namespace Sizzlecrest.Engine.Ui;

/// <summary>
/// Places its children one after another. Each gets the length it prefers; what is missing is taken from those that
/// can be smaller, what is left over goes to the flexible ones.
/// </summary>
public abstract class LineLayout(Axis line) : LayoutGroup
{
    private float spacing;
    private bool stretchesAcross;

    /// <summary>Between two children.</summary>
    public float Spacing { get => spacing; set => Change(ref spacing, value); }

    /// <summary>Gives every child the full width of a column, or the full height of a row.</summary>
    public bool StretchesAcross { get => stretchesAcross; set => Change(ref stretchesAcross, value); }

    /// <inheritdoc/>
    public override Wish? WishFor(Axis axis)
    {
        var (min, preferred, flexible) = (0f, 0f, 0f);
        foreach (var member in Members)
        {
            var wish = member.WishFor(axis);
            if (axis == line)
                (min, preferred, flexible) = (min + wish.Min, preferred + wish.Preferred, flexible + wish.Flexible);
            else
                (min, preferred, flexible) = (Math.Max(min, wish.Min), Math.Max(preferred, wish.Preferred), Math.Max(flexible, wish.Flexible));
        }
        var around = Padding.Along(axis) + (axis == line ? Gaps : 0);
        return new(min + around, preferred + around, flexible);
    }

    private float Gaps => spacing * Math.Max(0, Members.Count - 1);

    internal override void Arrange(Axis axis)
    {
        if (axis == line)
            ArrangeAlong();
        else
            ArrangeAcross();
    }

    private void ArrangeAlong()
    {
        var (min, preferred, flexible) = (0f, 0f, 0f);
        foreach (var member in Members)
        {
            var wish = member.WishFor(line);
            (min, preferred, flexible) = (min + wish.Min, preferred + wish.Preferred, flexible + wish.Flexible);
        }
        var inner = Rect.Size.Along(line) - Padding.Along(line) - Gaps;
        var shrink = preferred > inner && preferred > min ? Math.Min(1, (preferred - inner) / (preferred - min)) : 0;
        var left = Math.Max(0, inner - preferred);
        // Rows run from the left, columns from the top.
        var leading = flexible > 0 || left == 0 ? 0 : left * (line == Axis.Horizontal ? Alignment.X : 1 - Alignment.Y);
        var at = leading + (line == Axis.Horizontal ? Padding.Left : Padding.Top);
        foreach (var member in Members)
        {
            var wish = member.WishFor(line);
            var length = wish.Preferred - (wish.Preferred - wish.Min) * shrink;
            if (flexible > 0)
                length += left * wish.Flexible / flexible;
            Put(member, line, at, length);
            at += length + spacing;
        }
    }

    private void ArrangeAcross()
    {
        var across = line == Axis.Horizontal ? Axis.Vertical : Axis.Horizontal;
        var inner = Rect.Size.Along(across) - Padding.Along(across);
        foreach (var member in Members)
        {
            var wish = member.WishFor(across);
            var length = stretchesAcross || wish.Flexible > 0 ? Math.Max(wish.Min, inner) : Math.Max(wish.Min, Math.Min(inner, wish.Preferred));
            var left = inner - length;
            Put(member, across, across == Axis.Horizontal
                ? Padding.Left + left * Alignment.X
                : Padding.Top + left * (1 - Alignment.Y), length);
        }
    }

    /// <param name="member">The child to place.</param>
    /// <param name="axis">Along which axis.</param>
    /// <param name="from">Counts from the left or from the top.</param>
    /// <param name="length">Along the axis.</param>
    private void Put(UiRect member, Axis axis, float from, float length)
    {
        var area = Rect.Area;
        member.PlaceAlong(axis, axis == Axis.Horizontal ? area.X + from : area.Top - from - length, length);
    }
}

/// <summary>Places its children from left to right.</summary>
public sealed class RowLayout() : LineLayout(Axis.Horizontal);

/// <summary>Places its children from top to bottom.</summary>
public sealed class ColumnLayout() : LineLayout(Axis.Vertical);
