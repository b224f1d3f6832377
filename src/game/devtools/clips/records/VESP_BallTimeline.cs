/*
 * Holds the ball's share of a clip as plain data: its free flights, the contacts and blends that
 * bend it, and the times it is held. The Of methods copy from the live timelines, and those given
 * a start and end also pick what belongs to the window. On replay, PopulateOriginal replaces the
 * content of the live timelines, while the ConvertToOriginal methods build the single parts. Many
 * parts need the BallTimeline they will belong to, so it is handed down through these calls.
 */
namespace VisualEngine.StandalonePlayer;

public sealed class VESP_BallTimeline
{
    public VESP_PhysicsBallTimeline PhysicsTimeline = new();
    public VESP_ContactBallTimeline ContactBallTimeline = new();

    public static VESP_BallTimeline Of(BallTimeline ball, float start, float end) => new()
    {
        PhysicsTimeline = VESP_PhysicsBallTimeline.Of(ball.PhysicsBallPathTimeline, start, end),
        ContactBallTimeline = VESP_ContactBallTimeline.Of(ball.ContactBallPathTimeline, start, end),
    };
}

/// <summary>
/// An end that lies on the ball's flight and is known by a time, not by a place.
/// </summary>
public sealed class VESP_BallTimelineBlendPosition : VESP_ContactBlendPosition
{
    public float m_timeToSample;

    public override string Kind => "OnFlight";

    /// <summary>
    /// Built from the sample time and the ball timeline given; m_fixedValue is stored but plays no
    /// part here.
    /// </summary>
    public override ContactBlendPosition ConvertToOriginal(BallTimeline ball) =>
        new BallTimelineBlendPosition(m_timeToSample, ball);
}

public sealed class VESP_PhysicsBallTimeline
{
    public VESP_TravelSection[] BallPath = [];

    /// <summary>
    /// A flight belongs to the window by its start alone: in 50 to 65, one begun at 64 is kept
    /// though it lands at 67, and one begun at 49 is not.
    /// </summary>
    public static VESP_PhysicsBallTimeline Of(PhysicsBallPathTimeline path, float start, float end) => new()
    {
        BallPath =
        [
            .. path.GetBallTravelPath().Where(flight => start <= flight.StartTime && flight.StartTime <= end)
                .Select(VESP_TravelSection.Of),
        ],
    };

    /// <summary>
    /// Replaces the whole path, even by an empty one, so RecreateDataFromFile first checks that
    /// there is a curve section to play.
    /// </summary>
    public void PopulateOriginal(PhysicsBallPathTimeline target) =>
        target.OverrideBallTravelPath([.. BallPath.Select(static flight => flight.ConvertToOriginal())]);
}

/// <summary>What bends the ball from its flight to a contact.</summary>
public sealed class VESP_ContactBallTimeline
{
    public VESP_ContactBlendSegment[] ContactBlends = [];
    public VESP_ContactTimelinePoint[] Points = [];

    /// <summary>
    /// Blends and points must lie wholly within the window, unlike flights: in 50 to 65, a blend
    /// from 64 to 66 is left out.
    /// </summary>
    public static VESP_ContactBallTimeline Of(ContactBallTimeline contacts, float start, float end) => new()
    {
        ContactBlends =
        [
            .. contacts.m_segments.Where(blend => blend.m_startTime >= start && blend.m_endTime <= end)
                .Select(VESP_ContactBlendSegment.Of),
        ],
        Points =
        [
            .. contacts.Contacts.Where(point => point.Time >= start && point.EndTme <= end).Select(VESP_ContactTimelinePoint.Of),
        ],
    };

    /// <summary>
    /// Empties both lists before filling them, so nothing of the clip before is mixed in. The ball
    /// is the live timeline that the new points and segments are tied to.
    /// </summary>
    public void PopulateOriginal(ContactBallTimeline target, BallTimeline ball)
    {
        target.Contacts.Clear();
        foreach (VESP_ContactTimelinePoint point in Points)
            target.Contacts.Add(point.ConvertToOriginal(ball));
        target.m_segments.Clear();
        foreach (VESP_ContactBlendSegment blend in ContactBlends)
            target.m_segments.Add(blend.ConvertToOriginal(ball));
    }
}

