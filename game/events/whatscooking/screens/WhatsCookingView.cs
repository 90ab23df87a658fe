using System.Collections;
using Sizzlecrest.Idle.Countries;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Events.Whatscooking.Screens;

/// <summary>The theatre of the minigame. It covers the restaurant and the menu, and leaves the balances, which pay, in sight.</summary>
public sealed class WhatsCookingView : Component
{
    private const int BehindCurtain = -1;

    /// <summary>What lies in front of the curtain by its place in the interface, but has to disappear behind it.</summary>
    public IReadOnlyList<SceneObject> Covered { get; set; } = [];

    /// <summary>An empty theatre: what belongs to it is made when the curtain falls for the first time.</summary>
    public static SceneObject Build() => Box().Named("WhatsCooking").Filling().With<TouchArea>().With<WhatsCookingView>().Hidden();

    public void ConstructWithInjection(WhatsCookingViewModel viewModel, ITravelAgency travelAgency)
    {
        IEnumerator? making = null;
        viewModel.VisibleStream.Subscribe(isVisible =>
        {
            Owner.SetActive(isVisible);
            if (!isVisible || making is not null)
                return;
            making = Make(viewModel, travelAgency.CurrentCountry);
            making.MoveNext();
            StartRoutine(making);
        });
        // By now everything has to be there, and nobody sees the kitchen.
        viewModel.StageCoverStream.Subscribe(isCovered =>
        {
            Stage.Screen.MainCamera?.IsCovered = isCovered;
            while (making?.MoveNext() ?? false)
            {
            }
        });
    }

    /// <summary>The curtain first. What is behind it is made while it falls, so that no frame has to wait for all of it.</summary>
    private IEnumerator Make(WhatsCookingViewModel viewModel, Country country)
    {
        Add<WhatsCookingAppearView>(WhatsCookingAppearView.Build().Hidden()).SetViewModel(viewModel.Appear);
        yield return null;
        Add<WhatsCookingSteamView>(WhatsCookingSteamView.Build()).SetViewModel(viewModel.Steam);
        yield return null;
        Add<WhatsCookingPotsView>(WhatsCookingPotsView.Build(country).Hidden()).SetViewModel(viewModel.Pots);
        yield return null;
        Add<WhatsCookingBonusView>(WhatsCookingBonusView.Build(country).Hidden()).SetViewModel(viewModel.Bonus);
    }

    /// <summary>Puts a part of the theatre behind those that are there.</summary>
    private T Add<T>(SceneObject part) where T : Component
    {
        part.SetParent(Owner);
        part.SiblingIndex = 0;
        return part.Require<T>();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        foreach (var covered in Covered)
            covered.Order = BehindCurtain;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        foreach (var covered in Covered)
            covered.InheritOrder();
    }
}
