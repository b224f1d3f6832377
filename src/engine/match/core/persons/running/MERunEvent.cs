namespace ME;

/// <summary>An edit made to a person's run or rotation timeline during one engine update.</summary>
public class MERunEvent(MERunEventType type, EntityId performing, float time)
{
    public readonly MERunEventType m_myType = type;
    public readonly EntityId m_performing = performing;
    public readonly float m_time = time;

    public virtual ESI ConvertToESI(string keyPrefix)
    {
        var values = new ESI();
        values.Add(keyPrefix + "_type", (int)m_myType);
        values.Add(keyPrefix + "_id", m_performing.GetIDVal());
        values.Add(keyPrefix + "_time", m_time);
        return values;
    }
}
