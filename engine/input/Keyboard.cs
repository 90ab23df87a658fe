using System.Collections.Concurrent;

namespace Sizzlecrest.Engine.Input;

/// <summary>The keys that mean something besides the text they type.</summary>
public enum Key
{
    Other,
    Enter,
    Escape,
    Backspace,
    Delete,
    Tab,
    BackTab,
    Left,
    Right,
    Home,
    End,

    /// <summary>Ctrl and A, or what the player's computer has for it.</summary>
    SelectAll,
}

/// <summary>What is typed, told at the beginning of the next frame.</summary>
public sealed class Keyboard
{
    private readonly ConcurrentQueue<(Key Key, Func<string>? Text)> happenings = [];

    /// <summary>Text as the player's keyboard and input method make it.</summary>
    public event Action<string>? Typed;

    /// <summary>A key went down, or repeats.</summary>
    public event Action<Key>? Pressed;

    /// <summary>Escape was pressed while nobody was writing.</summary>
    public event Action? Escaped;

    /// <summary>Whether any key went down for this frame: the player is there.</summary>
    public bool WasUsed { get; private set; }

    /// <summary>Says that a key went down; may be called from any thread.</summary>
    public void Press(Key key) => happenings.Enqueue((key, null));

    /// <summary>Says that text was typed; may be called from any thread.</summary>
    public void Type(string text) => Paste(() => text);

    /// <summary>Says that text was pasted, which is read when the keys before it have been told; may be called from any thread.</summary>
    public void Paste(Func<string> read) => happenings.Enqueue((Key.Other, read));

    internal void RunFrame()
    {
        WasUsed = !happenings.IsEmpty;
        for (var left = happenings.Count; left > 0 && happenings.TryDequeue(out var happening); left--)
        {
            if (happening.Text is { } read)
                Typed?.Invoke(read());
            else if (happening.Key == Key.Escape && Typed is null)
                Escaped?.Invoke();
            else
                Pressed?.Invoke(happening.Key);
        }
    }
}
