using System.Text.Json;
using System.Text.Json.Serialization.Metadata;
using System.Text.RegularExpressions;
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Composition;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Purchases;
using Sizzlecrest.Economy.Starstore;
using Sizzlecrest.Engine.Audio;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Events.Microwave;
using Sizzlecrest.Events.Whatscooking;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Localization;
using Sizzlecrest.Server;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Economy;

/// <summary>
/// For whoever tunes the game: opens a restaurant with each file of the rules, and one with each table of a country, and names the file and
/// the entry of every mistake.
/// </summary>
public sealed class TuningTests
{
    /// <summary>One at a time, so that whatever the game reports is about it.</summary>
    private static readonly Dictionary<string, Action<Bindings, string>> Rules = new()
    {
        ["ckg"] = Bind<CkgCollectionData>,
        ["game_rules"] = Bind<Rules>,
        ["kitchenups"] = Bind<KitchenUpDataCollection>,
        ["microwave"] = Bind<MicrowaveData>,
        ["purchasables"] = Bind<PurchasableCollectionData>,
        ["store"] = Bind<StoreData>,
        ["travel_agency"] = Bind<TravelData>,
        ["whatscooking"] = Bind<WhatsCookingData>,
    };

    /// <summary>The game gives what is missing a value of its own, most often 0: whoever forgets a price gives the thing away.</summary>
    private static readonly JsonSerializerOptions Complete = new()
    {
        IncludeFields = true,
        UnmappedMemberHandling = System.Text.Json.Serialization.JsonUnmappedMemberHandling.Disallow,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver
        {
            Modifiers = { type => type.Properties.Where(field => field.PropertyType.IsValueType && field.Set is not null).ToList().ForEach(field => field.IsRequired = true) },
        },
    };

    public TuningTests() => English.Speak();

    public static TheoryData<string> Files =>
    [
        .. Rules.Keys, "cookies_of_fortune",
        .. from country in new[] { "Italy", "USA", "China" } from table in new[] { "chefery_factors", "decorations", "investments" } select $"{country}/{table}",
    ];

    [Theory]
    [MemberData(nameof(Files))]
    public void Rules_and_tables_have_no_mistakes(string file)
    {
        var mistakes = FindMistakes(file, text => text);
        Assert.True(mistakes.Count == 0, string.Join('\n', mistakes));
    }

    [Theory]
    [InlineData("cookies_of_fortune", "boiling_coins", "boiling_coin", "line 13: 'boiling_coin'")]
    [InlineData("kitchenups", "\"value\": 1200}", "\"value\": 1200,}", "line 60")]
    [InlineData("kitchenups", "\"coffee_boost\"", "\"tea_boost\"", "'tea_boost'")]
    [InlineData("kitchenups", "kitchen_coffee_boost_usa", "kitchen_paycheck_usa", "coffee_boost: Another one has the id 'kitchen_paycheck_usa'")]
    [InlineData("kitchenups", "\"Seconds\", \"value\": 300", "\"Secs\", \"value\": 300", "power_blender: DurationType has no 'Secs'")]
    [InlineData("ckg", "\"Amount\": 4}", "\"Amount\": -4}", "401 CKG/HATS/BASEBALL_CAP: -4 is no price")]
    [InlineData("ckg", "\"ckg_402\"", "\"ckg_401\"", "402 CKG/HATS/WOOL-KNIT_CAP: Another thing has the price id 'ckg_401'")]
    [InlineData("ckg", "\"ckg_402\"", "\"kitchen_stars_usa\"", "Hats.Purchasables[1].PriceData.Id: kitchenups.json")]
    [InlineData("store", "\"amount\": 25,", "\"amount\": -25,", "products[0].Reward.amount: -25")]
    [InlineData("microwave", "\"Free\"", "\"Free \"", "'Free '")]
    [InlineData("microwave", "\"Free\"", "\"Gilded\"", "there is no free spin")]
    [InlineData("microwave", "14400", "1e999", "SpinsData[0].PriceData.Amount: 1e999")]
    [InlineData("whatscooking", "revealCostInStars", "revealCostInStar", "'revealCostInStar'")]
    [InlineData("travel_agency", "italy", "itly", "'itly'")]
    [InlineData("game_rules", "CutValue", "CutValu", "'CutValu'")]
    [InlineData("purchasables", "NAMES/KITCHEN_NINJA", "NAMES/NINJA", "PurchasablesData[0].NameTag: PURCHASABLES/NAMES/NINJA")]
    [InlineData("Italy/chefery_factors", "1.85", "1,85", "Line 1, '0;1,85;-1'")]
    [InlineData("USA/investments", "#22#", "#-22#", "Line 1, 'INVESTMENTS/USA/POPCORN_MACHINE")]
    [InlineData("China/investments", "INVESTMENTS/CHINA/STREET_FOOD_BIKES#Investments/China/street_food_bikes#1.4#50#0.02#900#1\n", "", "only 24 rows")]
    [InlineData("Italy/decorations", "WallLeft", "WallLeftish", "WallLeftish")]
    [InlineData("Italy/decorations", "124;", "101;", "Line 2, '101;DECORATIONS/ITALY/ROME")]
    [InlineData("Italy/decorations", "City;5;", "City;5 stars;", "5 stars")]
    [InlineData("USA/investments", "INVESTMENTS/USA/POPCORN", "INVESTMENTS/USA/POPCRN", "INVESTMENTS/USA/POPCRN_MACHINE is no text")]
    [InlineData("kitchenups", "\"Currency\": \"stars\", \"Amount\": 15}", "\"Currency\": \"stars\"}", "'Amount'")]
    [InlineData("game_rules", "\"dailyStarsLimit\": 12,", "\"dailyStarsLimit\": 12, \"dailyStarsLimit\": 120,", "dailyStarsLimit")]
    public void A_slip_is_told_with_its_file_and_entry(string file, string right, string wrong, string place)
    {
        var mistakes = FindMistakes(file, text => new Regex(Regex.Escape(right)).Replace(text, wrong, 1));
        Assert.Contains(mistakes, mistake => mistake.Contains(file) && mistake.Contains(place));
    }

