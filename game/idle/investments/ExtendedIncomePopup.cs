using Sizzlecrest.Core.Common;
using Sizzlecrest.Economy.Modifiers;
using Sizzlecrest.Engine;
using Sizzlecrest.Engine.Ui;
using Sizzlecrest.Localization;
using Sizzlecrest.Ui;
using Sizzlecrest.Ui.Audio;
using Sizzlecrest.Ui.Popups;
using static Sizzlecrest.Engine.Ui.Shapes;
using static Sizzlecrest.Ui.GameShapes;

namespace Sizzlecrest.Idle.Investments;

/// <summary>Tells that a new income boost has been added to the one that runs.</summary>
public sealed class ExtendedInvestmentIncomeBonusPopupViewModel : InfoPopupViewModel
{
    public ExtendedInvestmentIncomeBonusPopupViewModel(IModifiersManager modifiersManager, IAudioManager audioManager)
        : base(audioManager) =>
        modifiersManager.InvestmentsIncomeBonusModifierTimeLeftExtendedSubject.Subscribe(_ => OpenPopup()).AddToDisposeBag(disposeBag);
}

public sealed class ExtendedInvestmentIncomeBonusPopupView : InfoPopupView<ExtendedInvestmentIncomeBonusPopupViewModel>
{
    public static SceneObject Build() => Popup(
            Ribbon(Translations.Get("POPUP/EXTENDED_INCOME/TITLE")),
            Scene("extended_income"),
            Label(Translations.Get("POPUP/EXTENDED_INCOME/DESCRIPTION"), Theme.Story),
            Buttons(Button(out var confirm, Look.Buy, ScriptLocalization.GENERAL.YAY)))
        .With<ExtendedInvestmentIncomeBonusPopupView>(view => view.ConfirmButton = confirm);
}
