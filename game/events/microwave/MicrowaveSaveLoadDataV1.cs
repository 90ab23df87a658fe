using Sizzlecrest.Economy.Modifiers;

namespace Sizzlecrest.Events.Microwave;

/// <summary>The microwave. The names are part of the save format.</summary>
/// <param name="TimeToMicrowaveFreeSpin">In seconds; may lie in the past.</param>
/// <param name="ChosenModifier">The reward that was drawn and not yet claimed.</param>
public sealed record MicrowaveSaveLoadDataV1(double TimeToMicrowaveFreeSpin, bool MicrowaveInProgress, ModifierSaveLoadData? ChosenModifier);
