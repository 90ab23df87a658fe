namespace Sizzlecrest.Ui.Widgets;

/// <summary>The button of the game's interface; <see cref="Button.Presses"/> tells that a finger went down on it.</summary>
public class UIButton : Button;
