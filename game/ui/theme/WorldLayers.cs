using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Ui;

/// <summary>The drawing layers of the world, below the interface.</summary>
public static class WorldLayers
{
    public const string Restaurant = "Restaurant";
    public const string Pets = "Pets";

    /// <summary>What stands in front of the restaurant for a while: platters.</summary>
    public const string Front = "Front";

    /// <summary>What flies: coins, slices, sparks.</summary>
    public const string Effects = "Effects";

    /// <summary>What is read while coins fly: orders, calls, and above them what was won.</summary>
    public const string Notices = "Notices";

    /// <summary>Tells the screen the order of the layers.</summary>
    public static void SetUp(Screen screen) => screen.SetLayers(Restaurant, Pets, Front, Effects, Notices);
}
