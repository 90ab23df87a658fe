using System.Text;
using System.Text.Encodings.Web;

namespace Sizzlecrest.Server.Accounts;

/// <summary>Where a new password is set. Opening it uses up nothing: mail programs look at links, too.</summary>
internal static class PasswordPage
{
    public const string Path = "/account/new_password";

    /// <param name="key">From the letter; null when it doesn't work any more.</param>
    /// <param name="fault">What was wrong with the last try.</param>
    public static IResult Ask(string? key, string fault = "") => key is null
        ? Page("<p>This link has been used or is too old. Ask for another one in the game.</p>", StatusCodes.Status410Gone)
        : Page($"""
            <form method="post">
              <input type="hidden" name="key" value="{HtmlEncoder.Default.Encode(key)}">
              <label>New password <input type="password" name="password" minlength="6" maxlength="254" autocomplete="new-password" required autofocus></label>
              <label>Repeat it <input type="password" name="again" maxlength="254" autocomplete="new-password" required></label>
              <p role="alert">{HtmlEncoder.Default.Encode(fault)}</p>
              <button>Save</button>
            </form>
            """);

    public static IResult Done() => Page("<p>Your new password is saved. Log in with it in the game.</p>");

    private static IResult Page(string content, int status = StatusCodes.Status200OK) => new Answer(status, $$"""
        <!doctype html>
        <html lang="en">
        <meta charset="utf-8">
        <meta name="viewport" content="width=device-width">
        <title>Sizzlecrest</title>
        <style>
          body { max-width: 22em; margin: 12vh auto; padding: 1.5em; font: 18px/1.5 sans-serif; color: #4b2417; background: #fff6e3; }
          label, input, button { display: block; width: 100%; box-sizing: border-box; margin: .4em 0; font: inherit; }
          input, button { padding: .5em; border: 2px solid #4b2417; border-radius: .6em; }
          button { color: #fff; background: #3f9a2b; }
          [role=alert] { color: #c23a2e; }
        </style>
        <h1>Sizzlecrest</h1>
        {{content}}
        </html>
        """);

    /// <summary>The address of such a page is a key: nobody may keep it, pass it on, or show the page inside another.</summary>
    private sealed class Answer(int status, string html) : IResult
    {
        public Task ExecuteAsync(HttpContext context)
        {
            var headers = context.Response.Headers;
            headers.CacheControl = "no-store";
            headers["Referrer-Policy"] = "no-referrer";
            headers.ContentSecurityPolicy = "default-src 'none'; style-src 'unsafe-inline'; form-action 'self'; frame-ancestors 'none'";
            return Results.Text(html, "text/html", Encoding.UTF8, status).ExecuteAsync(context);
        }
    }
}
