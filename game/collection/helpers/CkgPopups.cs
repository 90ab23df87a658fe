using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Progress.Tracking;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Menu;
using Sizzlecrest.Ui.Menu.Sections;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Collection.Helpers;

/// <summary>A popup with cells in sections, of which one at most is selected.</summary>
public abstract class CkgPopupViewModel(FocusingCenter focusingCenter, IAudioManager audioManager) : BasePopupWithDisablingLayerViewModel(audioManager)
{
    private readonly Subject<int> sectionActivationSubject = new();

    public SectionViewModel CreateSectionViewModel(int sectionId)
    {
        var section = new SectionViewModel(sectionId, focusingCenter, audioManager);
        section.SectionActivationStream.Subscribe(ActivateSection).AddToDisposeBag(disposeBag);
        sectionActivationSubject.Subscribe(section.DisableSectionElements).AddToDisposeBag(disposeBag);
        return section;
    }

    public ReactiveButtonViewModel CreateViewModelForCloseButton() => ButtonThat(HidePopup);

    public override void HidePopup()
    {
        if (IsActive)
            ActivateSection(MenuIds.None);
        base.HidePopup();
    }

    private void ActivateSection(int sectionId) => sectionActivationSubject.OnNext(sectionId);
}

public sealed class HatsPopupViewModel(FocusingCenter focusingCenter, IAudioManager audioManager) : CkgPopupViewModel(focusingCenter, audioManager);

public sealed class KnivesPopupViewModel(FocusingCenter focusingCenter, IAudioManager audioManager) : CkgPopupViewModel(focusingCenter, audioManager);

public sealed class GlovesPopupViewModel(FocusingCenter focusingCenter, IAudioManager audioManager) : CkgPopupViewModel(focusingCenter, audioManager);

public sealed class PetsPopupViewModel(FocusingCenter focusingCenter, IAudioManager audioManager) : CkgPopupViewModel(focusingCenter, audioManager);

public sealed class CookbookPopupViewModel(FocusingCenter focusingCenter, IAudioManager audioManager) : CkgPopupViewModel(focusingCenter, audioManager);

/// <summary>Finds the popup of whatever is collected, and leads to its cell there.</summary>
public sealed class CkgPopups : IDisposable
{
    private readonly DisposeBag disposeBag = new();
    private readonly Dictionary<CkgType, CkgPopupViewModel> popups;

    public CkgPopups(
        ICKGManager ckgManager,
        HatsPopupViewModel hats,
        KnivesPopupViewModel knives,
        GlovesPopupViewModel gloves,
        PetsPopupViewModel pets,
        CookbookPopupViewModel cookbook)
    {
        popups = new()
        {
            [CkgType.Hat] = hats,
            [CkgType.Knife] = knives,
            [CkgType.Glove] = gloves,
            [CkgType.Pet] = pets,
            [CkgType.RecipeOnline] = cookbook,
            [CkgType.RecipeOffline] = cookbook,
            [CkgType.RecipeOnlineTotal] = cookbook,
        };
        foreach (var thing in ckgManager.PopupModels.SelectMany(model => model.CkgObjects).Concat(ckgManager.CookbookModel.Recipes))
            thing.WantsFocusStream.Where(_ => !popups[thing.Type].IsActive).Subscribe(_ => Show(thing)).AddToDisposeBag(disposeBag);
    }

    public void Open(CkgType type) => popups[type].OpenPopup();

    public void Dispose() => disposeBag.ClearDisposables();

    /// <summary>The cells are there once the popup is.</summary>
    private void Show(CkgObject thing)
    {
        var popup = popups[thing.Type];
        popup.PopupShowAnimationEndStream.Take(1).Subscribe((Unit _) => thing.Focus()).AddToDisposeBag(disposeBag);
        popup.OpenPopup();
    }
}
