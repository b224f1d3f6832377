namespace Engine.Tests.TeamPlay;

public class StoppageTests
{
    private readonly StandingMatch game = new(3);

    [Theory]
    [InlineData(engineStates.RED_CARD, 10, false)]
    [InlineData(engineStates.YELLOW_CARD, 11, false)]
    [InlineData(engineStates.NO_CARD, 11, false)]
    [InlineData(engineStates.RED_CARD, 10, true)]
    [InlineData(engineStates.YELLOW_CARD, 11, true)]
    public void A_sent_off_player_walks_and_his_side_goes_on_without_him(int card, int left, bool playStops)
    {
        MatchFeaturePlaceholder.RenderRefStates = playStops;
        cTeam fouled = game.Match.HomeTeam;
        var info = new ESI();
        info.Set("type", "card");
        info.Set("playerNum", 6);
        info.Set("foulPos", new v3d(5, 5, 0));
        info.Set("cardState", card);
        info.Set("kickState", engineStates.FREE_KICK_PREPARE);
        List<int> states = GoOnWith(engineStates.CARD_DECISION, info, fouled, 60);
        MatchFeaturePlaceholder.RenderRefStates = false;

        Assert.Contains(engineStates.FREE_KICK_PREPARE, states);
        Assert.Equal(card == engineStates.RED_CARD, states.Contains(engineStates.SENDING_OFF));
        Assert.Equal(left, fouled.otherTeam.players.Count);
        Assert.NotEmpty(states.SkipWhile(state => state != engineStates.FREE_KICK_PREPARE).Skip(1)); // the kick was taken
    }

    [Theory]
    [InlineData(engineStates.NO_CARD, RefereeMEEvent.RefereeActionType.Warning)]
    [InlineData(engineStates.YELLOW_CARD, RefereeMEEvent.RefereeActionType.YellowCard)]
    [InlineData(engineStates.SECOND_YELLOW_CARD, RefereeMEEvent.RefereeActionType.RedCard)]
    [InlineData(engineStates.RED_CARD, RefereeMEEvent.RefereeActionType.RedCard)]
    public void Whoever_is_sent_off_sees_a_red_card(int card, RefereeMEEvent.RefereeActionType shown)
    {
        var info = new ESI();
        info.Set("type", "card");
        info.Set("team", TeamID.AWAY);
        info.Set("playerNum", 6);
        info.Set("foulPos", new v3d(5, 5, 0));
        info.Set("cardState", card);
        info.Set("kickState", engineStates.FREE_KICK_PREPARE);
        RefereeMEEvent told = ToldAfter(engineStates.CARD_DECISION, info, game.Match.HomeTeam).OfType<RefereeMEEvent>().First();
        Assert.Equal(shown, told.RefereeReactionType);
    }

    [Fact]
    public void Every_opponent_but_the_keeper_stands_clear_when_a_free_kick_is_taken()
    {
        List<float> nearest = [];
        for (int seed = 1; nearest.Count < 30; seed++)
        {
            var match = new HeadlessMatch(FixtureMaker.Make(seed));
            SeController.instance.OnStateShown += state =>
            {
                if (state is { IsTakenRestart: true, engineStateVal: engineStates.FREE_KICK_PREPARE })
                    nearest.Add(DistanceOfOpponents(state));
            };
            match.Play();
        }
        Assert.InRange(nearest.Min(), 9, 100);

        static float DistanceOfOpponents(cState kick) => cMatch.instance.teams[kick.teamInPlay].otherTeam.players.Values
            .Where(man => man.teamPos != 1)
            .Min(man => v3d.distXY(man.GetPositionAbs(kick.time), kick.engineStateInfo.GetVec("foulPos")));
    }

