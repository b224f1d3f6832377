/*
 * Carries the confirmed tactics to listeners, without checking them.
 */
namespace ME.MatchdayEvent;

public sealed class OnConfirmTactics(cTactics tactics) : MatchdayEventBase
{
    public cTactics tactics { get; } = tactics;
}
