namespace ME.Crowds;

public sealed class FlagTemplate(Func<SceneObject> template, FlagPositioning positionType)
{
    public readonly Func<SceneObject> m_template = template;
    public readonly FlagPositioning m_positionType = positionType;

    /// <summary>Seats at the edge of a tier, else metres.</summary>
    public int m_width = 1, m_height = 1;

    /// <summary>Metres from the middle of its seats, towards the pitch and up.</summary>
    public float m_forwardsOffset, m_verticalOffset;
    public bool m_limitedNumber;
    public int m_maxCanSpawn = 1, m_inWorld;

    /// <summary>Keeps it away from the cameras.</summary>
    public bool m_distanceCheck;

    public bool CanSpawn() => !m_limitedNumber || m_inWorld < m_maxCanSpawn;

    public void SetSpawn() => m_inWorld++;
}
