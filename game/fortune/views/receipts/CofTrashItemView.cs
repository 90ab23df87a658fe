using System.Numerics;
using Sizzlecrest.Engine.Physics;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Fortune.Rewards;
using Sizzlecrest.Fortune.Round;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Widgets;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Fortune.Views;

/// <summary>A lost prize: it hangs on the receipt until it falls.</summary>
public sealed class CofTrashItemView : SubscribingComponent
{
    private const float Torque = 500;

    /// <summary>How it jumps off the paper.</summary>
    private const float Leap = 700;

    private Body rigidbody2d = null!;
    private SceneObject puzzleContainer = null!;
    private Image icon = null!;
    private Label countLabel = null!;
    private Vector2 target;
    private float fallingScale;

    /// <param name="size">Of its place on the receipt.</param>
    /// <param name="target">Where it is to land, in the units of its parent.</param>
    /// <param name="fallingScale">Its size in the air, beside that on the paper.</param>
    public static SceneObject Build(float size, Vector2 target, float fallingScale)
    {
        var made = Box(
                Picture(out var icon, "UI/Icons/star").With<Image>(icon => icon.KeepsAspect = true).Filling(),
                Picture("Cof/Receipts/piece").Sized(size * .36f, size * .35f).At(Align.UpperRight, size * .12f, size * .08f).As(out var piece),
                OneLine(out var count, Theme.OnColor(size * .28f, "#7A4A30") with { Outline = .16f }).Wide(size).At(Align.Bottom, 0, size * -.3f))
            .Named("Prize").Sized(size * .8f, size * .8f);
        var body = made.Attach(new Body { Bounce = .25f }.Circle(size * .38f * fallingScale));
        body.IsEnabled = false;
        return made.With<CofTrashItemView>(view =>
            (view.rigidbody2d, view.icon, view.puzzleContainer, view.countLabel, view.target, view.fallingScale) =
                (body, icon, piece, count, target, fallingScale));
    }

    public void SetViewModel(CofTrashItemViewModel viewModel)
    {
        // Other prizes say how long, not how many.
        (icon.Picture, countLabel.Text) = (viewModel.Icon, viewModel.ItemType == CofBonusItemType.Other ? viewModel.ValueString : $"x{viewModel.ValueString}");
        icon.Owner.SetActive(viewModel.HasIcon);
        puzzleContainer.SetActive(viewModel.ItemType == CofBonusItemType.Puzzle);
        viewModel.FallStream.Subscribe(_ => MakeItemFall(viewModel)).AddToDisposeBag(disposeBag);
    }

    private void MakeItemFall(CofTrashItemViewModel viewModel)
    {
        if (rigidbody2d.IsEnabled)
            return;
        rigidbody2d.IsEnabled = true;
        countLabel.Owner.SetActive(false);
        Owner.SiblingIndex = int.MaxValue;
        Owner.With<Scaler>(out var scaler);
        scaler.Scale(1, fallingScale, .3f);
        rigidbody2d.Velocity = SpeedTo(target);
        rigidbody2d.Turn(Stage.Random.Next(2) == 0 ? Torque : -Torque);
        rigidbody2d.Touched += Land;

        void Land(Body other)
        {
            rigidbody2d.Touched -= Land;
            viewModel.OnItemBinHit();
        }
    }

    /// <summary>Up first, and then sideways just as fast as the fall takes.</summary>
    private Vector2 SpeedTo(Vector2 place)
    {
        var gravity = -Owner.GetInParents<PhysicsSpace>()!.Gravity.Y;
        var way = place - Owner.LocalPosition;
        var time = (Leap + MathF.Sqrt(Leap * Leap + 2 * gravity * Math.Max(0, -way.Y))) / gravity;
        return new(way.X / time, Leap);
    }
}
