/*
 * Opens and closes the dressing room as the view model's streams tell it. Show blocks input and
 * activates the still transparent canvas; a routine then makes the room and the wardrobe if they
 * are missing, opens the wardrobe, covers the restaurant, and only then shows the canvas and draws
 * the curtains. Hide takes back the blocker, the cover and the activity, while room and wardrobe
 * stay for the next opening.
 */
using System.Collections;
using Sizzlecrest.Engine.Drawing;
using Sizzlecrest.Ui.Input;
using Sizzlecrest.Ui.Menu;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Collection.Customization.Screen;

/// <summary>Covers restaurant, menu and balances with the dressing room, which is made when it is first entered.</summary>
public sealed class CustomizationCanvasView : SubscribingComponent
{
    private CustomizationCanvasViewModel viewModel = null!;
    private IGuiController guiController = null!;
    private InputBlocker inputBlocker = null!;
    private DressingRoom? room;
    private WardrobeView? wardrobe;

    public static SceneObject Build() => Box().Named("Customization").Filling().With<TouchArea>().With<Group>().With<CustomizationCanvasView>().Hidden();

    public void ConstructWithInjection(CustomizationCanvasViewModel viewModel, IGuiController guiController, InputBlocker inputBlocker)
    {
        (this.viewModel, this.guiController, this.inputBlocker) = (viewModel, guiController, inputBlocker);
        viewModel.ShowCustomizationStream.Subscribe(Show).AddToDisposeBag(disposeBag);
        viewModel.HideCustomizationStream.Subscribe(_ => Hide()).AddToDisposeBag(disposeBag);
    }

    private void Show(CustomizationType kind)
    {
        inputBlocker.AddBlocker(Owner);
        // Transparent before it is activated, so that the half-built canvas is not seen while Open
        // works.
        Owner.Require<Group>().Alpha = 0;
        Owner.SetActive(true);
        StartRoutine(Open(kind));
    }

    /// <summary>Piece by piece behind the scenes, so that no frame has to wait for all of it.</summary>
    private IEnumerator Open(CustomizationType kind)
    {
        // Room and wardrobe are checked separately, so each is made and given its view model once,
        // even if an earlier run ended between them.
        if (room is null)
        {
            room = Add<DressingRoom>(DressingRoom.Build());
            room.SetViewModel(viewModel);
            yield return null;
        }
        if (wardrobe is null)
        {
            wardrobe = Add<WardrobeView>(WardrobeTemplates.Build());
            wardrobe.SetViewModel(viewModel);
            yield return null;
        }
        yield return wardrobe.Open(kind);
        SetRestaurantCovered(true);
        Owner.Require<Group>().Alpha = 1;
        room.DrawCurtains();
    }

    private T Add<T>(SceneObject part) where T : Component
    {
        part.SetParent(Owner);
        return part.Require<T>();
    }

    private void Hide()
    {
        inputBlocker.RemoveBlocker(Owner);
        SetRestaurantCovered(false);
        Owner.SetActive(false);
    }

    /// <summary>
    /// Covering and uncovering share this method so that the menu and the camera change together.
    /// Without a main camera only the gui controller is told.
    /// </summary>
    private void SetRestaurantCovered(bool isCovered)
    {
        guiController.ShowRestaurantOnly(isCovered);
        Stage.Screen.MainCamera?.IsCovered = isCovered;
    }
}
