namespace Engine.Tests.Core;

/// <summary>Whole matches in which the developer's switches bring about what seldom happens.</summary>
public sealed class ForcedIncidentTests : IDisposable
{
    private const int Foul = 2, Yellow = 4, Red = 5;

    private readonly LoggedLines log = new();
    private readonly List<cState> shown = [];
    private HeadlessMatch game = new(FixtureMaker.Make(4));

    public void Dispose() => log.Dispose();

    private static SeController Scene => SeController.instance;

    [Theory]
    [InlineData(Foul, engineStates.NO_CARD)]
    [InlineData(Yellow, engineStates.YELLOW_CARD)]
    [InlineData(Red, engineStates.RED_CARD)]
    public void A_forced_foul_is_punished_as_chosen_and_the_kick_is_taken(int forced, int card)
    {
        Scene.debugForceFouls[0] = Scene.debugForceFouls[1] = forced;
        Play();

        Assert.Contains(shown.SkipWhile(state => state.engineStateVal != card),
            state => state.engineStateVal == engineStates.PLAYER_IN_CONTROL);
        foreach (cTeam side in game.Match.teams)
        {
            int sentOff = game.Stats.teams[side.homeAway].rcIDs.Count;
            int injured = side.squad.starting.Count(player => player!.offInjuredTime >= 0);
            Assert.InRange(sentOff, 0, forced == Foul ? 0 : 2);
            Assert.Equal(11 - sentOff - injured, shown[^1].teams[side.homeAway].players.Count);
            Assert.Equal(sentOff, side.playerCache.Values.Count(player => side.IsPlayerSentOff(player.attributes.id)));
        }
        Assert.Equal(forced == Red,
            shown.Any(
                state => state.prevEngineState == engineStates.RED_CARD && state.engineStateVal == engineStates.SENDING_OFF));
    }

    [Fact]
    public void An_injury_is_logged_once_however_long_it_is_treated()
    {
        Scene.debugForceFouls[0] = Scene.debugForceFouls[1] = Foul;
        Scene.debugForceInjuries = SeController.LotsOfInjuries;
        Play();

        int injuries = game.Match.squads.Sum(squad => squad.starting.Sum(player => player!.injuries.Count));
        Assert.InRange(injuries, 2, 4);
        Assert.Equal(injuries, MatchEventManager.Instance.GetAllEventsOfType(MatchEventType.Injury).Count);
    }

    [Fact]
    public void Both_sides_take_their_shoot_out_kicks_at_one_goal()
    {
        Play(() => Scene.debugTriggerShootout |= shown.Count == 20);

        List<cState> kicks = shown.FindAll(state => state.engineStateVal == engineStates.SHOOTOUT_PENALTY);
        Assert.True(kicks.Count >= 6);
        Assert.All(kicks.Zip(kicks.Skip(1)), pair => Assert.NotEqual(pair.First.teamInPlay, pair.Second.teamInPlay));
        Assert.All(shown.Where(state => state.prevEngineState == engineStates.SHOOTOUT_PENALTY),
            arrival =>
                Assert.True(arrival.prevBallPos.vx * game.Match.penaltyGoalDirection > 34,
                    $"the ball went to {arrival.prevBallPos}"));
        Assert.NotEqual(game.Match.shootoutGoals[0], game.Match.shootoutGoals[1]);
    }

    /// <summary>He has just scored, or kept the goal. Late in a shoot-out keepers kick too.</summary>
    [Fact]
    public void The_winner_of_a_shoot_out_celebrates_with_the_man_of_the_last_kick()
    {
        cState last;
        for (int seed = 5; ; seed++)
        {
            Play(() => Scene.debugTriggerShootout |= shown.Count == 20);
            last = shown.FindLast(static state => state.engineStateVal == engineStates.SHOOTOUT_PENALTY)!;
            if (last.playerOnBall != game.Match.teams[last.teamInPlay].getKeeperNum())
                break;
            game = new HeadlessMatch(FixtureMaker.Make(seed));
            shown.Clear();
        }
        cPlayerID celebrating = shown.Find(static state => state.engineStateVal == engineStates.SHOOTOUT_CELEBRATE)!
            .engineStateInfo.Get<cPlayerID[]>("players")![0];
        cTeam winners = game.Match.teams[celebrating.team];
        Assert.Equal(winners.homeAway == last.teamInPlay ? last.playerOnBall : winners.getKeeperNum(), celebrating.playerNum);
    }

