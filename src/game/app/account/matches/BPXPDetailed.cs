/*
 * Splits a match's season-pass points by source, each starting at 0.
 */
namespace Zavo;

public sealed class BPXPDetailed
{
    public int playGameXP, matchResultXP, cleanSheetXP, goalXP;
}
