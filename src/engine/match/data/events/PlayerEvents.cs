/*
 * Holds events for what a player does or undergoes: idling, marking, pointing, showing emotion,
 * celebrating, being substituted or sent off. Where an event can be rebuilt, its live constructor
 * adds values to the data that Record returns, and its parsed constructor reads them back, so keys
 * and value types must agree in both. Players and persons go in as id values and come back through
 * a lookup. Substitutions also share one static leave time, which both of their constructors
 * overwrite.
 */
namespace ME;

public sealed class IdleMEEvent : MEEvent
{
    public bool TrackBall { get; set; }

    public IdleMEEvent(float startTime, Player subject, MEBallData? ball)
        : base(startTime, MEEventType.Idle, subject, ball) => Record();
}

public sealed class ContextMEEvent : MEEvent
{
    public string? Context;

    public ContextMEEvent(float startTime, Player subject, MEBallData? ball, string context)
        : base(startTime, MEEventType.Context, subject, ball)
    {
        Context = context;
        Record().AddData("Context", context);
    }

    /// <summary>
    /// The cast yields null when the stored value isn't a string, hence the nullable field.
    /// </summary>
    public ContextMEEvent(ParsedMatchEventData data) : base(data) => Context = data.data["Context"] as string;
}

public sealed class MarkMEEvent : MEEvent
{
    public float Aggressiveness { get; set; } = 0.5f;
    public Player? Mark { get; }

    public MarkMEEvent(float startTime, Player subject, MEBallData? ball, Player mark)
        : base(startTime, MEEventType.Mark, subject, ball)
    {
        Mark = mark;
        // Reads the marked player's id, so mark must not be null even though the property is
        // nullable.
        Record().AddData("markTarget", mark.Id.GetIDVal());
    }

    public MarkMEEvent(ParsedMatchEventData data) : base(data) => Mark = data.Player("markTarget");
}

public sealed class SignalMEEvent : MEEvent
{
    public SignalMEEvent(float startTime, Player subject, Vector3 directionToPoint)
        : base(startTime, MEEventType.Point, subject, null) { }
}

/// <summary>
/// These numbers are what an emotion event records, so renumbering a member changes how data
/// already recorded is read.
/// </summary>
public enum MEEmotion
{
    Angry = 0, Disappointed = 1, Frustrated = 2, Happy = 3, Relieved = 4, Sad = 5, Surprised = 6, Denial = 7,
}

public sealed class EmotionMEEvent : MEEvent
{
    /// <summary>
    /// Numbered differently from MEEmotion: 2 is Disgust here but Frustrated there. The recorded
    /// value is an MEEmotion, so a cast between the two by number gives the wrong feeling.
    /// </summary>
    public enum EmotionType
    {
        Anger = 0, Disappointment = 1, Disgust = 2, Frustration = 3, Happiness = 4, Relief = 5, Sadness = 6, Surprise = 7,
        Denial = 8,
    }

    public MEEmotion Emotion { get; }
    public Person? Target { get; }

    public EmotionMEEvent(float startTime, Player subject, MEEmotion emotion, Person? target)
        : base(startTime, MEEventType.Emotion, subject, null)
    {
        Emotion = emotion;
        Target = target;
        MatchEventData recorded = Record();
        // Stored as a plain int, so Relieved goes in as 4 and the parsed constructor casts 4 back
        // to Relieved.
        recorded.AddData("emotion", (int)emotion);
        if (target != null)
            recorded.AddData("target", target.Id.GetIDVal());
    }

    public EmotionMEEvent(ParsedMatchEventData data) : base(data)
    {
        // The live constructor leaves the key out when nobody is targeted, so its absence means a
        // null Target.
        if (data.data.ContainsKey("target"))
            Target = data.Person("target");
        Emotion = (MEEmotion)data.Read<int>("emotion");
    }
}

public sealed class GoalCelebrationMEEvent : MEEvent
{
    public bool IsBackground;

    public GoalCelebrationMEEvent(float startTime, Player subject, MEBallData? ball, bool isBackgroundPlayer)
        : base(startTime, MEEventType.GoalCelebration, subject, ball)
    {
        IsBackground = isBackgroundPlayer;
        Record().AddData("background", isBackgroundPlayer);
    }

    public GoalCelebrationMEEvent(ParsedMatchEventData data) : base(data) => IsBackground = data.Read<bool>("background");
}

public sealed class SubMEEvent : MEEvent
{
    /// <summary>
    /// One value for the whole process, not one per event: each new substitution replaces it, and
    /// -1 means that none has been given since the start or the last reset.
    /// </summary>
    [NotCarried] private static float playerLeavePitchTime = -1;

    /// <summary>Shared: the time that the latest substitution gave.</summary>
    public float PlayerLeavePitchTime => playerLeavePitchTime;

    public float AngleForPlayerOn;
    public Player? JoiningSubject { get; }
    public Player? LeavingSubject { get; }

    /// <summary>
    /// The subject is the player going off; the one coming on is passed separately.
    /// </summary>
    public SubMEEvent(
        float startTime, Player subject, MEBallData? ball, Player joiningSubject, float subsOffTime, float angleForPlayerOn)
        : base(startTime, MEEventType.Sub, subject, ball)
    {
        LeavingSubject = subject;
        JoiningSubject = joiningSubject;
        // Changes what every existing SubMEEvent reports too. After one event with 60 and another
        // with 75, both return 75 from PlayerLeavePitchTime.
        playerLeavePitchTime = subsOffTime;
        AngleForPlayerOn = angleForPlayerOn;
        MatchEventData recorded = Record();
        recorded.AddData("leavingPl", subject.Id.GetIDVal());
        recorded.AddData("joiningPl", joiningSubject.Id.GetIDVal());
        recorded.AddData("leavePitchTime", subsOffTime);
        recorded.AddData("playerOnAngle", angleForPlayerOn);
    }

    public SubMEEvent(ParsedMatchEventData data) : base(data)
    {
        LeavingSubject = data.Player("leavingPl");
        JoiningSubject = data.Player("joiningPl");
        // Rebuilding an event also moves the shared time, so the order in which events are parsed
        // decides which value remains.
        playerLeavePitchTime = data.Read<float>("leavePitchTime");
        AngleForPlayerOn = data.Read<float>("playerOnAngle");
    }

    public static float GetTimePlayerLeavesPitch() => playerLeavePitchTime;

    /// <summary>For a new match.</summary>
    public static void ResetLeavePitchTime() => playerLeavePitchTime = -1;
}

public sealed class SentOffMEEvent : MEEvent
{
    public Vector3 TargetPosition { get; }
    public float Fairness { get; set; } = 0.5f;

    public SentOffMEEvent(float startTime, Player subject, MEBallData? ball, Vector3 targetPosition)
        : base(startTime, MEEventType.SentOff, subject, ball)
    {
        TargetPosition = targetPosition;
        Record().AddData("targetPos", targetPosition);
    }

    /// <summary>
    /// Fairness isn't in the record and keeps its default of 0.5 here.
    /// </summary>
    public SentOffMEEvent(ParsedMatchEventData data) : base(data) => TargetPosition = data.Read<Vector3>("targetPos");
}
