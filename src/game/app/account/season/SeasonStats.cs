/*
 * Counts the draws, wins and losses of a season.
 */
namespace Zavo;

public sealed class SeasonStats
{
    public int Draws, Wins, Losses;
}
