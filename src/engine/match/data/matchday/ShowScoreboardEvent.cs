/*
 * Carries the scoreboard's wanted visibility in a printable public field.
 */
namespace ME.MatchdayEvent;

public sealed class ShowScoreboardEvent(bool show) : MatchdayEventBase
{
    public bool show = show;
}
