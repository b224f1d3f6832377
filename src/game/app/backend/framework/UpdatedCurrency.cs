namespace Zavo;

/// <summary>The account's new totals. An amount that the reply doesn't name has not changed.</summary>
public sealed class UpdatedCurrency
{
    public long? Credits { get; set; }
    public long? Cash { get; set; }

    public void ApplyCash(string placement)
    {
        if (Cash is { } cash)
            ZavoController.Zavoaccount.UpdateFreeCurrency(cash, placement);
    }

    public void ApplyCredits(string placement)
    {
        if (Credits is { } credits)
            ZavoController.Zavoaccount.UpdatePremiumCurrency(credits, placement);
    }
}
