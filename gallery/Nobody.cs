/*
 * Stands in for any interface through a runtime proxy whose calls all end in Invoke. Observers
 * swallow what they get and observables stay silent without completing, so subscribers never meet
 * null.
 */
using System.Reactive;
using System.Reactive.Linq;
using System.Reflection;

namespace Sizzlecrest.Gallery;

/// <summary>A service that does nothing and knows nothing.</summary>
public class Nobody : DispatchProxy
{
    public static T As<T>() => (T)As(typeof(T));

    public static object As(Type service) => Create(service, typeof(Nobody));

    protected override object? Invoke(MethodInfo? targetMethod, object?[]? args)
    {
        var type = targetMethod!.ReturnType;
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(IObserver<>))
            return Make(nameof(Deaf), type);
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(IObservable<>))
            return Make(nameof(Silent), type);
        // Other reference types, strings and tasks among them, give null; value types give their
        // default, such as 0 or false.
        return type == typeof(void) || !type.IsValueType ? null : Activator.CreateInstance(type);
    }

    /// <summary>
    /// The type's own argument closes the helper: IObservable&lt;int&gt; leads to
    /// Silent&lt;int&gt;.
    /// </summary>
    private static object? Make(string method, Type type) =>
        typeof(Nobody).GetMethod(method, BindingFlags.NonPublic | BindingFlags.Static)!.MakeGenericMethod(type.GetGenericArguments()).Invoke(null, null);

    private static IObserver<T> Deaf<T>() => Observer.Create<T>(_ => { });

    private static IObservable<T> Silent<T>() => Observable.Never<T>();
}
