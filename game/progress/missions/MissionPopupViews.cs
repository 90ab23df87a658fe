using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Progress.Missions;

public sealed class MissionPopupView : BasePopupWithDisablingLayerView<MissionPopupViewModel>
{
    /// <summary>As wide as the bar: long names keep away from the window's edge.</summary>
    internal const float TextWidth = 900;

    private Label targetLabel = null!;
    private Label rewardLabel = null!;
    private Label tipLabel = null!;
    private Label progressLabel = null!;
    private Slider progressBar = null!;
    private Image icon = null!;
    private ReactiveButtonView okayButton = null!;

    public static SceneObject Build() => Popup(
            Ribbon(out _, ScriptLocalization.POPUP_MISSION.TITLE, "blue"),
            Picture("Missions/scene").Holding(Picture(out var icon, "Missions/chopping").Sized(620, 310).At(Align.Centre, 0, -4)),
            Target(out var target, 84).Wide(TextWidth),
            ProgressBar(out var bar).Wide(TextWidth).High(76).Holding(OneLine(out var progress, Theme.OnColor(46, "#7E4226")).Filling(40, 0, 40, 6)),
            Column(OneLine(out var reward, Theme.Number with { Color = Theme.Stars }), Tip(out var tip)).Painted("UI/inset").Padded((40, 24)).Wide(TextWidth),
            Buttons(Button(out var okay, Look.Buy, ScriptLocalization.GENERAL.OKAY).AsWayOut()).Padded((170, 0)))
        .With<MissionPopupView>(view =>
        {
            icon.KeepsAspect = true;
            (view.icon, view.targetLabel, view.progressBar, view.progressLabel) = (icon, target, bar, progress);
            (view.rewardLabel, view.tipLabel, view.okayButton) = (reward, tip, okay);
        });

    public override void SetViewModel(MissionPopupViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        okayButton.SetViewModel(viewModel.CreateOkayButtonViewModel());
        viewModel.MissionProgressChangeStream.Subscribe(_ => ShowProgress()).AddToDisposeBag(disposeBag);
    }

    /// <summary>What there is to do, in one line, or in two where letters would become too small.</summary>
    internal static SceneObject Target(out Label target, float size) =>
        Label(out target, Theme.Heading with { Size = size }).With<Label>(label => (label.AutoSizes, label.FontSizeMin) = (true, 34)).High(128);

    /// <summary>How to make the most of the reward; not every kind has a way.</summary>
    internal static SceneObject Tip(out Label tip) => OneLine(out tip, Theme.Body with { Size = 44 });

    internal static void ShowTip(Label label, string tip)
    {
        label.Text = tip;
        label.Owner.SetActive(tip.Length > 0);
    }

    protected override void ShowContents()
    {
        icon.Picture = ViewModel.Icon;
        targetLabel.Text = ViewModel.Description;
        rewardLabel.Text = ViewModel.Reward;
        ShowTip(tipLabel, ViewModel.Tip);
        ShowProgress();
    }

    private void ShowProgress()
    {
        progressBar.Value = ViewModel.Progress;
        progressLabel.Text = ViewModel.ProgressText;
    }
}

public sealed class MissionCompletedPopupView : InfoPopupView<MissionCompletedPopupViewModel>
{
    private Label targetLabel = null!;
    private Label rewardLabel = null!;
    private Label tipLabel = null!;
    private Label collectLabel = null!;
    private Image rewardIcon = null!;

    public static SceneObject Build()
    {
        var popup = Popup(
            Ribbon(out _, ScriptLocalization.POPUP_MISSION_COMPLETED.TITLE, "gold"),
            Picture("Missions/scene_done").Holding(Picture(out var icon, "ModifiersIcons/icon_star").Sized(300, 300).At(Align.Centre).Breathing()),
            Row(Picture("UI/disc_green").Sized(84, 84).Holding(Picture("UI/Icons/check").Sized(50, 50).At(Align.Centre)),
                MissionPopupView.Target(out var target, 76)).Spaced(Theme.Gap).Wide(MissionPopupView.TextWidth),
            Column(OneLine(out var reward, Theme.Heading with { Size = 84, Color = Theme.Stars }).Wide(MissionPopupView.TextWidth), MissionPopupView.Tip(out var tip)),
            Buttons(Button(out var collect, out var text, Look.Money).Named("CollectButton")));
        return popup.Radiant().With<MissionCompletedPopupView>(view =>
        {
            icon.KeepsAspect = true;
            (view.rewardIcon, view.targetLabel, view.rewardLabel, view.tipLabel) = (icon, target, reward, tip);
            (view.collectLabel, view.ConfirmButton) = (text, collect);
        });
    }

    protected override void ShowContents()
    {
        rewardIcon.Picture = ViewModel.RewardIcon;
        targetLabel.Text = ViewModel.Description;
        rewardLabel.Text = ViewModel.Reward;
        MissionPopupView.ShowTip(tipLabel, ViewModel.Tip);
        collectLabel.Text = ViewModel.CollectText;
    }
}
