namespace ME;

/// <summary>What a player of the match did this season. The game around the match knows it.</summary>
public static class GlobalStats
{
    public static int GetStatForPlayerForCurrentSeason(int lineupNum, TeamID team, int type) =>
        MatchdayData.instance.GetPlayerStat.Execute(Request(lineupNum, team, type));

    public static int GetStatAverageForPlayerForCurrentSeason(int lineupNum, TeamID team, int type) =>
        MatchdayData.instance.GetPlayerStatAverage.Execute(Request(lineupNum, team, type));

    /// <summary>Every player number of the side with its figure, the highest first.</summary>
    public static List<IntPair> GetPlayerPositionInTeamOnStat(TeamID team, int type) =>
    [
        .. cMatch.instance.teams[team].playerCache.Keys
            .Select(number => new IntPair(number, GetStatForPlayerForCurrentSeason(number, team, type)))
            .OrderBy(pair => pair.value).Reverse(),
    ];

    private static DelegateStructs.PlayerStatReq Request(int lineupNum, TeamID team, int type) =>
        new(MatchEventManager.Instance.ConvertLineupToPlayerID(lineupNum, team), type);
}