    [Fact]
    public void Who_takes_a_free_kick_is_on_the_ball_even_if_it_lay_there_already()
    {
        cTeam side = game.Match.HomeTeam;
        PlayUntilInControl();
        var spot = new v3d(-20 * side.goalDirection, 5, 0);
        game.Match.ball.kick(new p3d(spot, v3d.zero, game.Match.stateHistory[^1].nextStateTime));
        var info = new ESI();
        info.Set("type", "freeKick");
        info.Set("foulPos", spot);
        cState? kick = null;
        SeController.instance.OnStateShown += state => kick ??= state.engineStateVal == engineStates.FREE_KICK_PREPARE
            && state.nextEngineStateVal != engineStates.FREE_KICK_PREPARE ? state : null;
        GoOnWith(engineStates.FREE_KICK_PREPARE, info, side, 60, onBall: 4);
        Assert.Equal(side.getKeeperNum(), kick!.playerOnBall);
    }

    [Fact]
    public void A_corner_is_taken_though_the_ball_lay_where_two_boards_meet()
    {
        cTeam side = game.Match.HomeTeam;
        PlayUntilInControl();
        var ball = new v3d(49.67f * side.goalDirection, 36.4f, 0);
        game.Match.ball.kick(new p3d(ball, v3d.zero, game.Match.stateHistory[^1].nextStateTime));
        var info = new ESI();
        info.Set("type", "corner");
        info.Set("pPos", ball);
        Assert.Contains(engineStates.CORNER, GoOnWith(engineStates.CORNER_PREPARE, info, side, 60));
    }

    [Fact]
    public void A_throw_in_stays_with_its_side_though_the_nearest_man_still_slides()
    {
        cTeam side = game.Match.HomeTeam;
        SeController.instance.OnStateBegins += () =>
        {
            if (game.Match.engineStateVal == engineStates.TACTICS_CHANCE)
                side.GetPlayerWithNumber(game.Match.playerOnBall)!
                    .setIndependent(indyTypes.SLIDING, game.Match.time, game.Match.time + 1, false);
        };
        var info = new ESI();
        info.Set("type", "deadBall");
        info.Set("boundaryInfo", new[] { KEY.bHigh, 0 });
        info.Set("pPos", new v3d(5, 32.1f, 0));
        info.Set("pVel", new v3d(0, 2, 0));
        TeamID? throwing = null;
        SeController.instance.OnStateShown += state =>
            throwing ??= state.engineStateVal == engineStates.THROW_IN_PREPARE ? state.teamInPlay : null;
        GoOnWith(engineStates.OUT_OF_PLAY, info, side.otherTeam, 15);
        Assert.Equal(side.homeAway, throwing);
    }

    [Fact]
    public void After_an_own_goal_somebody_plays_the_ball_out_of_the_net()
    {
        (cMatch match, cTeam side) = (game.Match, game.Match.HomeTeam);
        PlayUntilInControl();
        float scored = match.stateHistory[^1].nextStateTime;
        match.ball.kick(new p3d(new v3d(46 * side.goalDirection, 3, 0), v3d.zero, scored));
        foreach (cPlayer player in side.otherTeam.teamPos.Values)
        {
            player.newRun.FinishAtTime(scored);
            player.newRun.teleport(new v3d(10 * side.goalDirection, player.teamPos, 0), v3d.zero, 0.1f);
        }
        var info = new ESI();
        info.Set("players", new[] { new cPlayerID(4, TeamID.AWAY), new cPlayerID(5, TeamID.AWAY) });
        float nearest = -1;
        SeController.instance.OnStateShown += state =>
        {
            if (nearest < 0 && state.prevEngineState == engineStates.GOAL)
                nearest = side.otherTeam.teamPos.Values.Min(player =>
                    v3d.distXY(player.GetPositionAbs(state.time), match.ball.getPositionAbs(MathF.BitDecrement(state.time))));
        };
        GoOnWith(engineStates.GOAL, info, side, 20);
        Assert.InRange(nearest, 0, 2);
    }

    [Fact]
    public void A_keeper_who_has_come_out_smothers_the_ball()
    {
        cTeam side = game.Match.AwayTeam;
        PlayUntilInControl();
        side.teamPos[1].PerformedKeeperCharge = true;
        var info = new ESI();
        info.Set("type", "tackle");
        Assert.Contains(ToldAfter(engineStates.KEEPER_MAKING_SAVE, info, side, onBall: 1),
            told => told is KeeperSmotherBallMEEvent && told.Subject == side.teamPos[1].Pointer);
    }

