using Sizzlecrest.Engine.Text;

namespace Sizzlecrest.Ui.Widgets.Unused;

/// <summary>For texts in the world.</summary>
public class TextMeshColorLerper : ColorLerper<Label>;

/// <summary>For texts in the world that have pictures or tags.</summary>
public class RichTextColorLerper : ColorLerper<Label>;

/// <summary>For texts of the interface.</summary>
public class UiRichTextColorLerper : ColorLerper<Label>;
