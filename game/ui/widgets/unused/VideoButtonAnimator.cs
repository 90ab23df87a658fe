using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Text;

namespace Sizzlecrest.Ui.Widgets.Unused;

/// <summary>A button that can carry a video tape: what it offers costs an advert. The tape hangs on the button and sinks with it.</summary>
public class VideoButtonAnimator : ButtonAnimator
{
    public Label TextLabel { get; set; } = null!;

    /// <summary>The label's distance from the left while the tape is there.</summary>
    public float TextOffsetWithTape { get; set; } = 120;

    public Image VideoTapeImage { get; set; } = null!;

    /// <summary>As it is, and pressed.</summary>
    public Raster[] VideoTapeSprites { get; set; } = [];

    public void SetVideoStyleActive(bool active)
    {
        VideoTapeImage.Owner.SetActive(active);
        var text = TextLabel.Owner.Require<UiRect>();
        text.LowerLeftOffset = text.LowerLeftOffset with { X = active ? TextOffsetWithTape : -text.UpperRightOffset.X };
        TextLabel.Alignment = active ? Align.Left : Align.Centre;
    }

    protected override void SetPressedButton()
    {
        base.SetPressedButton();
        VideoTapeImage.Picture = VideoTapeSprites[1];
    }

    protected override void SetNormalButton()
    {
        base.SetNormalButton();
        VideoTapeImage.Picture = VideoTapeSprites[0];
    }
}
