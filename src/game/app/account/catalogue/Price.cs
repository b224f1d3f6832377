using Zavo;

namespace Shop;

public sealed class Price
{
    /// <summary>The currency, one of <see cref="ZavoController.PurchaseTypeZavo"/>.</summary>
    public int ID;

    public string? Name;
    public long Cost, SaleCost;
    public long[]? CostsByDivision;
    public string Symbol = "", CostLabel = "", SaleCostLabel = "";

    public Price() { }

    public Price(int id, string name, long cost, string symbol, string costLabel) =>
        (ID, Name, Cost, Symbol, CostLabel) = (id, name, cost, symbol, costLabel);

    public void SetID(int id) => ID = id;
    public void SetName(string name) => Name = name;
    public void SetCost(long cost) => Cost = cost;
    public void SetCostLabel(string costLabel) => CostLabel = costLabel;
}
