using System.Globalization;
using System.Numerics;
using Sizzlecrest.Engine.Input;
using Sizzlecrest.Engine.Text;

namespace Sizzlecrest.Engine.Ui;

/// <summary>
/// A line of text that the player writes: a tap begins, Enter or a tap elsewhere ends, Tab goes on to the next one.
/// The caret moves by whole characters as readers see them.
/// </summary>
public sealed class TextField : TouchArea
{
    private const float BlinkSeconds = .53f;

    /// <summary>Nobody means to paste a whole book here. It would hold the game up, also as marks on a single character.</summary>
    private const int LongestPaste = 1000;
    private readonly TextLayout ruler = new();
    private string text = "";
    private bool isInteractable = true;
    private int caret;

    /// <summary>The caret is at the end then.</summary>
    private bool isAllSelected;
    private double blinkStart;
    private float shownWidth;
    private TextField? previous;

    /// <summary>Shows what was written; fills its parent, which cuts off what is too long.</summary>
    public Label? Label { get; set; }

    /// <summary>Shows while nothing is written.</summary>
    public Label? Hint { get; set; }

    /// <summary>The stroke at the place where writing goes on; hangs below the label.</summary>
    public Image? Caret { get; set; }

    /// <summary>Lies behind the text while all of it is selected.</summary>
    public Image? Selection { get; set; }

    /// <summary>The most characters that fit; 0 allows any number.</summary>
    public int Limit { get; set; }

    /// <summary>Shows dots instead of what was written.</summary>
    public bool IsMasked
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    /// <summary>The text was changed, by the player or by code.</summary>
    public event Action<string>? Changed;

    /// <summary>The player has finished writing; tells the text as it is then.</summary>
    public event Action<string>? Ended;

    /// <summary>Enter was pressed: what was written is meant. Follows <see cref="Ended"/>.</summary>
    public event Action? Submitted;

    /// <summary>Where Tab leads. With Shift it leads back.</summary>
    public TextField? Next
    {
        get;
        set
        {
            field = value;
            value?.previous = this;
        }
    }

    /// <summary>What is written; code may change it at any time, also while the player writes.</summary>
    public string Text
    {
        get => text;
        set
        {
            var cut = Cut(value ?? "");
            if (cut == text)
                return;
            (text, caret, isAllSelected) = (cut, cut.Length, false);
            Show();
            Changed?.Invoke(text);
        }
    }

    /// <summary>Whether a tap begins writing. Turned off, it ends the writing that goes on.</summary>
    public bool IsInteractable
    {
        get => isInteractable;
        set
        {
            isInteractable = value;
            if (!value)
                End();
        }
    }

    /// <summary>Whether what is typed comes here.</summary>
    public bool IsFocused { get; private set; }

    /// <summary>Begins writing, as a tap does.</summary>
    public void Focus()
    {
        if (IsFocused || !isInteractable || !IsRunning)
            return;
        IsFocused = true;
        caret = text.Length;
        Stage.Keyboard.Typed += Type;
        Stage.Keyboard.Pressed += Press;
        Stage.Touches.Pressed += EndElsewhere;
        Show();
    }

    /// <summary>Ends writing, as Enter does.</summary>
    public void End()
    {
        if (!IsFocused)
            return;
        (IsFocused, isAllSelected) = (false, false);
        Stage.Keyboard.Typed -= Type;
        Stage.Keyboard.Pressed -= Press;
        Stage.Touches.Pressed -= EndElsewhere;
        Show();
        Ended?.Invoke(text);
    }

    protected internal override bool WantsPresses => true;

    protected internal override void OnClick(Touch touch)
    {
        base.OnClick(touch);
        if (!isInteractable)
            return;
        Focus();
        isAllSelected = false;
        if (Label is { } label)
            caret = NearestTo(label.Owner.ToLocal(touch.ScenePosition).X - label.Owner.Require<UiRect>().Area.X);
        Show();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Show();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        End();
    }

