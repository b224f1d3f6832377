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
        if (data.id < ParsedMatchEventData.NoSubject)
            Subject = Person.GetPersonFromRawID(data.id);
    }

    protected MatchEventData Record() => MatchEventESIConverter.Instance.AddEvent(this);

    public override string ToString()
    {
        string text = FormattableString.Invariant($"ME T: [{StartTime}] E: [{EventType}]");
        return Subject == null ? text : $"{text}S: {Subject.Id}";
    }
}
