namespace Engine.Tests.Core;

public class CreditedGoalTests
{
    /// <summary>Who touched the ball last and before that; home scores.</summary>
    [Theory]
    [InlineData("home 9, home 7", "home 9 from home 7")]
    [InlineData("away 1, home 9", "home 9")]
    [InlineData("away 4, home 9", "home 9")]
    [InlineData("away 4, away 5", "own goal of away 4 from away 5")]
    [InlineData("away 1, away 4", "own goal of away 4")] // he left his keeper no choice
    public void A_goal_is_credited_to_whoever_meant_or_caused_it(string touches, string credited)
    {
        var bench = new PitchBench();
        bench.PutBall(45.5f);
        cState first = bench.Match.stateHistory[0];
        var state = new cState
        {
            time = bench.Match.time, teams = first.teams, engineStateVal = engineStates.GOAL, engineStateInfo = new ESI(),
        };
        state.engineStateInfo.Set("players", touches.Split(", ").Select(Read).ToArray());

        bench.Match.GenerateUIEvents(state);

        CreditedGoal goal = state.goal!;
        Assert.Equal(TeamID.HOME, goal.side);
        Assert.Equal(credited, (goal.goalType == (int)goalTypes.OWN_GOAL ? "own goal of " : "") + Tell(goal.scorer)
            + (goal.assister.playerNum > 0 ? " from " + Tell(goal.assister) : ""));
    }

    private static cPlayerID Read(string text) =>
        new(int.Parse(text[5..]), text.StartsWith("home") ? TeamID.HOME : TeamID.AWAY);

    private static string Tell(cPlayerID player) => $"{(player.team == TeamID.HOME ? "home" : "away")} {player.playerNum}";
}
