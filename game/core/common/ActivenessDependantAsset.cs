namespace Sizzlecrest.Core.Common;

/// <summary>Something that differs between on and off.</summary>
public sealed record ActivenessDependantAsset<T>(T On, T Off)
{
    public T GetOptionForActiveness(bool active) => active ? On : Off;
}
