using VisualEngine;

namespace Engine.Tests.Core;

/// <summary>The developers' checks find what is wrong, and nothing where nothing is.</summary>
public class HistoryChecksTests
{
    private readonly HeadlessMatch game = new(FixtureMaker.Make(4));
    private readonly cMatch match;

    public HistoryChecksTests()
    {
        match = game.Match;
        while (game.Time < 60)
            game.Step(0.1f);
    }

    private bool Reports(Action check)
    {
        SeController.instance.debugMatch = new cDebugMatch();
        check();
        return !SeController.instance.debugMatch.breakFlag;
    }

    [Fact]
    public void A_gap_in_the_history_is_reported()
    {
        Assert.False(Reports(match.testHistory));
        match.stateHistory.RemoveAt(match.stateHistory.Count - 2);
        Assert.True(Reports(match.testHistory));
    }

    [Fact]
    public void A_match_differs_from_every_state_but_its_own()
    {
        cState now = match.debugSaveState();
        Assert.False(Reports(() => match.compareState(now)));
        Assert.True(Reports(() => match.compareState(match.stateHistory[1])));
    }

    [Fact]
    public void An_awaited_option_and_a_jump_in_a_run_are_reported()
    {
        match.debugSelectedAction = "Pass 9";
        Assert.False(Reports(() => cDebugMatch.breakAt("Pass", 8)));
        Assert.True(Reports(() => cDebugMatch.breakAt("Pass", 9)));

        cPlayer runner = match.HomeTeam.teamPos[9];
        Assert.False(Reports(runner.debugTestRunContinuity));
        runner.newRun.teleport(runner.newRun.endPosition() + new v3d(2, 0, 0), v3d.zero, 1);
        Assert.True(Reports(runner.debugTestRunContinuity));
    }

    [Fact]
    public void A_passage_is_described_by_what_was_done_with_the_ball()
    {
        List<cState> held =
            match.stateHistory.FindAll(static state => state.engineStateVal == engineStates.PLAYER_IN_CONTROL)[^5..];
        actions[] done = [actions.DRIBBLE, actions.LONG_BALL, actions.TACKLE, actions.THROW_IN, actions.SHOOT];
        foreach ((cState state, actions action) in held.Zip(done))
            state.action = action;
        var sampler = new MatchScenarioSampler();
        (float from, float end) = (held[0].nextStateTime + 0.01f, held[^1].nextStateTime);
        sampler.CreateScenarioSample(match, end, end - from);

        List<VEA> records = sampler.ActiveSample!.VEAs;
        Assert.Equal([VEAType.Pass, VEAType.ThrowIn, VEAType.Shot], records.Select(static record => record.Type));
        VEA last = records[^1];
        Assert.Equal((held[^1].time, held[^1].playerOnBall), (last.time.contactTime, last.subject.character.ID));
    }

    [Fact]
    public void A_future_that_is_cleared_leaves_what_was_due_then()
    {
        cState last = match.stateHistory[^3];
        match.ClearFutureStates(last.nextStateTime);

        Assert.Same(last, match.stateHistory[^1]);
        Assert.All(match.updater.events, due => Assert.True(due.time > last.nextStateTime));
        Assert.NotEmpty(match.updater.events);
    }
}
