using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Fortune.Puzzles;

/// <summary>Shows how much of a puzzle there is. A finished one leads to its prize.</summary>
public sealed class PuzzlePopupViewModel(IResourcesLoader resourcesLoader, IScriptLocalization scriptLocalization, IAudioManager audioManager)
    : BasePopupViewModel(audioManager)
{
    /// <summary>The player sees the claim before the finished puzzle.</summary>
    private static readonly TimeSpan Applause = TimeSpan.FromSeconds(.9);

    private Action? onGoAction;

    /// <summary>It opens in a moment. Whoever led there does nothing else until then.</summary>
    public bool IsOnItsWay { get; private set; }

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

    /// <summary>After its prize was claimed.</summary>
    public void OpenAfterApplause(CofPuzzle puzzle, Action onGoAction)
    {
        IsOnItsWay = true;
        Observable.Timer(Applause, Stage.Current.Scheduler).Subscribe(_ =>
        {
            IsOnItsWay = false;
            OpenPuzzlePopup(puzzle, onGoAction);
        }).AddToDisposeBag(disposeBag);
    }

    public ReactiveButtonViewModel CreateViewModelForGoButton() => ButtonThat(() => onGoAction?.Invoke());

    public ReactiveButtonViewModel CreateViewModelForBackButton() => ButtonThat(HidePopup);
}
