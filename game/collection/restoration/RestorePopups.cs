using Sizzlecrest.Economy.Numbers;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Idle.Investments;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Collection.Restoration;

/// <summary>Offers to begin anew, and says what that means.</summary>
public sealed class RestoreWithCheferyLevelPopupViewModel(
    IRestorationManager restorationManager, IInvestmentsDataSource investments, YouHaveRestoredPopupViewModel restoredPopup, IAudioManager audioManager)
    : TwoOptionsPopupViewModel(audioManager)
{
    /// <summary>What starts over, what stays, and what will earn offline.</summary>
    public string Description =>
        (investments.ConstantOfflineInvestmentsPurchased ? ScriptLocalization.POPUP_RESTORE.DESCRIPTION_LASTING : ScriptLocalization.POPUP_RESTORE.DESCRIPTION)
        .Replace("{1{", $"\n<color={Theme.Offline}>").Replace("}1}", "</color>");

    protected override void OnAccept()
    {
        restorationManager.Restore(startOver: true);
        base.OnAccept();
        restoredPopup.OpenPopup(hasStartedOver: true);
    }
}

/// <summary>Offers the same for stars, and everything stays. Whoever lacks stars comes back to the offer.</summary>
public sealed class RestoreWithStarsPopupViewModel : TwoOptionsPopupViewModel
{
    private readonly RestorationManager restorationManager;

    public RestoreWithStarsPopupViewModel(RestorationManager restorationManager, IAudioManager audioManager) : base(audioManager)
    {
        this.restorationManager = restorationManager;
        // Below the thanks, it would offer the next one in the same place.
        restorationManager.RestoredWithStarsStream.Subscribe(_ => HidePopup()).AddToDisposeBag(disposeBag);
    }

    /// <summary>Other bonuses are added to this one, so it says how this one grows and not how much more is earned.</summary>
    public string Description => ScriptLocalization.RESTORATION.RESTORE_FOR_STARS_POPUP_INFO
        .Replace("#1", $"{restorationManager.CurrentRestorationBonus * 100:0}")
        .Replace("#2", $"{(restorationManager.CurrentRestorationBonus + RestorationManager.BonusForEveryRestoration) * 100:0}");

    public IObservable<bool> CanPayStream => restorationManager.CanRestoreWithStarsStream;

    protected override void OnAccept() => restorationManager.TryToRestoreWithStars();
}

public sealed class RestoreWithCheferyLevelPopupView : TwoOptionsPopupView<RestoreWithCheferyLevelPopupViewModel>
{
    private Label description = null!;

    public static SceneObject Build() => RestoreShapes.Offer(
            ScriptLocalization.POPUP_RESTORE.TITLE, out var description,
            Button(out var decline, Look.Quiet, ScriptLocalization.POPUP_RESTORE.DECLINE),
            Button(out var accept, Look.Buy, ScriptLocalization.RESTORATION.RESTORE).Named("RestoreButton"))
        .With<RestoreWithCheferyLevelPopupView>(view => (view.DeclineButton, view.AcceptButton, view.description) = (decline, accept, description));

    protected override void ShowContents() => description.Text = ViewModel.Description;
}

public sealed class RestoreWithStarsPopupView : TwoOptionsPopupView<RestoreWithStarsPopupViewModel>
{
    private Label description = null!;
    private Label price = null!;

    public static SceneObject Build() => RestoreShapes.Offer(
            ScriptLocalization.POPUP_RESTORE_FOR_STARS.TITLE, out var description,
            Button(out var decline, Look.Quiet, ScriptLocalization.POPUP_RESTORE.DECLINE),
            Button(out var accept, out var price, Look.Stars, $"{ScriptLocalization.RESTORATION.RESTORE} {RestorationManager.RestoreForStarsCost} {InlineIcons.Star}").Named("RestoreButton"))
        .With<RestoreWithStarsPopupView>(view =>
            (view.DeclineButton, view.AcceptButton, view.description, view.price) = (decline, accept, description, price));

    public override void SetViewModel(RestoreWithStarsPopupViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        viewModel.CanPayStream.Subscribe(canPay => AcceptButton.Wear(price, Look.Stars, canPay)).AddToDisposeBag(disposeBag);
    }

    protected override void ShowContents() => description.Text = ViewModel.Description;
}

internal static class RestoreShapes
{
    public static SceneObject Paint(string scene) =>
        Picture($"Missions/{scene}").Holding(Picture("Missions/restore").Sized(290, 320).At(Align.Centre, 0, 4).Breathing());

    public static SceneObject Bonus(out Label percent, string words, string text = "") => Row(
        OneLine(out percent, Theme.Prize with { Size = 130 }, text), OneLine(out _, Theme.Heading, words)).Spaced(Theme.WideGap);

    public static SceneObject Offer(string title, out Label description, SceneObject decline, SceneObject accept) => Popup(
        Ribbon(title),
        Paint("scene"),
        Bonus(out _, ScriptLocalization.POPUP_RESTORE.BONUS, $"+{RestorationManager.BonusForEveryRestoration * 100:0}%"),
        Label(out description, Theme.Story),
        Buttons(decline, accept));
}
