using System.Reactive;
using System.Reactive.Linq;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;

namespace Sizzlecrest.Tests.Ui.Popups;

public sealed class PopupsStackManagerTests : StageTest
{
    private readonly List<string> log = [];
    private readonly SilentAudio audio = new();
    private readonly PopupsStackManager stack;
    private readonly Blocker blocker = new();
    private readonly TestPopup a, b, c;

    public PopupsStackManagerTests()
    {
        stack = new(blocker);
        stack.ActivePopupsStackPopulatedStream.Skip(1).Subscribe(populated => log.Add(populated ? "some" : "none"));
        (a, b, c) = (Make("a"), Make("b"), Make("c"));
    }

    private TestPopup Make(string name)
    {
        var popup = new TestPopup(name, audio);
        popup.PopupActiveStream.Subscribe(isActive => log.Add((isActive ? "+" : "-") + name));
        stack.RegisterPopup(popup);
        return popup;
    }

    private string TakeLog()
    {
        var text = string.Join(" ", log);
        log.Clear();
        return text;
    }

    private sealed class TestPopup(string name, IAudioManager audio) : BasePopupViewModel(audio)
    {
        public override string ToString() => name;
    }

    private sealed class Settling(IAudioManager audio) : BasePopupViewModel(audio), IAutomaticallyClosing
    {
        public void DismissAutomatically() => HidePopup();
    }

    private sealed class Blocker : IScreenBlocker
    {
        public int Count { get; private set; }

        public IObservable<Unit> InputOnScreenBlockerStream => Observable.Never<Unit>();

        public IObservable<Unit> SetUiBlocking(bool uiBlocking) => Observable.Defer(() =>
        {
            Count += uiBlocking ? 1 : -1;
            return Observable.Return(Unit.Default);
        });
    }

    [Fact]
    public void All_popups_close_one_after_another_and_come_back_without_the_newest()
    {
        a.OpenPopup();
        b.OpenPopup();
        c.OpenPopup();
        Assert.Equal("+a some +b +c", TakeLog());

        stack.CloseAllActivePopups(() => log.Add($"closed {blocker.Count}"));
        Assert.Equal(("-c", 1, false), (TakeLog(), blocker.Count, stack.IsPopupsStackPopulated));
        c.OnPopupHideAnimationEnd();
        b.OnPopupHideAnimationEnd();
        Assert.Equal("-b -a", TakeLog());
        a.OnPopupHideAnimationEnd();
        Assert.Equal("none closed 0", TakeLog());

        stack.OpenPreviouslyActivePopups(1);
        a.OnPopupShowAnimationEnd();
        b.OnPopupShowAnimationEnd();
        Assert.Equal(("+a some +b", 2, 0), (TakeLog(), stack.ActivePopupsCount, stack.PreviouslyActivePopups));
    }

    [Fact]
    public void What_has_settled_itself_does_not_come_back()
    {
        var settled = new Settling(audio);
        stack.RegisterPopup(settled);
        a.OpenPopup();
        settled.OpenPopup();
        stack.CloseAllActivePopups(null);
        settled.OnPopupHideAnimationEnd();
        a.OnPopupHideAnimationEnd();
        stack.OpenPreviouslyActivePopups(0);
        Assert.Equal((true, false), (a.IsActive, settled.IsActive));
    }

    [Fact]
    public void Popups_may_close_in_any_order()
    {
        a.OpenPopup();
        b.OpenPopup();
        a.HidePopup();
        b.HidePopup();
        Assert.Equal("+a some +b -a -b none", TakeLog());
    }

    [Fact]
    public void What_opens_during_a_close_all_joins_afterwards_unless_it_has_gone_again()
    {
        a.OpenPopup();
        stack.CloseAllActivePopups(null);
        b.OpenPopup();
        c.OpenPopup();
        c.HidePopup();
        TakeLog();
        a.OnPopupHideAnimationEnd();
        Assert.Equal(("none some", 1), (TakeLog(), stack.ActivePopupsCount));
    }

    [Fact]
    public void The_screen_is_never_left_blocked()
    {
        a.OpenPopup();
        b.OpenPopup();
        stack.DeregisterPopup(b);
        stack.CloseAllActivePopups(() => log.Add("first"));
        stack.CloseAllActivePopups(() => log.Add("second"));
        a.HidePopup();
        TakeLog();

        // b never says that it has gone.
        for (var i = 0; i < 20; i++)
            stage.RunFrame(.2);
        Assert.Equal(("none first none second", 0), (TakeLog(), blocker.Count));
    }
}
