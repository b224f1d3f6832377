/*
 * Checks the engine's debugging aids: the bookkeeping of tracked objects, the text of a time span,
 * and explained decisions. The explanation check plays the same seeded match twice through Play,
 * with the static Explains switch off and then on, and compares the two hashes. It then recomputes
 * the explained scores from their recorded terms.
 */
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
        // Three calls leave a total of 2 with one reallocation: repeating the same object under
        // its name adds nothing, a second object does.
        tracker.TrackBlob(second, "keeper");

        (cRot tracked, MemoryBlob record) = Assert.Single(tracker.Blobs);
        Assert.Same(second, tracked);
        Assert.Equal((2, 1), (record.Total, record.Reallocated));
    }

    /// <summary>
    /// The 456 milliseconds are cut to 45 hundredths; rounding would give 46.
    /// </summary>
    [Fact]
    public void The_watch_tells_hundredths() =>
        Assert.Equal("01:02:03.45", EasyStopwatch.Tell(new TimeSpan(0, 1, 2, 3, 456)));

    [Fact]
    public void Explained_decisions_are_the_same_decisions()
    {
        ulong plain = Play(isExplained: false, out List<cDecisionData> silent);
        ulong explained = Play(isExplained: true, out List<cDecisionData> told);
        Assert.Equal(plain, explained);
        Assert.Empty(silent);

        List<cPlayerSpecificDecisionData> places = [.. told.SelectMany(static data => data.spaceBallData?.playerData ?? [])];
        // Without one positive score the checks below could pass on places that are all out of
        // reach.
        Assert.Contains(places, static place => place.runOffsetData!.score > 0);
        Assert.All(places, static place =>
        {
            // No terms means out of reach, so the score must be 0 and the place not valid.
            // Otherwise the terms multiply up to the score, as 0.5 and 0.8 give 0.4.
            bool isTooFar = place.scoreValues.Count == 0;
            Assert.False(isTooFar && place.runOffsetData!.valid);
            float product = place.scoreValues.Aggregate(1f, static (score, term) => score * term.Value);
            Assert.Equal(place.runOffsetData!.score, isTooFar ? 0 : product, 0.001f);
        });
    }

    private static ulong Play(bool isExplained, out List<cDecisionData> explanations)
    {
        cDecisionData.Explains = isExplained;
        try
        {
            var game = new HeadlessMatch(FixtureMaker.Make(5), minutes: 1);
            game.Play();
            explanations = [.. game.Match.teams.SelectMany(static team => team.playerCache.Values)
                .SelectMany(static player => player.onBallPlayerDecisions.results)
                .Select(static result => result.decisionData).OfType<cDecisionData>()];
            return game.Hash;
        }
        finally
        {
            // The switch is static, so it is put back even when the match throws, or later matches
            // would collect explanations too.
            cDecisionData.Explains = false;
        }
    }
}
