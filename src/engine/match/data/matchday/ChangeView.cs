/*
 * Carries the view and whether the change was made by hand.
 */
namespace ME.MatchdayEvent;

public sealed class ChangeView(MatchView matchview, bool manuallyChanged) : MatchdayEventBase
{
    public MatchView matchview { get; } = matchview;
    public bool manuallyChanged { get; } = manuallyChanged;
}
