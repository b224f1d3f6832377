/*
 * Counts every shot in the total and at most once more: a blocked shot goes to the blocked bar
 * even if it is also marked on target, and one that is neither adds to the total alone.
 */
namespace Zavo;

public sealed class MatchdayUIController_StatBarShots : StatBarController
{
    public MatchdayUIController_StatBarShots() =>
        (TotalBar, BlockedBar, OnTargetBar) = (Bar("shots"), Bar("shots-blocked"), Bar("shots-on-target"));

    public MatchdayStatsBar TotalBar { get; }
    public MatchdayStatsBar BlockedBar { get; }
    public MatchdayStatsBar OnTargetBar { get; }

    protected override void Listen() => Hear<MatchdayShotEvent>(shot =>
    {
        TotalBar.Inc(shot.WasHome);
        (shot.Blocked ? BlockedBar : shot.OnTarget ? OnTargetBar : null)?.Inc(shot.WasHome);
    });
}
