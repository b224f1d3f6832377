/*
 * Follows an injury through its stages: the player is hurt, a physio or medic checks him, and a
 * closing event says whether he is off. Live constructors call Record() and add any payload to its
 * result, while the parsed constructors read it back by the same keys. Some details live only on
 * the event object and are not part of the record.
 */
namespace ME;

public sealed class InjuredMEEvent : MEEvent
{
    /// <summary>Who brings him down, if anybody does.</summary>
    public Player? Fouler { get; init; }

    /// <summary>
    /// Like Fouler, this is assigned by an object initializer, which runs after the constructor has
    /// called Record(); it is false unless set there.
    /// </summary>
    public bool IsPushed { get; init; }

    public InjuredMEEvent(float startTime, Player subject, MEBallData? ball)
        : base(startTime, MEEventType.Injured, subject, ball) =>
        Record();

    public InjuredMEEvent(ParsedMatchEventData data) : base(data) { }
}

public sealed class PlayerInjuredMEEvent : MEEvent
{
    public PlayerInjuredMEEvent(float time, Player subject, MEBallData? ball) : base(time, MEEventType.Injury, subject, ball) =>
        Record();

    public PlayerInjuredMEEvent(ParsedMatchEventData data) : base(data) { }
}

public sealed class PhysioCheckPlayerMEEvent : MEEvent
{
    /// <summary>
    /// Only the live constructor sets this; after a rebuild it is null. The live event also passes
    /// the physio to the base as its subject.
    /// </summary>
    public Physio? physio;
    public Player? playerInjured;
    public bool IsInjury;

    public PhysioCheckPlayerMEEvent(float startTime, Physio physio, Player injured, MEBallData? ball, bool isInjury)
        : base(startTime, MEEventType.PhysioInjuryCheck, physio, ball)
    {
        this.physio = physio;
        playerInjured = injured;
        IsInjury = isInjury;
        MatchEventData recorded = Record();
        recorded.AddData("isInjured", isInjury);
        // The injured player goes in the payload because the subject slot is taken by the physio.
        recorded.AddData("playerInjured", injured.Id.GetIDVal());
    }

    public PhysioCheckPlayerMEEvent(ParsedMatchEventData data) : base(data)
    {
        IsInjury = data.Read<bool>("isInjured");
        playerInjured = data.Player("playerInjured");
    }
}

/// <summary>
/// The medic is the subject, so the patient is recorded by id and looked up again on rebuild.
/// </summary>
public sealed class MedicCheckPlayerMEEvent : MEEvent
{
    public Player? playerInjured;

    public MedicCheckPlayerMEEvent(float time, Medic subject, MEBallData? ball, Player playerInjured)
        : base(time, MEEventType.MedicInjuryCheck, subject, ball)
    {
        this.playerInjured = playerInjured;
        Record().AddData("playerInjured", playerInjured.Id.GetIDVal());
    }

    public MedicCheckPlayerMEEvent(ParsedMatchEventData data) : base(data) => playerInjured = data.Player("playerInjured");
}

public sealed class PlayerFinishInjuryMEEvent : MEEvent
{
    /// <summary>
    /// Recorded under "isOff" and restored from that key.
    /// </summary>
    public bool IsOff;

    public PlayerFinishInjuryMEEvent(float time, Player subject, MEBallData? ball, bool isOff)
        : base(time, MEEventType.InjuryOff, subject, ball)
    {
        IsOff = isOff;
        Record().AddData("isOff", isOff);
    }

    public PlayerFinishInjuryMEEvent(ParsedMatchEventData data) : base(data) => IsOff = data.Read<bool>("isOff");
}
