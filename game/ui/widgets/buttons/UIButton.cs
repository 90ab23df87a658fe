namespace Sizzlecrest.Ui.Widgets;

/// <summary>The button of the game's interface.</summary>
public class UIButton : Button;
