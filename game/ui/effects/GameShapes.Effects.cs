/*
 * Builds a box that carries both a SpriteFountainView and the Particles it plays, since the view
 * looks for them on its own object. The caller still has to give the view its model before a burst
 * can be asked for.
 */
using Sizzlecrest.Engine.Effects;
using Sizzlecrest.Ui.Effects;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Ui;

public static partial class GameShapes
{
    /// <summary>Pictures that shoot up from the middle of this shape, turn over and fall, such as "UI/Icons/coin".</summary>
    public static SceneObject Fountain(out SpriteFountainView fountain, params string[] pictures)
    {
        var made = Box().Named("Fountain").With(out fountain);
        // Pictures are looked up here, so a current stage must exist already.
        made.Attach(new Particles
        {
            Burst = 14,
            Look = new()
            {
                Pictures = [.. pictures.Select(picture => Stage.Current.Assets.Picture(picture))],
                Scale = (.35f, .6f),
                Speed = (700, 1500),
                Direction = (55, 125),
                Gravity = new(0, -3000),
                Spin = (-300, 300),
                LifeTime = (.7f, 1.1f),
            },
        });
        return made;
    }
}
