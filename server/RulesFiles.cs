using System.Text.Json;

namespace Sizzlecrest.Server;

/// <summary>The files by which the game is tuned.</summary>
public static class RulesFiles
{
    private const string Cookies = "cookies_of_fortune";

    /// <summary>Those that the game reads. What they mean is its own business.</summary>
    internal static readonly string[] OfTheGame =
        ["store", "ckg", "microwave", "kitchenups", "whatscooking", "travel_agency", "game_rules", "purchasables"];

    /// <summary>What keeps a file from being read, with its line: players would be the first to notice.</summary>
    /// <param name="read">The text of a file, by its name. By default from the disk.</param>
    public static IEnumerable<string> FindMistakes(Func<string, string>? read = null)
    {
        foreach (var name in OfTheGame.Append(Cookies))
        {
            string? mistake = null;
            try
            {
                var text = (read ?? Read)(name);
                if (name == Cookies)
                    CookieRules.Parse(text);
                else
                    JsonDocument.Parse(text, new() { AllowDuplicateProperties = false }).Dispose();
            }
            catch (JsonException fault)
            {
                // Its own line counts from 0.
                mistake = $"rules/{name}.json, line {fault.LineNumber + 1}: {fault.Message.Split(" LineNumber:")[0]}";
            }
            catch (IOException fault)
            {
                mistake = fault.Message;
            }
            if (mistake is not null)
                yield return mistake;
        }
    }

    internal static string PathOf(string name) => Path.Combine(AppContext.BaseDirectory, "rules", name + ".json");

    internal static string ReadCookies() => Read(Cookies);

    private static string Read(string name) => File.ReadAllText(PathOf(name));
}
