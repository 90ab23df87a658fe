using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Economy.Starstore;

/// <summary>A pack of stars.</summary>
/// <param name="Id">Its number in the rules.</param>
/// <param name="Name">What it's called.</param>
/// <param name="StarsAmount">What it brings.</param>
/// <param name="Price">The id under which its purchase succeeds.</param>
/// <param name="IconPath">Where its picture lies.</param>
/// <param name="RegularIcon">That picture.</param>
/// <param name="IconWithGlow">The same for the menu.</param>
/// <param name="BonusIconPath">What the first such purchase brings besides, or nothing.</param>
public sealed record StoreProductModel(
    int Id, string Name, double StarsAmount, InAppPrice Price, string IconPath, Picture? RegularIcon, Picture? IconWithGlow, string BonusIconPath)
{
    public bool HasAdditionalBonus => BonusIconPath.Length > 0;
}
