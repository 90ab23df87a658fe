namespace Sizzlecrest.Composition;

/// <summary>What works behind the loading screen.</summary>
internal static class LoadingSceneInstaller
{
    public static void InstallBindings(Bindings bind)
    {
        bind.Component<LoadingScreenAdministrator>();
        bind.New<ServerCommunication>();
    }
}
