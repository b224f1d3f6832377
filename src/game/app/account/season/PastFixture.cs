/*
 * Records one match; a new one starts as a goalless draw until its values are set.
 */
namespace Zavo;

public sealed class PastFixture
{
    public string opponentName { get; set; } = "Ashford Rovers";
    public ZavoConstants.MatchResult Result { get; set; } = ZavoConstants.MatchResult.Draw;
    public int goalsScored { get; set; }
    public int goalsConceded { get; set; }
    public int division { get; set; }
}
