namespace Shop;

public class Purchasable
{
    /// <summary>Known here only; the server does not send it.</summary>
    [JsonIgnore]
    public bool Purchased { get; private set; }

    public void SetPurchased(bool purchased) => Purchased = purchased;
}
