using System.Reflection;
using System.Runtime.CompilerServices;

namespace Sizzlecrest.Engine;

/// <summary>Names what has a fault, so that a report tells which of many it is.</summary>
internal static class FaultPlace
{
    public static string Describe(object? target) => target switch
    {
        Component component => $"{component.GetType().Name} of '{component.Owner}'",
        Routine { Owner: { } owner } => Describe(owner),
        Delegate { Target: Component component } => Describe(component),
        Delegate call => Describe(call.Method),
        ITuple call => Describe(call[0]),
        _ => $"{target}",
    };

    /// <summary>As it is written: the compiler puts what stands inside a method into types and methods of its own.</summary>
    private static string Describe(MethodInfo method)
    {
        var type = method.DeclaringType;
        while (type is { DeclaringType: { } outer } && type.Name.StartsWith('<'))
            type = outer;
        return $"{type?.Name}.{method.Name.TrimStart('<').Split('>')[0]}";
    }
}
