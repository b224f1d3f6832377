/*
 * Adds one to the side that won the corner, each time a corner event is heard.
 */
namespace Zavo;

public sealed class MatchdayUIController_StatBarCorners : StatBarController
{
    public MatchdayUIController_StatBarCorners() => cornersBar = Bar("attr-corners");

    public MatchdayStatsBar cornersBar { get; }

    protected override void Listen() => Hear<MatchdayCornerEvent>(corner => cornersBar.Inc(corner.WasHome));
}
