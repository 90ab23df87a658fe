using Sizzlecrest.Composition;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Idle.Countries;

namespace Sizzlecrest.Desktop;

/// <summary>What the program can be told when it starts.</summary>
internal sealed record Options(string? DataFolder, string? Server, NewGame NewGame, bool TellsTiming)
{
    public static readonly string Help = $"""
        Sizzlecrest
          --data DIR      keeps the progress in another folder
          --server URL    talks to a server elsewhere instead of its own
          --country NAME  begins a new game in another country: {string.Join(", ", TravelAgency.AllCountries)}
          --unguided      begins it without the tutorial
          --timing        says when the first picture and the restaurant are there, and which frames stutter and why
        """;

    /// <summary>Reads the options; one that isn't known is a mistake of the player and told as such.</summary>
    public static Options Read(string[] arguments)
    {
        var read = new Options(null, null, new(), false);
        for (var i = 0; i < arguments.Length; i++)
        {
            var option = arguments[i];
            if (option is "--help" or "-h")
                throw new ArgumentException(Help);
            if (option == "--timing")
            {
                read = read with { TellsTiming = true };
                continue;
            }
            if (option == "--unguided")
            {
                read = read with { NewGame = read.NewGame with { IsGuided = false } };
                continue;
            }
            var value = arguments.ElementAtOrDefault(++i) is { Length: > 0 } given ? given : throw new ArgumentException($"{option} lacks its value.\n{Help}");
            read = option switch
            {
                "--data" => read with { DataFolder = value },
                "--server" => read with { Server = GameSettings.FindServer(value) ?? throw new ArgumentException($"{value} is no address that begins with http:// or https://.\n{Help}") },
                "--country" => read with { NewGame = read.NewGame with { Country = FindCountry(value) } },
                _ => throw new ArgumentException($"{option} is no option.\n{Help}"),
            };
        }
        return read;
    }

    private static Country FindCountry(string name) =>
        TravelAgency.AllCountries.Exists(country => country.ToString() == name.ToLowerInvariant())
            ? Enum.Parse<Country>(name.ToLowerInvariant())
            : throw new ArgumentException($"{name} is no country of the game.\n{Help}");
}
