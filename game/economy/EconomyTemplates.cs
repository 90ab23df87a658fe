using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Resources;

namespace Sizzlecrest.Economy;

/// <summary>The managers that need the scene's fixed steps.</summary>
public static class EconomyTemplates
{
    public static void Register(Templates templates) => templates.Register("Singletons/ModifiersManager", () =>
    {
        var made = new SceneObject("ModifiersManager");
        made.Add<ModifiersManager>();
        return made;
    });
}
