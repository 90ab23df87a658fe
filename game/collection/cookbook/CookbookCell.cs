using Sizzlecrest.Collection.Helpers;
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Menu.Sections;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Collection.Cookbook;

/// <summary>The cookbook in the menu: what its recipes bring.</summary>
public sealed class CookbookSectionCellView : SectionElementView
{
    private SceneObject exclamationMark = null!;
    private Label onlineInvestmentsBonus = null!;
    private Label offlineInvestmentsBonus = null!;
    private Label chopValueBonus = null!;
    private ICKGManager ckgManager = null!;
    private CookbookPopupViewModel popup = null!;

    public static Template Cell { get; } = new("CookbookCell", Build);

    public void ConstructWithInjection(ICKGManager ckgManager, CookbookPopupViewModel popup) => (this.ckgManager, this.popup) = (ckgManager, popup);

    public override void SetViewModel(SectionElementViewModel viewModel)
    {
        base.SetViewModel(viewModel);
        var cookbook = ckgManager.CookbookModel;
        ckgManager.CkgModelUpdateStream.StartWith(true).Subscribe(_ =>
        {
            onlineInvestmentsBonus.Text = CkgCellViewModel.Percent(cookbook.OnlineInvestmentsBonus());
            offlineInvestmentsBonus.Text = CkgCellViewModel.Percent(cookbook.OfflineInvestmentsBonus());
            chopValueBonus.Text = CkgCellViewModel.Percent(cookbook.ChopValueBonus());
        }).AddToDisposeBag(disposeBag);
        cookbook.AvailableCkgObjectsStream.Subscribe(count => exclamationMark.SetActive(count > 0)).AddToDisposeBag(disposeBag);
    }

    protected override void OnTap() => popup.OpenPopup();

    private static SceneObject Build()
    {
        var view = new CookbookSectionCellView();
        var made = MenuCell(
                OnPlate(out _, "Menu/Upgrades/CKG/menu_upgrades_helpers_icon_cookbook", "gold").Sized(312, 312).At(Align.UpperLeft, 38, -22),
                NotificationBadge(out _, "!").At(Align.UpperLeft, 290, -14).As(out view.exclamationMark),
                OneLine(out _, Theme.Heading with { Size = 70 }, ScriptLocalization.CKG_COOKBOOK.TITLE).Aligned(Align.Left).Sized(740, 86).At(Align.UpperLeft, 396, -24),
                Label(out _, Theme.Body with { Size = 42 }, ScriptLocalization.CKG_COOKBOOK.DESCRIPTION).Aligned(Align.UpperLeft).Sized(740, 104).At(Align.UpperLeft, 396, -112),
                Row(
                        Bonus(out view.onlineInvestmentsBonus, ScriptLocalization.GENERAL.ONLINE_INVESTMENTS),
                        Bonus(out view.offlineInvestmentsBonus, ScriptLocalization.GENERAL.OFFLINE_INVESTMENTS),
                        Bonus(out view.chopValueBonus, ScriptLocalization.GENERAL.CHOP_VALUE).Sized(188, 160))
                    .Spaced(14).Sized(728, 160).At(Align.UpperLeft, 396, -234))
            .High(430);
        made.Attach(view);
        return made;
    }

    /// <summary>A number over what it's about.</summary>
    private static SceneObject Bonus(out Label value, string about) => Column(
            OneLine(out value, Theme.Number with { Size = 64, Color = Theme.Online }).High(70),
            Label(out _, Theme.Body with { Size = 34, Color = Color.Parse("#35707C"), LineSpacing = .87f }, about.Replace(' ', '\n')).High(70))
        .Painted("UI/row_online").Padded((10, 8)).Sized(256, 160);
}
