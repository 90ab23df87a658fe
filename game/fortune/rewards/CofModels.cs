using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Fortune.Rewards;

/// <summary>How a row of a receipt is drawn.</summary>
public enum CofBonusItemType
{
    Other = 0,
    Puzzle = 1,
    Investment = 2,
}

/// <summary>All rewards of one kind: a row of a receipt. The texts are translated.</summary>
public sealed record CofBonusItemModel(string RewardTypeName, Picture? Icon, string ValueString, string Description, CofBonusItemType ItemType);

/// <summary>What is in a cookie.</summary>
/// <param name="Icon">Its picture.</param>
/// <param name="IsPuzzle">Whether it is pieces of a puzzle.</param>
/// <param name="Description">Translated; empty for a cockroach.</param>
/// <param name="Value">A line more for what lasts a while, else empty.</param>
public sealed record CofCookieModel(Picture? Icon, bool IsPuzzle, string Description, string Value);
