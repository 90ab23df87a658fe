/*
 * Turns the command line into one record that the program, the window and the sheets read. Read
 * walks the arguments once, and options with a value take the next argument through a local
 * function that moves the same index. Whatever it can't place ends in an ArgumentException that
 * carries the help text.
 */
using System.Globalization;
using Sizzlecrest.Core.Common;

namespace Sizzlecrest.Gallery;

/// <summary>What to look at, and how.</summary>
internal sealed record Options
{
    public const string Help = """
        Gallery NAME     shows one thing of the game alone; the arrow keys lead to the next ones
          --list         names everything, or what contains NAME
          --clip CLIP    plays this clip of a figure
          --skin SKIN    dresses a figure
          --after S      seconds before the picture is taken (1.5)
          --shot FILE    writes the picture as PNG and quits
          --size WxH     size of the window in pixels
          --whole        shows a picture at its size in the game instead of filling the window
          --sheets DIR   puts photos of everything that contains NAME on contact sheets there
          --country C    with --sheets: of the real game in this country instead
        """;

    /// <summary>
    /// Left empty, it is contained in every name and so finds all entries.
    /// </summary>
    public string Name { get; private set; } = "";

    public bool Lists { get; private set; }

    public bool IsWhole { get; private set; }

    public string? Clip { get; private set; }

    public List<string> Skins { get; } = [];

    public double After { get; private set; } = 1.5;

    public string? Shot { get; private set; }

    public (int Width, int Height)? Size { get; private set; }

    public string? Sheets { get; private set; }

    public Country? Country { get; private set; }

    public static Options Read(string[] arguments)
    {
        var read = new Options();
        for (var i = 0; i < arguments.Length; i++)
        {
            switch (arguments[i])
            {
                case "--list": read.Lists = true; break;
                case "--whole": read.IsWhole = true; break;
                case "--clip": read.Clip = Value(); break;
                case "--skin": read.Skins.Add(Value()); break;
                case "--after": read.After = double.Parse(Value(), CultureInfo.InvariantCulture); break;
                case "--shot": read.Shot = Path.GetFullPath(Value()); break;
                // The folder is made while reading, so it exists before the first sheet is
                // written.
                case "--sheets": read.Sheets = Directory.CreateDirectory(Value()).FullName; break;
                case "--country": read.Country = Enum.Parse<Country>(Value(), ignoreCase: true); break;
                // The guard has already used up the value when the pattern fails. The switch still
                // compares "--size" itself, which starts with a dash, so "405" without an x
                // reaches the default and throws.
                case "--size" when Value().Split('x') is [var width, var height]: read.Size = (int.Parse(width, CultureInfo.InvariantCulture), int.Parse(height, CultureInfo.InvariantCulture)); break;
                // Of several names the last one counts.
                case var name when !name.StartsWith('-'): read.Name = name; break;
                default: throw new ArgumentException(Help);
            }

            // Moving i here keeps the loop from reading the value as an option of its own: after
            // "--clip idle" it goes on behind "idle". A missing value throws.
            string Value() => ++i < arguments.Length ? arguments[i] : throw new ArgumentException(Help);
        }
        return read;
    }
}
