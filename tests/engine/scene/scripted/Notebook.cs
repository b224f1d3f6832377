using static Engine.Tests.Scene.Spectator;

namespace Engine.Tests.Scene;

/// <summary>A spectator's own account of a match, to lay beside the match's log and statistics.</summary>
public sealed class Notebook(Spectator seen)
{
    /// <summary>At the time at which the outcome is known, and under the name of the man it is known of.</summary>
    private sealed record Entry(float Time, MatchEventType Type, TeamID Side, int Player);

    private List<Entry> Entries =>
        field ??= [.. Kicks().Concat(Tackles()).Concat(Challenges()).Concat(Fouls()).Concat(Dribbles())];

    /// <summary>
    /// Smothers, clearances, headers and injuries are in the log too; a spectator's states do not tell them apart.
    /// </summary>
    public IEnumerable<string> DifferencesFrom(HeadlessMatch game)
    {
        List<Entry> logged =
        [
            .. from entry in MatchEventManager.Instance.AllEvents
            where entry is not (ScoreEvent or SmotherEvent or ClearanceEvent or ArialChallengeEvent or InjuryEvent)
            select new Entry(entry.Time, entry is CrossEvent ? MatchEventType.Pass : entry.EventType,
                entry.Team, entry.PlayerOnBall),
        ];
        List<string> differences = [.. Entries.Where(entry => !logged.Remove(entry)).Select(entry => $"not logged: {entry}")];
        differences.AddRange(logged.Select(entry => $"not seen: {entry}"));
        foreach (cTeam team in game.Match.teams)
        {
            differences.AddRange(Figures(team, game.Stats.teams[team.homeAway]).Where(figure => figure.Seen != figure.Kept)
                .Select(figure => $"{figure.Name} of {team.homeAway}: {figure.Seen} seen, {figure.Kept} kept"));
        }
        return differences;
    }

    private (string Name, int Seen, int Kept)[] Figures(cTeam team, cTeamStats stats)
    {
        (TeamID side, MatchEventManager log) = (team.homeAway, MatchEventManager.Instance);
        int Count(MatchEventType type) => Entries.Count(entry => entry.Type == type && entry.Side == side);
        int Sheet(MatchEventType type) => log.GetCombinedTotalForEvent(type, side);
        return
        [
            ("score", Goals(team), stats.score),
            ("logged goals", Goals(team), log.AllEvents.OfType<ScoreEvent>().Count(goal => goal.Team == side != goal.OwnGoal)),
            ("shots", seen.Touches.Count(kick => kick.Player.team == team && IsShot(kick)), stats.shot),
            ("passes arrived", Count(MatchEventType.Pass), stats.cpass),
            ("interceptions", Count(MatchEventType.Intercept), stats.playerStats.Sum(player => player?.intercepts ?? 0)),
            ("corners", Corners(side), stats.corner),
            ("shots on the sheet", Count(MatchEventType.Shot), Sheet(MatchEventType.Shot)),
            ("passes on the sheet", Count(MatchEventType.Pass), Sheet(MatchEventType.Pass) + Sheet(MatchEventType.Cross)),
            ("interceptions on the sheet", Count(MatchEventType.Intercept), Sheet(MatchEventType.Intercept)),
            ("tackles on the sheet", Count(MatchEventType.Tackle), Sheet(MatchEventType.Tackle)),
        ];
    }

    private int Corners(TeamID side) => seen.Touches.Count(touch => touch.Player.team.homeAway == side
        && MathF.Abs(touch.Flight.kickPosition.vx) > 44 && MathF.Abs(touch.Flight.kickPosition.vy) > 30
        && touch.Deed is PassSpaceMEEvent { IsSetPiece: true });

    /// <summary>Play stopped with the ball on its way through the goal that the side attacks.</summary>
    private int Goals(cTeam side) => seen.States.Count(state => state.engineStateVal == engineStates.GOAL
        && seen.Moments.Find(moment => moment.Time >= state.time)!.Ball is var ball
        && ball.vx * side.goalDirection > p3d.goalLineX - 0.5f && MathF.Abs(ball.vy) < p3d.postY + 0.5f
        && ball.vz < p3d.crossbarZ + 0.5f);

    /// <summary>A pass that the keeper has to dive for is one, and so is one that goes in.</summary>
    private bool IsShot(Touch kick) => kick.Deed is ShotMEEvent || kick.State.action == actions.SHOOT
        || kick.IsKick && kick.Flight.kickVelocity.vx * kick.Player.team.goalDirection > 0 && EndsInGoal(kick.State);

