using System.Reactive.Linq;
using Sizzlecrest.Core.Common;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Ui.Input;
using Sizzlecrest.Ui.Menu;
using static Sizzlecrest.Engine.Ui.Shapes;

namespace Sizzlecrest.Collection.Customization.Screen;

/// <summary>Covers restaurant, menu and balances with the dressing room, which is made when it is first entered.</summary>
public sealed class CustomizationCanvasView : Component
{
    private readonly DisposeBag disposeBag = new();
    private CustomizationCanvasViewModel viewModel = null!;
    private IGuiController guiController = null!;
    private InputBlocker inputBlocker = null!;
    private DressingRoom? room;
    private WardrobeView? wardrobe;

    public static SceneObject Build() => Box().Named("Customization").Filling().With<TouchArea>().With<CustomizationCanvasView>().Hidden();

    public void ConstructWithInjection(CustomizationCanvasViewModel viewModel, IGuiController guiController, InputBlocker inputBlocker)
    {
        (this.viewModel, this.guiController, this.inputBlocker) = (viewModel, guiController, inputBlocker);
        viewModel.ShowCustomizationStream.Subscribe(Show).AddToDisposeBag(disposeBag);
        viewModel.HideCustomizationStream.Subscribe(_ => Hide()).AddToDisposeBag(disposeBag);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        disposeBag.ClearDisposables();
    }

    private void Show(CustomizationType kind)
    {
        SetRestaurantCovered(true);
        if (room is null)
        {
            room = Owner.Holding(DressingRoom.Build()).Children[^1].Require<DressingRoom>();
            wardrobe = Owner.Holding(WardrobeTemplates.Build()).Children[^1].Require<WardrobeView>();
            room.SetViewModel(viewModel);
            wardrobe.SetViewModel(viewModel);
        }
        wardrobe!.Open(kind);
        Owner.SetActive(true);
    }

    private void Hide()
    {
        SetRestaurantCovered(false);
        Owner.SetActive(false);
    }

    private void SetRestaurantCovered(bool isCovered)
    {
        if (isCovered)
            inputBlocker.AddBlocker(Owner);
        else
            inputBlocker.RemoveBlocker(Owner);
        guiController.ShowRestaurantOnly(isCovered);
        Stage.Screen.MainCamera?.IsCovered = isCovered;
    }
}
