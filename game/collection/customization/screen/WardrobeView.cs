using System.Collections;
using Sizzlecrest.Ui.Widgets;

namespace Sizzlecrest.Collection.Customization.Screen;

/// <summary>All that the player touches in the dressing room: name, gender, parts, the two rings, and the ways out.</summary>
public sealed class WardrobeView : SubscribingComponent
{
    /// <summary>How much of the screen's lower end belongs to it.</summary>
    public const float Height = 870;

    private CustomizationCanvasViewModel viewModel = null!;

    public GenderSwitchView GenderSwitch { get; set; } = null!;

    public TextField NameInputField { get; set; } = null!;

    public IReadOnlyList<TypeSelectButtonView> TypeSelection { get; set; } = [];

    public TypesPaletteView TypesPalette { get; set; } = null!;

    public ColorsPaletteView ColorsPalette { get; set; } = null!;

    public ReactiveButtonView RandomizeButton { get; set; } = null!;

    public ReactiveButtonView BackButton { get; set; } = null!;

    public ReactiveButtonView ApplyButton { get; set; } = null!;

    public ReactiveButtonView FinishButton { get; set; } = null!;

    public void SetViewModel(CustomizationCanvasViewModel viewModel)
    {
        this.viewModel = viewModel;
        On(viewModel.GenderChangeStream, GenderSwitch.Show);
        On(viewModel.PreviewPartChangeStream, _ => ShowPart());
        On(viewModel.TypeChangeStream, _ => ShowColors());
        On(viewModel.RandomizeStream, worn =>
        {
            TypesPalette.Focus(worn.ElementId);
            ShowColors();
        });

        On(GenderSwitch.SelectionStream, viewModel.ChangeGender);
        On(TypesPalette.SelectedItemChangeStream, viewModel.ChangeType);
        On(ColorsPalette.SelectedItemChangeStream, viewModel.ChangePartColor);
        foreach (var button in TypeSelection)
            On(button.Tap, _ => viewModel.ChangePart(button.PreviewPart));
        On(RandomizeButton.Tap, _ => viewModel.Randomize());
        On(BackButton.Tap, _ => viewModel.HideAndRestore());
        On(ApplyButton.Tap, _ => viewModel.Apply());
        On(FinishButton.Tap, _ => viewModel.Finish());
        // Nobody has to rub out a name that was never his.
        NameInputField.Click += _ =>
        {
            if (!NameInputField.IsFocused && viewModel.IsUnnamed)
                NameInputField.Text = "";
        };
        // Whoever closes the game over it has written it all the same.
        NameInputField.Changed += viewModel.ChangeName;
        NameInputField.Ended += _ => NameInputField.Text = viewModel.ShownName;
    }

    /// <summary>Shows what the chef wears now. The rings take a frame each.</summary>
    public IEnumerator Open(CustomizationType kind)
    {
        var isFirst = kind == CustomizationType.Initial;
        BackButton.Owner.SetActive(!isFirst);
        ApplyButton.Owner.SetActive(!isFirst);
        FinishButton.Owner.SetActive(isFirst);
        NameInputField.Text = viewModel.ShownName;
        GenderSwitch.Show(viewModel.Gender);
        ShowTypes();
        yield return null;
        ShowColors();
        yield return null;
    }

    private void ShowPart()
    {
        ShowTypes();
        ShowColors();
    }

    private void ShowTypes()
    {
        foreach (var button in TypeSelection)
            button.Show(viewModel.Gender, viewModel.CustomizablePreviewPart);
        TypesPalette.SetViewModel(viewModel.Types, viewModel.TypeId);
    }

    private void ShowColors()
    {
        if (CustomizationItemData.IsNothing(viewModel.TypeId))
            ColorsPalette.Disable();
        else
            ColorsPalette.SetViewModel(viewModel.Colors, viewModel.ColorId);
    }

    private void On<T>(IObservable<T> stream, Action<T> act) => stream.Subscribe(act).AddToDisposeBag(disposeBag);
}
