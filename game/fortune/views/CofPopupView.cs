using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Fortune.Round;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Fortune.Views;

/// <summary>The theatre.</summary>
public sealed class CofPopupView : BasePopupView<CofPopupViewModel>
{
    public static SceneObject Build() => Popup().With<CofPopupView>();
}
