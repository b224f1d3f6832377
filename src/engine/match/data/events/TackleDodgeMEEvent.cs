/*
 * Describes a dodge made during a dribble, recording the place to dodge to and the time of impact.
 */
namespace ME;

public sealed class TackleDodgeMEEvent : MEEvent
{
    public readonly Vector3 m_PositionToDodgeTo;
    public readonly DribbleMEEvent? m_dribbleDuring;
    public readonly float m_tackleImpactTime;

    public TackleDodgeMEEvent(
        DribbleMEEvent avoidingDuring, Vector3 dodgePosition, float tackleImpactTime, Player subject, MEBallData? ball)
        : base(avoidingDuring.StartTime, MEEventType.TackleDodge, subject, ball)
    {
        m_dribbleDuring = avoidingDuring;
        m_PositionToDodgeTo = dodgePosition;
        m_tackleImpactTime = tackleImpactTime;
        MatchEventData recorded = Record();
        recorded.AddData("dodgePos", dodgePosition);
        recorded.AddData("impactTime", tackleImpactTime);
    }

    /// <summary>
    /// The dribble itself isn't recorded, so m_dribbleDuring is null in a rebuilt event.
    /// </summary>
    public TackleDodgeMEEvent(ParsedMatchEventData data) : base(data)
    {
        m_PositionToDodgeTo = data.Read<Vector3>("dodgePos");
        m_tackleImpactTime = data.Read<float>("impactTime");
    }
}
