using System.Reactive.Linq;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Ui;

namespace Sizzlecrest.Ui.Popups;

/// <summary>Makes the view of a popup from its template when the popup first opens.</summary>
public sealed class PopupsOnDemandCreator : IDisposable
{
    private readonly DisposeBag disposeBag = new();

    public void CreatePopupOnFirstAppear<T>(T viewModel, Func<SceneObject> template, SceneObject root) where T : BasePopupViewModel =>
        viewModel.PopupActiveStream.Where(isActive => isActive).Take(1).Subscribe(_ => CreateView(viewModel, template, root)).AddToDisposeBag(disposeBag);

    public void Dispose() => disposeBag.ClearDisposables();

    private void CreateView<T>(T viewModel, Func<SceneObject> template, SceneObject root) where T : BasePopupViewModel
    {
        var made = new Template(typeof(T).Name.Replace("ViewModel", ""), template).Make().Hidden();
        made.SetParent(root);
        var view = made.Require<BasePopupView<T>>();
        view.SetViewModel(viewModel);
        // The view follows from the next opening on; this one it has missed.
        if (viewModel.IsActive)
            view.SetActive(true);
    }
}
