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
        Array.ConvertAll(method.GetParameters(), parameter => ServiceFor(parameter, method, container));

    private static object? ServiceFor(ParameterInfo parameter, MethodBase method, IComponentContext container)
    {
        if (container.ResolveOptional(parameter.ParameterType) is { } service)
            return service;
        if (parameter.HasDefaultValue)
            return null;
        return container.ResolveOptional<StandIns>()?.For(parameter.ParameterType)
            ?? throw new InvalidOperationException($"{method.DeclaringType!.Name} wants {parameter.ParameterType.Name}, which nobody binds.");
    }
}

/// <summary>Plays the services that nobody binds, when only a part of the game is put together.</summary>
public sealed class StandIns(Func<Type, object> make)
{
    private readonly Dictionary<Type, object> playing = [];

    public object? For(Type service)
    {
        if (!playing.TryGetValue(service, out var found) && service.IsInterface)
            playing[service] = found = make(service);
        return found;
    }
}
