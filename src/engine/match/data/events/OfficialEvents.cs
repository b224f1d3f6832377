/*
 * Defines the events of the referee and linesmen: cautions, signals, watching the game and the
 * offside call. The constructors that record store players as uint ids and enums as ints, and the
 * reading constructors ask for the same keys and types, so both sides must change together.
 */
namespace ME;

public sealed class RefereeMEEvent : MEEvent
{
    /// <summary>
    /// Stored as a number under "refReaction", so the values must stay as they are for written
    /// states to keep their meaning.
    /// </summary>
    public enum RefereeActionType { Warning = 0, YellowCard = 1, RedCard = 2 }

    public Player? PlayerTarget { get; }
    public RefereeActionType RefereeReactionType { get; }

    public RefereeMEEvent(float startTime, Person subject, Player playerTarget, RefereeActionType refereeReactionType)
        : base(startTime, MEEventType.RefereeReaction, subject, null)
    {
        PlayerTarget = playerTarget;
        RefereeReactionType = refereeReactionType;
        MatchEventData recorded = Record();
        recorded.AddData("playerTarget", playerTarget.Id.GetIDVal());
        recorded.AddData("refReaction", (int)refereeReactionType);
    }

    public RefereeMEEvent(ParsedMatchEventData data) : base(data)
    {
        PlayerTarget = data.Player("playerTarget");
        RefereeReactionType = (RefereeActionType)data.Read<int>("refReaction");
    }
}

/// <summary>
/// Also stored as a number, under "signal". LinesmanOffside is what AddLinesmanSignal gives a
/// linesman in place of Offside.
/// </summary>
public enum MERefSignal
{
    ThrowIn = 0, Corner = 1, Offside = 2, FreeKick = 3, Sub = 4, GoalKick = 5, Penalty = 6, LinesmanOffside = 7,
}

public sealed class RefSignalMEEvent : MEEvent
{
    public MERefSignal eventToSignal;

    public RefSignalMEEvent(float startTime, Person subject, MEBallData? ball, MERefSignal toSignal)
        : base(startTime, MEEventType.RefSignal, subject, ball)
    {
        eventToSignal = toSignal;
        Record().AddData("signal", (int)toSignal);
    }

    public RefSignalMEEvent(ParsedMatchEventData data) : base(data) => eventToSignal = (MERefSignal)data.Read<int>("signal");
}

public sealed class RefObserveGameMEEvent : MEEvent
{
    /// <summary>
    /// Stays -1 in an event built from parsed data, since the end time has no key there.
    /// </summary>
    public float stopLook = -1;

    /// <summary>
    /// Doesn't call Record, so the event reaches listeners but adds no entry to the engine state.
    /// </summary>
    public RefObserveGameMEEvent(float startTime, Person subject, MEBallData? ball, float endTime)
        : base(startTime, MEEventType.RefObserve, subject, ball) =>
        stopLook = endTime;

    public RefObserveGameMEEvent(ParsedMatchEventData data) : base(data) { }
}

public sealed class LinesmanOffsideMEEvent : MEEvent
{
    public LinesmanOffsideMEEvent(float startTime, Person subject)
        : base(startTime, MEEventType.LinesmanOffside, subject, null) => Record();

    public LinesmanOffsideMEEvent(ParsedMatchEventData data) : base(data) { }
}
