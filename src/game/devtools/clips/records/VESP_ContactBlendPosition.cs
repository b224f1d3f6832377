/*
 * Stores one end of a contact blend; Of picks the record class from the live type, and the virtual
 * ConvertToOriginal leads back.
 */
namespace VisualEngine.StandalonePlayer;

/// <summary>An end of a blend. A file names which of the three kinds it is.</summary>
[JsonConverter(typeof(ContactBlendPositionReader))]
public class VESP_ContactBlendPosition
{
    public VESP_Vector3 m_fixedValue = new();
    public ContactBlendType myType;

    public virtual string Kind => "Fixed";

    /// <summary>
    /// The sampled kind is tested first and marked Dynamic; other subclasses reach the last arm,
    /// which keeps only the fixed value and myType.
    /// </summary>
    public static VESP_ContactBlendPosition? Of(ContactBlendPosition? position) => position switch
    {
        null => null,
        BallTimelineBlendPosition onFlight => new VESP_BallTimelineBlendPosition
        {
            m_fixedValue = VESP_Vector3.Of(position.m_fixedValue), myType = ContactBlendType.Dynamic,
            m_timeToSample = onFlight.m_timeToSample,
        },
        _ => new VESP_ContactBlendPosition { m_fixedValue = VESP_Vector3.Of(position.m_fixedValue), myType = position.myType },
    };

    public virtual ContactBlendPosition ConvertToOriginal(BallTimeline ball) => new(m_fixedValue.ToVector3());
}
