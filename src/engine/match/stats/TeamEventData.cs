/*
 * Turns match events into figures for each player of one side. ParseEventData credits the player
 * on the ball, then charges the opponent on the other side's sheet, either directly or through
 * MatchEventManager. The indexer creates missing entries, whereas Known leaves them missing, and
 * each setter picks one of the two. The screens read the same sheet through the other parts of the
 * class.
 */
namespace ME;

/// <summary>One side's statistics sheet: what each of its players did, as far as the event log has released it.</summary>
public partial class TeamEventData(TeamID team)
{
    /// <summary>
    /// Keyed by the player number that events carry, which may differ from the playerID inside the
    /// entry.
    /// </summary>
    private readonly SerializableDictionary<int, StatsFromMatch> sheet = new();

    public TeamID team { get; } = team;
    public IEnumerable<int> GetTeamPlayers => sheet.Keys;

    /// <summary>
    /// Reading is enough to create an entry, so a lookup here never fails for want of one.
    /// </summary>
    private StatsFromMatch this[int player]
    {
        get
        {
            AddNewPlayer(player);
            return sheet[player];
        }
    }

    public bool doesIdExist(int id) => sheet.ContainsKey(id);

    public void AddNewPlayer(int id)
    {
        if (doesIdExist(id))
            return;
        PlayerDictionary squad = cMatch.instance.teams[team].playerCache;
        // The entry takes the id from the squad's attributes where the squad has the number, else
        // the number itself. MergeWithOtherStats later matches on this id.
        sheet[id] = new StatsFromMatch(squad.ContainsKey(id) ? squad[id].attributes.id : id);
    }

    /// <summary>
    /// Expects an event of this side, since the opponent's share is booked on the other team.
    /// </summary>
    public void ParseEventData(MatchEvent happened)
    {
        MatchEventManager log = MatchEventManager.Instance;
        TeamEventData others = log.GetEventData(team == TeamID.HOME ? TeamID.AWAY : TeamID.HOME);
        StatsFromMatch player = this[happened.PlayerOnBall];
        // These three kinds alone do not prove that the player on the ball took part.
        if (happened is not (DribbleEvent or IncidentEvent or ArialChallengeEvent))
            player.tookPart = true;
        switch (happened)
        {
            case ScoreEvent goal:
                CountGoal(goal, player);
                // An own goal is conceded by the scorer's side, any other goal by the opponents.
                log.SetGoalConceded(goal.OwnGoal ? team : others.team);
                break;
            case InterceptedPassEvent intercepted:
                player.intercepts++;
                // The player on the ball is the interceptor, so the failed pass belongs to a
                // passer of the other side.
                log.SetPassFailed(others.team, intercepted.PassedBall);
                break;
            case PassEvent pass:
                // Here the player on the ball is the receiver. The passer is a second player of
                // this side and must be marked as taking part separately.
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
                log.SetChallengeLost(others.team, tackle.GetPlayerTackled);
                break;
            case FailedTackle failed:
                // The player who kept the ball wins a challenge but makes no tackle, so
                // challengesWon can exceed tacklesMade.
                player.challengesWon++;
                log.SetChallengeLost(others.team, failed.GetPlayerWhoFailed);
                break;
            case ShotEvent shot:
                CountShot(shot, player);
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
            default:
                CountStoppage(happened, player, others);
                break;
        }
    }

    /// <summary>
    /// Takes the kinds that the main switch does not name; kinds unknown here too add no figure.
    /// </summary>
    private void CountStoppage(MatchEvent happened, StatsFromMatch player, TeamEventData others)
    {
        switch (happened)
        {
            case PenaltyEvent penalty:
                player.penaltiesTaken++;
                others.AddPenaltyFaced(penalty.GetKeeperForPen);
                break;
            case IncidentEvent incident:
                // Known suffices for the fouled player, whose entry ParseEventData has just
                // created, while the offender's may still have to be made.
                SetFoulWon(incident.PlayerOnBall);
                others.SetFoulLost(incident.GetPlayerInWrong, incident.MyIncidentType);
                break;
            case InjuryEvent injury:
                player.injuries++;
                others.SetPlayerInjuredSomeone(injury.InjuredBy);
                break;
        }
    }

    /// <summary>
    /// Each shot falls under exactly one outcome, with on target tested first, so shotsOnGoal is
    /// the sum of the other three.
    /// </summary>
    private static void CountShot(ShotEvent shot, StatsFromMatch player)
    {
        player.shotsOnGoal++;
        if (shot.ShotOnTarget)
            player.shotsOnTarget++;
        else if (shot.ShotBlocked)
            player.shotsBlocked++;
        else
            player.shotsOffTarget++;
    }

    private void CountGoal(ScoreEvent goal, StatsFromMatch scorer)
    {
        // An own goal leaves early, so it adds neither to goalsScored nor to anyone's assists.
        if (goal.OwnGoal)
        {
            scorer.ownGoals++;
            return;
        }
        scorer.goalsScored++;
        // Without a pass before it, a goal names its scorer twice.
        if (goal.AssistingTeam == team && goal.Assist > 0 && goal.Assist != goal.Scored)
            this[goal.Assist].assists++;
    }

    /// <summary>
    /// These three go through the indexer and enter a number that is not in the sheet yet.
    /// </summary>
    public void SetPassFailed(int player) => this[player].failedPasses++;
    public void AddChallengeLost(int playerId) => this[playerId].challengesLost++;
    public void AddSprint(int id) => this[id].sprints++;

    // These may come without a player, as an injury that nobody caused does.
    public void SetGoalConceded(int num) => Known(num)?.goalsConceded += 1;
    public void AddPenaltyFaced(int id) => Known(id)?.penaltiesFaced += 1;
    public void SetFoulWon(int id) => Known(id)?.foulsWon += 1;
    public void SetPlayerInjuredSomeone(int id) => Known(id)?.injured += 1;
    public void SetTookPartInMatch(int id) => Known(id)?.tookPart = true;

    public void SetFoulLost(int id, IncidentType ie)
    {
        StatsFromMatch offender = this[id];
        offender.foulsConceded++;
        // ParseEventData skips incidents when marking who took part, so the offender is marked
        // here.
        offender.tookPart = true;
        switch (ie)
        {
            case IncidentType.Warning: offender.warnings++; break;
            // A second yellow raises yellowCards only; redCards counts the RedCard type alone.
            // Types not listed add just the foul.
            case IncidentType.YellowCard or IncidentType.SecondYellowCard: offender.yellowCards++; break;
            case IncidentType.RedCard: offender.redCards++; break;
        }
    }

    /// <summary>
    /// Hands out the live entries, which later events go on changing until ClearLists replaces
    /// them.
    /// </summary>
    public IEnumerable<StatsFromMatch> GetStatsFromMatch() => sheet.Values;

    /// <summary>Who took part is remembered.</summary>
    public void ClearLists()
    {
        // The keys are copied first because the loop assigns to the sheet it walks. Numbers and
        // ids stay, and new objects replace the old, so entries handed out earlier keep their
        // figures.
        foreach (int player in sheet.Keys.ToArray())
            sheet[player] = new StatsFromMatch(sheet[player].playerID) { tookPart = sheet[player].tookPart };
    }

    private StatsFromMatch? Known(int player) => sheet.TryGetValue(player, out StatsFromMatch? stats) ? stats : null;
}
