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
    public void A_future_that_is_cleared_leaves_what_was_due_then()
    {
        cState last = match.stateHistory[^3];
        match.ClearFutureStates(last.nextStateTime);

        Assert.Same(last, match.stateHistory[^1]);
        Assert.All(match.updater.events, due => Assert.True(due.time > last.nextStateTime));
        Assert.NotEmpty(match.updater.events);
    }
}
