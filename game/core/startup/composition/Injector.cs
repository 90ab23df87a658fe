using System.Collections.Concurrent;
using System.Reflection;
using Autofac;

namespace Sizzlecrest.Core.Startup;

/// <summary>Hands services to objects that their container didn't make, through their method ConstructWithInjection.</summary>
internal sealed class Injector(ILifetimeScope container)
{
    private static readonly ConcurrentDictionary<Type, MethodInfo?> Methods = [];

    public void Inject(object target)
    {
        if (Methods.GetOrAdd(target.GetType(), static type => type.GetMethod("ConstructWithInjection")) is not { } method)
            return;
        var services = Array.ConvertAll(method.GetParameters(), parameter => container.Resolve(parameter.ParameterType));
        method.Invoke(target, BindingFlags.DoNotWrapExceptions, null, services, null);
    }
}
