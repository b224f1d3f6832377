/*
 * Counts one for the carded side on each card event: red cards on their own bar, the others on the
 * yellow one.
 */
namespace Zavo;

public sealed class MatchdayUIController_StatBarCards : StatBarController
{
    public MatchdayUIController_StatBarCards() => (YellowCards, RedCards) = (Bar("yellow-cards"), Bar("red-cards"));

    public MatchdayStatsBar YellowCards { get; }
    public MatchdayStatsBar RedCards { get; }

    protected override void Listen() =>
        Hear<MatchdayCardEvent>(card => (card.RedCard ? RedCards : YellowCards).Inc(card.WasHome));
}
