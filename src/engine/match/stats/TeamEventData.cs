namespace ME;

/// <summary>One side's statistics sheet: what each of its players did, as far as the event log has released it.</summary>
public partial class TeamEventData(TeamID team)
{
    private readonly SerializableDictionary<int, StatsFromMatch> sheet = new();

    public TeamID team { get; } = team;
    public IEnumerable<int> GetTeamPlayers => sheet.Keys;

    /// <summary>The player's figures; a number that was never seen starts at nothing.</summary>
    public StatsFromMatch this[int player]
    {
        get
        {
            if (!sheet.TryGetValue(player, out StatsFromMatch? stats))
                sheet[player] = stats = new StatsFromMatch(player);
            return stats;
        }
    }

    public bool DidPlayerTakePartInMatch(int player) => sheet.TryGetValue(player, out StatsFromMatch? stats) && stats.tookPart;

    public void ParseEventData(MatchEvent happened, TeamEventData others)
    {
        StatsFromMatch player = this[happened.PlayerOnBall];
        if (happened is not (DribbleEvent or IncidentEvent or ArialChallengeEvent))
            player.tookPart = true;
        switch (happened)
        {
            case ScoreEvent goal:
                countGoal(goal, player, others);
                break;
            case InterceptedPassEvent intercepted:
                player.intercepts++;
                others[intercepted.PassedBall].failedPasses++;
                break;
            case PassEvent pass:
                this[pass.PassedBall].passesMade++;
                this[pass.PassedBall].tookPart = true;
                player.passesRecived++;
                break;
            case CrossEvent cross:
                this[cross.Passed].crosses++;
                this[cross.Passed].tookPart = true;
                break;
            case TackleEvent tackle:
                player.tacklesMade++;
                player.challengesWon++;
                others[tackle.GetPlayerTackled].challengesLost++;
                break;
            case FailedTackle failed:
                player.challengesWon++;
                others[failed.GetPlayerWhoFailed].challengesLost++;
                break;
            case ShotEvent shot:
                player.shotsOnGoal++;
                if (shot.ShotOnTarget)
                    player.shotsOnTarget++;
                else if (shot.ShotBlocked)
                    player.shotsBlocked++;
                else
                    player.shotsOffTarget++;
                break;
            case DribbleEvent dribble:
                player.dribbleCount++;
                player.distanceDribbled += dribble.Length;
                break;
            case ClearanceEvent:
                player.clearances++;
                break;
            case SmotherEvent:
                player.smothers++;
                break;
            case PenaltyEvent penalty:
                player.penaltiesTaken++;
                others[penalty.GetKeeperForPen].penaltiesFaced++;
                break;
            case IncidentEvent incident:
                player.foulsWon++;
                countFoul(others[incident.GetPlayerInWrong], incident.MyIncidentType);
                break;
            case InjuryEvent injury:
                player.injuries++;
                if (injury.InjuredBy > 0)
                    others[injury.InjuredBy].injured++;
                break;
        }
    }

    private void countGoal(ScoreEvent goal, StatsFromMatch scorer, TeamEventData others)
    {
        TeamEventData beaten = goal.OwnGoal ? this : others;
        beaten[cMatch.instance.teams[beaten.team].getKeeperNum()].goalsConceded++;
        if (goal.OwnGoal)
        {
            scorer.ownGoals++;
            return;
        }
        scorer.goalsScored++;
        if (goal.AssistingTeam == team && goal.Assist > 0)
            this[goal.Assist].assists++;
    }

    private static void countFoul(StatsFromMatch offender, IncidentType type)
    {
        offender.foulsConceded++;
        offender.tookPart = true;
        switch (type)
        {
            case IncidentType.Warning: offender.warnings++; break;
            case IncidentType.YellowCard or IncidentType.SecondYellowCard: offender.yellowCards++; break;
            case IncidentType.RedCard: offender.redCards++; break;
        }
    }

    public int GetTotalOfType(MatchEventType type)
    {
        int total = 0;
        foreach ((_, StatsFromMatch player) in sheet)
            total += figure(player, type);
        return total;
    }

    public static int figure(StatsFromMatch player, MatchEventType type) => type switch
    {
        MatchEventType.Goal => player.goalsScored,
        MatchEventType.Pass => player.passesMade,
        MatchEventType.Tackle => player.tacklesMade,
        MatchEventType.Shot => player.shotsOnGoal,
        MatchEventType.Intercept => player.intercepts,
        MatchEventType.Cross => player.crosses,
        MatchEventType.Dribble => (int)MathF.Round(player.distanceDribbled),
        MatchEventType.Clearance => player.clearances,
        MatchEventType.FailedTackle => player.challengesLost,
        MatchEventType.Smother => player.smothers,
        _ => 0,
    };

    public IEnumerable<StatsFromMatch> GetStatsFromMatch() => sheet.Values;

    /// <summary>Who took part is remembered.</summary>
    public void ClearLists()
    {
        foreach (int player in sheet.Keys.ToArray())
            sheet[player] = new StatsFromMatch(sheet[player].playerID) { tookPart = sheet[player].tookPart };
    }
}
