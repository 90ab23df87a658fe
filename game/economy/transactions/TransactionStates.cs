namespace Sizzlecrest.Economy.Transactions;

/// <summary>Why a purchase failed. Saved: the values stay.</summary>
public enum TransactionFailReason
{
    NotEnoughResource = 0,
    NoInternetConnection = 1,
    PurchaseFail = 2,
}

/// <summary>A step on the road from the request to its end: Pending, Processing, then ToClaim and Claimed or ToFail and Failed.</summary>
public interface ITransactionState
{
    bool IsNextStateValid(ITransactionState next);

    bool IsFinalState { get; }

    /// <summary>Waits for a popup, if one fits.</summary>
    bool RequiresUserInput { get; }
}

public abstract class TransactionState : ITransactionState
{
    public virtual bool IsFinalState => false;

    public virtual bool RequiresUserInput => false;

    public virtual bool IsNextStateValid(ITransactionState next) => false;
}

public sealed class TransactionPendingState : TransactionState
{
    public override bool IsNextStateValid(ITransactionState next) => next is TransactionProcessingState;
}

public sealed class TransactionProcessingState : TransactionState
{
    public override bool IsNextStateValid(ITransactionState next) => next is TransactionToClaimState or TransactionToFailState;
}

/// <summary>Paid: from here on the goods are the player's.</summary>
public sealed class TransactionToClaimState : TransactionState
{
    public override bool RequiresUserInput => true;

    public override bool IsNextStateValid(ITransactionState next) => next is TransactionClaimedState;
}

public sealed class TransactionToFailState(TransactionFailReason failReason) : TransactionState
{
    public TransactionFailReason FailReason { get; } = failReason;

    public override bool RequiresUserInput => true;

    public override bool IsNextStateValid(ITransactionState next) => next is TransactionFailedState;
}

public sealed class TransactionClaimedState : TransactionState
{
    public override bool IsFinalState => true;
}

public sealed class TransactionFailedState(TransactionFailReason failReason) : TransactionState
{
    public TransactionFailReason FailReason { get; } = failReason;

    public override bool IsFinalState => true;
}
