using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Modifiers;

namespace Sizzlecrest.Events.Orders;

/// <summary>Changes nothing. While it runs, others know that the chef cooks a special order.</summary>
public sealed class SpecialOrderModifier : Modifier
{
    private const float Day = 86400;

    public SpecialOrderModifier(IResourcesLoader resourcesLoader)
        : base("", "", "", 0, "", resourcesLoader, isNegative: false)
    {
        ModifierType = ModifierType.SpecialOrder;
        TimeLeft = Day;
    }
}
