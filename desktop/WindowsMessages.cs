using System.Runtime.InteropServices;
using Sizzlecrest.Services.Notifications;

namespace Sizzlecrest.Desktop;

/// <summary>
/// What only Windows does to a window. It keeps the thread for itself while the mouse holds the title bar or an edge, or a menu of the
/// title bar is open; a timer turns the game meanwhile. It ends the program as soon as that has answered that the session is over.
/// And it tells the window of clicks on reminders, which bring it back.
/// </summary>
internal sealed partial class WindowsMessages : IDisposable
{
    private const int WindowProcedure = -4;
    private const int Turn = 1;
    private const int TurnMilliseconds = 15;

    private readonly nint window;
    private readonly nint usual;
    private readonly Procedure procedure;
    private readonly Action turn;
    private readonly Action end;

    /// <param name="window">As Windows knows it.</param>
    /// <param name="turn">Is called again and again while Windows keeps the thread.</param>
    /// <param name="end">Is called when the session ends. It has five seconds.</param>
    public WindowsMessages(nint window, Action turn, Action end)
    {
        (this.window, this.turn, this.end) = (window, turn, end);
        procedure = Take;
        usual = SetWindowLong(window, WindowProcedure, Marshal.GetFunctionPointerForDelegate(procedure));
    }

    private delegate nint Procedure(nint window, Message message, nint first, nint second);

    private enum Message : uint
    {
        EndSession = 0x0016,
        Timer = 0x0113,
        EnterMenu = 0x0211,
        ExitMenu = 0x0212,
        EnterMove = 0x0231,
        ExitMove = 0x0232,
        IconTouched = WindowsDesktop.IconTouched,
    }

    private nint Take(nint window, Message message, nint first, nint second)
    {
        switch (message)
        {
            case Message.EnterMove or Message.EnterMenu:
                SetTimer(window, Turn, TurnMilliseconds, 0);
                break;
            case Message.ExitMove or Message.ExitMenu:
                KillTimer(window, Turn);
                break;
            case Message.Timer when first == Turn:
                turn();
                return 0;
            // Zero says that somebody has called the end off.
            case Message.EndSession when first != 0:
                end();
                return 0;
            case Message.IconTouched when second is WindowsDesktop.IconClick or WindowsDesktop.MessageClick:
                ComeBack();
                return 0;
        }
        return CallProcedure(usual, window, message, first, second);
    }

    private void ComeBack()
    {
        const int restore = 9;
        if (IsMinimised(window) != 0)
            _ = ShowWindow(window, restore);
        _ = BringToFront(window);
    }

    public void Dispose() => SetWindowLong(window, WindowProcedure, usual);

    [LibraryImport("user32", EntryPoint = "SetWindowLongPtrW")]
    private static partial nint SetWindowLong(nint window, int index, nint value);

    [LibraryImport("user32", EntryPoint = "CallWindowProcW")]
    private static partial nint CallProcedure(nint procedure, nint window, Message message, nint first, nint second);

    [LibraryImport("user32")]
    private static partial nint SetTimer(nint window, nint id, uint milliseconds, nint procedure);

    [LibraryImport("user32")]
    private static partial int KillTimer(nint window, nint id);

    [LibraryImport("user32", EntryPoint = "IsIconic")]
    private static partial int IsMinimised(nint window);

    [LibraryImport("user32")]
    private static partial int ShowWindow(nint window, int how);

    [LibraryImport("user32", EntryPoint = "SetForegroundWindow")]
    private static partial int BringToFront(nint window);
}
