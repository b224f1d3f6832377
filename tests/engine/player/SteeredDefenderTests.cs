namespace Engine.Tests;

public class SteeredDefenderTests
{
    [Fact]
    public void A_defender_is_led_on_from_where_he_was_seen()
    {
        var match = new HeadlessMatch(FixtureMaker.Make(200));
        cPlayer defender = match.Match.HomeTeam.teamPos[5];
        while (match.Match.nextStateTime - match.Time is not (> 0.5f and < 0.9f)
            || v3d.length(defender.newRun.velocityAbs(match.Time)) < 4)
            match.Step(0.1f);

        // What was planned for him ends here, and the next state lets him come to rest.
        defender.newRun.chopEnd(match.Time);
        match.Match.PlayOnFromRunOf(defender);
        match.Step(0.3f);
        v3d seen = defender.GetPositionAbs(match.Time);
        defender.DefensiveAnalogMovement(v3d.zero, 8);
        Assert.Equal(0, v3d.distXY(seen, defender.GetPositionAbs(match.Time)), 2);
    }

    [Fact]
    public void The_linesmen_stay_where_they_are_when_their_last_man_is_led_away()
    {
        var match = new HeadlessMatch(FixtureMaker.Make(200));
        int led = 0;
        while (led < 100 && !match.IsOver)
        {
            match.Step(0.4f);
            if (match.Match.currentState is not { engineStateVal: engineStates.PLAYER_IN_CONTROL, teamInPlay: TeamID.AWAY })
                continue;
            v3d[] seen = Places();
            match.Match.HomeTeam.teamPos[2 + led++ % 4].DefensiveAnalogMovement(v3d.zero, 8);
            match.Step(0.001f);
            Assert.All(seen.Zip(Places()), place => Assert.InRange(v3d.distXY(place.First, place.Second), 0, 0.05f));
        }
        Assert.Equal(100, led);

        v3d[] Places() => [.. match.Match.linesmen.Select(linesman => linesman.GetPositionAbs(match.Time))];
    }

    [Fact]
    public void A_tackle_starts_where_the_user_led_his_defender()
    {
        FixtureInformation fixture = FixtureMaker.Make(200);
        fixture.Data.home.isAI = false;
        var match = new HeadlessMatch(fixture);
        const float frame = 1 / 30f;
        int tackles = 0;
        while (tackles < 20 && !match.IsOver)
        {
            match.Step(frame);
            if (match.Match.currentState is not { engineStateVal: engineStates.PLAYER_IN_CONTROL, teamInPlay: TeamID.AWAY })
                continue;
            if (SwipeKickInputController.Instance.GetContestingPlayerOnTeam(TeamID.HOME) is not { } defender)
                continue;
            defender.DefensiveAnalogMovement(match.Match.ball.getPositionAbs(match.Time), 8);
            for (int i = 0; i < 10; i++)
                match.Step(frame);

            v3d led = defender.GetPositionAbs(match.Time);
            match.Match.RollbackDueToTacklePress(false);
            match.Step(frame);
            Assert.InRange(v3d.distXY(led, defender.GetPositionAbs(match.Time)), 0, 0.7f);
            tackles++;
        }
        Assert.Equal(20, tackles);
    }
}
