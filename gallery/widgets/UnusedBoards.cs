using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Physics;
using Sizzlecrest.Engine.Resources;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Widgets;
using Sizzlecrest.Ui.Widgets.Unused;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.Widgets.Unused.UnusedShapes;

namespace Sizzlecrest.Gallery.Widgets;

/// <summary>What no screen of the game has shown yet.</summary>
internal static class UnusedBoards
{
    /// <summary>Each tap turns it golden or pale.</summary>
    [Gallery("Widgets/ActivableCell")]
    private static SceneObject Cells()
    {
        var active = Cell("Active", out var cell).Then(() => cell.ActivateCell());
        return Column(Cell("Inactive", out _), active).Spaced(Theme.WideGap).At(Align.Centre);
    }

    [Gallery("Widgets/UnusedShapes")]
    private static SceneObject Shapes()
    {
        var made = Column(
            Row(Badge("x1", false), Badge("x250", false), Badge("x1,250,000", false), Badge("MAX", true)).Spaced(20),
            Row(Video(true), Video(false)).Spaced(20),
            CellTitle(out var title).Wide(1000))
        .Spaced(30).At(Align.Centre);
        title.SetText("Helpers");
        return made;
    }

    private static SceneObject Badge(string text, bool isMaxed)
    {
        var made = CountIndicator(out var badge);
        badge.SetViewModel(new(text, isMaxed, ResponsiveUiRules.InvestmentCountRules, true));
        return Box(made).Sized(170, 80);
    }

    private static SceneObject Video(bool isTaped)
    {
        var made = VideoButton(out _, out var animator, Look.Double, "WATCH");
        animator.SetVideoStyleActive(isTaped);
        return made;
    }

    private static SceneObject Cell(string text, out GoldenCell cell) => Row(Label(text, Theme.Heading)).On("UI/cell").Sized(800, 200)
        .With<UIButton>(out var button).With<GoldenCell>(made => made.CellActivationButton = button).With(out cell);

    /// <summary>Hangs from a nail, and begins anew whenever it has come to rest.</summary>
    [Gallery("Widgets/Eggbeater")]
    private static SceneObject Eggbeater(Stage stage)
    {
        var nail = new SceneObject("Nail");
        nail.Attach(new Body { Kind = BodyKind.Kinematic }.Circle(4));
        var whisk = new SceneObject("Whisk") { LocalTurn = 50 };
        whisk.Attach(new PictureDrawing { Picture = stage.Assets.Picture("Restaurants/Italy/whisk"), Pivot = new(.5f, 1), Scale = 2 });
        whisk.Attach(new Body { Damping = 1.2f }.Box(120, 400, new(0, -200)));
        var eggbeater = whisk.Add<EggbeaterController>();
        return new SceneObject("Kitchen", nail, whisk).Then(() =>
        {
            whisk.Require<Body>().Hinge(nail.Require<Body>(), default, default);
            eggbeater.EggbeaterEffectFinishedStream.Subscribe(_ => eggbeater.StartSwing());
            eggbeater.StartSwing();
        });
    }

    private sealed class GoldenCell : ActivableCell
    {
        protected override void SetLookWhenCellIsActive() => Paint("UI/cell_gold");

        protected override void SetLookWhenCellIsInactive()
        {
            base.SetLookWhenCellIsInactive();
            Paint("UI/cell");
        }

        private void Paint(string picture) => Owner.Require<Image>().Picture = Stage.Assets.Picture(picture);
    }
}
