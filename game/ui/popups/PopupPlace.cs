namespace Sizzlecrest.Ui.Popups;

/// <summary>Where the views of popups hang, from back to front.</summary>
public enum PopupLayer
{
    Collection,
    Travels,
    Games,
    Unlocked,
    Front,
}

/// <summary>How a popup comes to the screen: in front of all others, under the name of its view-model, unless it says so.</summary>
public sealed record PopupPlace(PopupLayer Layer = PopupLayer.Front)
{
    /// <summary>The name of the view's object, for popups that share a class.</summary>
    public string? Name { get; init; }

    /// <summary>Counts as an open popup and is closed with all others.</summary>
    public bool IsOnStack { get; init; } = true;
}

/// <summary>Holds an object for each layer.</summary>
public sealed class PopupLayers : Component
{
    public SceneObject this[PopupLayer layer] => Owner.Children[(int)layer];

    public static SceneObject Build() =>
        Shapes.Box([.. Enum.GetNames<PopupLayer>().Select(name => Shapes.Box().Named(name).Filling())])
            .Named("Popups").Filling().With<PopupLayers>();
}
