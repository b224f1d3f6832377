/*
 * Adds up the length of each spell for the side in possession and shows both sums as percentages
 * of the whole.
 */
namespace Zavo;

public sealed class MatchdayUIController_StatBarPossession : StatBarController
{
    public MatchdayUIController_StatBarPossession() => bar = Bar("possession", isPercentage: true);

    public MatchdayStatsBar bar { get; }

    protected override void Listen() =>
        Hear<MatchdayPossessionEvent>(spell => bar.Inc(spell.TeamInPos == TeamID.HOME, spell.StateLength));
}
