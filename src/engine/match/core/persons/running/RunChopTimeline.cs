/*
 * Run event that keeps a chop limit and whether it applies at the start; ConvertToESI adds both to
 * the values built by the base class.
 */
namespace ME;

public class RunChopTimeline(EntityId performing, float time, float chopLimit, bool applyAtStart)
    : MERunEvent(MERunEventType.RunChopTimeline, performing, time)
{
    public readonly float ChopLimit = chopLimit;
    public readonly bool ApplyAtStart = applyAtStart;

    public override ESI ConvertToESI(string keyPrefix)
    {
        ESI values = base.ConvertToESI(keyPrefix);
        values.Add(keyPrefix + "_chopLim", ChopLimit);
        values.Add(keyPrefix + "_atStart", ApplyAtStart);
        return values;
    }
}
