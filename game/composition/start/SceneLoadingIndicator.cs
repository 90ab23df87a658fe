using System.Globalization;
using Sizzlecrest.Engine.Text;

namespace Sizzlecrest.Composition;

/// <summary>The bar of the loading screen, with its percentage.</summary>
public sealed class SceneLoadingIndicator : SubscribingComponent
{
    /// <summary>Set by the template.</summary>
    public Slider LoadingProgressSlider { get; set; } = null!;

    /// <summary>Set by the template.</summary>
    public Label LoadingProgressLabel { get; set; } = null!;

    /// <summary>The rules are all that takes time; each scene would count from 0 again.</summary>
    public void ConstructWithInjection(ServerCommunication serverCommunication) =>
        serverCommunication.LoadingProgressStream.Subscribe(OnProgressChange).AddToDisposeBag(disposeBag);

    public void OnProgressChange(float progress)
    {
        LoadingProgressSlider.Value = progress;
        LoadingProgressLabel.Text = Math.Round(progress * 100, MidpointRounding.AwayFromZero).ToString(CultureInfo.CurrentCulture) + "%";
    }
}
