/*
 * Stands in for the customization screen: a test calls its methods as the player's actions, and
 * they set the public state and push it through subjects that the code under test observes as
 * streams. Show comes first, since it takes the gender from the manager and caches the active look
 * there; Turn and Choose then report changes, and Hide ends the visit.
 */
using System.Reactive.Subjects;
using Sizzlecrest.Collection.Customization;

namespace Sizzlecrest.Tests.Collection;

/// <summary>A player before the mirror, without the mirror.</summary>
internal sealed class FakeCustomizationScreen : ICustomizationScreen
{
    private readonly Subject<CustomizationType> show = new();
    private readonly Subject<CustomizationExitResult> hide = new();
    private readonly Subject<Gender> genders = new();
    private readonly Subject<CustomizablePreviewPart> parts = new();
    private readonly Subject<string> types = new();
    private readonly Subject<string> colors = new();

    /// <summary>
    /// A function, so the manager is fetched at each use and may be made after this screen.
    /// </summary>
    public required Func<ICustomizationManager> Manager { get; init; }

    public string PlayerName { get; set; } = "Rosa";

    public Gender Gender { get; private set; }

    public CustomizablePreviewPart CustomizablePreviewPart { get; private set; }

    public string TypeId { get; private set; } = "";

    public string ColorId { get; private set; } = "";

    public IObservable<CustomizationType> ShowCustomizationStream => show;

    public IObservable<CustomizationExitResult> HideCustomizationStream => hide;

    public IObservable<Gender> GenderChangeStream => genders;

    public IObservable<CustomizablePreviewPart> PreviewPartChangeStream => parts;

    public IObservable<string> TypeChangeStream => types;

    public IObservable<string> ColorChangeStream => colors;

    public void Show()
    {
        Gender = Manager().Gender;
        Manager().SetCachedCustomizationData(Gender, Manager().ActiveElementsData);
        show.OnNext(Manager().IsDefault ? CustomizationType.Initial : CustomizationType.Subsequent);
    }

    public void Turn(Gender gender)
    {
        Gender = gender;
        genders.OnNext(gender);
    }

    public void Choose(CustomizablePreviewPart part, string item, string color)
    {
        (CustomizablePreviewPart, TypeId, ColorId) = (part, item, color);
        // All three properties are set before the first stream fires, so whoever hears of the part
        // already reads the matching item and colour.
        parts.OnNext(part);
        types.OnNext(item);
        colors.OnNext(color);
    }

    public void Hide(CustomizationExitResult result)
    {
        // Subscribers run inside OnNext and still find the cached look; it is cleared once they
        // have returned.
        hide.OnNext(result);
        Manager().ClearCachedCustomization();
    }
}
