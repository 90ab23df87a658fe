namespace Sizzlecrest.Ui.Popups;

/// <summary>Shows the popups to the player.</summary>
public interface IPopupViews
{
    /// <summary>Makes the view of a popup when it first opens, or is expected.</summary>
    void MakeOnFirstOpening<T>(T popup, Func<SceneObject> template, PopupPlace place) where T : BasePopupViewModel;
}

public sealed class PopupViews(PopupLayers layers) : IPopupViews, IDisposable
{
    private readonly DisposeBag disposeBag = new();

    public void MakeOnFirstOpening<T>(T popup, Func<SceneObject> template, PopupPlace place) where T : BasePopupViewModel
    {
        BasePopupView<T>? view = null;
        popup.PopupActiveStream.Where(isActive => isActive).Select(_ => Unit.Default).Merge(popup.ExpectedStream).TakeWhile(_ => view is null)
            .Subscribe(_ =>
            {
                popup.ShowBy(() => view = Make(popup, template, place));
                // The view follows from the next opening on; this one it has missed.
                if (popup.IsActive)
                    view?.SetActive(true);
            }).AddToDisposeBag(disposeBag);
    }

    public void Dispose() => disposeBag.ClearDisposables();

    private BasePopupView<T> Make<T>(T popup, Func<SceneObject> template, PopupPlace place) where T : BasePopupViewModel
    {
        var made = template().Named(place.Name ?? typeof(T).Name.Replace("ViewModel", "")).Hidden();
        made.SetParent(layers[place.Layer]);
        var view = made.Require<BasePopupView<T>>();
        view.SetViewModel(popup);
        return view;
    }
}
