namespace Engine.Tests.Scene;

/// <summary>Somebody who presses all the time, in every situation.</summary>
public class ScriptedInputTests
{
    private sealed record Press(float Time, MatchInput Input);

    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    public void What_the_man_on_the_ball_is_told_he_does(int seed)
    {
        using var log = new LoggedLines();
        var game = new HeadlessMatch(FixtureMaker.Make(seed));
        var steering = new SideSteering();
        steering.TakeOver();
        var presses = new List<Press>();
        float lastWhistle = float.MaxValue;
        for (float next = 10; !game.IsOver && game.Time < 1000; game.Step(1 / 60f))
        {
            steering.Update();
            if (game.Match.currentState!.engineStateVal == engineStates.SECOND_HALF_END)
                lastWhistle = MathF.Min(lastWhistle, game.Match.currentState.time);
            if (game.Time < next)
                continue;
            next = game.Time + 0.8f;
            if (Tell(game, steering, presses.Count) is { } input)
                presses.Add(new Press(game.Time, input));
        }

        Assert.Empty(log.Errors);
        Assert.True(presses.Count > 10, $"only {presses.Count} presses");
        Assert.Empty(presses.Where(press => press.Input.state != MatchInput.State.Actioned && press.Time < lastWhistle - 1)
            .Select(press => $"{press.Input.type} at {press.Time}"));
    }

    /// <summary>A pass, a shot or a ball into space, when he still has the ball at the end of what is shown.</summary>
    private static MatchInput? Tell(HeadlessMatch game, SideSteering steering, int count)
    {
        cMatch match = game.Match;
        cState state = match.currentState!;
        bool hasBall = state.engineStateVal == engineStates.PLAYER_IN_CONTROL && state.nextEngineStateVal == engineStates.PLAYER_IN_CONTROL
            && state.teamInPlay == TeamID.HOME && state.nextTeamVal == TeamID.HOME && state.nextPlayerOnBall == state.playerOnBall;
        if (!hasBall || steering.Steered?.playerNum != state.playerOnBall)
            return null;
        var ahead = new v3d(match.HomeTeam.goalDirection, count % 5 * 0.4f - 0.8f, 0);
        if (count % 3 == 0)
            steering.Shoot(ahead, 0.6f);
        else if (count % 3 == 1)
            steering.PassAlong(ahead, 0.3f);
        else
            steering.Pass(steering.Steered.GetPositionAbs(game.Time) + ahead * 14);
        return match.Inputs.HomeInput;
    }
}
