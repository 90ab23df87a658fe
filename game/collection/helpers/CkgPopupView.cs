using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Menu.Scrolling;
using Sizzlecrest.Ui.Menu.Sections;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Collection.Helpers;

/// <summary>A tall sheet of paper with sections of cells.</summary>
public sealed class CkgPopupView<T> : BasePopupWithDisablingLayerView<T> where T : CkgPopupViewModel
{
    /// <summary>Free for the balances with which one pays here and for the ribbon, and for the rim of selected cells.</summary>
    private const float Top = 284, RibbonRise = 68, Head = 104, Foot = 52, Side = 26, Rim = 14, Line = 76;

    private ReactiveButtonView closeButton = null!;
    private SceneObject content = null!;
    private Template[] sections = [];

    /// <param name="title">What they are, as a term.</param>
    /// <param name="bonus">What each of them brings; empty if that differs.</param>
    /// <param name="sections">From top to bottom.</param>
    public static SceneObject Build(string title, string bonus, params Template[] sections)
    {
        var line = bonus.Length == 0 ? 0 : Line;
        var list = Scroll(out _, Column().Spaced(Theme.Gap).Padded((Rim, Rim)).Stretching().Named("Content").As(out var content)).With<Scroll>();
        var sheet = Picture("UI/popup_panel").Holding(
            list.Named("List").Filling(32 - Rim, Head + line, 32 - Rim, Foot),
            OneLine(out _, Theme.Body with { Color = Theme.Online }, bonus).Sized(1000, Line).At(Align.Top, 0, -Head - 8).As(out var each),
            Ribbon(Translations.Get(title)).At(Align.Top, 0, RibbonRise),
            CloseButton(out var close).At(Align.UpperRight, 8, 24));
        each.SetActive(bonus.Length > 0);
        return PopupOf(sheet.Filling(Side, Top, Side, Foot))
            .With<CkgPopupView<T>>(view => (view.closeButton, view.content, view.sections) = (close, content, sections));
    }

    public override void SetViewModel(T viewModel)
    {
        base.SetViewModel(viewModel);
        closeButton.SetViewModel(viewModel.CreateViewModelForCloseButton());
        for (var id = 0; id < sections.Length; id++)
        {
            var section = sections[id].Make(content).Require<SectionView>();
            section.SetViewModel(viewModel.CreateSectionViewModel(id));
            section.WantsFocusStream.Subscribe(_ => viewModel.OpenPopup()).AddToDisposeBag(disposeBag);
        }
    }

    protected override void SetupAnimations()
    {
        var player = new ReverseClosePopupAnimationPlayer(animator, ShowState);
        // Whoever is led to a cell is led there now.
        player.OpenAnimationEndStream.Subscribe(_ => FinishSections()).AddToDisposeBag(disposeBag);
        Use(player);
    }

    private void FinishSections()
    {
        foreach (var section in content.GetAllInChildren<OneTypeElementSectionView>())
            section.FinishContent();
    }
}
