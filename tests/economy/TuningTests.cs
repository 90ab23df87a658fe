using System.Text.Json;
using System.Text.Json.Serialization.Metadata;
using System.Text.RegularExpressions;
using Sizzlecrest.Collection.Customization;
using Sizzlecrest.Collection.Objects;
using Sizzlecrest.Composition;
using Sizzlecrest.Core.Backend;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Pretend;
using Sizzlecrest.Economy.Purchases;
using Sizzlecrest.Economy.Starstore;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Audio;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Events.Microwave;
using Sizzlecrest.Events.Orders;
using Sizzlecrest.Events.Whatscooking;
using Sizzlecrest.Fortune.Puzzles;
using Sizzlecrest.Idle.Countries;
using Sizzlecrest.Idle.Kitchenups;
using Sizzlecrest.Localization;
using Sizzlecrest.Server;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Economy;

/// <summary>
/// For whoever tunes the game: opens a restaurant with each file of the rules, and one with each table of a country, reads the tables
/// that all countries share, and names the file and the entry of every mistake.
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

    /// <summary>What all countries share, as the game's own classes read it.</summary>
    private static readonly Dictionary<string, Action<IResourcesLoader>> SharedTables = new()
    {
        ["Shared/countries_json"] = tables => CountriesData.Load(tables, new ScriptLocalizationAdapter()),
        ["Shared/customization"] = tables => _ = new CustomizationDataSource(tables, new JsonConverter()),
        ["Shared/pretend_shop"] = tables => new PretendShop().ConstructWithInjection(tables, new JsonConverter()),
        ["Shared/puzzles_json"] = tables => _ = new CofPuzzlesDataSource(tables),
        ["Shared/special_orders"] = tables => new SpecialOrders(tables).In(Country.italy),
    };

    private static readonly string[] Timed = [nameof(KitchenUpType.power_blender), nameof(KitchenUpType.slice_and_dice), nameof(KitchenUpType.horn_of_plenty)];

    /// <summary>The game gives what is missing a value of its own, most often 0: whoever forgets a price gives the thing away.</summary>
    private static readonly JsonSerializerOptions Complete = new()
    {
        IncludeFields = true,
        RespectNullableAnnotations = true,
        UnmappedMemberHandling = System.Text.Json.Serialization.JsonUnmappedMemberHandling.Disallow,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver
        {
            Modifiers = { type => type.Properties.Where(field => field.PropertyType.IsValueType && field.Set is not null).ToList().ForEach(field => field.IsRequired = true) },
        },
    };

    public TuningTests() => English.Speak();

    public static TheoryData<string> Files =>
    [
        .. Rules.Keys, "cookies_of_fortune", .. SharedTables.Keys,
        .. from country in Playable.Countries from table in new[] { "chefery_factors", "decorations", "investments" } select $"{country.Folder()}/{table}",
    ];

    [Theory]
    [MemberData(nameof(Files))]
    public void Rules_and_tables_have_no_mistakes(string file)
    {
        var mistakes = FindMistakes(file, text => text);
        Assert.True(mistakes.Count == 0, string.Join('\n', mistakes));
    }

    /// <summary>
    /// Slips are put wherever the pattern fits, with ' for ", and none of them knows today's values: whoever tunes hears only of mistakes.
    /// The number of the first such line stands for {line}.
    /// </summary>
    [Theory]
    [InlineData("cookies_of_fortune", @"(?<='type':\s*)'\w+'", "'boiling_coin'", "'boiling_coin' is no kind of prize")]
    [InlineData("kitchenups", @"'available':\s*\w+", "$0,,", "line {line}")]
    [InlineData("kitchenups", @"(?<='type':\s*)'[a-z_]+'", "'tea_boost'", "'tea_boost'")]
    [InlineData("kitchenups", @"(?<='type':\s*)'[a-z_]+'", "'coffee_boost'", "coffee_boost: It is there twice")]
    [InlineData("kitchenups", @"(?<='Id':\s*)'\w+'", "'same'", ": Another one has the id 'same'")]
    [InlineData("kitchenups", @"(?<='type':\s*)'[A-Z]\w+'", "'Secs'", ": DurationType has no 'Secs'")]
    [InlineData("kitchenups", @"(?<='type':\s*)'[A-Z]\w+'", "'Forever'", ": It needs a time")]
    [InlineData("kitchenups", @"(?<='duration':[^}]*'value':\s*)\d+", "0", ": It needs a time")]
    [InlineData("kitchenups", @",\s*'Amount':\s*[\d.]+|'Amount':\s*[\d.]+,", "", "'Amount'")]
    [InlineData("ckg", @"(?<='Amount':\s*)[\d.]+", "-4", ": -4 is no price")]
    [InlineData("ckg", @"(?<='Id':\s*)'\w+'", "'same'", ": Another thing has the price id 'same'")]
    [InlineData("ckg", @"(?<='Id':\s*)'\w+'", "'blender_8'", "Hats.Purchasables[0].PriceData.Id: kitchenups.json")]
    [InlineData("store", @"(?<='amount':\s*)\d+", "-25", "products[0].Reward.amount: -25")]
    [InlineData("microwave", @"(?<='SpinType':\s*)'\w+'", "'Free '", "'Free '")]
    [InlineData("microwave", @"(?<='SpinType':\s*)'\w+'", "'Gilded'", "there is no free spin")]
    [InlineData("microwave", @"(?<='Amount':\s*)[\d.]+", "1e999", "SpinsData[0].PriceData.Amount: 1e999")]
    [InlineData("whatscooking", "revealCostInStars", "revealCostInStar", "'revealCostInStar'")]
    [InlineData("whatscooking", @"(?<='min\w+':\s*)\d+", "999999", "minMultiplier is above maxMultiplier")]
    [InlineData("travel_agency", @"(?<='start_country':\s*)'\w+'", "'itly'", "'itly'")]
    [InlineData("game_rules", @"(?<='rewardType':\s*)'\w+'", "'CutValu'", "'CutValu'")]
    [InlineData("game_rules", "'dailyStarsLimit':", "$0 1, $0", "dailyStarsLimit")]
    [InlineData("purchasables", @"(?<='NameTag':\s*)'[^']+'", "'NAMES/NINJA'", "PurchasablesData[0].NameTag: NAMES/NINJA is no text")]
    [InlineData("Italy/chefery_factors", @"(?<=^\d+;)[\d.]+", "1,85", "Line {line}, '0;1,85;")]
    [InlineData("USA/investments", @"(?<=^([^#\n]+#){3})", "-", "Line {line}, 'INVESTMENTS/")]
    [InlineData("USA/investments", "^INVESTMENTS/USA/", "$0NO_", "Line {line}, 'INVESTMENTS/USA/NO_")]
    [InlineData("China/investments", @"(?<=.)\n[\s\S]+", "", "only 1 rows")]
    [InlineData("Italy/decorations", @"(?<=^\d+;[^;\n]+;)\w+", "WallLeftish", "WallLeftish")]
    [InlineData("Italy/decorations", @"^\d+", "101", "another line begins with 101, too")]
    [InlineData("Italy/decorations", @"(?<=^\d+;[^;\n]+;\w+;)\d+", "5 stars", "5 stars")]
    [InlineData("Shared/countries_json", @"(?<='country':\s*)'\w+'", "'itly'", "'itly'")]
    [InlineData("Shared/customization", "'id'", "'id':", "LineNumber")]
    [InlineData("Shared/pretend_shop", @"(?<='Price':\s*)[\d.]+", "0,99", "LineNumber")]
    [InlineData("Shared/puzzles_json", @"(?<='country':\s*)'\w+'", "'itly'", "itly")]
    [InlineData("Shared/special_orders", "'levelToUnlock'", "'level'", "LevelToUnlock")]
    public void A_slip_is_told_with_its_file_and_entry(string file, string right, string wrong, string place)
    {
        var mistakes = FindMistakes(file, text =>
        {
            var slip = new Regex(right.Replace('\'', '"'), RegexOptions.Multiline);
            Assert.Matches(slip, text);
            place = place.Replace("{line}", $"{text.Take(slip.Match(text).Index).Count(letter => letter == '\n') + 1}");
            return slip.Replace(text, wrong.Replace('\'', '"'));
        });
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
            if (SharedTables.TryGetValue(file, out var read))
                return FindFault(table, () => read(tables)) is { } fault ? [$"assets/{fault}"] : [];
            var country = Playable.Countries.First(country => file.StartsWith(country.Folder() + "/", StringComparison.Ordinal));
            return
            [
                .. Open(country.ToString(), bind => bind.Instance<IResourcesLoader>(tables))
                    .Concat(FindOddRows(tables.Text).Select(mistake => $"{table}: {mistake}"))
                    .Where(mistake => IsAbout(table, mistake)).Select(mistake => $"assets/{mistake}"),
            ];
        }
        var text = change(Read(file));
        var unreadable = RulesFiles.FindMistakes(name => name == file ? text : Read(name)).Where(mistake => mistake.Contains($"/{file}.json")).ToList();
        if (unreadable.Count > 0 || !Rules.TryGetValue(file, out var bindRules))
            return unreadable;
        using var json = JsonDocument.Parse(text);
        var told = TravelAgency.AllCountries.SelectMany(country => Open(country.ToString(), bind => bindRules(bind, text))).ToList();
        var isReadable = !told.Exists(mistake => mistake.StartsWith("line ", StringComparison.Ordinal));
        return
        [
            .. FindOddValues(json.RootElement, "", Rules.Keys.Where(other => other != file).ToDictionary(other => other, Read))
                .Concat(isReadable ? FindGaps(file, text) : [])
                .Concat(told)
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

    private static string? FindFault(string table, Action read)
    {
        using var device = new FakeDevice();
        using var stage = new Stage(device) { Assets = new Assets(Assets.FindFolder()) };
        try
        {
            read();
            return null;
        }
        catch (Exception fault)
        {
            return fault is UnreadableAssetException ? fault.Message : $"{table}: {fault.Message}";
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
        if (file == "kitchenups")
        {
            var entries = new JsonConverter().ObjectFromJson<KitchenUpDataCollection>(text).KitchenUpsData.FindAll(entry => entry is not null);
            foreach (var twice in entries.ToLookup(entry => entry.type).Where(alike => alike.Count() > 1 && alike.Key != nameof(KitchenUpType.blender)))
                yield return $"{twice.Key}: It is there twice, and only one is sold.";
            foreach (var entry in entries.Where(entry => Timed.Contains(entry.type) && entry.modifierRules is { duration: { value: 0 } or { type: nameof(DurationType.Forever) } }))
                yield return $"{entry.type}: It needs a time above 0.";
        }
        if (file == "whatscooking" && new JsonConverter().ObjectFromJson<WhatsCookingData>(text).modifiersData is var inPots)
        {
            var limits = new (string Name, double Least, double Most)[]
            {
                ("Duration", inPots.investmentIncomeData.minDuration, inPots.investmentIncomeData.maxDuration),
                ("Multiplier", inPots.boilingCoinsData.minMultiplier, inPots.boilingCoinsData.maxMultiplier),
                ("Value", inPots.starsData.minValue, inPots.starsData.maxValue),
            };
            foreach (var (name, _, _) in limits.Where(limit => limit.Least > limit.Most))
                yield return $"min{name} is above max{name}.";
        }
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
