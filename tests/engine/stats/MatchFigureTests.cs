namespace Engine.Tests.Stats;

public sealed class MatchFigureTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    [InlineData(6)]
    public void The_figures_add_up_to_the_result_and_the_home_side_always_attacks_left(int seed)
    {
        var game = new HeadlessMatch(FixtureMaker.Make(seed));
        game.Play();

        MatchEventManager log = MatchEventManager.Instance;
        foreach ((TeamID side, TeamID other, int forwards) in new[]
        {
            (TeamID.HOME, TeamID.AWAY, -1), (TeamID.AWAY, TeamID.HOME, 1)
        })
        {
            cTeamStats result = game.Stats.teams[side];
            StatsForMenuDisplay shots = log.GetEventData(side).GetStatsForShots(static _ => true);
            int ownGoals = log.GetEventData(other).GetStatsFromMatch().Sum(static player => player.ownGoals);
            Assert.Equal(result.score, shots.statsFilterCategory["Goal"] + ownGoals);
            Assert.Equal(result.shot - result.shotot,
                shots.statsFilterCategory["OffTarget"] + shots.statsFilterCategory["Blocked"]);
            Assert.Equal(result.cpass, log.GetEventData(side).GetStatsForPasses(static _ => true)[0].total);
            Assert.All(log.AllEvents.OfType<ShotEvent>().Where(shot => shot.Team == side),
                shot => Assert.True(shot.GetCorrectPosition(shot.ShooterPosition).X * forwards > 0));
            Assert.InRange(PlayerPositionRecorder.Instance.GetClosestPositionToAtTime(side, 1, 90).X * -forwards, 20, 47);
            Assert.InRange(PlayerPositionRecorder.Instance.GetPlayerDistanceMoved(side, 6), 200, 1200);
        }
    }
}
