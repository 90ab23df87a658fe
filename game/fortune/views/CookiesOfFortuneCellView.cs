using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Fortune.Menu;
using Sizzlecrest.Fortune.Protocol;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Menu.Sections;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Fortune.Views.TheatrePieces;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Fortune.Views;

/// <summary>The card in the menu with a little theatre, which opens when a game is possible.</summary>
public sealed class CookiesOfFortuneCellView : SectionElementView
{
    public static readonly Template Cell = new("CookiesOfFortuneCell", Build);

    private const string OpenIdle = "OpenIdle", ClosedIdle = "ClosedIdle";
    private const string IsAvailable = "IsAvailable";
    private const float StageSize = .84f;
    private static readonly TimeSpan UpdateInterval = TimeSpan.FromSeconds(1);

    private const string Clips = """
        {
          "clips": {
            "OpenIdle": { "time": 1.1, "keys": {
              "Left": { "sx": [[0, 1], [0.14, 1.03], [0.6, 0.27, "in"], [0.74, 0.34, "out"], [0.88, 0.3]] }, "Right": { "sx": [[0, 1], [0.14, 1.03], [0.6, 0.27, "in"], [0.74, 0.34, "out"], [0.88, 0.3]] },
              "Lights": { "alpha": [[0, 0], [0.5, 0], [0.56, 1], [0.62, 0.2], [0.7, 1]] },
              "Cookie": { "sx": [[0, 0], [0.5, 0], [0.74, 1.12, "out"], [0.9, 0.96], [1.02, 1]], "sy": [[0, 0], [0.5, 0], [0.74, 1.16, "out"], [0.9, 0.94], [1.02, 1]] },
              "HangingCard": { "y": [[0, 0], [0.1, 10], [0.4, -110, "in"]], "alpha": [[0, 1], [0.3, 1], [0.4, 0]] } } },
            "ClosedIdle": { "time": 0.9, "keys": {
              "Left": { "sx": [[0, 0.3], [0.4, 1.04, "in"], [0.54, 0.98], [0.66, 1]] }, "Right": { "sx": [[0, 0.3], [0.4, 1.04, "in"], [0.54, 0.98], [0.66, 1]] },
              "Lights": { "alpha": [[0, 1], [0.4, 1], [0.5, 0]] }, "Cookie": { "sx": [[0, 1], [0.4, 1], [0.42, 0]] },
              "HangingCard": { "y": [[0, -110], [0.4, -110], [0.64, 14, "in"], [0.78, -6, "out"], [0.9, 0]], "alpha": [[0, 0], [0.4, 0], [0.46, 1]] } } },
            "Hop": { "time": 2.8, "loop": true, "keys": { "Cookie": {
              "y": [[0, 0], [1.9, 0], [2.04, -26, "out"], [2.18, 0, "in"], [2.8, 0]], "turn": [[0, 0], [1.9, 0], [2.04, -6, "out"], [2.2, 5], [2.34, -3], [2.5, 0], [2.8, 0]] } } }
          },
          "layers": [
            { "states": { "OpenIdle": {}, "ClosedIdle": {} }, "switches": { "IsAvailable": ["OpenIdle", "ClosedIdle"] } },
            { "start": "Hop", "states": { "Hop": {} } }
          ]
        }
        """;

    private CofManager manager = null!;
    private IScriptLocalization scriptLocalization = null!;
    private Label title = null!;
    private Label descriptionPart1 = null!;
    private Label descriptionPart2 = null!;
    private Animator stageAnimator = null!;
    private ReactiveButtonView playButton = null!;
    private CookiesOfFortuneCellHangingCard hangingCard = null!;
    private bool isAvailable;

    public void ConstructWithInjection(CofManager manager, IScriptLocalization scriptLocalization) =>
        (this.manager, this.scriptLocalization) = (manager, scriptLocalization);

    public override void SetViewModel(SectionElementViewModel viewModel)
    {
        var cell = new CookiesOfFortuneCellViewModel(viewModel, manager, scriptLocalization);
        base.SetViewModel(cell);
        playButton.SetViewModel(cell.CreatePlayButtonViewModel());
        cell.UpdateStatusStream.Subscribe(UpdateCell).AddToDisposeBag(disposeBag);
        cell.UpdatedTimerStream.Subscribe(_ => hangingCard.SetLabelText(cell.HangingCardInfo)).AddToDisposeBag(disposeBag);
        cell.UpdateCellStatus();
        SetAnimation(isAvailable);
        Observable.Interval(UpdateInterval, Stage.Scheduler).Subscribe(_ => cell.UpdateCellStatus()).AddToDisposeBag(disposeBag);
        (title.Text, descriptionPart1.Text, descriptionPart2.Text) = (cell.Title, cell.DescriptionPart1, cell.DescriptionPart2);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        SetAnimation(isAvailable);
    }

    private static SceneObject Build()
    {
        var stage = Box(
                CookiesOfFortuneCellHangingCard.Build().With<Group>().At(Align.Centre, 0, -274),
                LittlePiece("little_inside"),
                Picture(Path("cookie")).Named("Cookie").Sized(172, 141).With<UiRect>(rect => rect.Pivot = Align.Bottom).At(Align.Centre, 0, -50),
                LittlePiece("little_curtain_left", Align.Left).Named("Left"),
                LittlePiece("little_curtain_right", Align.Right).Named("Right"),
                LittlePiece("little_front"),
                LittlePiece("little_lights").Named("Lights"))
            .Named("Stage").Sized(LittleSize, LittleSize).At(Align.Centre, -332, 36).With<ObjectFigure>(figure => figure.Use(Clips)).With(out Animator animator);
        stage.LocalScale = new(StageSize);
        return MenuCell(
                stage,
                OneLine(out var title, Theme.Heading with { Size = 64 }).Named("Title").Sized(640, 84).At(Align.Top, 228, -32),
                Column(
                    Label(out var first, Theme.Body with { Size = 42 }).Wide(640),
                    Label(out var second, Theme.Body with { Size = 42 }).Wide(640)).Named("Description").At(Align.Top, 228, -122),
                Button(out var play, Look.Buy, ScriptLocalization.COF_CELL.BUTTON).Named("PlayButton").Sized(480, 144).At(Align.Bottom, 228, 30))
            .High(528).With<CookiesOfFortuneCellView>(cell =>
            {
                (cell.title, cell.descriptionPart1, cell.descriptionPart2, cell.playButton) = (title, first, second, play);
                (cell.stageAnimator, cell.hangingCard) = (animator, stage.GetInChildren<CookiesOfFortuneCellHangingCard>(alsoInactive: true)!);
            });
    }

    private void UpdateCell(CofStatus status)
    {
        isAvailable = status is CofStatus.possible or CofStatus.active;
        playButton.SetButtonInteractable(isAvailable);
        var isUnlocked = status != CofStatus.locked;
        hangingCard.SetLook(isUnlocked);
        foreach (var picture in stageAnimator.Owner.Children.Where(part => part != hangingCard.Owner))
            picture.Require<Image>().IsGreyed = !isUnlocked;
        stageAnimator.SetBool(IsAvailable, isAvailable);
    }

    /// <summary>Shows the stage as it stands, without moving the curtains.</summary>
    private void SetAnimation(bool available)
    {
        stageAnimator.SetBool(IsAvailable, available);
        stageAnimator.Play(available ? OpenIdle : ClosedIdle, from: 1);
    }
}
