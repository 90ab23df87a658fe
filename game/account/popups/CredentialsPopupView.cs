using Sizzlecrest.Engine.Text;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Account.Popups;

/// <summary>A form, with what it is for or what was wrong below. Return goes on to the next empty line or sends it, and Tab goes from line to line.</summary>
public abstract class CredentialsPopupView<T> : TwoOptionsPopupView<T> where T : CredentialsPopupViewModel
{
    private const float LineHeight = 150;
    private const float AirBelowRibbon = 10;

    /// <summary>For two lines: nothing moves when there is something to say.</summary>
    private const float MessageHeight = 130;

    /// <summary>For what a server says, which may be longer.</summary>
    private const float SmallestError = 34;

    private readonly List<TextField> fields = [];
    private Line[] lines = [];
    private Label infoLabel = null!;
    private Label errorInfoLabel = null!;

    /// <summary>A line to write in.</summary>
    /// <param name="Name">Of the field.</param>
    /// <param name="Hint">What belongs there.</param>
    /// <param name="Update">Hears what is written.</param>
    /// <param name="IsSecret">Shows dots instead.</param>
    protected sealed record Line(string Name, string Hint, Action<T, string> Update, bool IsSecret = false);

    protected static SceneObject Form<TView>(string title, string info, string accept, Line[] lines, params SceneObject[] more)
        where TView : CredentialsPopupView<T>, new()
    {
        var fields = new List<TextField>();
        return Popup([
                Ribbon(title),
                Box().Sized(0, AirBelowRibbon),
                .. lines.Select(Field),
                Box(
                    Label(out var infoLabel, Theme.Body, info).Filling(),
                    Label(out var errorLabel, Theme.Body with { Color = Theme.Wrong })
                        .With<Label>(label => (label.HasTags, label.AutoSizes, label.FontSizeMin) = (false, true, SmallestError)).Named("Error").Filling().Hidden()).Growing().High(MessageHeight),
                .. more,
                Buttons(
                    Button(out var decline, Look.Quiet, ScriptLocalization.GENERAL.BACK).Named("DeclineButton"),
                    Button(out var send, Look.Buy, accept).Named("AcceptButton"))])
            .With<TView>(view =>
            {
                (view.DeclineButton, view.AcceptButton, view.infoLabel, view.errorInfoLabel, view.lines) = (decline, send, infoLabel, errorLabel, lines);
                view.fields.AddRange(fields);
            });

        SceneObject Field(Line line)
        {
            var made = GameShapes.Field(out var field, line.Hint).Named(line.Name).Growing().High(LineHeight);
            (field.IsMasked, field.Limit) = (line.IsSecret, CredentialsValidator.LongestEmail);
            fields.Add(field);
            return made;
        }
    }

    public override void SetViewModel(T viewModel)
    {
        base.SetViewModel(viewModel);
        for (var i = 0; i < fields.Count; i++)
        {
            var (line, after) = (lines[i], i + 1);
            fields[i].Next = fields[after % fields.Count];
            fields[i].Changed += text => line.Update(viewModel, text);
            fields[i].Submitted += () =>
            {
                if (fields.Skip(after).FirstOrDefault(IsEmpty) is { } next)
                    next.Focus();
                else
                    AcceptButton.ViewModel!.OnTap();
            };
        }
        viewModel.ErrorStream.Subscribe(error =>
        {
            ShowError(error);
            fields[Math.Min(viewModel.LineToMend, fields.Count - 1)].Focus();
        }).AddToDisposeBag(disposeBag);
        viewModel.ProgressStream.Subscribe(SetBusy).AddToDisposeBag(disposeBag);
    }

    protected override void OpenPopup()
    {
        ShowError("");
        fields.ForEach(field => field.Text = "");
        fields[0].Text = ViewModel.KnownEmail;
        base.OpenPopup();
        fields[0].Focus();
    }

    private static bool IsEmpty(TextField field) => field.Text.Length == 0;

    private void SetBusy(bool isBusy)
    {
        fields.ForEach(field => field.IsInteractable = !isBusy);
        AcceptButton.SetButtonInteractable(!isBusy);
        if (isBusy)
            ShowError("");
    }

    private void ShowError(string error)
    {
        errorInfoLabel.Text = error;
        errorInfoLabel.Owner.SetActive(error.Length > 0);
        infoLabel.Owner.SetActive(error.Length == 0);
    }
}
