using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Tests.Ui.Popups;

public sealed class AccountMessagesTests : StageTest
{
    private readonly SilentAudio audio = new();
    private readonly List<string> log = [];

    private void Ask(AccountConnectionTwoOptionsPopupViewModel popup, string what) =>
        popup.OpenPopup(new("Title", what, "YES", "NO", IsActionDestructive: true), () => log.Add($"yes to {what}"), () => log.Add($"no to {what}"));

    [Fact]
    public void An_answer_belongs_to_what_can_be_read()
    {
        var made = AccountConnectionTwoOptionsPopupView.Build();
        stage.Scenes.Lasting.Add(made);
        var view = made.Require<AccountConnectionTwoOptionsPopupView>();
        var popup = new AccountConnectionTwoOptionsPopupViewModel(audio);
        view.SetViewModel(popup);
        Ask(popup, "Erase?");
        Ask(popup, "Keep?");
        Assert.Contains("Keep?", stage.Labels().Select(label => label.Text));
        view.AcceptButton.ViewModel!.OnTap();
        Assert.Equal(["yes to Keep?"], log);
    }

    [Fact]
    public void Closed_with_all_others_a_question_is_declined_and_a_message_read()
    {
        var question = new AccountConnectionTwoOptionsPopupViewModel(audio);
        var message = new AccountConnectionInfoPopupViewModel(audio);
        Ask(question, "Erase?");
        question.DismissAutomatically();
        message.OpenPopup(new("Title", "It moved", "OKAY"), () => log.Add("read"));
        message.DismissAutomatically();
        message.OpenPopup(new("Title", "Only this", "OKAY"));
        message.DismissAutomatically();
        Assert.Equal(["no to Erase?", "read"], log);
    }
}
