using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Localization;

namespace Sizzlecrest.Tests.Support;

/// <summary>The English texts as they are shipped.</summary>
public static class English
{
    public static Language Language { get; } = new(new Assets(Assets.FindFolder()).Text("Texts/en"));

    /// <summary>Lets the game of this test speak English.</summary>
    public static void Speak() => Translations.Use(Language);
}
