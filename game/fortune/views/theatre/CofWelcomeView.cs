/*
 * Builds the card that explains the game and ties it to a view model. Build assembles a hidden box
 * with four rules and two buttons, and hands the parts to the view. SetViewModel, which needs
 * those parts, then fills in the texts and follows ActiveStream, which switches the box on or off
 * and starts its entrance clip.
 */
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Effects;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Fortune.Round;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Fortune.Views;

/// <summary>The rules of the game, before which the little chef stands.</summary>
public sealed class CofWelcomeView : SubscribingComponent
{
    private const string ShowState = "Show";

    /// <summary>Beside a button that stands alone.</summary>
    private const float AirBesideOne = 204;

    /// <summary>
    /// Both tracks overshoot slightly at 0.26 and come to rest at 0 at 0.42, the clip's full
    /// length. The state has to be called what ShowState says, and "Panel" is the name that Build
    /// gives the moving column.
    /// </summary>
    private const string Clips = """
        {
          "clips": { "Show": { "time": 0.42, "keys": { "Panel": { "y": [[0, 1150], [0.26, -34, "out"], [0.42, 0]], "turn": [[0, -2], [0.26, 0.6], [0.42, 0]] } } } },
          "layers": [{ "states": { "Show": {} } }]
        }
        """;

    private Animator animator = null!;
    private Label titleLabel = null!;
    private Label[] descriptionLabels = [];
    private ReactiveButtonView buttonView = null!;
    private Label buttonLabel = null!;
    private ReactiveButtonView laterButtonView = null!;
    private Label laterButtonLabel = null!;

    public static SceneObject Build()
    {
        var labels = new List<Label>();
        // Besides making the row, each call appends its label to labels, so the order of the calls
        // decides which description a row gets: the first call gets Description(1), the fourth
        // Description(4).
        SceneObject Rule(string icon, float size, float turn = 0)
        {
            var line = Label(out var label, Theme.Body with { Size = 48 }).Aligned(Align.Left).Sized(800, 124);
            labels.Add(label);
            return Row(
                Picture("UI/plate_gold").Sized(116, 116).Holding(Picture(icon).With<Image>(image => image.KeepsAspect = true).Sized(size, size).At(Align.Centre, 0, 2).Turned(turn)),
                line).Spaced(30);
        }

        var panel = Column(
                Ribbon(out var title),
                Column(Rule("Cof/cof_roach", 92), Rule(TheatrePieces.Path("card_special"), 96, 8), Rule("ModifiersIcons/offline_investment_bag", 92), Rule("UI/Icons/coin", 84)).Spaced(10),
                Buttons(Button(out var later, out var laterWords, Look.Quiet).AsWayOut(), Button(out var button, out var words, Look.Buy)))
            .Named("Panel").On("UI/popup_panel").With<Image>(paper => paper.BorderScale = 1.35f)
            .Padded(new(56, 130, 56, 56)).Spaced(28).Wide(1100).With<Afterimage>(paper => (paper.Seconds, paper.EndScale) = (.16f, .9f));
        // Relies on the ribbon being a child named "Ribbon"; under another name this would fail on
        // null.
        panel.Child("Ribbon")!.LocalScale = new(1.16f);
        return Box(panel.At(Align.Top, 0, -1300)).Named("Welcome").Sized(Canvas.Width, TheatrePieces.Height).At(Align.Centre).Hidden()
            .With<ObjectFigure>(figure => figure.Use(Clips)).With(out Animator animator)
            .With<CofWelcomeView>(view =>
            {
                (view.animator, view.titleLabel, view.descriptionLabels) = (animator, title, [.. labels]);
                (view.buttonView, view.buttonLabel, view.laterButtonView, view.laterButtonLabel) = (button, words, later, laterWords);
            });
    }

    public void SetViewModel(CofWelcomeViewModel viewModel)
    {
        // Has to come before the subscription below, which goes into the same bag. That way a
        // second view model replaces the first instead of both switching the card.
        disposeBag.ClearDisposables();
        viewModel.ActiveStream.Subscribe(SetEnabled).AddToDisposeBag(disposeBag);
        titleLabel.Text = viewModel.Title;
        // Descriptions are counted from 1 and the array from 0.
        for (var i = 0; i < descriptionLabels.Length; i++)
            descriptionLabels[i].Text = viewModel.Description(i + 1);
        buttonView.SetViewModel(viewModel.CreateButtonViewModel());
        buttonLabel.Text = viewModel.ButtonText.ToUpperInvariant();
        laterButtonView.Owner.SetActive(viewModel.CanWait);
        // Set in both cases, so that a later view model can bring the second button back: 0 with
        // two buttons, 204 with one.
        laterButtonView.Owner.Parent!.Padded((viewModel.CanWait ? 0 : AirBesideOne, 0));
        laterButtonView.SetViewModel(viewModel.CreateLaterButtonViewModel());
        laterButtonLabel.Text = viewModel.LaterButtonText.ToUpperInvariant();
    }

    private void SetEnabled(bool enabled)
    {
        // The box is switched on before its clip plays. When it is disabled, it disappears without
        // a clip.
        Owner.SetActive(enabled);
        if (enabled)
            animator.Play(ShowState);
    }
}