    [Theory]
    [InlineData(1, engineStates.INJURY_NO_WITHDRAWAL)]
    [InlineData(3, engineStates.INJURY_TEMP_WITHDRAWAL)]
    [InlineData(5, engineStates.INJURY_WITHDRAWAL)]
    public void An_injury_is_treated_as_badly_as_it_is(int severity, int outcome)
    {
        cTeam side = game.Match.AwayTeam;
        var foul = new ESI();
        foul.Set("type", "foul");
        foul.Set("foulPos", new v3d(5, 5, 0));
        var info = new ESI();
        info.Set("type", "injury");
        info.Set("team", side.homeAway);
        info.Set("playerNum", 7);
        info.Set("foulPos", new v3d(5, 5, 0));
        info.Set("injID", game.Match.soccerEngine.injuries.getTestInjury(severity));
        info.Set("injLen", 20);
        info.Set("foulEs", engineStates.FREE_KICK_PREPARE);
        info.Set("foulEsi", foul);
        List<int> states = GoOnWith(engineStates.INJURY_ASSESS, info, side, 80);

        Assert.Contains(outcome, states);
        Assert.Contains(engineStates.PLAYER_IN_CONTROL, states.SkipWhile(state => state != engineStates.FREE_KICK_PREPARE));
        Assert.Equal(severity == 5, side.squad.isOffInjured(6));
        Assert.Equal(severity == 5 ? 10 : 11, side.players.Count);
    }

    [Fact]
    public void A_substitute_takes_the_place_of_the_man_he_replaces()
    {
        MatchFeaturePlaceholder.UseTactics = true;
        try
        {
            cTeam side = game.Match.HomeTeam;
            PlayUntilInControl();
            cTactics tactics = game.Match.getTeamTactics(side.homeAway);
            int place = tactics.lineUp[8];
            (tactics.lineUp[8], tactics.lineUp[12]) = (tactics.lineUp[12], place);
            Assert.True(game.Match.setTeamTactics(tactics, side.homeAway).success);
            List<int> states = PlayOn(60);

            Assert.Contains(engineStates.SUB_START, states);
            Assert.Contains(engineStates.PLAYER_IN_CONTROL, states.SkipWhile(state => state != engineStates.SUB_END));
            Assert.False(side.players.ContainsKey(9));
            Assert.Same(side.playerCache[13], side.teamPos[place + 1]);
        }
        finally
        {
            MatchFeaturePlaceholder.UseTactics = false;
        }
    }

    private List<MEEvent> ToldAfter(int engineState, ESI info, cTeam side, int onBall = 9)
    {
        var told = new List<MEEvent>();
        PlayUntilInControl();
        MEEventManager.OnMEEventGenerated = told.Add;
        GoOnWith(engineState, info, side, 10, onBall);
        MEEventManager.OnMEEventGenerated = null;
        return told;
    }

    private void PlayUntilInControl()
    {
        while (game.Match.stateHistory[^1] is not
            {
                engineStateVal: engineStates.PLAYER_IN_CONTROL,
                nextEngineStateVal: engineStates.PLAYER_IN_CONTROL
            })
            game.Runner.Step(0.1f);
    }

    /// <summary>Puts a state after the newest one, and tells which states follow.</summary>
    private List<int> GoOnWith(int engineState, ESI info, cTeam side, float seconds, int onBall = 9)
    {
        PlayUntilInControl();
        cState newest = game.Match.stateHistory[^1];
        newest.nextEngineStateVal = engineState;
        newest.nextEngineStateInfo = info;
        newest.nextTeamVal = side.homeAway;
        newest.nextPlayerOnBall = side.teamPos[onBall].playerNum;
        game.Match.loadState(newest, false);
        return PlayOn(seconds);
    }

    private List<int> PlayOn(float seconds)
    {
        var states = new List<int>();
        float end = game.Runner.Time + seconds;
        while (game.Runner.Time < end)
        {
            game.Runner.Step(0.1f);
            int now = game.Match.currentState!.engineStateVal;
            if (states.Count == 0 || states[^1] != now)
                states.Add(now);
        }

        return states;
    }
}
