/*
 * Holds the events around a challenge: the tackle, the ways its target may avoid, dodge or react
 * to it, the foul, the fall and getting up. Each live constructor calls Record and adds the values
 * that its parsed constructor later reads under the same keys, so a key or value type must change
 * in both. Players are stored as id values and enums as ints. Settable members such as
 * Aggressiveness stay out of the record and return to their defaults when an event is rebuilt.
 */
namespace ME;

public sealed class TackleMEEvent : MEEvent
{
    public Player? TackledSubject { get; }
    public float Aggressiveness { get; set; } = 0.5f;
    public bool TackleLoss { get; }
    public bool ForceSlide { get; }
    public bool PurelyVisual { get; }
    public bool IsFromUserInput { get; }
    public bool AllowTackledPlayerReaction { get; }
    public bool IsKeeperCharge;
    public bool ForceFall;

    /// <summary>From then on he is seen to go down, which no other future undoes.</summary>
    public float UnderWayFrom { get; init; } = float.PositiveInfinity;

    /// <summary>
    /// Five flags in a row share one type, and the order here differs from that of the properties,
    /// so a swapped pair compiles; named arguments help.
    /// </summary>
    public TackleMEEvent(
        float startTime, Player subject, MEBallData? ball, Player tackledSubject, bool tackleLoss, bool purelyVisual,
        bool forceSlide, bool allowTackledPlayerReaction, bool keeperCharge, bool forceFall, bool fromInput)
        : base(startTime, MEEventType.Tackle, subject, ball)
    {
        TackledSubject = tackledSubject;
        TackleLoss = tackleLoss;
        PurelyVisual = purelyVisual;
        ForceSlide = forceSlide;
        AllowTackledPlayerReaction = allowTackledPlayerReaction;
        IsKeeperCharge = keeperCharge;
        ForceFall = forceFall;
        IsFromUserInput = fromInput;
        MatchEventData recorded = Record();
        // The tackled player's id is read here, so he must not be null.
        recorded.AddData("tackled", tackledSubject.Id.GetIDVal());
        // From here the values come from the members, not the parameters, so the assignments above
        // must stay before the recording or defaults would be stored.
        recorded.AddData("tackleLoss", TackleLoss);
        recorded.AddData("visual", PurelyVisual);
        recorded.AddData("forceSlide", ForceSlide);
        recorded.AddData("allowReaction", AllowTackledPlayerReaction);
        recorded.AddData("keeperCharge", IsKeeperCharge);
        recorded.AddData("forceFall", ForceFall);
        recorded.AddData("fromInput", IsFromUserInput);
    }

    public TackleMEEvent(ParsedMatchEventData data) : base(data)
    {
        // Comes from a lookup by the recorded id, which is why the property is nullable although
        // the live constructor requires a player.
        TackledSubject = data.Player("tackled");
        TackleLoss = data.Read<bool>("tackleLoss");
        PurelyVisual = data.Read<bool>("visual");
        ForceSlide = data.Read<bool>("forceSlide");
        AllowTackledPlayerReaction = data.Read<bool>("allowReaction");
        IsKeeperCharge = data.Read<bool>("keeperCharge");
        ForceFall = data.Read<bool>("forceFall");
        IsFromUserInput = data.Read<bool>("fromInput");
    }
}

public sealed class TackleAvoidMEEvent : MEEvent
{
    public float Aggressiveness { get; set; } = 0.5f;

    public TackleAvoidMEEvent(float startTime, Player subject, MEBallData? ball)
        : base(startTime, MEEventType.TackleAvoid, subject, ball) =>
        Record();

    public TackleAvoidMEEvent(ParsedMatchEventData data) : base(data) { }
}

/// <summary>
/// Ties a dodge to the dribble it interrupts, so the two share a start time and m_tackleImpactTime
/// says when the challenge arrives.
/// </summary>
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
    /// Leaves m_dribbleDuring null; code that handles rebuilt events must not rely on it.
    /// </summary>
    public TackleDodgeMEEvent(ParsedMatchEventData data) : base(data)
    {
        m_PositionToDodgeTo = data.Read<Vector3>("dodgePos");
        m_tackleImpactTime = data.Read<float>("impactTime");
    }
}

