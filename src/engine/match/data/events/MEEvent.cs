/*
 * Gives match events their common fields and two ways of being built. A live event takes its
 * values from the caller, and a subclass that is to be kept calls Record, which returns the entry
 * to which it adds its own keys. An event read back takes time, type and subject from the parsed
 * entry; the base constructor for this records nothing, so rebuilding doesn't write the event
 * again.
 */
namespace ME;

/// <summary>One visible action of the match. Every listener gets the same object.</summary>
public class MEEvent
{
    public float StartTime { get; }

    /// <summary>Seconds, where the action's length is known; else 0.</summary>
    public float Duration { get; set; }

    public MEEventType EventType { get; }
    public Person? Subject { get; }
    public MEBallData? Ball { get; }

    /// <summary>Set by a listener that wants a special animation, for those that come after it.</summary>
    public MESpecialAbilityAnimationOverride AbilityAnimOverride;

    public int SpecialAbilityID;

    public MEEvent(float startTime, MEEventType eventType, Person? subject, MEBallData? ball)
    {
        StartTime = startTime;
        EventType = eventType;
        Subject = subject;
        Ball = ball;
    }

    /// <summary>From its recorded form, which has no ball.</summary>
    public MEEvent(ParsedMatchEventData data)
    {
        StartTime = data.time;
        EventType = data.type;
        // NoSubject is 999, so an id of 998 is looked up, while 999 and above leave Subject null.
        if (data.id < ParsedMatchEventData.NoSubject)
            Subject = Person.GetPersonFromRawID(data.id);
    }

    /// <summary>
    /// Reads the time, type and subject at once, so the base constructor must have run. Each call
    /// makes a new entry, so one event should call it once.
    /// </summary>
    protected MatchEventData Record() => MatchEventESIConverter.Instance.AddEvent(this);

    public override string ToString()
    {
        string text = FormattableString.Invariant($"ME T: [{StartTime}] E: [{EventType}]");
        return Subject == null ? text : $"{text}S: {Subject.Id}";
    }
}

/// <summary>
/// Recorded as an int and cast back on reading, so renumbering a value changes the meaning of
/// states already written.
/// </summary>
public enum MEEventType
{
    LowLevelAnimation = 0, Idle = 1, Mark = 2, Shot = 3, Pass = 4, PassSpace = 5, Tackle = 6, TackleReaction = 7,
    TackleAvoid = 8, Run = 9, Dribble = 10, Receive = 11, Intercept = 12, Fouled = 13, Injured = 14, SentOff = 15, Sub = 16,
    ThrowIn = 17, Corner = 18, GoalKick = 19, FreeKick = 20, GoalCelebration = 21, Emotion = 22, Control = 23, PlaceBall = 24,
    FallOver = 25, GetUp = 26, WallJump = 27, PickUp = 28, TackleDodge = 29, SpecialAbilityShot = 30, Point = 31, Block = 32,
    RefereeReaction = 33, LinesmanOffside = 34, BallKicked = 35, Feint = 36, KeeperDeflectBall = 37, KeeperTakeBall = 38,
    KeeperKick = 39, KeeperHoldBall = 40, Deadball = 41, SetupSetPiece = 42, Turn = 43, PositionBall = 44, RefObserve = 45,
    RefSignal = 46, PhysioInjuryCheck = 47, Injury = 48, MedicInjuryCheck = 49, InjuryOff = 50, TurnAngle = 51,
    KeeperSmotherBall = 52, FiftyFifty = 53, Context = 54,
}

public enum MESpecialAbilityAnimationOverride { None = 0, AcrobatPass = 1, AerialShot = 2 }
