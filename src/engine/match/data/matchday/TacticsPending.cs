/*
 * Reports for home and away separately whether tactics are pending and whether substitutions are,
 * as four independent flags.
 */
namespace ME.MatchdayEvent;

public sealed class TacticsPending(
    bool homeTacticsPending, bool awayTacticsPending, bool homeTacticsSubs, bool awayTacticsSubs) : MatchdayEventBase
{
    public bool homeTacticsPending { get; } = homeTacticsPending;
    public bool awayTacticsPending { get; } = awayTacticsPending;
    public bool homeTacticsSubs { get; } = homeTacticsSubs;
    public bool awayTacticsSubs { get; } = awayTacticsSubs;
}
