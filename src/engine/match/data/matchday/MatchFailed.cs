/*
 * Carries the reason for a failure as text, stored as passed.
 */
namespace ME.MatchdayEvent;

public sealed class MatchFailed(string reason) : MatchdayEventBase
{
    public string reason { get; } = reason;
}
