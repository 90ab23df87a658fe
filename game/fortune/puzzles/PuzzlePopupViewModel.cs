using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Localization;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Fortune.Puzzles;

/// <summary>Shows how much of a puzzle there is. A finished one leads to its prize.</summary>
public sealed class PuzzlePopupViewModel(IResourcesLoader resourcesLoader, IScriptLocalization scriptLocalization, IAudioManager audioManager)
    : BasePopupViewModel(audioManager)
{
    private Action? onGoAction;

    public CofPuzzle Puzzle { get; private set; } = null!;

    /// <summary>There is a prize to go to.</summary>
    public bool Completed => onGoAction is not null;

    public string RewardName => scriptLocalization.Get(Puzzle.RewardData.nameTag);

    public Picture? RewardIcon => resourcesLoader.LoadSprite(Puzzle.RewardData.iconPath);

    /// <param name="puzzle">Any of them.</param>
    /// <param name="onGoAction">Leads to the prize of a finished puzzle.</param>
    public void OpenPuzzlePopup(CofPuzzle puzzle, Action? onGoAction)
    {
        (Puzzle, this.onGoAction) = (puzzle, onGoAction);
        OpenPopup();
    }

    public ReactiveButtonViewModel CreateViewModelForGoButton() => ButtonThat(() => onGoAction?.Invoke());

    public ReactiveButtonViewModel CreateViewModelForBackButton() => ButtonThat(HidePopup);
}
