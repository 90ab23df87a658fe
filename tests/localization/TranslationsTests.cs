/*
 * Checks how a Language source is parsed and how its texts reach code, either through the static
 * properties of ScriptLocalization or through ScriptLocalizationAdapter. Both read the language
 * last chosen with Translations.Use or English.Speak. That choice is static state, so a test makes
 * it before it reads.
 */
using System.Reflection;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Localization;
using Sizzlecrest.Tests.Support;

namespace Sizzlecrest.Tests.Localization;

public sealed class TranslationsTests
{
    /// <summary>
    /// The names bend to fit C#: the slash in a section and the hyphen in a key become underscores,
    /// and a leading digit gets one in front. A line splits at its first equals sign, so
    /// 5SPICE_POWDER_JARS keeps "Vijf = vijf".
    /// </summary>
    private static readonly Language Dutch = new("""
        ; a note
        [GENERAL]
        OKAY = Goed
        ITALY = Italië

        [INVESTMENTS/CHINA]
        5SPICE_POWDER_JARS = Vijf = vijf
        PU-ERH_TEA_BALLS = Theeballen
        [PHONE/AD/CALLER/ITALY/DESCRIPTION]
        8 = Hallo?
        """);

    [Fact]
    public void Code_reads_terms_by_name_in_the_language_of_the_moment()
    {
        Translations.Use(Dutch);
        Assert.Equal("Goed", ScriptLocalization.GENERAL.OKAY);
        Assert.Equal("Vijf = vijf", ScriptLocalization.INVESTMENTS_CHINA._5SPICE_POWDER_JARS);
        Assert.Equal("Theeballen", ScriptLocalization.INVESTMENTS_CHINA.PU_ERH_TEA_BALLS);
        Assert.Equal("Hallo?", ScriptLocalization.PHONE_AD_CALLER_ITALY_DESCRIPTION._8);
        Assert.Equal("Italië", new ScriptLocalizationAdapter().GetCountryString(Country.italy));

        // The same property now gives another text, so a lookup must not hold on to an earlier
        // language.
        English.Speak();
        Assert.Equal("Okay", ScriptLocalization.GENERAL.OKAY);
    }

    [Fact]
    public void A_missing_text_reads_as_empty_and_is_reported_where_data_named_it()
    {
        using var reports = new Reports();
        Translations.Use(Dutch);

        Assert.Equal("", new ScriptLocalizationAdapter().Get("GENERAL/SOUP"));
        Assert.Equal("", ScriptLocalization.GENERAL.BACK);

        // Two texts are missing but one error is expected: the path passed as a string is
        // reported, while the property BACK stays silent.
        Assert.Equal(["Localization Error: tag: GENERAL/SOUP was not found"], reports.Errors);
    }

    [Theory]
    [InlineData("[GENERAL]\nOKAY")]
    [InlineData("[GENERAL]\nOKAY = Okay\nOKAY = Fine")]
    public void A_line_that_would_lose_a_text_is_refused(string source) =>
        Assert.StartsWith("Line ", Assert.Throws<FormatException>(() => new Language(source)).Message);

    [Fact]
    public void Code_can_name_every_text()
    {
        English.Speak();
        var named = typeof(ScriptLocalization).GetNestedTypes().SelectMany(group => group.GetProperties(BindingFlags.Public | BindingFlags.Static));
        // Sorting both sides keeps duplicates, so a text without a property, or a property without
        // one, makes the lists differ.
        Assert.Equal(English.Language.Texts.Values.Order(), named.Select(text => (string)text.GetValue(null)!).Order());
    }
}
