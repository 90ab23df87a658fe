using System.Collections;
using Autofac;
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy.Purchases;
using Sizzlecrest.Economy.Starstore;
using Sizzlecrest.Events.Microwave;
using Sizzlecrest.Events.Whatscooking;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Countries.Flight;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Pets;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Restaurant;

namespace Sizzlecrest.Composition;

/// <summary>The whole game, put together on a stage. A window or a test turns the stage from then on.</summary>
public sealed class GameComposition
{
    private readonly ILifetimeScope project;
    private ILifetimeScope? mainScene;

    private GameComposition(Stage stage, Action<Bindings> installProject)
    {
        PetTemplates.Register(stage.Templates);
        var builder = new ContainerBuilder();
        var bindings = new Bindings(stage.Scenes.Lasting, builder);
        installProject(bindings);
        project = builder.Build();
        stage.Scenes.Lasting.Own(project);
        bindings.Inject(project);
    }

    /// <summary>Opens the loading screen; everything else follows from there.</summary>
    /// <param name="stage">Nothing else is on it yet.</param>
    /// <param name="webClient">The way to the backend.</param>
    /// <param name="newGame">Counts only without progress.</param>
    public static GameComposition Open(Stage stage, IWebClient? webClient = null, NewGame? newGame = null)
    {
        Translations.Use(new Language(stage.Assets.Text("Texts/en")));
        WorldLayers.SetUp(stage.Screen);
        stage.Scenes.Lasting.Add(Canvas.MakeCamera());
        var game = new GameComposition(stage, bind => ProjectInstaller.InstallBindings(bind, webClient ?? new WebClient(stage)));
        stage.Scenes.Register(Scenes.LoadingScene, game.BuildLoadingScene);
        stage.Scenes.Register(Scenes.MainSceneName, scene => game.BuildMainScene(scene, newGame ?? new()));
        stage.Scenes.Register(Scenes.TravelSceneName, game.BuildTravelScene);
        stage.RunsUnattended = UnattendedKitchen.WithoutRestaurant;
        stage.Routines.Start(null, game.Start(stage));
        return game;
    }

    /// <summary>The managers alone, bound as in the game: for what is tried or looked at without the rest.</summary>
    /// <param name="stage">Its lasting scene has these services from then on.</param>
    /// <param name="standIn">Plays a service that is missing without a screen, a backend and saves.</param>
    /// <param name="replace">Binds others in the place of the game's own services.</param>
    public static GameComposition OpenManagers(Stage stage, Func<Type, object> standIn, Action<Bindings>? replace = null) =>
        new(stage, bind =>
        {
            bind.Instance(new StandIns(standIn));
            bind.Instance(new TravelData());
            bind.Instance(new Rules());
            bind.Instance(new KitchenUpDataCollection());
            bind.Instance(new MicrowaveData());
            bind.Instance(new WhatsCookingData());
            bind.Instance(new StoreData());
            bind.Instance(new PurchasableCollectionData());
            bind.Instance(new CkgCollectionData());
            ProjectInstaller.InstallServices(bind);
            MainSceneInstaller.InstallManagers(bind);
            replace?.Invoke(bind);
        });

    /// <summary>A service of the main scene, or of the whole game.</summary>
    public T Get<T>() where T : notnull => (mainScene ?? project).Resolve<T>();

    private IEnumerator<float> BuildLoadingScene(Scene scene)
    {
        Bindings.Fill(scene, project, LoadingSceneInstaller.InstallBindings);
        scene.Add(LoadingScreen.Build());
        yield return 1;
    }

    private IEnumerator<float> BuildTravelScene(Scene scene)
    {
        Bindings.Fill(scene, project, bind =>
        {
            bind.ComponentOf<TravelAnimation>(TravelAnimation.Build());
            bind.Component<TravelSceneAdministrator>();
        });
        yield return 1;
    }

    private IEnumerator<float> BuildMainScene(Scene scene, NewGame newGame)
    {
        // The restaurant that was left has no services any more, and the next one may fail to open.
        mainScene = null;
        try
        {
            GuardedSubscriptions.TakeWhole(() => mainScene = Bindings.Fill(scene, project, bind =>
                MainSceneInstaller.InstallBindings(bind, project.Resolve<RulesReader>(), project.Resolve<SaveSet>(), project.Resolve<DamagedSaves>(), newGame)));
        }
        catch (Exception fault)
        {
            project.Resolve<FailedScene>().Show(fault);
        }
        yield return 1;
    }

    private IEnumerator Start(Stage stage)
    {
        var loading = stage.Scenes.Load(Scenes.LoadingScene);
        while (!loading.IsDone)
            yield return null;
        stage.Scenes.Active = stage.Scenes.Find(Scenes.LoadingScene)!;
        project.Resolve<GameRoot>();
    }
}
