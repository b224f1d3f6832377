/*
 * Carries the fixture and its statistics, the pair that OnMatchCompleted passes with a rating
 * difference.
 */
namespace ME.MatchdayEvent;

public sealed class MatchCompleted(MatchdayFixture matchdayFixture, cMatchStats matchStats) : MatchdayEventBase
{
    public MatchdayFixture matchdayFixture { get; } = matchdayFixture;
    public cMatchStats matchStats { get; } = matchStats;
}
