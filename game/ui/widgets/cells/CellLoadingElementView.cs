/*
 * Shows the progress of a view-model on a slider and swaps the fill picture when the slider's
 * maximum is reached or left. SetViewModel subscribes SetLoadingElement to the progress stream,
 * and the subscription lasts until another view-model comes or the component is destroyed.
 */
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Ui.Widgets;

/// <summary>A progress bar that changes its colour when it is full.</summary>
public class CellLoadingElementView : Component
{
    private CellLoadingElementViewModel? viewModel;
    private IDisposable? progressSubscription;
    private bool isLoaded;

    public Image FillImage { get; set; } = null!;

    public Slider Slider { get; set; } = null!;

    public Raster? LoadingFill { get; set; }

    public Raster? FullFill { get; set; }

    public virtual void SetViewModel(CellLoadingElementViewModel viewModel)
    {
        progressSubscription?.Dispose();
        SetSliderProgress(0);
        this.viewModel = viewModel;
        // The stream comes from a BehaviorSubject, so its latest value arrives during this call
        // and replaces the 0 set above.
        progressSubscription = viewModel.ProgressChangeStream.Subscribe(SetLoadingElement);
    }

    public virtual void SetLoadingElement(float progress)
    {
        var isFull = progress >= Slider.MaxValue;
        // The picture is written only when fullness changes, not at each step of progress.
        if (isFull != isLoaded)
        {
            isLoaded = isFull;
            FillImage.Picture = isFull ? FullFill : LoadingFill;
        }
        SetSliderProgress(progress);
    }

    public void SetSliderProgress(float progress) => Slider.Value = progress;

    protected override void OnDestroy()
    {
        base.OnDestroy();
        progressSubscription?.Dispose();
    }
}