    protected override void OnFrame()
    {
        if (!IsFocused)
            return;
        // Writing may begin before there is a layout.
        if (Label?.Owner.Require<UiRect>().Width is { } width && width != shownWidth)
            Show();
        if (Caret is { } mark)
            mark.Alpha = !isAllSelected && (Stage.Time.UnscaledNow - blinkStart) % (2 * BlinkSeconds) < BlinkSeconds ? 1 : 0;
    }

    private void EndElsewhere(TouchArea? touched)
    {
        if (touched != this)
            End();
    }

    private void Type(string typed)
    {
        if (typed.Length > LongestPaste)
            return;
        var letters = string.Concat(typed.Where(letter => !char.IsControl(letter)));
        if (letters.Length > 0)
            Replace(SelectedOr(caret), caret, letters);
    }

    private int SelectedOr(int start) => isAllSelected ? 0 : start;

    private void Press(Key key)
    {
        switch (key)
        {
            case Key.Enter:
                End();
                Submitted?.Invoke();
                return;
            case Key.Escape:
                End();
                return;
            case Key.Tab or Key.BackTab:
                End();
                (key == Key.Tab ? Next : previous)?.Focus();
                return;
            case Key.Backspace:
                Replace(SelectedOr(Before(caret)), caret, "");
                return;
            case Key.Delete:
                Replace(SelectedOr(caret), After(caret), "");
                return;
            case Key.Left:
                caret = SelectedOr(Before(caret));
                break;
            case Key.Right:
                caret = After(caret);
                break;
            case Key.Home:
                caret = 0;
                break;
            case Key.End or Key.SelectAll:
                caret = text.Length;
                break;
            default:
                return;
        }
        isAllSelected = key == Key.SelectAll;
        Show();
    }

    private void Replace(int from, int to, string by)
    {
        var changed = text[..from] + by + text[to..];
        if (Cut(changed) != changed)
            return;
        (caret, isAllSelected) = (from + by.Length, false);
        if (changed != text)
        {
            text = changed;
            Changed?.Invoke(text);
        }
        Show();
    }

    private string Cut(string whole)
    {
        var starts = StringInfo.ParseCombiningCharacters(whole);
        return Limit > 0 && starts.Length > Limit ? whole[..starts[Limit]] : whole;
    }

    private int After(int at) => at >= text.Length ? at : at + StringInfo.GetNextTextElementLength(text, at);

    private int Before(int at)
    {
        var found = 0;
        for (var i = 0; i < at; i = After(i))
            found = i;
        return found;
    }

    // ---- Showing

    private string Shown(string part) => IsMasked ? new('•', new StringInfo(part).LengthInTextElements) : part;

    private void Show()
    {
        blinkStart = IsRunning ? Stage.Time.UnscaledNow : 0;
        Hint?.IsEnabled = text.Length == 0;
        if (Label is not { } label)
            return;
        label.Text = Shown(text);
        Caret?.IsEnabled = IsFocused;
        var window = label.Owner.Require<UiRect>();
        shownWidth = window.Width;
        Selection?.IsEnabled = isAllSelected;
        Selection?.Rect.Width = Math.Min(Measure(label.Text), window.Width);
        if (!IsFocused)
        {
            window.AnchoredPosition = Vector2.Zero;
            return;
        }
        // A text that is too long slides, so that the caret stays in sight.
        var place = Measure(Shown(text[..caret]));
        var slide = Measure(label.Text) <= window.Width ? 0 : Math.Clamp(window.AnchoredPosition.X, -place, Math.Min(0, window.Width - place));
        window.AnchoredPosition = new(slide, 0);
        Caret?.Rect.AnchoredPosition = new(place, 0);
    }

    private int NearestTo(float x)
    {
        var (best, distance) = (0, float.MaxValue);
        for (var at = 0; ; at = After(at))
        {
            var away = MathF.Abs(Measure(Shown(text[..at])) - x);
            if (away <= distance)
                (best, distance) = (at, away);
            if (at == text.Length)
                return best;
        }
    }

    private float Measure(string part)
    {
        ruler.Read(part, Stage.Fonts[Label!.Style.Font], Label.FontSize, hasTags: false);
        return ruler.NaturalWidth;
    }
}
