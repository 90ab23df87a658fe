using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Sizzlecrest.Services.Notifications;

/// <summary>Windows shows the messages of an icon beside its clock. The icon comes with the first one, and goes when the player is back.</summary>
public sealed class WindowsDesktop : IDesktop
{
    /// <summary>What the game's window hears of the icon and its messages, with one of the kinds below. This number is the game's to choose.</summary>
    public const uint IconTouched = 0x8001;

    /// <summary>A click on the icon, and one on a message.</summary>
    public const nint IconClick = 0x0202, MessageClick = 0x0405;

    private const uint Add = 0, Modify = 1, Delete = 2;
    private const uint TellsWindow = 1, HasIcon = 2, HasTip = 4, HasMessage = 0x10;
    private const uint WithOwnIcon = 4, Large = 0x20;

    /// <summary>The number that the compiler gives to a program's icon, and Windows to its own for unknown programs.</summary>
    private const nint ProgramIcon = 32512;

    private nint window;

    public bool IsThere => true;

    public Task Show(string title, string message)
    {
        if (window == 0)
        {
            using var game = Process.GetCurrentProcess();
            window = game.MainWindowHandle;
        }
        var icon = LoadIcon(GetModuleHandle(null), ProgramIcon) is var own and not 0 ? own : LoadIcon(0, ProgramIcon);
        var data = Describe() with
        {
            Flags = TellsWindow | HasIcon | HasTip | HasMessage,
            CallbackMessage = IconTouched,
            Icon = icon,
            Tip = "Sizzlecrest",
            Title = title,
            Message = message,
            MessageFlags = WithOwnIcon | Large,
            MessageIcon = icon,
        };
        if (!Notify(Modify, ref data))
            Notify(Add, ref data);
        return Task.CompletedTask;
    }

    public void ClearUp()
    {
        if (window == 0)
            return;
        var data = Describe();
        Notify(Delete, ref data);
        window = 0;
    }

    private IconData Describe() => new() { Size = Marshal.SizeOf<IconData>(), Window = window, Id = 1, Tip = "", Title = "", Message = "" };

    [DllImport("shell32", EntryPoint = "Shell_NotifyIconW", CharSet = CharSet.Unicode)]
    private static extern bool Notify(uint what, ref IconData data);

    [DllImport("user32", EntryPoint = "LoadIconW")]
    private static extern nint LoadIcon(nint program, nint number);

    [DllImport("kernel32", EntryPoint = "GetModuleHandleW", CharSet = CharSet.Unicode)]
    private static extern nint GetModuleHandle(string? name);

    /// <summary>NOTIFYICONDATAW, in which Windows cuts off no text: longer ones are cut here.</summary>
    [StructLayout(LayoutKind.Sequential, CharSet = CharSet.Unicode)]
    private record struct IconData
    {
        public int Size;
        public nint Window;
        public uint Id;
        public uint Flags;
        public uint CallbackMessage;
        public nint Icon;
        [MarshalAs(UnmanagedType.ByValTStr, SizeConst = 128)]
        public string Tip;
        public uint State;
        public uint StateMask;
        [MarshalAs(UnmanagedType.ByValTStr, SizeConst = 256)]
        public string Message;
        public uint Version;
        [MarshalAs(UnmanagedType.ByValTStr, SizeConst = 64)]
        public string Title;
        public uint MessageFlags;
        public Guid Guid;
        public nint MessageIcon;
    }
}
