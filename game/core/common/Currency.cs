namespace Sizzlecrest.Core.Common;

/// <summary>What things are paid with. The names stand in analytics events and rules, the values in saves.</summary>
public enum Currency
{
    none = -1,
    coins = 0,
    stars = 1,
    real = 2,
    advertisment = 3,
    restore = 4,
    time = 5,
}
