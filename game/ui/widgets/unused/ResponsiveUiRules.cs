namespace Sizzlecrest.Ui.Widgets.Unused;

/// <summary>How large the container of a text may become, and its letters how small.</summary>
public sealed class ResponsiveUiRules
{
    private static readonly ResponsiveSizerFontSizer Font = new();
    private static readonly ResponsiveSizerCalculateWidthWithPaddings Width = new();
    private static readonly ResponsiveSizerSetHeight HeightSetter = new();

    public float MaxWidth { get; init; }

    public float MinWidth { get; init; }

    public float PaddingsHorizontal { get; init; }

    public float PaddingsVertical { get; init; }

    public float Height { get; init; }

    public float MaxFontSize { get; init; }

    public float MinFontSize { get; init; }

    /// <summary>Run in this order whenever the text changes.</summary>
    public IResponsiveSizer[] ResponsiveSizers { get; init; } = [Font, Width, HeightSetter];

    /// <summary>How many there are, on cells of the chefery and the helpers.</summary>
    public static ResponsiveUiRules NotificationRules { get; } = new()
    {
        Height = 82,
        MaxFontSize = 70,
        MinFontSize = 20,
        MaxWidth = 250,
        MinWidth = 100,
        PaddingsHorizontal = 32,
    };

    public static ResponsiveUiRules InvestmentCountRules { get; } = new()
    {
        Height = 110,
        MaxFontSize = 80,
        MinFontSize = 20,
        MaxWidth = 240,
        MinWidth = 160,
        PaddingsHorizontal = 16,
    };

    public static ResponsiveUiRules MicrowaveCellButtonRules { get; } = new()
    {
        Height = 152,
        MaxFontSize = 60,
        MinFontSize = 30,
        MaxWidth = 350,
        MinWidth = 350,
        PaddingsHorizontal = 40,
        ResponsiveSizers = [Font, Width],
    };
}
