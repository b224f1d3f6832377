namespace Zavo;

/// <summary>When a product is offered unasked.</summary>
public sealed class ProductPromoConfig
{
    public bool ShowOnLaunch = true;
    public int MatchFrequency = 2;
}