    private static void Bind<T>(Bindings bind, string text) where T : class => bind.Instance(JsonSerializer.Deserialize<T>(text, Complete)!);

    private static string Read(string rules) => File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "rules", rules + ".json"));

    private static List<string> FindMistakes(string file, Func<string, string> change)
    {
        if (file.Contains('/'))
        {
            var table = $"DataFiles/{file}";
            var tables = new ChangedTable(table, change);
            return
            [
                .. Open(file[..file.IndexOf('/')], bind => bind.Instance<IResourcesLoader>(tables))
                    .Concat(FindOddRows(tables.Text).Select(mistake => $"{table}: {mistake}"))
                    .Where(mistake => IsAbout(table, mistake)).Select(mistake => $"assets/{mistake}"),
            ];
        }
        var text = change(Read(file));
        var unreadable = RulesFiles.FindMistakes(name => name == file ? text : Read(name)).Where(mistake => mistake.Contains($"/{file}.json")).ToList();
        if (unreadable.Count > 0 || !Rules.TryGetValue(file, out var bindRules))
            return unreadable;
        using var json = JsonDocument.Parse(text);
        return
        [
            .. FindOddValues(json.RootElement, "", Rules.Keys.Where(other => other != file).ToDictionary(other => other, Read))
                .Concat(FindGaps(file, text))
                .Concat(TravelAgency.AllCountries.SelectMany(country => Open(country.ToString(), bind => bindRules(bind, text))))
                .Where(mistake => IsAbout(file, mistake)).Distinct().Select(mistake => $"server/rules/{file}.json: {mistake}"),
        ];
    }

    /// <summary>What the game says to it.</summary>
    private static List<string> Open(string country, Action<Bindings> bind)
    {
        try
        {
            using var restaurant = new TestRestaurant(new TravelData { start_country = country }, bind);
            restaurant.Open();
            return [.. restaurant.Reports.Errors];
        }
        catch (Exception fault)
        {
            for (var cause = fault; cause is not null; cause = cause.InnerException)
            {
                if (cause is UnreadableAssetException)
                    return [cause.Message];
                if (cause is JsonException json)
                    return [$"line {json.LineNumber + 1}: {json.Message}"];
            }
            return [fault.GetBaseException().Message];
        }
    }

    /// <summary>A table that can't be read closes every restaurant: its own test tells it.</summary>
    private static bool IsAbout(string file, string mistake) => !mistake.StartsWith("DataFiles/", StringComparison.Ordinal) || mistake.StartsWith(file, StringComparison.Ordinal);

    /// <summary>What the game would take as it is.</summary>
    private static IEnumerable<string> FindOddRows(string table)
    {
        var keys = new HashSet<string>();
        foreach (var (index, row) in table.Split('\n', StringSplitOptions.TrimEntries).Index().Where(row => row.Item.Length > 1))
        {
            var fields = row.Split('#', ';');
            if (!keys.Add(fields[0]))
                yield return $"Line {index + 1}, '{row}': another line begins with {fields[0]}, too.";
            if (fields.FirstOrDefault(field => field.Contains('/') && field == field.ToUpperInvariant()) is { } tag && Translations.Find(tag) is null)
                yield return $"Line {index + 1}, '{row}': {tag} is no text.";
            if (fields.FirstOrDefault(field => field.StartsWith('-') && field != "-1") is { } negative)
                yield return $"Line {index + 1}, '{row}': {negative} is no amount.";
        }
    }

    /// <summary>What the game would take as it is.</summary>
    private static IEnumerable<string> FindOddValues(JsonElement value, string place, Dictionary<string, string> otherFiles)
    {
        var name = place[(place.LastIndexOf('.') + 1)..];
        return value.ValueKind switch
        {
            JsonValueKind.Object => value.EnumerateObject().SelectMany(field => FindOddValues(field.Value, $"{place}.{field.Name}".TrimStart('.'), otherFiles)),
            JsonValueKind.Array => value.EnumerateArray().SelectMany((entry, index) => FindOddValues(entry, $"{place}[{index}]", otherFiles)),
            JsonValueKind.Number when value.GetDouble() is not (>= 0 and < double.PositiveInfinity) => [$"{place}: {value} is no amount."],
            JsonValueKind.String when name.EndsWith("Tag", StringComparison.OrdinalIgnoreCase) && Translations.Find(value.GetString()!) is null => [$"{place}: {value} is no text."],
            JsonValueKind.String when name == "Id" => otherFiles.Where(other => other.Value.Contains($"\"{value}\"")).Select(other => $"{place}: {other.Key}.json has '{value}', too."),
            _ => [],
        };
    }

    /// <summary>What entries need of each other.</summary>
    private static IEnumerable<string> FindGaps(string file, string text)
    {
        if (file == "store" && new JsonConverter().ObjectFromJson<StoreData>(text) is var store
            && new[] { store.deal.dealProductId, store.deal.baseProductId }.Except(store.products.Select(pack => pack.Id)).Any())
            yield return "deal: both of its packs have to be for sale.";
        if (file != "microwave")
            yield break;
        var microwave = new JsonConverter().ObjectFromJson<MicrowaveData>(text);
        if (microwave.SpinsData.TrueForAll(spin => spin.SpinType != nameof(MicrowaveSpinType.Free)))
            yield return "SpinsData: there is no free spin, whose rewards the chef's spin brings, too.";
        foreach (var spin in microwave.SpinsData.Where(spin => spin.RewardsData.Count != microwave.Odds.Count))
            yield return $"{spin.NameTag}: {spin.RewardsData.Count} rewards for {microwave.Odds.Count} odds.";
        if (MathF.Abs(microwave.Odds.Sum() - 1) > .001f)
            yield return "Odds: they have to add up to 1.";
    }

    private sealed class ChangedTable(string path, Func<string, string> change) : IResourcesLoader
    {
        private readonly ResourcesLoader game = new();

        public string Text { get; private set; } = "";

        public string LoadTextFromTextAsset(string asset) => Change(asset, game.LoadTextFromTextAsset(asset));

        public T Read<T>(string asset, Func<string, T> read) => game.Read(asset, text => read(Change(asset, text)));

        private string Change(string asset, string text) => asset == path ? Text = change(text) : text;

        public Picture? LoadSprite(string asset) => game.LoadSprite(asset);

        public Picture? LoadSpriteFromAtlas(string sprite, string atlas) => game.LoadSpriteFromAtlas(sprite, atlas);

        public Template? LoadTemplate(string asset) => game.LoadTemplate(asset);

        public SoundClip? LoadAudioClip(string asset) => game.LoadAudioClip(asset);
    }
}
