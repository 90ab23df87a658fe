using Sizzlecrest.Engine.Drawing;

namespace Sizzlecrest.Engine.Ui;

/// <summary>Fades all below it together, or makes it deaf to fingers.</summary>
public class UiGroup : Group
{
    /// <summary>When off, fingers go through everything below.</summary>
    public bool IsTouchable { get; set; } = true;
}
