namespace Sizzlecrest.Economy.Wallet;

/// <summary>What is on its way to a balance. A save and the end of a restaurant don't wait until it lands.</summary>
public sealed class FlyingPayments
{
    private readonly List<Action> payments = [];

    /// <returns>Pays it, unless that has happened already.</returns>
    public Action Add(Action pay)
    {
        payments.Add(Land);
        return Land;

        void Land()
        {
            if (payments.Remove(Land))
                pay();
        }
    }

    /// <summary>Who fails when one is paid keeps no other from being paid.</summary>
    public void PayAll()
    {
        while (payments.Count > 0)
            Stage.Current.Guard(payments[0], static land => land());
    }
}
