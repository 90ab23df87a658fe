using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Audio;
using Sizzlecrest.Engine.Physics;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Tests.Support;
using Sizzlecrest.Ui.Widgets;
using Sizzlecrest.Ui.Widgets.Unused;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Tests.Ui.Widgets;

public sealed class UnusedWidgetTests : WidgetStage
{
    [Fact]
    public void A_cell_is_switched_by_its_button_and_steps_back_when_it_is_inactive()
    {
        Show(Box().Sized(400, 400).At(Align.Centre).With<UIButton>(out var button).With<TouchArea>()
            .With<ActivableCell>(made => made.CellActivationButton = button).With<ActivableCell>(out var cell));
        cell.Owner.Order = 7;
        Touch(new(640, 1136), new(640, 1136), 2);
        Assert.Equal((true, 7), (cell.IsActive, cell.Owner.Order));
        Frames(10);
        Touch(new(640, 1136), new(640, 1136), 2);
        Assert.Equal((false, 0), (cell.IsActive, cell.Owner.Order));
    }

    [Fact]
    public void An_eggbeater_swings_until_it_hangs_still_and_can_be_hung_back()
    {
        var nail = stage.Scenes.Lasting.Add(new SceneObject("Nail"));
        var hook = new SceneObject("Hook");
        hook.Attach(new Body { Kind = BodyKind.Kinematic }.Circle(4));
        var whisk = new SceneObject("Whisk") { LocalTurn = 50 };
        whisk.Attach(new Body { Damping = 3 }.Box(120, 400, new(0, -200)));
        var eggbeater = whisk.Add<EggbeaterController>();
        hook.SetParent(nail);
        whisk.SetParent(nail);
        whisk.Require<Body>().Hinge(hook.Require<Body>(), default, default);
        var ends = 0;
        eggbeater.EggbeaterEffectFinishedStream.Subscribe(_ => ends++);

        eggbeater.Initialize();
        Frames(10);
        Assert.Equal(50, whisk.LocalTurn);
        eggbeater.StartSwing();
        var fastest = 0f;
        for (var frame = 0; frame < 50; frame++)
        {
            stage.RunFrame(.02);
            fastest = Math.Max(fastest, Math.Abs(whisk.Require<Body>().Spin));
        }
        // Of its own weight it would reach a tenth of that.
        Assert.InRange(fastest, 300, 2000);
        Frames(150);
        Assert.Equal((1, 0f), (ends, MathF.Round(whisk.LocalTurn)));
        eggbeater.Reset();
        Frames(10);
        Assert.Equal(50, whisk.LocalTurn);
    }

    [Fact]
    public void All_sounds_of_a_player_are_heard_at_once()
    {
        var speakers = new RecordingSoundDevice();
        stage.SoundDevice = speakers;
        Show(Box().With<Voice>().With<SfxPlayer>(out var player));
        player.Sounds.AddRange([stage.Assets.Sound("Audio/SFXSmall/chop1")!, stage.Assets.Sound("Audio/SFXSmall/chop2")!]);
        player.PlaySounds();
        Assert.Equal("chop1:100 chop2:100", speakers.Heard);
    }
}
