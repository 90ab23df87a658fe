using Sizzlecrest.Engine.Animation;

namespace Sizzlecrest.Ui.Menu.Hud;

/// <summary>A place in a column that takes room only while its content is shown. What is below slides instead of jumping.</summary>
public sealed class UnfoldingPlace : Component
{
    private const float Seconds = .2f;
    private float share;

    public UiRect Content { get; set; } = null!;

    /// <summary>Contents of any width, the middle of each below that of the one before. The column itself has no width.</summary>
    public static SceneObject Column(IEnumerable<SceneObject> contents) => Shapes.Column([.. contents.Select(Of)]);

    public static SceneObject Of(SceneObject content) =>
        Shapes.Box(content.At(Align.Top)).With<UnfoldingPlace>(place => place.Content = content.Require<UiRect>());

    protected override void OnCreate()
    {
        base.OnCreate();
        share = Content.Owner.ActiveSelf ? 1 : 0;
        Unfold();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        var step = Stage.Time.Delta / Seconds;
        share = Math.Clamp(share + (Content.Owner.ActiveSelf ? step : -step), 0, 1);
        Unfold();
    }

    private void Unfold() => Owner.Require<UiRect>().Height = Ease.Smooth.At(share) * (Content.Height + Theme.Gap);
}
