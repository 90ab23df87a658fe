using System.Numerics;
using Sizzlecrest.Engine.Animation;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Engine.Effects;
using Sizzlecrest.Pets.Behaviour;

namespace Sizzlecrest.Pets;

/// <summary>What the Gastromech leaves behind and conjures up. All of it looks the way the robot does.</summary>
internal static class GastromechTemplates
{
    private const string Folder = "Rigs/Gastromech/";

    /// <summary>Where the cake lands in the clip that throws it.</summary>
    private static readonly Vector2 CakePlace = new(20, -3);

    /// <summary>From where a foot comes down.</summary>
    public static Particles Dust(SceneObject pet) => Puffs(pet, "Dust", new(20, 3), new()
    {
        Pictures = [Puff],
        Area = new(24, 2),
        Speed = (12, 40),
        Direction = (60, 190),
        Drag = .7f,
        Scale = (.12f, .24f),
        LifeTime = (.4f, .7f),
        EndScale = 1.7f,
        FadeOut = .7f,
        Color = Color.White.WithAlpha(.75f),
        EndColor = Color.White.WithAlpha(.75f),
    });

    /// <summary>From the pipe on its back. It stays in the room, however fast the robot goes.</summary>
    public static Particles Exhaust(SceneObject pet) => Puffs(pet, "Exhaust", new(-28, 56), new()
    {
        Pictures = [Puff],
        Area = new(6, 4),
        Speed = (420, 500),
        Direction = (172, 179),
        Scale = (.3f, .45f),
        LifeTime = (.35f, .6f),
        EndScale = 2,
        FadeOut = .8f,
        Spin = (-90, 90),
    });

    /// <summary>The screen and the keys that it hacks with: gone when all is done.</summary>
    public static void Hologram(PetController pet)
    {
        var made = new SceneObject("Hologram");
        made.Add<RigDrawing>().Use("Rigs/GastromechHologram/gastromechhologram");
        var player = made.Add<RigPlayer>();
        made.SetParent(pet.Owner);
        player.Completed += _ => made.Destroy();
        player.Play("hacking_hologram");
    }

    /// <summary>Lies in front of it on the floor, and stays there when it goes.</summary>
    public static void Cake(PetController pet)
    {
        var made = new SceneObject("Cake");
        made.Add<PictureDrawing>(drawing => (drawing.Picture, drawing.Pivot) = (Stage.Current.Assets.Picture(Folder + "cake"), new(.5f, 0)));
        made.Add<Group>();
        made.Add<GastromechCake>();
        made.SetParent(pet.Owner.Parent);
        var look = pet.Owner.LocalScale;
        (made.LocalPosition, made.LocalScale) = (pet.Owner.LocalPosition + CakePlace * look, look);
    }

    private static Picture Puff => Stage.Current.Assets.Picture(Folder + "puff");

    private static Particles Puffs(SceneObject pet, string name, Vector2 place, ParticleLook look)
    {
        var made = new SceneObject(name) { LocalPosition = place };
        made.SetParent(pet);
        return made.Attach(new Particles { Look = look });
    }
}
