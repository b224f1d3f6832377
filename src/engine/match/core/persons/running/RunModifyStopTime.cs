/*
 * Run event that keeps a stop value; ConvertToESI adds it to what the base class has built.
 */
namespace ME;

public class RunModifyStopTime(EntityId performing, float time, float stop)
    : MERunEvent(MERunEventType.RunModifyStopTime, performing, time)
{
    public readonly float m_stop = stop;

    public override ESI ConvertToESI(string keyPrefix)
    {
        ESI values = base.ConvertToESI(keyPrefix);
        values.Add(keyPrefix + "_stop", m_stop);
        return values;
    }
}
