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

/// <summary>What the cards handed in for a challenge must satisfy.</summary>
public sealed class PlayerExchangeCriteria
{
    public int MinRating { get; set; }

    /// <summary>Country id to the number of players from there.</summary>
    public Dictionary<int, int> Nationality { get; set; } = [];

    public int PlayersRequired { get; set; }

    /// <summary>Position to the number of players who play there.</summary>
    public Dictionary<int, int> Position { get; set; } = [];
}

/// <summary>Which cards an exchange takes, and what it gives for them.</summary>
public sealed class PlayerExchangeRequirementsInfo
{
    public PlayerExchangeChallengeType challengeType = PlayerExchangeChallengeType.Standard;

    /// <summary>The type that is handed in; <c>None</c> for any.</summary>
    public CardConstants.PlayerCardType requiredPlayerCard = CardConstants.PlayerCardType.None;

    public CardConstants.PlayerCardType rewardCardType = CardConstants.PlayerCardType.Green;
    public int NumberOfPlayersRequired = CardConstants.ExchangeCardsRequiredAmount;

    /// <summary>How many cards of a country, or of a position, must be among them.</summary>
    public Dictionary<int, int>? Nationality, Position;

    /// <summary>On average; 0 for any.</summary>
    public int MinRating;

    /// <summary>The challenge; an ordinary exchange has none.</summary>
    public PlayerExchangeData? ChallengeData;

    public PlayerExchangeRequirementsInfo() { }

    public PlayerExchangeRequirementsInfo(
        PlayerExchangeChallengeType type, CardConstants.PlayerCardType rewardType, CardConstants.PlayerCardType requiredType,
        PlayerExchangeData? data = null)
    {
        (challengeType, rewardCardType, requiredPlayerCard, ChallengeData) = (type, rewardType, requiredType, data);
        if (data?.Criteria is not { } criteria)
            return;

        (NumberOfPlayersRequired, MinRating) = (criteria.PlayersRequired, criteria.MinRating);
        (Nationality, Position) = (criteria.Nationality, criteria.Position);
    }

    internal bool IsChallenge => challengeType == PlayerExchangeChallengeType.Specific;
}

public enum PlayerExchangeChallengeType { Specific, Standard }
public enum ChallengeViewMode { General, Challenge }
