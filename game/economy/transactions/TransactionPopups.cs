using Sizzlecrest.Core.Common;

namespace Sizzlecrest.Economy.Transactions;

/// <summary>A popup that a transaction may need on its way.</summary>
public interface ITransactionPopup
{
    bool DoesWorkForTransaction(ITransactionState state, TransactionSource source, Currency currency);

    /// <param name="state">The state that needs the popup.</param>
    /// <param name="itemData">What is being bought.</param>
    /// <param name="onPopupClose">Runs once, when the player closes the popup.</param>
    void OpenTransactionPopup(ITransactionState state, ITransactionItemData itemData, Action onPopupClose);

    /// <summary>Hides the popup and runs this instead of what the opening gave.</summary>
    void HideTransactionPopup(Action onPopupClose);
}

/// <summary>The popups of one state, and how the state goes on when they are closed.</summary>
public interface ITransactionPopupGroup
{
    bool DoesWorkForState(ITransactionState state);

    /// <summary>Opens the first popup that fits; without one the transaction goes on at once.</summary>
    void OpenPopup(ITransaction transaction);

    /// <summary>Hides the open popup without moving the transaction.</summary>
    void HidePopup();
}

/// <param name="moveOn">What closing the popup leads to; none where the popup only informs.</param>
/// <param name="popups">In the order in which they are tried.</param>
public sealed class TransactionPopupGroup<TState>(Func<TState, ITransactionState>? moveOn, params ITransactionPopup[] popups)
    : ITransactionPopupGroup
    where TState : class, ITransactionState
{
    private ITransactionPopup? openPopup;

    public bool DoesWorkForState(ITransactionState state) => state is TState;

    public void OpenPopup(ITransaction transaction)
    {
        var state = transaction.TransactionState as TState
            ?? throw new ArgumentException($"This group does not handle {transaction.TransactionState.GetType().Name} transaction state!");
        var item = transaction.TransactionItemData;
        openPopup = Array.Find(popups, popup => popup.DoesWorkForTransaction(state, item.TransactionSource, item.Price.Currency));
        if (openPopup is null)
            MoveOn();
        else
            openPopup.OpenTransactionPopup(state, item, MoveOn);

        void MoveOn()
        {
            if (moveOn is not null)
                transaction.ChangeTransactionState(moveOn(state));
        }
    }

    public void HidePopup()
    {
        var popup = openPopup;
        openPopup = null;
        popup?.HideTransactionPopup(static () => { });
    }
}
