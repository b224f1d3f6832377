namespace Engine.Tests.TeamPlay;

public class RoomAmongMatesTests
{
    [Fact]
    public void Hardly_ever_are_two_team_mates_sent_to_one_place()
    {
        const float Near = 1.5f;
        int sent = 0, met = 0;
        for (int seed = 1; seed <= 3; seed++)
        {
            var game = new HeadlessMatch(FixtureMaker.Make(seed));
            int last = 0;
            while (!game.IsOver)
            {
                game.Step(0.1f);
                if (game.Match.stateHistory[^1].stateCount == last || game.Match.engineStateVal != engineStates.PLAYER_IN_CONTROL)
                    continue;
                last = game.Match.stateHistory[^1].stateCount;
                foreach (cTeam team in game.Match.teams)
                {
                    cPlayer[] free = [.. team.teamPos.Values.Where(KeepsShape)];
                    sent += free.Length;
                    met += free.Count(player => free.Any(other => other.teamPos < player.teamPos
                        && v3d.distXY(player.formationPitchPos, other.formationPitchPos) < Near));
                }
            }
        }
        Assert.True(met < 0.002f * sent, $"Of {sent} men {met} were sent to where a team-mate goes.");
    }

    [Theory]
    [InlineData(41, MarkingType.TIGHT, true)]
    [InlineData(41, MarkingType.LOOSE, false)]
    [InlineData(20, MarkingType.TIGHT, false)]
    public void Who_marks_tightly_in_his_own_penalty_area_makes_no_room(float x, MarkingType marking, bool stays)
    {
        var bench = new PitchBench();
        bench.Away.CreateQuickTeamPos();
        v3d place = bench.Point(x, 12);
        cPlayer marker = Send(3, formationActions.MARKING), runner = Send(6, formationActions.MAKE_RUN);
        marker.currentFormationData.formationActionTargetPlayer = bench.HomePlayer(9);
        bench.HomePlayer(9).markingRequirement = marking;

        new RoomAmongMates(bench.Away).Make();

        Assert.Equal((stays, !stays), (marker.formationPitchPos == place, runner.formationPitchPos == place));

        cPlayer Send(int position, formationActions action)
        {
            cPlayer player = bench.AwayPlayer(position);
            player.ReleaseRun();
            player.formationPitchPos = place;
            player.currentFormationData.formationAction = action;
            return player;
        }
    }

    private static bool KeepsShape(cPlayer player) => player.teamPos != 1 && player.IsAvailableToRun()
        && player.currentFormationData.formationAction is (formationActions.NONE or formationActions.MARKING);
}
