using System.Numerics;
using Sizzlecrest.Economy.Transactions;
using Sizzlecrest.Engine;
using Sizzlecrest.Events.Microwave;
using Sizzlecrest.Events.Phone;
using Sizzlecrest.Events.Platters;
using Sizzlecrest.Events.Whatscooking.Screens;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Tests.Support;

/// <summary>Somebody who knows the restaurant: chops, and takes whatever comes.</summary>
public sealed class Regular(TestGame game)
{
    private const double SecondsOfAnAdvert = 7;
    private readonly MicrowavePopupViewModel microwave = game.Get<MicrowavePopupViewModel>();
    private readonly WhatsCookingViewModel pots = game.Get<WhatsCookingViewModel>();
    private readonly PhoneCallPopupViewModel call = game.Get<PhoneCallPopupViewModel>();
    private readonly IPopupsManager popups = game.Get<IPopupsManager>();
    private int adverts;

    public int TapsPerSecond { get; init; } = Shopper.TapsPerSecond;

    /// <summary>The first of so many adverts is watched.</summary>
    public int PatienceForAdverts { get; init; } = 1;

    /// <summary>Plays for a second, and for as long as it takes to answer what has come.</summary>
    public void PlayOn()
    {
        var end = game.Stage.Time.Now + 1;
        for (var tap = 0; tap < TapsPerSecond; tap++)
            game.TapWorld(Vector2.Zero);
        game.Run(end - game.Stage.Time.Now);
        TakeWhatHasCome();
    }

    /// <summary>Answers an offer that costs an advert.</summary>
    public void Answer(TwoOptionsPopupViewModel offer)
    {
        if (adverts++ % PatienceForAdverts > 0)
        {
            offer.CreateViewModelForDeclineButton().OnTap();
            return;
        }
        offer.CreateViewModelForAcceptButton().OnTap();
        game.Run(SecondsOfAnAdvert);
        game.RunUntil(() => !game.Get<ITransactionHandler>().ProcessingInProgress);
    }

    private void TakeWhatHasCome()
    {
        foreach (var name in new[] { "SpecialOrder", "Phone" })
        {
            if (game.Stage.Find(name) is { } there)
                game.TapWorld(there.Position);
        }
        if (game.Stage.Find(nameof(ServingPlatter)) is { } platter)
            Open(platter);
        pots.Pots.SelectPot(0);
        pots.Bonus.Choose(pots.Bonus.HasKitchenNinja ? WhatsCookingChoice.KitchenNinja : WhatsCookingChoice.Accept);
        if (game.Get<MicrowaveManager>().TimeLeftToFreeSpin <= 0 && !popups.IsPopupsStackPopulated)
        {
            microwave.OpenPopup();
            var spins = microwave.CreateSpinCellViewModels();
            spins[0].OnTap();
            foreach (var spin in spins)
                spin.Dispose();
        }
        if (call.IsActive)
            Answer(call);
        if (popups.IsPopupsStackPopulated)
        {
            game.Run(2);
            game.ClosePopups();
        }
    }

    private void Open(SceneObject platter)
    {
        game.TapWorld(platter.Position);
        game.Run(.8);
        game.Stage.Fingers.Press(game.Stage.Screen.MainCamera!.ToScreen(platter.Position));
        game.Run(1.5);
        game.Stage.Fingers.Release();
    }
}
