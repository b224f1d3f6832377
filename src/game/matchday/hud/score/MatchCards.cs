namespace Zavo;

/// <summary>What the club knows of the men on the pitch.</summary>
internal static class MatchCards
{
    /// <summary>Nothing in a friendly between made-up clubs, which has no user and whose ids mean nothing.</summary>
    public static PlayerData? RecordOf(int playerID) =>
        MatchdayData.instance.userUID == "" ? null : StaticData.PlayerDataDict.GetValueOrDefault(playerID);

    /// <summary>What a side wears on its portraits.</summary>
    public static Kit KitOf(TeamID side)
    {
        MatchdayKit kit = MatchdayData.instance.GetTeamByID((int)side).kit;
        return new Kit { HomePrimaryColour = kit.HomeColour1!, HomeSecondaryColour = kit.HomeColour2! };
    }
}
