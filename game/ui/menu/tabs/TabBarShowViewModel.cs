using System.Reactive.Linq;
using System.Reactive.Subjects;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Idle.Chopping;

namespace Sizzlecrest.Ui.Menu.Tabs;

/// <summary>Knows whether the chef chops so fast that the tab bar has to make room.</summary>
public sealed class TabBarShowViewModel
{
    private readonly Subject<bool> modifierChangeSubject = new();
    private readonly HashSet<Modifier> hidingModifiers = [];

    public TabBarShowViewModel(IModifiersManager modifiersManager)
    {
        modifiersManager.ModifierAddStream.Where(IsModifierCutValueOrSliceAndDice).Subscribe(modifier => Change(hidingModifiers.Add, modifier));
        modifiersManager.ModifierRemoveStream.Where(IsModifierCutValueOrSliceAndDice).Subscribe(modifier => Change(hidingModifiers.Remove, modifier));
    }

    /// <summary>True when the first boost begins, false when the last one ends.</summary>
    public IObservable<bool> ModifierChangeStream => modifierChangeSubject.AsObservable();

    private static bool IsModifierCutValueOrSliceAndDice(Modifier modifier) => modifier is CutValueModifier;

    private void Change(Func<Modifier, bool> change, Modifier modifier)
    {
        var wereThereAny = hidingModifiers.Count > 0;
        change(modifier);
        if (wereThereAny != hidingModifiers.Count > 0)
            modifierChangeSubject.OnNext(!wereThereAny);
    }
}
