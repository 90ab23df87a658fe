using Sizzlecrest.Economy.Modifiers;

namespace Sizzlecrest.Events.Microwave;

/// <summary>The microwave. The names are part of the save format.</summary>
public sealed class MicrowaveSaveLoadDataV1(
    double timeToMicrowaveFreeSpin,
    bool microwaveInProgress,
    ModifierSaveLoadData? chosenModifier)
{
    private readonly double timeToMicrowaveFreeSpin = timeToMicrowaveFreeSpin;
    private readonly bool microwaveInProgress = microwaveInProgress;
    private readonly ModifierSaveLoadData? chosenModifier = chosenModifier;

    /// <summary>In seconds; may lie in the past.</summary>
    public double TimeToMicrowaveFreeSpin => timeToMicrowaveFreeSpin;

    public bool MicrowaveInProgress => microwaveInProgress;

    /// <summary>The reward that was drawn and not yet claimed.</summary>
    public ModifierSaveLoadData? ChosenModifier => chosenModifier;
}
