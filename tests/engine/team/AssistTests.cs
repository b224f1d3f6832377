namespace Engine.Tests.TeamPlay;

public class AssistTests
{
    [Fact]
    public void Only_who_had_the_ball_in_the_attack_can_have_laid_a_goal_on()
    {
        var wrong = new List<string>();
        int assists = 0;
        for (int seed = 1; seed <= 12; seed++)
        {
            var game = new HeadlessMatch(FixtureMaker.Make(seed));
            var attack = new HashSet<int>();
            TeamID side = TeamID.UNDEFINED;
            int last = 0;
            while (!game.IsOver)
            {
                game.Step(1 / 10f);
                foreach (cState state in game.Match.stateHistory)
                {
                    if (!state.liveUpdated || state.stateCount <= last)
                        continue;
                    last = state.stateCount;
                    if (state.goal is { } goal && goal.assister.playerNum > 0 && goal.assister.playerNum != goal.scorer.playerNum)
                    {
                        assists++;
                        if (goal.side == side && !attack.Contains(goal.assister.playerNum))
                            wrong.Add($"seed {seed}, {state.time:F1} s: {goal.assister.playerNum} for {goal.scorer.playerNum}");
                    }
                    if (state.engineStateVal != engineStates.PLAYER_IN_CONTROL)
                        continue;
                    if (state.teamInPlay != side)
                        attack.Clear();
                    side = state.teamInPlay;
                    attack.Add(state.playerOnBall);
                }
            }
        }
        Assert.Equal([], wrong);
        Assert.NotEqual(0, assists);
    }
}
