namespace ME;

/// <summary>What a player of the match did this season. The game around the match knows it.</summary>
public static class GlobalStats
{
    public static int GetStatForPlayerForCurrentSeason(int lineupNum, TeamID team, int type) =>
        MatchdayData.Instance.GetPlayerStat.Execute(request(lineupNum, team, type));

    public static int GetStatAverageForPlayerForCurrentSeason(int lineupNum, TeamID team, int type) =>
        MatchdayData.Instance.GetPlayerStatAverage.Execute(request(lineupNum, team, type));

    static DelegateStructs.PlayerStatReq request(int lineupNum, TeamID team, int type) =>
        new(MatchEventManager.Instance.ConvertLineupToPlayerID(lineupNum, team), type);
}
