/*
 * Attaches free text to a player's event, recording it under "Context" and reading it back from
 * that key.
 */
namespace ME;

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
    /// The `as` cast gives null when the stored value isn't a string, hence the nullable field.
    /// </summary>
    public ContextMEEvent(ParsedMatchEventData data) : base(data) => Context = data.data["Context"] as string;
}
