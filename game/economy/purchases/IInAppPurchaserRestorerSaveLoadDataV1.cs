namespace Sizzlecrest.Economy.Purchases;

/// <summary>The purchases that still have to be restored: a record, whatever its first letter says. The names are part of the save format.</summary>
public sealed record IInAppPurchaserRestorerSaveLoadDataV1(List<string> ProductsToRestore);
