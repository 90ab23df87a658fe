using Sizzlecrest.Economy.Numbers;

namespace Sizzlecrest.Economy.Wallet;

public sealed class ResourceException(string message) : Exception(message);

/// <summary>One amount that never leaves the range from 0 to the largest finite number.</summary>
public sealed class Resource(double amount)
{
    public double Amount { get; private set; } = double.IsFinite(amount) ? Amounts.Clean(Math.Max(amount, 0)) : 0;

    /// <summary>Not cleaned: thirty parts of a reward would lose more by that than by being added.</summary>
    public void Add(double added) => Amount = Math.Clamp(Amount + added, 0, double.MaxValue);

    /// <summary>Callers look at the balance first; taking more than there is, is their mistake.</summary>
    public void Substract(double taken)
    {
        if (!Amounts.Suffice(Amount, taken))
            throw new ResourceException("Amount of financial resource dropped below zero.");
        Amount = Amounts.Clean(Math.Max(0, Amount - taken));
    }

    public void Reset() => Amount = 0;
}

/// <summary>An amount with its stream. The stream begins with 0, not with the starting amount.</summary>
public sealed class FinancialResource(double startingAmount)
{
    private readonly ObservableVariable<double> balance = new(0);

    public Resource Resource { get; } = new(startingAmount);

    public double ResourceAmount => Resource.Amount;

    public IObservable<double> ResourceObservable => balance.ObservableValue;

    public void AddResource(double amount)
    {
        Resource.Add(amount);
        balance.Value = Resource.Amount;
    }

    public void RemoveResource(double amount)
    {
        Resource.Substract(amount);
        balance.Value = Resource.Amount;
    }

    public void ResetResourceStatement()
    {
        Resource.Reset();
        balance.Value = Resource.Amount;
    }
}
