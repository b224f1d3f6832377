namespace Server;

/// <summary>A card in the spotlight, for credits or for cash.</summary>
public sealed class Offer
{
    public int PlayerID { get; set; }
    public int Cost { get; set; }
    public int CashCost { get; set; }
    public bool Purchased { get; set; }
    public Footballer? PlayerData { get; set; }
}
