using Zavo;
using DataTitles = Zavo.AjaxRequest.DataTitles;
using PlayerData = Zavo.PlayerData;

namespace ME;

// The end of the match, by the whistle or before it, and what it brought.
public sealed partial class ServerSide
{
    private bool matchEnd, isReporting;
    private TeamID manOfMatchSide = TeamID.UNDEFINED;

    /// <summary>The game server has booked the match.</summary>
    private bool HasResult { get; set; }

    public bool IsOver => matchEnd;

    public int manOfMatchPlayerID { get; private set; } = -1;

    /// <summary>Whoever stayed wins. A match that never began has no result.</summary>
    public async void EndMatchDueToDisconnect(Player lost)
    {
        (lost.disconnectedPermanently, EndDueToDisconnect) = (true, true);
        await EndEarly();
        clientPlug.EndMatchDueToReconnectTimeout();
    }

    public async void PlayerLeavingTutorial()
    {
        if (!isTutorialMatch)
            return;
        await EndEarly();
        clientPlug.EndMatchDueToTutorialQuit();
    }

    /// <summary>A host that has nobody left makes room for the next match.</summary>
    public void LeaveIfEmpty()
    {
        if (!isReporting && connectedPlayers.Values.All(static player => player.conn is not { IsOpen: true }))
            End();
    }

    private void HandleIfMatchEnd()
    {
        if (matchEnd || !game!.IsOver)
            return;
        matchEnd = true;
        _ = ZavoMatchEnd();
    }

    private async Task EndEarly()
    {
        if (matchEnd)
            return;
        matchEnd = true;
        if (game == null)
            FailMatch("");
        else
            await ZavoMatchEnd();
    }

    private async Task ZavoMatchEnd()
    {
        cMatchStats stats = game!.Stats;
        HandleGoals();
        (manOfMatchSide, manOfMatchPlayerID) = MatchdayHelpers.CloseMatchStats(fixInfo!, stats);
        var homeData = new Dictionary<string, object?>
        {
            ["uid"] = homeClubId, ["name"] = teamData[0].Name, ["goals"] = homeScore,
            ["players"] = StatisticsOf(TeamID.HOME), ["ratings"] = RatingsOf(TeamID.HOME),
            ["disconnected"] = GetPlayerByTeamID(TeamID.HOME)?.disconnected == true,
        };
        var awayData = new Dictionary<string, object?>();
        if (!isBotMatch)
            (awayData["players"], awayData["ratings"], awayData["uid"]) =
                (StatisticsOf(TeamID.AWAY), RatingsOf(TeamID.AWAY), awayClubId);
        awayData["goals"] = awayScore;
        awayData["name"] = teamData[1].Name;
        awayData["disconnected"] = GetPlayerByTeamID(TeamID.AWAY)?.disconnected == true;
        Logger($"The match ended {homeScore}:{awayScore}; seed {fixInfo!.Data.seed}, hash {Hash:x16}.");

        isReporting = true;
        await Call(DataTitles.fleetEndMatch, () => MatchKey.SignToken(homeClubId, isBotMatch ? "" : awayClubId),
            new()
            {
                ["homeData"] = homeData, ["awayData"] = awayData, ["isBot"] = isBotMatch, ["seed"] = fixInfo.Data.seed,
                ["matchType"] = (int)matchType,
            },
            HandOver, failMatch: true,
            "Server error when recording match.", "Error handling server end of match response.", patience: reportPatience);
        isReporting = false;
        LeaveIfEmpty();
    }

    private void HandOver(JObject reply)
    {
        JToken resultData = reply["resultData"]!;
        ResultData home = Complete(resultData["homeRewards"]!.Read<ResultData>());
        ResultData? away = isBotMatch ? null : Complete(resultData["awayRewards"]!.Read<ResultData>());
        HasResult = true;
        (int homeCounts, int awayCounts) = resultData["awarded"] is JObject awarded
            ? ((int)awarded["home"]!, (int)awarded["away"]!)
            : (homeScore, awayScore);
        Send(GetPlayerByTeamID(TeamID.HOME), home);
        Send(GetPlayerByTeamID(TeamID.AWAY), away);

        void Send(Player? player, ResultData? result)
        {
            if (player?.conn is not { IsOpen: true } connection || result == null)
                return;
            if (EndDueToDisconnect)
                clientPlug.ScoreSync(connection, homeCounts, awayCounts);
            clientPlug.MatchEnd(connection, result);
            Fleet?.DisconnectPlayerByConnection(connection);
        }
    }

    private ResultData Complete(ResultData result)
    {
        (result.momPlayerID, result.momPlayerData) = (manOfMatchPlayerID, FindPlayerDataInTeams(manOfMatchPlayerID));
        return result;
    }

    private PlayerData? FindPlayerDataInTeams(int playerID) =>
        teamData.SelectMany(static team => team.PlayerData!).FirstOrDefault(player => player?.PlayerID == playerID);

    /// <summary>By shirt number, which a substitution doesn't change.</summary>
    private PlayerData?[] GetPlayersByMatchLineup(TeamID side) => teamData[(int)side].PlayerData!;

    private Dictionary<int, PlayerStatsData> StatisticsOf(TeamID side)
    {
        cTeamStats done = game!.Stats.teams[side];
        return GetPlayersByMatchLineup(side).Index().Where(static player => player.Item != null).ToDictionary(
            static player => player.Item!.PlayerID,
            player => PlayerStatsData.Of(
                done.playerStats[player.Index + 1],
                isManOfTheMatch: side == manOfMatchSide && player.Item!.PlayerID == manOfMatchPlayerID));
    }

    private Dictionary<int, float> RatingsOf(TeamID side) =>
        PlayerStatsData.RatingsOf(GetPlayersByMatchLineup(side), game!.Stats.teams[side]);

    /// <summary>This host has served its time; another one takes its place.</summary>
    private static void End() => Application.Quit();
}
