namespace Sizzlecrest.Engine.Resources;

/// <summary>
/// Marks a static method that builds one thing of the game in one of its states, to be looked at alone:
/// <c>[Gallery("Popups/YouNeedCoins", "dear")] static SceneObject Dear() => …</c>. It may take the stage.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class GalleryAttribute(string name, string state = "") : Attribute
{
    /// <summary>Under which the gallery lists it.</summary>
    public string Name { get; } = state.Length == 0 ? name : $"{name}:{state}";
}
