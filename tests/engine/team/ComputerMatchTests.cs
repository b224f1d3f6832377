namespace Engine.Tests.TeamPlay;

public sealed class ComputerMatchTests : IDisposable
{
    private readonly int division = cMatch.CurrentQevDivision;

    public void Dispose() => cMatch.CurrentQevDivision = division;

    [Fact]
    public void Both_computer_sides_pass_shoot_and_win_the_ball()
    {
        cMatch.CurrentQevDivision = 5;
        var seen = new HashSet<(TeamID, string)>();
        for (int seed = 1; seed <= 4; seed++)
        {
            var game = new StandingMatch(seed);
            int last = -1;
            while (game.Runner.Time < 200 && !game.Runner.IsOver)
            {
                game.Runner.Step(0.1f);
                if (game.Match.currentState is not { } state || state.stateCount == last)
                    continue;
                last = state.stateCount;
                if (state.action is actions.PASS or actions.SHOOT)
                    seen.Add((state.teamInPlay, state.action.ToString()));
            }
            foreach (ME.MatchEvent happened in MatchEventManager.Instance.AllEvents)
                if (happened is TackleEvent)
                    seen.Add((happened.Team, "TACKLE"));
        }

        foreach (TeamID side in new[] { TeamID.HOME, TeamID.AWAY })
            foreach (string deed in new[] { "PASS", "SHOOT", "TACKLE" })
                Assert.Contains((side, deed), seen);
    }
}
