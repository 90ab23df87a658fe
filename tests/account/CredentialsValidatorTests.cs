using System.Diagnostics;
using Sizzlecrest.Account;

namespace Sizzlecrest.Tests.Account;

public sealed class CredentialsValidatorTests
{
    [Theory]
    [InlineData("anna@example.com", true)]
    [InlineData("a.n-n_a+1@mail.example.co", true)]
    [InlineData("\"anna b\"@example.com", true)]
    [InlineData("anna@[10.0.0.1]", true)]
    [InlineData("Anna@example.com", false)]
    [InlineData("an..na@example.com", false)]
    [InlineData("anna.@example.com", false)]
    [InlineData("anna@example", false)]
    [InlineData("anna@example.c", false)]
    [InlineData("anna example@example.com", false)]
    [InlineData("anna@example.com\n", false)]
    [InlineData("", false)]
    [InlineData(null, false)]
    public void An_address_looks_like_one(string? email, bool expected) => Assert.Equal(expected, CredentialsValidator.ValidateEmail(email));

    [Fact]
    public void No_address_keeps_the_game_waiting()
    {
        var start = Stopwatch.GetTimestamp();
        Assert.False(CredentialsValidator.ValidateEmail("a@" + new string('a', 200) + "!"));
        Assert.False(CredentialsValidator.ValidateEmail("a@" + new string('a', 100_000)));
        Assert.InRange(Stopwatch.GetElapsedTime(start).TotalSeconds, 0, 10);
    }
}
