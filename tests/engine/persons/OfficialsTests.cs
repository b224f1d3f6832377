/*
 * Checks the referee and the linesmen: stoppage time, signals, flags, positions and the sides they
 * follow. Some cases ask the officials of a fresh match directly; others step whole matches and
 * watch the state history or the events. Where an incident cannot be counted on, seeds are tried
 * in turn until a match contains it.
 */
namespace Engine.Tests.Persons;

public class OfficialsTests
{
    /// <summary>
    /// Each test case gets its own match, so recorded stoppages and changed directions do not carry
    /// over.
    /// </summary>
    private readonly cMatch match = new HeadlessMatch(FixtureMaker.Make(6)).Match;

    [Theory]
    [InlineData(0f, 0)]
    [InlineData(30f, 1)]
    [InlineData(60f, 2)]
    [InlineData(45f, 1)]
    [InlineData(400f, 6)]
    public void Stoppages_become_whole_minutes(float seconds, int minutes)
    {
        match.referee.recordStoppage(10f, seconds, 1);
        // This stoppage comes at 90, after the moment 50 asked about, so its 300 seconds must not
        // be counted.
        match.referee.recordStoppage(90f, 300f, 1);
        Assert.Equal(minutes, match.referee.getStoppageMinutes(50f, 1));
    }

    [Fact]
    public void The_referee_and_his_linesmen_signal_a_goal_kick()
    {
        var signals = new List<RefSignalMEEvent>();
        // Not every match has one.
        for (int seed = 6; signals.Count == 0; seed++)
        {
            var game = new HeadlessMatch(FixtureMaker.Make(seed));
            // The callback is static, so each round replaces the one before; the list it fills is
            // shared by the rounds.
            MEEventManager.OnMEEventGenerated = happened =>
            {
                if (happened is RefSignalMEEvent { eventToSignal: MERefSignal.GoalKick } signal)
                    signals.Add(signal);
            };
            // Play goes on until the goal kick has been taken, so that all three officials have
            // had time to signal.
            while (!game.IsOver && !game.Match.stateHistory.Exists(state =>
                state.prevEngineState == engineStates.GOAL_KICK_PREPARE
                && state.engineStateVal == engineStates.PLAYER_IN_CONTROL))
                game.Step(1 / 10f);
        }
        // Left in place, the callback would go on collecting from matches played later.
        MEEventManager.OnMEEventGenerated = null;
        // The subjects are counted and not the signals: the referee and two linesmen make three.
        Assert.Equal(3, signals.Select(signal => signal.Subject).Distinct().Count());
    }

    [Theory]
    [InlineData(30, 1)]
    [InlineData(-30, 0)]
    public void The_linesman_of_that_half_is_seen_to_flag_an_offside(float x, int flagging)
    {
        var game = new HeadlessMatch(FixtureMaker.Make(6));
        // An ordinary state of play is needed first, because it is turned into an offside by hand
        // below.
        while (game.Match.stateHistory[^1].engineStateVal != engineStates.PLAYER_IN_CONTROL)
            game.Step(1 / 10f);
        cState offside = game.Match.stateHistory[^1];
        offside.engineStateInfo.Set("type", "offside");
        offside.engineStateInfo.Set("foulPos", new v3d(x, 5, 0));
        var flagged = new HashSet<int>();
        // The flag goes up only after the state has run out, so the match is followed for three
        // more seconds.
        while (game.Time < offside.nextStateTime + 3)
        {
            game.Step(1 / 10f);
            flagged.UnionWith(Enumerable.Range(0, 2).Where(i => game.Match.linesmen[i].lineState == linesmanStates.OFFSIDE));
        }
        // The other linesman must not flag at any step, so the set has to hold this one alone.
        Assert.Equal([flagging], flagged);
    }

    [Fact]
    public void Play_changed_after_a_goal_keeps_the_time_lost_by_it()
    {
        cMatch played = match;
        cState? goal = null;
        // Not every match has one.
        for (int seed = 6; goal == null; seed++)
        {
            var game = new HeadlessMatch(FixtureMaker.Make(seed));
            played = game.Match;
            while (!game.IsOver && goal == null)
            {
                game.Step(1 / 30f);
                goal = played.stateHistory.Find(state => state.engineStateVal == engineStates.GOAL);
            }
        }
        // The time lost is read when the goal state ends, and the rollback goes to that same
        // moment, so the stoppage must survive it.
        float end = goal.nextStateTime;
        float lost = played.referee.getStoppageTime(end, played.currentPeriod);
        played.RollBackStates(end);
        // Two zeros would also be equal, so some time must really have been lost.
        Assert.NotEqual(0f, lost);
        Assert.Equal(lost, played.referee.getStoppageTime(end, played.currentPeriod));
    }

    [Fact]
    public void The_referee_keeps_out_of_play_and_waits_at_his_place_when_a_goal_has_been_celebrated()
    {
        (int near, int seen) = (0, 0);
        var away = new List<float>();
        for (int seed = 1; seed <= 8; seed++)
        {
            var game = new HeadlessMatch(FixtureMaker.Make(seed));
            cMatch played = game.Match;
            for (int before = 0; !game.IsOver;)
            {
                game.Step(1 / 10f);
                v3d place = played.referee.GetPositionAbs(game.Time);
                int state = played.GetStateFromHistory(game.Time)?.engineStateVal ?? 0;
                // Only the step at which the return for the kick-off ends is measured. His place
                // is the root of 40, about 6.3 metres, from the centre spot, and the list keeps
                // how far he is off that distance.
                if (state == engineStates.KICK_OFF_PREPARE && before == engineStates.KICKOFF_RETURN)
                    away.Add(MathF.Abs(v3d.length(place) - MathF.Sqrt(40)));
                // The state is remembered before the continue, or changes outside open play would
                // be missed.
                before = state;
                if (state != engineStates.PLAYER_IN_CONTROL)
                    continue;
                // Only steps with a player in control count; the referee may be within 3 metres of
                // the ball in at most 0.5 per cent of them.
                seen++;
                near += v3d.distXY(place, played.ball.getPositionAbs(game.Time)) < 3 ? 1 : 0;
            }
        }
        Assert.InRange((float)near / seen, 0, 0.005f);
        // The check below would pass on an empty list, so at least one kick-off after a goal is
        // required.
        Assert.NotEmpty(away);
        Assert.All(away, static metres => Assert.InRange(metres, 0, 1));
    }

    /// <summary>
    /// With direction 1 the home side attacks towards positive x and defends the left half, so the
    /// left linesman follows it. Turning the direction round swaps the teams.
    /// </summary>
    [Theory]
    [InlineData(1, true, PatrolArea.BOTTOM_LEFT, TeamID.HOME)]
    [InlineData(1, false, PatrolArea.TOP_RIGHT, TeamID.AWAY)]
    [InlineData(-1, true, PatrolArea.TOP_LEFT, TeamID.AWAY)]
    [InlineData(-1, false, PatrolArea.BOTTOM_RIGHT, TeamID.HOME)]
    public void A_linesman_follows_the_side_that_defends_his_half(int homeDirection, bool left,
        PatrolArea patrol, TeamID followed)
    {
        // Both sides are set, and in opposite directions, because the linesman's choice depends on
        // which team defends his half.
        match.teams[TeamID.HOME].setGoalDirection(homeDirection);
        match.teams[TeamID.AWAY].setGoalDirection(-homeDirection);
        cLinesman linesman = match.linesmen[left ? 0 : 1];
        Assert.Equal((followed, patrol), (linesman.GetTeamToFollow().homeAway, linesman.currentPatrol));
    }
}
