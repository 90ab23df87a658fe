using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Ui.Popups;

/// <summary>Shows a popup with one button, in front of all others.</summary>
public class InfoPopupView<T> : BasePopupView<T> where T : InfoPopupViewModel
{
    public ReactiveButtonView ConfirmButton { get; set; } = null!;

    public override void SetViewModel(T viewModel)
    {
        base.SetViewModel(viewModel);
        ConfirmButton.SetViewModel(viewModel.CreateViewModelForConfirmButton());
        ConfirmButton.Button.IsWayOut = true;
    }
}

/// <summary>Shows a question, in front of all other popups.</summary>
public class TwoOptionsPopupView<T> : BasePopupView<T> where T : TwoOptionsPopupViewModel
{
    public ReactiveButtonView AcceptButton { get; set; } = null!;

    public ReactiveButtonView DeclineButton { get; set; } = null!;

    public override void SetViewModel(T viewModel)
    {
        base.SetViewModel(viewModel);
        AcceptButton.SetViewModel(viewModel.CreateViewModelForAcceptButton());
        DeclineButton.SetViewModel(viewModel.CreateViewModelForDeclineButton());
        DeclineButton.Button.IsWayOut = true;
    }
}
