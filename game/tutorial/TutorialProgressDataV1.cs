namespace Sizzlecrest.Tutorial;

/// <summary>How far the tutorial has come; the content of "tutorialSave". The names are part of the save format.</summary>
public sealed class TutorialProgressDataV1
{
    public bool AreTutorialMissionsOver;
    public bool IsTutorialFreeMode;
    public bool IsTutorialCompleted;

    /// <summary>The step that began last; null before the first.</summary>
    public string? CurrentStepId;

    public static TutorialProgressDataV1 Completed => new() { AreTutorialMissionsOver = true, IsTutorialFreeMode = true, IsTutorialCompleted = true };
}
