/*
 * Lists a gallery entry for each pet template and shows the pet once per state on a labelled grid.
 * Board makes a spare controller to read the state names, then builds a new pet for each cell and
 * gives it to a Hold, which on each frame returns it to its state and to the middle of the cell.
 */
using System.Numerics;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Text;
using Sizzlecrest.Pets;
using Sizzlecrest.Pets.Behaviour;
using Sizzlecrest.Ui;

namespace Sizzlecrest.Gallery.Pets;

/// <summary>Each pet in everything that it does, side by side.</summary>
internal static class PetBoards
{
    private static readonly Vector2 Room = new(190, -200);

    public static IEnumerable<Entry> All =>
        from pet in PetTemplates.All
        select new Entry("Pets/" + pet.Key, "pet", _ => Board(pet.Value));

    private static SceneObject Board(Func<PetController> make)
    {
        _ = new Cast();
        // Nobody meets a wall here.
        (RestaurantBoundaries.LeftWall, RestaurantBoundaries.RightWall) = (-1e5f, 1e5f);
        var board = new SceneObject("Pets");
        var states = make().States.Keys;
        // Ten states give ceil(sqrt(7)) = 3 columns and so four rows; state 4 then stands at
        // column 1, row 1, which Room turns into (190, -200). Without states this is 0, but the
        // loop below, which divides by it, doesn't run.
        var columns = (int)Math.Ceiling(Math.Sqrt(states.Count * .7));
        foreach (var (i, state) in states.Index())
        {
            var place = new SceneObject(state) { LocalPosition = new Vector2(i % columns, i / columns) * Room };
            place.SetParent(board);
            var said = new SceneObject("Label") { LocalPosition = new(0, -14) };
            said.Add<Label>(label => (label.Style, label.FontSize, label.Wraps, label.Text) = (Theme.Story, 14, false, state));
            said.SetParent(place);
            var pet = make();
            pet.Build().SetParent(place);
            place.Add<Hold>(hold => (hold.Pet, hold.State) = (pet, state));
        }
        return board;
    }

    /// <summary>Keeps a pet at one thing, in one place.</summary>
    private sealed class Hold : Component
    {
        public PetController Pet { get; set; } = null!;

        public string State { get; set; } = "";

        protected override void OnFrame()
        {
            base.OnFrame();
            // Goes back only when the pet has moved on, so that a state isn't entered anew on each
            // frame.
            if (Pet.State?.Name != State)
                Pet.GoTo(State);
            Pet.Owner.LocalPosition = Pet.Owner.LocalPosition with { X = 0 };
        }
    }
}
