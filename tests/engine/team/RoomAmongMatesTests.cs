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

    private static bool KeepsShape(cPlayer player) => player.teamPos != 1 && player.IsAvailableToRun()
        && player.currentFormationData.formationAction is (formationActions.NONE or formationActions.MARKING);
}
