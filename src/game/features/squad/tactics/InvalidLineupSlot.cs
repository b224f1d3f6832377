/*
 * Ties a slot index to the reasons against it; the caller's list is held, not copied.
 */
using static Zavo.TacticsValidation;

namespace Zavo;

public sealed class InvalidLineupSlot(int lineupIndex, List<InvalidReason> reasons)
{
    public int LineupIndex = lineupIndex;
    public List<InvalidReason> Reasons = reasons;

    public InvalidLineupSlot() : this(0, []) { }

    internal bool IsEmpty => Reasons.Contains(InvalidReason.EmptyLineup);
}
