/*
 * Bundles the delay, shootout flag, statistics and fixture that a listener needs to present the
 * finished match.
 */
namespace ME.MatchdayEvent;

public sealed class SetAndShowMatchOver(float delay, bool hasShootout, cMatchStats matchStats, MatchdayFixture fixture)
    : MatchdayEventBase
{
    public float delay { get; } = delay;
    public bool hasShootout { get; } = hasShootout;
    public cMatchStats matchStats { get; } = matchStats;
    public MatchdayFixture fixture { get; } = fixture;
}
