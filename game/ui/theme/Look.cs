using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui.Widgets;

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
        [Look.Buy] = ("green", Letter("#3F9A2B")),
        [Look.Stars] = ("pink", Letter("#D93A7C") with { Pictures = "OnPink" }),
        [Look.Money] = ("gold", Letter("#DB841B")),
        [Look.Danger] = ("red", Letter("#B03025")),
        [Look.Quiet] = ("cream", Letter("#FFFFFF") with { Color = Theme.SoftInk, Drop = 0 }),
        [Look.Double] = ("purple", Letter("#6747B4")),
        [Look.Info] = ("blue", Letter("#1D7E92")),
    };

    private static TextStyle Letter(string edge) => Theme.OnColor(48, edge) with { PictureSize = 1.3f };

    /// <summary>The picture of a button, below the assets folder.</summary>
    public static string Picture(this Look look) => $"UI/Buttons/{All[look].Picture}";

    public static TextStyle Letters(this Look look) => All[look].Letters;

    /// <summary>Lets a button promise something else. Without the money for it the button is grey but stays alive: it then tells how much is missing.</summary>
    public static void Wear(this ReactiveButtonView button, Label label, Look look, bool isAffordable = true)
    {
        button.Button.Image!.Picture = Stage.Current.Assets.Picture(isAffordable ? look.Picture() : "UI/Buttons/grey");
        label.Style = (isAffordable ? look.Letters() : Theme.OnGrey(look.Letters())) with { Size = label.Style.Size, PictureSize = label.Style.PictureSize };
    }
}
