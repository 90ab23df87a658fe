namespace Sizzlecrest.Engine.Drawing;

/// <summary>Stands where a picture is missing, so that nobody can overlook it.</summary>
internal static class MissingPicture
{
    public const string Svg = """
        <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100">
        <path d="M4 4h92v92h-92z" fill="#FF3FD0"/><path d="M20 20l60 60M80 20l-60 60" stroke="#FFF" stroke-width="14"/></svg>
        """;
}
