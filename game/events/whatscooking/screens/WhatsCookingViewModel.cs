using Sizzlecrest.Ui.Audio;

namespace Sizzlecrest.Events.Whatscooking.Screens;

/// <summary>The stages of a game: the curtain falls, three pots, steam from one of them, its reward, and the curtain falls again.</summary>
public sealed class WhatsCookingViewModel : IDisposable
{
    private readonly Subject<bool> visibleSubject = new();
    private readonly Subject<bool> stageCoverSubject = new();
    private readonly Subject<Unit> finishedSubject = new();
    private readonly DisposeBag disposeBag = new();
    private readonly OnActionAmbientCreator boilingWater;
    private WhatsCookingRound? round;
    private bool isLeaving;

    public WhatsCookingViewModel(WhatsCookingPotsViewModel pots, WhatsCookingBonusViewModel bonus, IAudioManager audioManager)
    {
        (Pots, Bonus) = (pots, bonus);
        boilingWater = new(audioManager, "Audio/SFXMedium/wc_boiling_water");
        Appear.CoveredWholeScreenStream.Subscribe(_ => OnCurtainClosed()).AddToDisposeBag(disposeBag);
        Appear.OpenCloseAnimationEndStream.Subscribe(_ => OnCurtainOpen()).AddToDisposeBag(disposeBag);
        Pots.PotSelectedStream.Subscribe(Steam.Animate).AddToDisposeBag(disposeBag);
        Steam.DidCoverWholeScreenStream.Subscribe(_ => ShowBonus()).AddToDisposeBag(disposeBag);
        Bonus.ChoiceFinishedStream.Subscribe(_ => Leave()).AddToDisposeBag(disposeBag);
    }

    public WhatsCookingAppearViewModel Appear { get; } = new();

    public WhatsCookingPotsViewModel Pots { get; }

    public WhatsCookingSteamViewModel Steam { get; } = new();

    public WhatsCookingBonusViewModel Bonus { get; }

    /// <summary>Whether there is anything to be seen.</summary>
    public IObservable<bool> VisibleStream => visibleSubject.AsObservable();

    /// <summary>The curtain covers the screen: true before the pots, false before the restaurant.</summary>
    public IObservable<bool> StageCoverStream => stageCoverSubject.AsObservable();

    /// <summary>The restaurant is back.</summary>
    public IObservable<Unit> FinishedStream => finishedSubject.AsObservable();

    public IObservable<int> PotSelectedStream => Pots.PotSelectedStream;

    public IObservable<Unit> BonusChoiceFinishedStream => Bonus.ChoiceFinishedStream;

    public IObservable<Unit> OpenCloseAnimationFinishStream => Appear.OpenCloseAnimationEndStream;

    /// <summary>Begins a game, or goes on with one whose pot is open already.</summary>
    public void Show(WhatsCookingRound shown)
    {
        (round, isLeaving) = (shown, false);
        visibleSubject.OnNext(true);
        if (!shown.IsPotSelected)
        {
            Appear.Animate(isLeaving: false);
            return;
        }
        Cover(true);
        ShowBonus();
    }

    public void Dispose() => disposeBag.ClearDisposables();

    private void Leave()
    {
        isLeaving = true;
        Appear.Animate(isLeaving: true);
    }

    private void OnCurtainClosed()
    {
        Cover(!isLeaving);
        if (isLeaving)
            Bonus.Hide();
        else
            Pots.Show(round!);
    }

    private void OnCurtainOpen()
    {
        if (!isLeaving)
            return;
        visibleSubject.OnNext(false);
        finishedSubject.OnNext(Unit.Default);
    }

    private void ShowBonus()
    {
        Pots.Hide();
        Bonus.Show(round!);
    }

    private void Cover(bool isAppearing)
    {
        if (isAppearing)
            boilingWater.CreateSoundWithoutStream(Unit.Default);
        else
            boilingWater.DesactivateSoundWithoutStream(Unit.Default);
        stageCoverSubject.OnNext(isAppearing);
    }
}

/// <summary>The curtain: it closes, and opens on something else.</summary>
public sealed class WhatsCookingAppearViewModel
{
    private readonly Subject<bool> animateSubject = new();
    private readonly Subject<Unit> coveredWholeScreenSubject = new();
    private readonly Subject<Unit> openCloseAnimationEndSubject = new();

    /// <summary>It has to fall; true when the restaurant is behind it afterwards.</summary>
    public IObservable<bool> AnimateStream => animateSubject.AsObservable();

    public IObservable<Unit> CoveredWholeScreenStream => coveredWholeScreenSubject.AsObservable();

    public IObservable<Unit> OpenCloseAnimationEndStream => openCloseAnimationEndSubject.AsObservable();

    public void Animate(bool isLeaving) => animateSubject.OnNext(isLeaving);

    /// <summary>Called by the view, like the next one.</summary>
    public void CoveredWholeScreen() => coveredWholeScreenSubject.OnNext(Unit.Default);

    public void NotifyAnimationOver() => openCloseAnimationEndSubject.OnNext(Unit.Default);
}

/// <summary>The steam that rises from an open pot until nothing else is seen.</summary>
public sealed class WhatsCookingSteamViewModel
{
    private readonly Subject<int> animateSubject = new();
    private readonly Subject<Unit> didCoverWholeScreenSubject = new();

    /// <summary>The pot from which it rises.</summary>
    public IObservable<int> AnimateStream => animateSubject.AsObservable();

    public IObservable<Unit> DidCoverWholeScreenStream => didCoverWholeScreenSubject.AsObservable();

    public void Animate(int potIndex) => animateSubject.OnNext(potIndex);

    /// <summary>Called by the view.</summary>
    public void DidCoverWholeScreen() => didCoverWholeScreenSubject.OnNext(Unit.Default);
}
