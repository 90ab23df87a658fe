namespace Sizzlecrest.Collection.Customization;

public enum CustomizationType
{
    /// <summary>The player's first one, which is free.</summary>
    Initial = 0,

    /// <summary>A change has its price.</summary>
    Subsequent = 1,
}

/// <summary>How the screen was left.</summary>
public enum CustomizationExitResult
{
    /// <summary>What was tried on goes back.</summary>
    Restore = 0,

    /// <summary>A change was paid for.</summary>
    Apply = 1,

    /// <summary>The first look is chosen.</summary>
    Initial = 2,
}

/// <summary>The screen on which looks are tried on, as far as the chef follows it.</summary>
public interface ICustomizationScreen
{
    string PlayerName { get; }

    Gender Gender { get; }

    /// <summary>What the player is choosing.</summary>
    CustomizablePreviewPart CustomizablePreviewPart { get; }

    /// <summary>The item chosen for it.</summary>
    string TypeId { get; }

    /// <summary>The colours chosen for it.</summary>
    string ColorId { get; }

    /// <summary>The screen comes up.</summary>
    IObservable<CustomizationType> ShowCustomizationStream { get; }

    /// <summary>The screen goes. Whoever hears of it later finds the new look applied.</summary>
    IObservable<CustomizationExitResult> HideCustomizationStream { get; }

    /// <summary>After the other one's unfinished look was taken from <see cref="ICustomizationManager.CachedCustomizationData"/>.</summary>
    IObservable<Gender> GenderChangeStream { get; }

    /// <summary>After <see cref="CustomizablePreviewPart"/> changed.</summary>
    IObservable<CustomizablePreviewPart> PreviewPartChangeStream { get; }

    /// <summary>After <see cref="TypeId"/> changed.</summary>
    IObservable<string> TypeChangeStream { get; }

    /// <summary>After <see cref="ColorId"/> changed.</summary>
    IObservable<string> ColorChangeStream { get; }
}
