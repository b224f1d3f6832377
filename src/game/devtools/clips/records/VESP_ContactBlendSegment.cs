/*
 * Copies a contact blend segment with its times, end positions, rotations and flags, and rebuilds
 * it around a given ball. The two positions choose their own kind through
 * VESP_ContactBlendPosition.
 */
namespace VisualEngine.StandalonePlayer;

public sealed class VESP_ContactBlendSegment
{
    public float m_startTime, m_contactTime, m_endTime;
    /// <summary>
    /// Null means the segment has no such end, and it stays null in both directions.
    /// </summary>
    public VESP_ContactBlendPosition? m_startPosition, m_endPosition;
    public VESP_Quaternion m_startRotation = new(), m_endRotation = new();
    public float m_lerpStartTime, m_lerpEndTime;
    public ContactBlendSegment.blendType m_blendType;
    public bool m_usePhysicsTimeline, IsActionAssociated;

    public static VESP_ContactBlendSegment Of(ContactBlendSegment blend) => new()
    {
        m_startTime = blend.m_startTime, m_contactTime = blend.m_contactTime, m_endTime = blend.m_endTime,
        m_startPosition = VESP_ContactBlendPosition.Of(blend.m_startPosition),
        m_endPosition = VESP_ContactBlendPosition.Of(blend.m_endPosition),
        m_startRotation = VESP_Quaternion.Of(blend.m_startRotation), m_endRotation = VESP_Quaternion.Of(blend.m_endRotation),
        m_lerpStartTime = blend.m_lerpStartTime, m_lerpEndTime = blend.m_lerpEndTime, m_blendType = blend.m_blendType,
        m_usePhysicsTimeline = blend.m_usePhysicsTimeline, IsActionAssociated = blend.IsActionAssociated,
    };

    /// <summary>
    /// In the initializer the left-hand names belong to the new segment and the right-hand ones to
    /// this record. They are assigned after the constructor has run, so they override what it put
    /// there.
    /// </summary>
    public ContactBlendSegment ConvertToOriginal(BallTimeline ball) => new(m_startTime, m_endTime,
        m_startPosition?.ConvertToOriginal(ball), m_endPosition?.ConvertToOriginal(ball),
        m_startRotation.ConvertToOriginal(), m_endRotation.ConvertToOriginal(), ball)
    {
        m_lerpStartTime = m_lerpStartTime, m_lerpEndTime = m_lerpEndTime, m_blendType = m_blendType,
        m_usePhysicsTimeline = m_usePhysicsTimeline, IsActionAssociated = IsActionAssociated,
    };
}