public sealed class TackleReactionMEEvent : MEEvent
{
    public float Aggressiveness { get; set; } = 0.5f;

    public TackleReactionMEEvent(float startTime, Player subject, MEBallData? ball)
        : base(startTime, MEEventType.TackleReaction, subject, ball) =>
        Record();

    public TackleReactionMEEvent(ParsedMatchEventData data) : base(data) { }
}

/// <summary>
/// The subject is the player who was fouled; the offender is in Fouler.
/// </summary>
public sealed class FouledMEEvent : MEEvent
{
    public float Severity { get; set; } = 0.5f;
    public bool Intentional { get; set; }
    public Player? Fouler { get; }
    public float PauseLength { get; }

    public FouledMEEvent(float startTime, Player subject, MEBallData? ball, Player fouler, float pauseLength)
        : base(startTime, MEEventType.Fouled, subject, ball)
    {
        Fouler = fouler;
        PauseLength = pauseLength;
        MatchEventData recorded = Record();
        // Stores only the offender's id value, so a foul needs a known fouler, while a
        // FallOverMEEvent can do without one.
        recorded.AddData("fouler", fouler.Id.GetIDVal());
        recorded.AddData("pauseLength", pauseLength);
    }

    /// <summary>
    /// Severity and Intentional aren't recorded, so they start at 0.5 and false here.
    /// </summary>
    public FouledMEEvent(ParsedMatchEventData data) : base(data)
    {
        Fouler = data.Player("fouler");
        PauseLength = data.Read<float>("pauseLength");
    }
}

public sealed class FallOverMEEvent : MEEvent
{
    /// <summary>
    /// Recorded by number, so members must keep theirs. The cast back isn't checked: a stored 3
    /// would give a value with no name.
    /// </summary>
    public enum SeverityType { LightSeverity = 0, MildSeverity = 1, HeavySeverity = 2 }

    public bool PostHeader;
    public SeverityType Severity { get; }
    public float PauseLength { get; }

    /// <summary>Who brings him down, if anybody does.</summary>
    public Player? Fouler { get; init; }

    /// <summary>With the arms; who tackles has his foot there already.</summary>
    public bool IsPushed { get; init; }

    /// <summary>
    /// Fouler and IsPushed aren't parameters: an object initializer sets them once this constructor
    /// has finished, so they are not among the values recorded here.
    /// </summary>
    public FallOverMEEvent(float startTime, Player subject, SeverityType severity, float pauseLength, bool postHeader)
        : base(startTime, MEEventType.FallOver, subject, null)
    {
        Severity = severity;
        PauseLength = pauseLength;
        PostHeader = postHeader;
        MatchEventData recorded = Record();
        recorded.AddData("severity", (int)severity);
        recorded.AddData("pauseLength", pauseLength);
        recorded.AddData("postHeader", postHeader);
    }

    /// <summary>
    /// Fouler is null and IsPushed false after this unless the creator initializes them.
    /// </summary>
    public FallOverMEEvent(ParsedMatchEventData data) : base(data)
    {
        Severity = (SeverityType)data.Read<int>("severity");
        PauseLength = data.Read<float>("pauseLength");
        PostHeader = data.Read<bool>("postHeader");
    }
}

public sealed class GetUpMEEvent : MEEvent
{
    /// <summary>
    /// Runs from slowest to fastest with Injured lowest, and is recorded by number, so a new member
    /// shouldn't shift the existing ones.
    /// </summary>
    public enum GetUpType { Injured = 0, SlowSpeed = 1, ModerateSpeed = 2, FastSpeed = 3 }

    public GetUpType Speed { get; }

    public GetUpMEEvent(float startTime, Player subject, GetUpType speed) : base(startTime, MEEventType.GetUp, subject, null)
    {
        Speed = speed;
        Record().AddData("speed", (int)speed);
    }

    /// <summary>
    /// Reverses the cast in the live constructor: FastSpeed is recorded as 3 and comes back from 3.
    /// </summary>
    public GetUpMEEvent(ParsedMatchEventData data) : base(data) => Speed = (GetUpType)data.Read<int>("speed");
}
