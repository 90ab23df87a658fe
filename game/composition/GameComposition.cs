using System.Collections;
using Autofac;
using Sizzlecrest.Core.Application;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Core.Persistence;
using Sizzlecrest.Economy;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Idle;
using Sizzlecrest.Localization;
using Sizzlecrest.Ui;

namespace Sizzlecrest.Composition;

/// <summary>The whole game, put together on a stage. A window or a test turns the stage from then on.</summary>
public sealed class GameComposition
{
    private readonly ILifetimeScope project;
    private readonly Country? startCountry;
    private ILifetimeScope? mainScene;

    private GameComposition(Stage stage, IWebClient webClient, Country? startCountry)
    {
        this.startCountry = startCountry;
        Translations.Use(new Language(stage.Assets.Text("Texts/en")));
        WorldLayers.SetUp(stage.Screen);
        RegisterTemplates(stage);
        stage.Scenes.Lasting.Add(Canvas.MakeCamera());

        var builder = new ContainerBuilder();
        var bindings = new Bindings(stage.Scenes.Lasting, builder);
        ProjectInstaller.InstallBindings(bindings, webClient);
        project = builder.Build();
        stage.Scenes.Lasting.Own(project);
        bindings.Inject(project);

        stage.Scenes.Register(Scenes.LoadingScene, BuildLoadingScene);
        stage.Scenes.Register(Scenes.MainSceneName, BuildMainScene);
    }

    /// <summary>Opens the loading screen; everything else follows from there.</summary>
    /// <param name="stage">Nothing else is on it yet.</param>
    /// <param name="webClient">The way to the backend.</param>
    /// <param name="startCountry">Where a new game begins, if not where the rules say.</param>
    public static GameComposition Open(Stage stage, IWebClient? webClient = null, Country? startCountry = null)
    {
        var game = new GameComposition(stage, webClient ?? new WebClient(stage), startCountry);
        stage.Routines.Start(null, game.Start(stage));
        return game;
    }

    /// <summary>A service of the main scene, or of the whole game.</summary>
    public T Get<T>() where T : notnull => (mainScene ?? project).Resolve<T>();

    private static void RegisterTemplates(Stage stage)
    {
        IdleTemplates.Register(stage.Templates);
        EconomyTemplates.Register(stage.Templates);
    }

    private IEnumerator<float> BuildLoadingScene(Scene scene)
    {
        Bindings.Fill(scene, project, LoadingSceneInstaller.InstallBindings);
        scene.Add(LoadingScreen.Build());
        yield return 1;
    }

    private IEnumerator<float> BuildMainScene(Scene scene)
    {
        try
        {
            mainScene = Bindings.Fill(scene, project, bind =>
                MainSceneInstaller.InstallBindings(bind, project.Resolve<RulesReader>(), project.Resolve<SaveSet>(), startCountry));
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
