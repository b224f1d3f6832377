namespace Engine.Tests;

/// <summary>Matches that are played once for all tests that read their figures. Fewer miss the limits by chance.</summary>
internal static class MatchSeries
{
    public static IReadOnlyList<MatchReport> Reports => field ??= [.. Enumerable.Range(700001, 60).Select(Play)];

    private static MatchReport Play(int seed)
    {
        FixtureInformation fixture = FixtureMaker.Make(seed);
        var game = new HeadlessMatch(fixture);
        game.Play();
        return MatchReport.Of(game.Match, fixture, game.Tally);
    }
}
