/*
 * Run event that keeps a scale and the last time before scaling; ConvertToESI adds both, under
 * prefixed keys, to the base class's values.
 */
namespace ME;

public class RunScale(EntityId performing, float time, float scale, float lastUnscaledTime)
    : MERunEvent(MERunEventType.RunScale, performing, time)
{
    public readonly float Scale = scale;
    public readonly float LastUnscaledTime = lastUnscaledTime;

    public override ESI ConvertToESI(string keyPrefix)
    {
        ESI values = base.ConvertToESI(keyPrefix);
        values.Add(keyPrefix + "_scale", Scale);
        values.Add(keyPrefix + "_lut", LastUnscaledTime);
        return values;
    }
}
