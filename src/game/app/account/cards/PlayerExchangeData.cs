namespace Zavo;

/// <summary>A footballer who is given for other cards, for a time.</summary>
public sealed class PlayerExchangeData
{
    public string PK = "";
    public int PlayerID;
    public PlayerExchangeCriteria? Criteria;
    public string? Title, Description;
    public DateTime StartDate, EndDate;

    public static List<string> GetAnimationList(CardConstants.PlayerCardType cardType) =>
        [cardType >= CardConstants.PlayerCardType.Gold ? "PlayerExchangeCardExplosion" : "PlayerExchangeLowRank"];
}
