using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Audio;

namespace Sizzlecrest.Desktop;

/// <summary>
/// Where the system has sounds heard. MonoGame opens that once, but headphones come late, run empty and return, and players choose
/// others: sounds wait meanwhile, and then go on there.
/// </summary>
internal sealed unsafe partial class Speakers : IDisposable
{
    private const string Library = "openal";
    private const int Connected = 0x313;
    private const int StopsWhenGone = 0x19AB;
    private const int ForPlaying = 0x19D4;
    private const int ChoiceChanged = 0x19D6;
    private const int MillisecondsBetweenLooks = 1000;

    /// <summary>The library tells it on a thread of its own, where it must not be called.</summary>
    private static volatile bool hasNewChoice;

    private nint device;
    private delegate* unmanaged[Cdecl]<int> forgetFailure = &Succeed;
    private delegate* unmanaged[Cdecl]<nint, nint, nint, byte> reopen;
    private delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<int, int, nint, int, nint, nint, void>, nint, void> setListener;
    private long nextLook;

    /// <summary>Goes on beside the game, as a sound server that hangs never answers.</summary>
    private Task<bool>? attempt;

    public Speakers()
    {
        PrepareLinux();
        Update();
    }

    /// <summary>Whether anything can be heard now.</summary>
    public bool AreThere { get; private set; }

    /// <summary>Looks once a second whether they are still the right ones.</summary>
    public void Update()
    {
        if (attempt is null ? Environment.TickCount64 < nextLook : !attempt.IsCompleted)
            return;
        nextLook = Environment.TickCount64 + MillisecondsBetweenLooks;
        try
        {
            if (attempt is { } done)
                End(done);
            else if (device == 0)
                // MonoGame tries only once, so it has to succeed.
                attempt = Task.Run(() => OpenDevice(0) is not 0 and var found && CloseDevice(found) != 0);
            else
                Follow();
        }
        // Whatever is wrong with the library, the game goes on without sound.
        catch (Exception fault) when (fault is NoAudioHardwareException or DllNotFoundException or EntryPointNotFoundException)
        {
            Console.Error.WriteLine(fault.Message);
            nextLook = long.MaxValue;
        }
    }

    private void End(Task<bool> done)
    {
        attempt = null;
        if (!done.GetAwaiter().GetResult())
            forgetFailure();
        else if (device == 0)
            Open();
        else
            AreThere = true;
    }

    private void Open()
    {
        SoundEffect.Initialize();
        device = GetDevice(GetContext());
        AreThere = true;
        reopen = (delegate* unmanaged[Cdecl]<nint, nint, nint, byte>)GetFunction(device, "alcReopenDeviceSOFT");
        setListener = (delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<int, int, nint, int, nint, nint, void>, nint, void>)GetFunction(device, "alcEventCallbackSOFT");
        var choose = (delegate* unmanaged[Cdecl]<int, int*, byte, byte>)GetFunction(device, "alcEventControlSOFT");
        if (reopen is null)
            return;
        Disable(StopsWhenGone);
        if (setListener is null || choose is null)
            return;
        var heard = ChoiceChanged;
        choose(1, &heard, 1);
        setListener(&Hear, 0);
    }

    private void Follow()
    {
        GetNumbers(device, Connected, 1, out var isConnected);
        AreThere = isConnected != 0;
        if (reopen is null || (AreThere && !hasNewChoice))
            return;
        hasNewChoice = false;
        attempt = Task.Run(() => reopen(device, 0, 0) != 0);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Hear(int what, int use, nint device, int length, nint message, nint data) => hasNewChoice = hasNewChoice || use == ForPlaying;

    /// <summary>Its own sound library complains on the console when there are no speakers, and goes on to believe so until it is told to forget.</summary>
    private void PrepareLinux()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libasound.so.2", out var library))
            return;
        if (NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out var setHandler))
            ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<int>, int>)setHandler)(&Succeed);
        if (NativeLibrary.TryGetExport(library, "snd_config_update_free_global", out var found))
            forgetFailure = (delegate* unmanaged[Cdecl]<int>)found;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int Succeed() => 0;

    /// <summary>Nobody may call into a game that is ending.</summary>
    public void Dispose()
    {
        if (setListener is not null)
            setListener(null, 0);
    }

    [LibraryImport(Library, EntryPoint = "alcOpenDevice")]
    private static partial nint OpenDevice(nint name);

    [LibraryImport(Library, EntryPoint = "alcCloseDevice")]
    private static partial byte CloseDevice(nint device);

    [LibraryImport(Library, EntryPoint = "alcGetCurrentContext")]
    private static partial nint GetContext();

    [LibraryImport(Library, EntryPoint = "alcGetContextsDevice")]
    private static partial nint GetDevice(nint context);

    [LibraryImport(Library, EntryPoint = "alcGetIntegerv")]
    private static partial void GetNumbers(nint device, int what, int size, out int value);

    [LibraryImport(Library, EntryPoint = "alcGetProcAddress", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint GetFunction(nint device, string name);

    [LibraryImport(Library, EntryPoint = "alDisable")]
    private static partial void Disable(int what);
}
