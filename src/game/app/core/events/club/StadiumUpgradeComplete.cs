/*
 * Reports a finished stadium upgrade: the level reached and whether it ended early.
 */
namespace Zavo;

public sealed class StadiumUpgradeComplete(bool finishedEarly, int newLevel) : EventBase
{
    public bool FinishedEarly { get; set; } = finishedEarly;
    public int NewLevel { get; set; } = newLevel;
}