public sealed class VESP_ContactTimelinePoint
{
    public ContactTimelinePoint.PointType Type;
    public float Time, EndTme;
    public VESP_Vector3 Position = new();

    public static VESP_ContactTimelinePoint Of(ContactTimelinePoint point) =>
        new() { Type = point.Type, Time = point.Time, EndTme = point.EndTme, Position = VESP_Vector3.Of(point.Position) };

    public ContactTimelinePoint ConvertToOriginal(BallTimeline ball) => new(Type, Time, Position.ToVector3(), ball);
}

public sealed class VESP_ContactBlendSegment
{
    public float m_startTime, m_contactTime, m_endTime;
    /// <summary>
    /// Null where the recorded blend had no such end, and handed on as null when it is rebuilt.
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
    /// In the braces, the name on the left is the new segment's member and the one on the right is
    /// this object's. These values are set after the constructor has run, so they replace whatever
    /// it chose for them.
    /// </summary>
    public ContactBlendSegment ConvertToOriginal(BallTimeline ball) => new(m_startTime, m_endTime,
        m_startPosition?.ConvertToOriginal(ball), m_endPosition?.ConvertToOriginal(ball),
        m_startRotation.ConvertToOriginal(), m_endRotation.ConvertToOriginal(), ball)
    {
        m_lerpStartTime = m_lerpStartTime, m_lerpEndTime = m_lerpEndTime, m_blendType = m_blendType,
        m_usePhysicsTimeline = m_usePhysicsTimeline, IsActionAssociated = IsActionAssociated,
    };
}

/// <summary>An end of a blend. A file names which of the three kinds it is.</summary>
[JsonConverter(typeof(ContactBlendPositionReader))]
public class VESP_ContactBlendPosition
{
    public VESP_Vector3 m_fixedValue = new();
    public ContactBlendType myType;

    /// <summary>
    /// Written to the file as a property and matched by ContactBlendPositionReader. The text must
    /// agree with the cases there: one that matches none is read back as a fixed end.
    /// </summary>
    public virtual string Kind => "Fixed";

    /// <summary>
    /// Tests for the flight kind before the general arm, which would otherwise take it and lose
    /// m_timeToSample. Other kinds land in that last arm and keep their fixed value and their own
    /// myType.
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

/// <summary>Can be read; recording writes such an end as a fixed one.</summary>
public sealed class VESP_HandToKickContactPosition : VESP_ContactBlendPosition
{
    public VESP_Vector3 leaveHandPos = new(), kickPos = new();
    public float leaveHandTime, kickTime;

    public override string Kind => "HandToKick";

    /// <summary>
    /// Uses the two places and two times only; neither the ball nor m_fixedValue is needed.
    /// </summary>
    public override ContactBlendPosition ConvertToOriginal(BallTimeline ball) =>
        new HandToKickContactPosition(leaveHandPos.ToVector3(), kickPos.ToVector3(), leaveHandTime, kickTime);
}

/// <summary>
/// A stretch of time in which the ball is attached to a player's bone.
/// </summary>
public sealed class VESP_HoldBallData
{
    public float m_GrabTime, m_DropTime, m_blendOutStart;
    public Bone m_BoneToAttachTo;
    /// <summary>
    /// The holder's entity number stands in for the figure, which is a live object of one playback.
    /// ConvertToOriginal uses it to find the figure in the replay.
    /// </summary>
    public uint m_PlayerHolding;

    /// <summary>
    /// Reads the number through the holder's animation node, so the holder must have one when the
    /// clip is sampled.
    /// </summary>
    public static VESP_HoldBallData Of(HoldBallData hold) => new()
    {
        m_GrabTime = hold.m_GrabTime, m_DropTime = hold.m_DropTime, m_blendOutStart = hold.m_blendOutStart,
        m_BoneToAttachTo = hold.m_BoneToAttachTo, m_PlayerHolding = hold.m_PlayerHolding.animationPlayerNode.EntityID.GetIDVal(),
    };

    /// <summary>None when the holder has no figure here.</summary>
    public HoldBallData? ConvertToOriginal() => PlayerVisualStore.GetPlayerVisuals(m_PlayerHolding) is { } holder
        ? new HoldBallData(m_GrabTime, m_DropTime, m_BoneToAttachTo, holder, m_blendOutStart, guess: false)
        : null;
}
