namespace Engine.Tests;

public class SteeredDefenderTests
{
    [Fact]
    public void ATackleStartsWhereTheUserLedHisDefender()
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
