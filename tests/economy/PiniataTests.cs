using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Piniata;
using Sizzlecrest.Economy.Prices;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Tests.Economy;

/// <summary>The end of a purchase, from the moment at which the shop has the money.</summary>
public sealed class PiniataTests : IDisposable
{
    private readonly TestGame game = TestGame.New();

    public void Dispose() => game.Dispose();

    private Transaction Pay(string name)
    {
        var paid = new Transaction(new TransactionItemData(new SimplifiedPrice(name, Currency.real), name, "UI/Icons/star", TransactionSource.Menu), new TransactionToClaimState());
        game.Get<ITransactionPopupManager>().SetTransactionToTrack(paid);
        game.Run(1.5);
        return paid;
    }

    [Fact]
    public void Ten_taps_bring_out_what_was_bought_and_its_button_hands_it_over()
    {
        foreach (var name in new[] { "Pot of Stars", "Cart of Stars" })
        {
            var paid = Pay(name);
            game.TapBurro(9);
            game.Run(2);
            Assert.DoesNotContain(name, game.Texts);
            game.TapBurro(4);
            game.Run(3);
            Assert.Contains(name, game.Texts);
            Assert.IsType<TransactionToClaimState>(paid.TransactionState);
            game.TapText("Collect");
            Assert.IsType<TransactionClaimedState>(paid.TransactionState);
        }
        Assert.Empty(game.Reports.Errors);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(4)]
    [InlineData(10)]
    public void Whoever_leaves_it_hanging_gets_the_purchase_all_the_same(int taps)
    {
        var paid = Pay("Pot of Stars");
        game.TapBurro(taps);
        game.Get<IPopupsManager>().CloseAllActivePopups(() => { });
        game.Run(2);
        Assert.IsType<TransactionClaimedState>(paid.TransactionState);
        Assert.DoesNotContain("Thank you", game.Texts);
        Assert.Empty(game.Reports.Errors);
    }

    [Fact]
    public void It_breaks_once_and_sounds_like_it()
    {
        var audio = new SilentAudio();
        var piniata = new PiniataViewModel(audio);
        for (var tap = 0; tap < 13; tap++)
            piniata.HitPiniata(default);
        Assert.Equal([.. Enumerable.Repeat("Audio/SFXSmall/pinata_hit", 9), "Audio/SFXMedium/pinata_purchase"], audio.Effects);
    }
}
