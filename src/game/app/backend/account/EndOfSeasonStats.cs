/*
 * Counts draws, wins and losses in public fields, each zero until filled.
 */
namespace Zavo;

public sealed class EndOfSeasonStats
{
    public int Draws, Wins, Losses;
}
