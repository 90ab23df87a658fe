using Sizzlecrest.Engine.Text;

namespace Sizzlecrest.Ui;

/// <summary>What a button promises. Its colour follows from that.</summary>
public enum Look
{
    /// <summary>Yes, and whatever costs coins.</summary>
    Buy,

    /// <summary>Costs stars.</summary>
    Stars,

    /// <summary>Costs real money, or collects something precious.</summary>
    Money,

    /// <summary>Takes something away.</summary>
    Danger,

    /// <summary>No, later, back.</summary>
    Quiet,

    /// <summary>More of the same, for an advert.</summary>
    Double,

    /// <summary>Leads somewhere.</summary>
    Info,
}

public static class Looks
{
    private static readonly Dictionary<Look, (string Picture, TextStyle Letters)> All = new()
    {
        [Look.Buy] = ("green", Theme.OnColor(54, "#37882A")),
        [Look.Stars] = ("pink", Theme.OnColor(54, "#C92F6E")),
        [Look.Money] = ("gold", Theme.OnColor(54, "#C9741A")),
        [Look.Danger] = ("red", Theme.OnColor(54, "#A32A1F")),
        [Look.Quiet] = ("cream", Theme.OnColor(54, "#FFFFFF") with { Color = Theme.SoftInk, Drop = 0 }),
        [Look.Double] = ("purple", Theme.OnColor(54, "#5E42A6")),
        [Look.Info] = ("blue", Theme.OnColor(54, "#1A7487")),
    };

    /// <summary>The picture of a button, below the assets folder.</summary>
    public static string Picture(this Look look) => $"UI/Buttons/{All[look].Picture}";

    public static TextStyle Letters(this Look look) => All[look].Letters;
}
