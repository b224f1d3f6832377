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
            var attack = new HashSet<int>();
            TeamID side = TeamID.UNDEFINED;
            foreach (cState state in StatesOf(new HeadlessMatch(FixtureMaker.Make(seed))))
            {
                if (state.goal is { } goal && goal.assister.playerNum > 0 && goal.assister.playerNum != goal.scorer.playerNum)
                {
                    assists++;
                    if (goal.side == side && !attack.Contains(goal.assister.playerNum))
                        wrong.Add($"seed {seed}, {state.time:F1} s: {goal.assister.playerNum} for {goal.scorer.playerNum}");
                }
                if (state.engineStateVal is not (engineStates.PLAYER_IN_CONTROL or engineStates.KICK_OFF
                    or engineStates.FREE_KICK_PREPARE or engineStates.THROW_IN_PREPARE or engineStates.CORNER
                    or engineStates.KEEPER_KICK_PREPARE or engineStates.GOAL_KICK_PREPARE))
                    continue;
                if (state.teamInPlay != side)
                    attack.Clear();
                side = state.teamInPlay;
                attack.Add(state.playerOnBall);
            }
        }
        Assert.Equal([], wrong);
        Assert.NotEqual(0, assists);
    }

    /// <summary>Each state that the match has lived through, once.</summary>
    private static IEnumerable<cState> StatesOf(HeadlessMatch game)
    {
        int last = 0;
        while (!game.IsOver)
        {
            game.Step(1 / 10f);
            foreach (cState state in game.Match.stateHistory.Where(state => state.liveUpdated && state.stateCount > last))
            {
                last = state.stateCount;
                yield return state;
            }
        }
    }
}
