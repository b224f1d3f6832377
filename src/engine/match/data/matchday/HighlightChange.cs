/*
 * Carries the highlight mode as a plain, unchecked int.
 */
namespace ME.MatchdayEvent;

public sealed class HighlightChange(int highlightMode) : MatchdayEventBase
{
    public int highlightMode { get; } = highlightMode;
}
