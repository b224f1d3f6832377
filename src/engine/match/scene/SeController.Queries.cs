namespace ME;

public partial class SeController
{
    private const int FiftyFifty = 17;
    private const int PostFiftyFifty = 18;

    public TeamID GetUserHomeAway() => homeAway;

    /// <summary>The player on the ball of the shown state; a change of possession never gives the next player.</summary>
    public cPlayer? GetCurrentPlayerOnBall(bool getNextIfChanging = false)
    {
        cMatch? match = cMatch.instance;
        if (match?.currentState == null || match.currentState.playerOnBall == 0)
            return null;
        if (match.teamVal is not (TeamID.HOME or TeamID.AWAY))
            return null;

        int number = match.playerOnBall;
        if (getNextIfChanging && match.teamVal == match.nextTeamInPlay)
            number = match.nextPlayerOnBall;
        PlayerDictionary players = match.teams[match.teamVal].playerCache;
        return players.ContainsKey(number) ? players[number] : null;
    }

    public cPlayer? GetNextPlayerOnBall() => GetCurrentPlayerOnBall(true);

    public float GetTimeToNext5050()
    {
        float left = match.Last5050 - time;
        return left > 0f && match.Last5050 > 0f ? left : -1f;
    }

    public bool InStatePriorTo5050() => match.TimeBefore5050 < time && time < match.Last5050;

    public bool CanPerform5050Input() => GetTimeToNext5050() >= MinTimeTo5050ForInput;

    public bool FiftyFiftyUpcoming() => UpcomingAction() is { } action && (int)action.type is FiftyFifty or PostFiftyFifty;

    public List<cPlayer>? GetPlayersInUpcoming5050()
    {
        return FiftyFiftyUpcoming() && UpcomingAction() is cActionFiftyFifty contest
            ? [contest.player1, contest.player2]
            : null;
    }

    public cPlayer? GetUsersPlayerInUpcoming5050()
    {
        return GetPlayersInUpcoming5050()?.Find(player => player.team.homeAway == homeAway);
    }

    public bool IsRealtimeState()
    {
        if (InFastMode)
            return false;
        if (speedLevel == 0)
            return true;
        return CutsceneBridge.IsCutscenePlaying?.Invoke() == true && match.engineStateVal is 250 or 251 or 252;
    }

    public bool CheckForShootout(int state) => state is 600 or 605;

    public float CurrentTimeThisState() => MathF.Abs(match.time + match.timeTaken - time);

    private cAction? UpcomingAction()
    {
        cPlan? plan = match.plan;
        return plan != null && match.planIndex >= 0 && match.planIndex < plan.actions.Count
            ? plan.actions[match.planIndex]
            : null;
    }
}
