using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Gallery;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Tests.Ui.Popups;

/// <summary>Who hears of an opening, an answer or a closing, and when.</summary>
public sealed class PopupOrderTests : StageTest
{
    private readonly SilentAudio audio = new();
    private readonly List<string> log = [];

    public PopupOrderTests()
    {
        audio.Heard += path => log.Add(path.Split('_')[^1] + "-sound");
    }

    [Theory]
    [InlineData("open", "open-sound stack:1 view-on feature:True")]
    [InlineData("open open", "open-sound stack:1 view-on feature:True")]
    [InlineData("hide", "")]
    [InlineData("open wait", "open-sound stack:1 view-on feature:True shown")]
    [InlineData("open hide", "open-sound stack:1 view-on feature:True close-sound stack:0 view-off gone feature:False")]
    [InlineData("open hide wait", "open-sound stack:1 view-on feature:True close-sound stack:0 view-off gone feature:False shown")]
    [InlineData("open accept", "open-sound stack:1 view-on feature:True close-sound stack:0 view-off gone feature:False answer:True,closed")]
    [InlineData("open decline", "open-sound stack:1 view-on feature:True close-sound stack:0 view-off gone feature:False answer:False,closed")]
    public void A_question_tells_its_sound_the_stack_its_view_and_then_the_others(string calls, string expected)
    {
        var stack = new PopupsStackManager(Nobody.As<IScreenBlocker>());
        var popup = new Question(audio);
        stack.RegisterPopup(popup);
        popup.PopupActiveStream.Subscribe(_ => log.Add($"stack:{stack.ActivePopupsCount}"));
        var made = Popup(Button(out var decline, Look.Quiet, ""), Button(out var accept, Look.Buy, ""))
            .With<TwoOptionsPopupView<Question>>(view => (view.DeclineButton, view.AcceptButton) = (decline, accept)).Hidden();
        stage.Scenes.Lasting.Add(made);
        var view = made.Require<TwoOptionsPopupView<Question>>();
        view.ActiveStream.Subscribe(isActive => log.Add(isActive ? "view-on" : "view-off"));
        view.SetViewModel(popup);
        popup.PopupActiveStream.Subscribe(isActive => log.Add($"feature:{isActive}"));
        popup.PopupShowAnimationEndStream.Subscribe(_ => log.Add("shown"));
        popup.PopupHideAnimationEndStream.Subscribe(_ => log.Add("gone"));
        popup.AcceptStream.Subscribe(answer => log.Add($"answer:{answer},{(popup.IsActive ? "open" : "closed")}"));

        foreach (var call in calls.Split(' '))
        {
            switch (call)
            {
                case "open": popup.OpenPopup(); break;
                case "hide": popup.HidePopup(); break;
                case "accept": accept.ViewModel!.OnTap(); break;
                case "decline": decline.ViewModel!.OnTap(); break;
                case "wait": stage.RunFrame(.3); stage.RunFrame(.3); break;
            }
        }
        Assert.Equal(expected, string.Join(' ', log));
    }

    [Fact]
    public void A_press_beside_a_popup_closes_it_before_the_finger_is_lifted()
    {
        stage.Screen.Resize(640, 1136);
        var canvas = Shapes.Box().With<Canvas>();
        stage.Scenes.Lasting.Add(Canvas.MakeCamera());
        stage.Scenes.Lasting.Add(canvas);
        var popup = new Dimmed(audio);
        var made = Popup().With<DimmedView>().Hidden();
        made.SetParent(canvas);
        made.Require<DimmedView>().SetViewModel(popup);
        popup.OpenPopup();
        // What is pressed as it opens was meant for something else.
        stage.Fingers.Press(new(20, 20));
        stage.RunFrame(.1);
        stage.Fingers.Release();
        for (var i = 0; i < 5; i++)
            stage.RunFrame(.1);
        stage.Fingers.Press(new(320, 568));
        stage.RunFrame(.1);
        Assert.True(popup.IsActive);
        stage.Fingers.Release();
        stage.RunFrame(.1);
        stage.Fingers.Press(new(20, 20));
        stage.RunFrame(.1);
        Assert.False(popup.IsActive);
    }

    private sealed class Question(IAudioManager audio) : TwoOptionsPopupViewModel(audio);

    private sealed class Dimmed(IAudioManager audio) : BasePopupWithDisablingLayerViewModel(audio);

    private sealed class DimmedView : BasePopupWithDisablingLayerView<Dimmed>;
}
