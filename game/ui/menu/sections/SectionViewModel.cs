using Sizzlecrest.Ui.Audio;

namespace Sizzlecrest.Ui.Menu.Sections;

/// <summary>One section of a card: it tells the card when something in it was selected, and deselects what the card says.</summary>
public sealed class SectionViewModel(int sectionId, FocusingCenter focusingCenter, IAudioManager audioManager)
{
    private readonly Subject<int> elementActivation = new();
    private readonly Subject<int> sectionActivation = new();
    private readonly Subject<Unit> wantsFocusSubject = new();

    public int SectionId { get; } = sectionId;

    /// <summary>The element that was just selected, or <see cref="MenuIds.None"/>.</summary>
    public IObservable<int> ElementActivationStream => elementActivation.AsObservable();

    /// <summary>This section's number when something in it was selected, <see cref="MenuIds.None"/> when it was deselected.</summary>
    public IObservable<int> SectionActivationStream => sectionActivation.AsObservable();

    public IObservable<Unit> WantsFocusStream => wantsFocusSubject.AsObservable();

    public SectionElementViewModel CreateElementViewModel(int elementId)
    {
        var element = new SectionElementViewModel(elementId, focusingCenter, audioManager);
        ElementActivationStream.Subscribe(element.DisableElement);
        element.ElementActivatedStream.Subscribe(ActivateElement);
        return element;
    }

    public OneTypeElementSectionViewModel CreateOneTypeElementSectionViewModel(int elementId)
    {
        var section = new OneTypeElementSectionViewModel(elementId);
        ElementActivationStream.Subscribe(section.DisableSectionElements);
        section.SectionActivationStream.Subscribe(ActivateElement);
        return section;
    }

    /// <summary>Something in this section was selected, or nothing is any more.</summary>
    public void ActivateElement(int elementId)
    {
        sectionActivation.OnNext(elementId == MenuIds.None ? MenuIds.None : SectionId);
        elementActivation.OnNext(elementId);
    }

    /// <summary>Deselects everything here, unless this is the section in which something was selected.</summary>
    public void DisableSectionElements(int sectionId)
    {
        if (sectionId != SectionId)
            elementActivation.OnNext(MenuIds.None);
    }

    public void RegisterAsFocusable(FocusableMenuSection section)
    {
        var focusable = new FocusableElementComponent(FocusableElementType.Section, section, (int)section);
        focusable.FocusTriggeredStream.Subscribe(wantsFocusSubject);
        focusingCenter.RegisterMenuItem(focusable);
    }
}