    /// <summary>The log has such a shot only as its goal.</summary>
    private bool IsShotIn(Touch kick) => IsShot(kick) && EndsInGoal(kick.State);

    /// <summary>Even if the keeper or a post has touched the ball on its way.</summary>
    private bool EndsInGoal(cState flight) => flight.nextEngineStateVal == engineStates.GOAL
        || flight.nextEngineStateVal is engineStates.KEEPER_MAKING_SAVE or engineStates.HITTING_POST
        && seen.States.Exists(next => next.time == flight.nextStateTime && EndsInGoal(next));

    private IEnumerable<Entry> Kicks()
    {
        foreach (Touch kick in seen.Touches.Where(touch => touch.IsKick))
        {
            (cState state, TeamID side) = (kick.State, kick.Player.team.homeAway);
            if (state.engineStateVal == engineStates.PENALTY_PREPARE)
                yield return new Entry(kick.Time, MatchEventType.Penalty, side, kick.Player.playerNum);
            if (IsShotIn(kick))
                continue;
            if (IsShot(kick))
                yield return new Entry(state.nextStateTime, MatchEventType.Shot, side, kick.Player.playerNum);
            else if (state.nextEngineStateVal == engineStates.PLAYER_IN_CONTROL
                && state.nextEngineStateInfo?.GetText("type") != "offside"
                && (state.nextTeamVal != side || state.nextPlayerOnBall != kick.Player.playerNum))
                yield return new Entry(state.nextStateTime, state.nextTeamVal == side
                    ? MatchEventType.Pass
                    : MatchEventType.Intercept, state.nextTeamVal, state.nextPlayerOnBall);
        }
    }

    private IEnumerable<Entry> Tackles() =>
        from deed in seen.Deeds
        where deed.Event is TackleMEEvent { IsKeeperCharge: false, PurelyVisual: false }
        let tackle = (TackleMEEvent)deed.Event
        let winner = tackle.TackleLoss ? seen.PlayerOf(tackle.TackledSubject!.Id) : seen.PlayerOf(deed.Person)
        select new Entry(deed.Time, tackle.TackleLoss ? MatchEventType.FailedTackle : MatchEventType.Tackle,
            winner.team.homeAway, winner.playerNum);

    /// <summary>
    /// Two men reach a loose ball together. The log calls it a tackle, or a failed one where the first loses it.
    /// </summary>
    private IEnumerable<Entry> Challenges() =>
        from state in seen.States
        where state.nextEngineStateVal == engineStates.PLAYER_IN_CONTROL
            && state.nextEngineStateInfo?.Get<cFoul>("checkFoul")?.type == tackleTypes.FIFTY_FIFTY
            || state.nextEngineStateVal == engineStates.KEEPER_MAKING_SAVE
            && state.nextEngineStateInfo?.ContainsKey("TackleWinnerTeam") == true
        select new Entry(state.nextStateTime,
            state.nextEngineStateInfo!.GetBool("TackleFail") ? MatchEventType.FailedTackle : MatchEventType.Tackle,
            state.nextTeamVal, state.nextPlayerOnBall);

    private IEnumerable<Entry> Fouls() =>
        from state in seen.States
        where state.action == actions.FOUL && state.engineStateInfo.Get<cFoul>("checkFoul") != null
        let fouled = state.engineStateInfo.Get<cFoul>("checkFoul")!.tackledPlayer
        let decision = seen.States.Find(later => later.time > state.time && later.engineStateVal == engineStates.CARD_DECISION)
        select new Entry(decision?.time ?? state.time, MatchEventType.Incident, fouled.team.homeAway, fouled.playerNum);

    /// <summary>One man's touches in a row that carry the ball 10 m or more between the places that the log keeps.</summary>
    private IEnumerable<Entry> Dribbles()
    {
        Touch? first = null;
        foreach ((Touch touch, Touch? next) in seen.Touches.Zip(seen.Touches.Skip(1).Append(null)))
        {
            if (touch.State.action != actions.DRIBBLE)
                continue;
            first ??= touch;
            if (next?.Player == touch.Player && next.State.action == actions.DRIBBLE && next.Time == touch.State.nextStateTime)
                continue;
            if (Vector3.Distance(Logged(first.Flight.kickPosition), Logged(seen.BallAtEnd[touch.State])) >= 10)
                yield return new Entry(first.Time, MatchEventType.Dribble, touch.Player.team.homeAway, touch.Player.playerNum);
            first = null;
        }

        static Vector3 Logged(v3d place) =>
            StatsPositionConverter.UnconvertPosition(StatsPositionConverter.ConvertPosition(place.toVector3(true)));
    }
}
