/*
 * Carries the commentary bar's wanted visibility, fixed at construction.
 */
namespace ME.MatchdayEvent;

public sealed class ShowCommentaryBar(bool showCommBar) : MatchdayEventBase
{
    public bool showCommBar { get; } = showCommBar;
}
