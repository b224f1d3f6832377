namespace Engine.Tests.Foundation;

public class EngineDebugTests
{
    [Fact]
    public void A_record_goes_on_to_the_object_that_takes_its_name()
    {
        var tracker = new MemoryBlobTracker<cRot>(static () => new cRot());
        cRot first = new(), second = new();
        tracker.TrackBlob(first, "keeper");
        tracker.TrackBlob(first, "keeper");
        tracker.TrackBlob(second, "keeper");

        (cRot tracked, MemoryBlob record) = Assert.Single(tracker.Blobs);
        Assert.Same(second, tracked);
        Assert.Equal((2, 1), (record.Total, record.Reallocated));
    }

    [Fact]
    public void The_watch_tells_hundredths() =>
        Assert.Equal("01:02:03.45", EasyStopwatch.Tell(new TimeSpan(0, 1, 2, 3, 456)));

    [Fact]
    public void Explained_decisions_are_the_same_decisions()
    {
        ulong plain = Play(isExplained: false, out int silent), explained = Play(isExplained: true, out int told);
        Assert.Equal(plain, explained);
        Assert.Equal(0, silent);
        Assert.True(told > 0);
    }

    private static ulong Play(bool isExplained, out int explanations)
    {
        cDecisionData.Explains = isExplained;
        try
        {
            var game = new HeadlessMatch(FixtureMaker.Make(5), minutes: 1);
            game.Play();
            explanations = game.Match.teams.SelectMany(static team => team.playerCache.Values)
                .SelectMany(static player => player.onBallPlayerDecisions.results)
                .Count(static result => result.decisionData != null);
            return game.Hash;
        }
        finally
        {
            cDecisionData.Explains = false;
        }
    }
}