    [Theory]
    [InlineData(cAction.Type.HOLD_BALL, 1, -1)]
    [InlineData(cAction.Type.STANDOFF, -1, 50)]
    public void Players_keep_the_ball_when_those_plans_compete(cAction.Type step, float hold, float standOff)
    {
        Scene.debugAllScorers = true;
        MEBotProfileData profile = game.Match.m_botAI.CurrentProfile.MyData;
        (profile.MODDED_HOLD_WEIGHT, profile.MODDED_STANDOFF_WEIGHT) = (hold, standOff);
        Play();

        Assert.Contains(shown, state => state.type == step && state.nextPlayerOnBall == state.playerOnBall);
        Assert.All(shown.Where(state => state.engineStateVal == engineStates.PLAYER_IN_CONTROL),
            state => Assert.True(state.nextStateTime - state.time < 15));
    }

    [Fact]
    public void A_ball_cleared_is_counted_for_its_defender()
    {
        List<ClearanceEvent> clearances = [];
        for (int seed = 4; seed < 14 && clearances.Count == 0; seed++)
        {
            game = new HeadlessMatch(FixtureMaker.Make(seed));
            shown.Clear();
            Scene.debugAllScorers = true;
            MEBotProfileData profile = game.Match.m_botAI.CurrentProfile.MyData;
            (profile.MODDED_CLEAR_WEIGHT, profile.MODDED_CLEAR_PANIC_WEIGHT) = (50, 1);
            Play();
            clearances.AddRange(MatchEventManager.Instance.AllEvents.OfType<ClearanceEvent>());
        }
        Assert.NotEmpty(clearances);
        Assert.All(clearances, cleared => Assert.Contains(shown, state => state.time == cleared.Time
            && state.type == cAction.Type.LONG_BALL
            && (state.teamInPlay, state.playerOnBall) == (cleared.Team, cleared.PlayerOnBall)));
    }

    [Fact]
    public void Touches_and_the_time_in_play_are_known_after_a_match()
    {
        Play();

        IReadOnlyList<BallTouch> touches = TouchesMoniter.Instance.GetMatchTouchesSequential();
        Assert.True(touches.Count > 50);
        Assert.All(touches.Zip(touches.Skip(1)),
            pair =>
                Assert.NotEqual((pair.First.teamTouch, pair.First.teamMember), (pair.Second.teamTouch, pair.Second.teamMember)));
        Assert.Equal(touches.Count, TouchesMoniter.Instance.GetAllMatchTouchesSorted()
            .Values.Sum(side => side.allPlayerTouches.Values.Sum(own => own.Count)));

        BallPositionRecorder ball = BallPositionRecorder.Instance;
        Assert.InRange(ball.GetBallsTimeInPlay, 150, 230);
        Assert.Equal(shown[^1].time - shown.Find(state => state.clockTime > 0)!.time,
            ball.GetBallsTimeInPlay + ball.GetBallsTimeOutOfPlay, 0.01f);
    }

    private void Play(Action? afterState = null)
    {
        while (!game.IsOver && game.Time < 1500)
        {
            game.Step(1 / 30f);
            foreach (cState state in game.Match.stateHistory)
            {
                if (!state.liveUpdated || state.stateCount <= shown.Count)
                    continue;
                shown.Add(state);
                afterState?.Invoke();
            }
        }
        Assert.True(game.IsOver);
        Assert.Empty(log.Errors);
    }
}
