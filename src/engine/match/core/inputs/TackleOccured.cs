/*
 * Holds the time of one tackle: one at 30 covers 29 to 31, and a rollback to 30 keeps it.
 */
namespace ME;

public class TackleOccured(float timeOccured)
{
    public const float RangeToBlock = 1f;

    public float TimeOccured = timeOccured;

    public bool TimeInRange(float time) => time >= TimeOccured - RangeToBlock && time <= TimeOccured + RangeToBlock;
    public bool ShouldRemoveInRollback(float time) => time < TimeOccured;
}
