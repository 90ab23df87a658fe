using Sizzlecrest.Engine.Text;

namespace Sizzlecrest.Ui.Widgets.Unused;

/// <summary>A title that tells when it has changed.</summary>
public sealed class CellLabel : Component
{
    private readonly ReplaySubject<Unit> labelSubject = new(1);

    public Label TextLabel { get; set; } = null!;

    public IObservable<Unit> LabelStream => labelSubject.AsObservable();

    public void SetText(string text)
    {
        TextLabel.Text = text;
        labelSubject.OnNext(Unit.Default);
    }
}

/// <summary>Lets the ornaments at both sides of a title reach up to its text.</summary>
public sealed class CellBorderController : Component
{
    private IDisposable? subscription;

    public UiRect LeftDynamicBorder { get; set; } = null!;

    public UiRect RightDynamicBorder { get; set; } = null!;

    public Label TextLabel { get; set; } = null!;

    public CellLabel CellLabel { get; set; } = null!;

    /// <summary>Stays free between an ornament and the text.</summary>
    public float SpaceLength { get; set; } = 20;

    public void SetBorder() => UpdateDynamicBorderLength(Math.Max(0, GetDynamicBorderLength()));

    public float GetDynamicBorderLength() =>
        (RightDynamicBorder.Owner.LocalPosition.X - LeftDynamicBorder.Owner.LocalPosition.X - TextLabel.PreferredWidth - 2 * SpaceLength) / 2;

    public void UpdateDynamicBorderLength(float offset)
    {
        LeftDynamicBorder.SizeDelta = LeftDynamicBorder.SizeDelta with { X = offset };
        RightDynamicBorder.SizeDelta = RightDynamicBorder.SizeDelta with { X = offset };
    }

    protected override void OnFirstEnable()
    {
        base.OnFirstEnable();
        subscription = CellLabel.LabelStream.Subscribe(_ => SetBorder());
        // The layout may give the title its width later.
        Owner.Require<UiRect>().Resized += SetBorder;
        SetBorder();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        subscription?.Dispose();
    }
}
