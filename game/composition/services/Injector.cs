using System.Collections.Concurrent;
using System.Reflection;
using Autofac;

namespace Sizzlecrest.Composition;

/// <summary>Hands services to objects: to those that their container didn't make, through their method ConstructWithInjection.</summary>
internal sealed class Injector(ILifetimeScope container)
{
    private static readonly ConcurrentDictionary<Type, MethodInfo?> Methods = [];

    /// <summary>Makes a service with its one constructor. The container's own way compiles code for each class, which costs every start.</summary>
    public static T Make<T>(IComponentContext container) where T : notnull
    {
        var constructor = typeof(T).GetConstructors().Single();
        return (T)constructor.Invoke(BindingFlags.DoNotWrapExceptions, null, ServicesFor(constructor, container), null);
    }

    public void Inject(object target)
    {
        if (Methods.GetOrAdd(target.GetType(), static type => type.GetMethod("ConstructWithInjection")) is { } method)
            method.Invoke(target, BindingFlags.DoNotWrapExceptions, null, ServicesFor(method, container), null);
    }

    private static object?[] ServicesFor(MethodBase method, IComponentContext container) =>
        Array.ConvertAll(method.GetParameters(), parameter =>
            parameter.HasDefaultValue ? container.ResolveOptional(parameter.ParameterType) : container.Resolve(parameter.ParameterType));
}
