using Autofac;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Composition;

/// <summary>
/// Fills the container of a scene. Every service is a single instance, known by its class and its interfaces. Once all are
/// bound, each gets its collaborators through its constructor or through ConstructWithInjection.
/// </summary>
public sealed class Bindings(Scene scene, ContainerBuilder builder)
{
    private readonly List<Func<IComponentContext, object>> services = [];
    private readonly List<SceneObject> sleeping = [];
    private readonly HashSet<object> served = new(ReferenceEqualityComparer.Instance);

    /// <summary>Makes the container of a scene that is being built. It goes with the scene.</summary>
    public static ILifetimeScope Fill(Scene scene, ILifetimeScope project, Action<Bindings> install)
    {
        Bindings bindings = null!;
        var container = project.BeginLifetimeScope(builder => install(bindings = new Bindings(scene, builder)));
        scene.Own(container);
        bindings.Inject(container);
        return container;
    }

    /// <summary>An object that the container makes as soon as everything is bound.</summary>
    public void New<T>() where T : notnull
    {
        OnDemand<T>();
        services.Add(static container => container.Resolve<T>());
    }

    /// <summary>An object that is made when somebody asks for it.</summary>
    public void OnDemand<T>() where T : notnull => builder.Register(Injector.Make<T>).As(ContractsOf(typeof(T))).SingleInstance();

    /// <summary>Everyone who asks gets one of their own.</summary>
    public void NewForEach<T>() where T : notnull => builder.Register(Injector.Make<T>).As(ContractsOf(typeof(T)));

    /// <summary>
    /// A popup: whoever opens it asks for its view-model. It counts as open or closed with the others, and its view is made when
    /// it first opens, or is expected.
    /// </summary>
    public void Popup<T>(Func<SceneObject> view, PopupPlace? place = null) where T : BasePopupViewModel
    {
        builder.Register(container =>
        {
            var popup = Injector.Make<T>(container);
            container.Resolve<IPopupsManager>().AddPopup(popup, view, place);
            return popup;
        }).As(ContractsOf(typeof(T))).SingleInstance();
        services.Add(static container => container.Resolve<T>());
    }

    /// <summary>An object that is there already. Bound after another one of its kind, it takes that one's place.</summary>
    public T Instance<T>(T instance) where T : class
    {
        builder.RegisterInstance(instance).As(ContractsOf(typeof(T))).ExternallyOwned();
        services.Add(_ => instance);
        return instance;
    }

    /// <summary>An object that joins the scene, at its top, once everything is bound. The first one lies behind the others.</summary>
    public SceneObject Root(SceneObject made)
    {
        sleeping.Add(made);
        return made;
    }

    /// <summary>A component on an object of its own.</summary>
    public T Component<T>() where T : Component, new()
    {
        var root = new SceneObject(typeof(T).Name);
        root.Add<T>();
        return ComponentOf<T>(root);
    }

    /// <summary>A component of an object, or of one below it, that joins the scene: at its top, or below a parent.</summary>
    public T ComponentOf<T>(SceneObject made, SceneObject? parent = null) where T : Component
    {
        if (parent is null)
            Root(made);
        else
            made.SetParent(parent);
        return Instance(made.GetInChildren<T>(alsoInactive: true) ?? throw new InvalidOperationException($"'{made.Name}' has no {typeof(T).Name}."));
    }

    /// <summary>Hands out what is bound, then wakes the bound components. What joins the scene later is served as it wakes.</summary>
    public void Inject(ILifetimeScope container)
    {
        var injector = new Injector(container);
        scene.Injector = target =>
        {
            if (!served.Remove(target))
                injector.Inject(target);
        };
        foreach (var get in services)
        {
            var instance = get(container);
            injector.Inject(instance);
            if (instance is Component)
                served.Add(instance);
        }
        foreach (var root in sleeping)
            scene.Add(root);
    }

    /// <summary>The class, the game's classes below it, and their interfaces.</summary>
    private static Type[] ContractsOf(Type type)
    {
        var contracts = type.GetInterfaces().Where(contract => contract != typeof(IDisposable)).ToList();
        for (var at = type; at is not null && at != typeof(object) && at != typeof(Component); at = at.BaseType)
            contracts.Add(at);
        return [.. contracts];
    }
}
