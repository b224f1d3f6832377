namespace Zavo;

public sealed class Price
{
    /// <summary>The currency, one of <see cref="ZavoController.PurchaseTypeZavo"/>.</summary>
    public int ID;

    public string? Name;
    public long Cost, SaleCost;
    public long[]? CostsByDivision;
    public string Symbol = "", CostLabel = "", SaleCostLabel = "";
}
