/*
 * Feeds the possession, corner and card bars from match events. Each controller makes its bars in
 * its constructor, and the base class calls Listen from OnStart, after resetting the bars. Corners
 * and cards count one per event, while possession adds lengths of time.
 */
namespace Zavo;

public sealed class MatchdayUIController_StatBarPossession : StatBarController
{
    public MatchdayUIController_StatBarPossession() => bar = Bar("possession", isPercentage: true);

    public MatchdayStatsBar bar { get; }

    /// <summary>
    /// Weighted by length: spells of 30 for home and 10 for away read 75 and 25 percent, not one
    /// spell each.
    /// </summary>
    protected override void Listen() =>
        Hear<MatchdayPossessionEvent>(spell => bar.Inc(spell.TeamInPos == TeamID.HOME, spell.StateLength));
}

public sealed class MatchdayUIController_StatBarCorners : StatBarController
{
    public MatchdayUIController_StatBarCorners() => cornersBar = Bar("attr-corners");

    public MatchdayStatsBar cornersBar { get; }

    protected override void Listen() => Hear<MatchdayCornerEvent>(corner => cornersBar.Inc(corner.WasHome));
}

public sealed class MatchdayUIController_StatBarCards : StatBarController
{
    public MatchdayUIController_StatBarCards() => (YellowCards, RedCards) = (Bar("yellow-cards"), Bar("red-cards"));

    public MatchdayStatsBar YellowCards { get; }
    public MatchdayStatsBar RedCards { get; }

    protected override void Listen() =>
        Hear<MatchdayCardEvent>(card => (card.RedCard ? RedCards : YellowCards).Inc(card.WasHome));
}
