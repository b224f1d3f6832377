namespace Engine.Tests.TeamPlay;

public class UserPlayTests
{
    private readonly HeadlessMatch runner;
    private readonly cMatch match;

    public UserPlayTests()
    {
        FixtureInformation fixture = FixtureMaker.Make(6, isHomePlayed: true);
        HeadlessHost.Host(fixture);
        runner = new HeadlessMatch(fixture);
        match = runner.Match;
    }

    [Fact]
    public void The_users_man_dribbles_until_he_is_told_to_pass()
    {
        cPlayer onBall = PlayUntilUserHasBall();
        cPlayer receiver = match.HomeTeam.teamPos[onBall.teamPos == 8 ? 7 : 8];
        match.Inputs.AddInput(new MatchInputPass(runner.Time, onBall, new InputKickActions.PassSettings
        {
            target = receiver.GetPositionAbs(runner.Time),
            power = 20,
            alongGround = true,
        }, receiver.playerNum)
        {
            TeamPerforming = TeamID.HOME,
        });
        Assert.Equal(cAction.Type.PASS, NextKick());
    }

    [Fact]
    public void An_acrobats_pass_is_waited_for_until_it_is_played_whatever_is_rolled_back_for_it()
    {
        cPlayer onBall = PlayUntilUserHasBall();
        match.Inputs.AddInput(new MatchInputPass(match.time, onBall, new() { power = 20 }, match.HomeTeam.teamPos[7].playerNum)
        {
            SpecialAbilityData = new(Qev_SpecialAbilitiesData.SpecialAbilityType.AcrobatPass),
        });
        List<bool> waits = [];
        SeController.instance.OnStateBegins += () => waits.Add(match.IsInAcrobatPass);
        Assert.Equal(cAction.Type.PASS, NextKick());
        Assert.True(waits[0]);
        Assert.False(waits[^1]);
    }

    [Fact]
    public void The_users_shot_flies_where_he_aimed()
    {
        cPlayer onBall = PlayUntilUserHasBall();
        var target = new v3d(45 * match.HomeTeam.goalDirection, 2, 1);
        var shot = new SwipeKickShoot.ShotData { Aim = target, Power = 25 };
        shot.Input.PlayerShooting = onBall;
        match.Inputs.AddInput(new MatchInputShoot(runner.Time, onBall, shot) { TeamPerforming = TeamID.HOME });
        Assert.Equal(cAction.Type.SHOOT, NextKick());
        v3d velocity = match.ball.getVelocityAbs(match.currentState!.time + 0.05f);
        v3d way = target - match.ball.getPositionAbs(match.currentState.time);
        Assert.True(v3d.angleTo(v3d.flattenZ(velocity), v3d.flattenZ(way)) < 0.2f, $"It flies {velocity} instead of {way}.");
    }

    [Theory]
    [InlineData(20, cAction.Type.CONTROL)]
    [InlineData(37, cAction.Type.SHOOT)]
    public void A_high_ball_is_headed_at_the_goal_from_near_and_taken_down_from_afar(float x, cAction.Type first)
    {
        cPlayer onBall = PlayUntilUserHasBall();
        x *= match.HomeTeam.goalDirection;
        StandingMatch.Place(onBall, x, 0);
        match.ball.player = null;
        match.ball.kick(new p3d(new v3d(x, 0, 1.9f), v3d.zero, match.time));
        match.plan = new cPlan(subPlan.DRIBBLE);
        var shot = new SwipeKickShoot.ShotData { Aim = new v3d(45 * match.HomeTeam.goalDirection, 2, 1), Power = 25 };
        match.Inputs.AddInput(new MatchInputShoot(match.time - 0.1f, onBall, shot)
        {
            TeamPerforming = TeamID.HOME, state = MatchInput.State.ReadyToAction,
        });

        List<cAction> steps = match.Inputs.GetCurrentInputResult(onBall, false, true, null)!.Plan!.actions;

        Assert.Equal((first, cAction.Type.SHOOT), (steps[0].type, steps[^1].type));
    }

    [Fact]
    public void The_users_side_tackles_with_his_man_and_at_his_word_only()
    {
        cPlayer dribbler = match.AwayTeam.teamPos[9];
        dribbler.TimeInPossession = 100;
        cPlayer.qevDefensive = match.HomeTeam.teamPos[4];
        Assert.Null(ModularMatchSections.GetTacklingPlayer(dribbler, v3d.zero, 0, null));
        match.RollbackDueToTacklePress(false);
        Assert.Same(cPlayer.qevDefensive, ModularMatchSections.GetTacklingPlayer(dribbler, v3d.zero, 0, null));

        cPlayer user = match.HomeTeam.teamPos[9];
        user.TimeInPossession = 100;
        Assert.Same(match.AwayTeam, ModularMatchSections.GetTacklingPlayer(user, v3d.zero, 0, null)?.team);
    }

    private cPlayer PlayUntilUserHasBall()
    {
        while (runner.Time < 300)
        {
            runner.Step(1 / 30f);
            cState? state = match.currentState;
            bool keeps = state is
            {
                engineStateVal: engineStates.PLAYER_IN_CONTROL, teamInPlay: TeamID.HOME,
                nextTeamVal: TeamID.HOME
            }
                && state.playerOnBall == state.nextPlayerOnBall && state.playerOnBall != 1;
            if (!keeps)
                continue;
            Assert.NotEqual(cAction.Type.PASS, state!.type);
            return match.HomeTeam.players[state.playerOnBall];
        }

        throw new InvalidOperationException("The user's side never had the ball.");
    }

    private cAction.Type NextKick()
    {
        float end = runner.Time + 5;
        while (runner.Time < end)
        {
            runner.Step(1 / 30f);
            if (match.currentState!.IsKickState())
                return match.currentState.type;
        }

        return cAction.Type.NONE;
    }
}
