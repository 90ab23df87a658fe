namespace Sizzlecrest.Ui.Menu;

public enum FocusableElementType
{
    Cell = 0,
    Section = 1,
}

public enum FocusableMenuSection
{
    Store = 0,
    KitchenUps = 1,
    Helpers = 2,
    Bonuses = 3,
    Business = 4,
    Investments = 5,
    RestaurantDecors = 6,
}

/// <summary>A cell or section of the menu that others can point the player at.</summary>
public sealed class FocusableElementComponent(FocusableElementType elementType, FocusableMenuSection section, int elementIndex)
{
    private readonly Subject<Unit> focusTriggeredSubject = new();

    public FocusableElementType ElementType { get; } = elementType;

    public FocusableMenuSection Section { get; } = section;

    /// <summary>For a section, its own number.</summary>
    public int ElementIndex { get; } = elementIndex;

    public IObservable<Unit> FocusTriggeredStream => focusTriggeredSubject.AsObservable();

    public void Focus() => focusTriggeredSubject.OnNext(Unit.Default);
}

/// <summary>Opens the menu at a cell or section. Where nothing has registered, nothing happens.</summary>
public sealed class FocusingCenter
{
    private readonly List<FocusableElementComponent> focusableElements = [];

    /// <summary>The first one of its kind, section and index wins.</summary>
    public void RegisterMenuItem(FocusableElementComponent focusableElement)
    {
        if (Find(focusableElement.ElementType, focusableElement.Section, focusableElement.ElementIndex) is null)
            focusableElements.Add(focusableElement);
    }

    /// <summary>Whether there is such an element, so that nobody is sent to a place that isn't there.</summary>
    public bool Knows(FocusableElementType elementType, FocusableMenuSection menuSection, int elementId) =>
        Find(elementType, menuSection, elementId) is not null;

    /// <summary>False when there is no such element.</summary>
    public bool FocusMenuItem(FocusableElementType elementType, FocusableMenuSection menuSection, int elementId)
    {
        var found = Find(elementType, menuSection, elementId);
        found?.Focus();
        return found is not null;
    }

    private FocusableElementComponent? Find(FocusableElementType type, FocusableMenuSection section, int index) =>
        focusableElements.Find(element => element.ElementType == type && element.Section == section && element.ElementIndex == index);
}
