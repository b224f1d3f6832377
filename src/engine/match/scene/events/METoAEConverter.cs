using VisualEngine;

namespace ME;

/// <summary>Makes the action event for one kind of engine event. Both sides number the kinds alike.</summary>
internal abstract class METoAEConverter(MEEventType type)
{
    private const float AroundSeconds = 0.5f;

    public abstract ActionEvent ConvertToAE(MEEvent toConvert);

    public MEEventType GetSourceType() => type;

    public ActionEventType GetDestinationType() => (ActionEventType)type;

    protected static ActionEventBall GetBall(MEEvent toConvert) => toConvert.Ball is not { } ball
        ? SampleBall(toConvert)
        : new ActionEventBall
        {
            Visual = ball.Visual,
            EntryPosition = ball.EntryPosition,
            ExitPosition = ball.ExitPosition,
            EntryVelocity = ball.EntryVelocity,
        };

    /// <summary>Around the time at which the engine stands, not around the event's.</summary>
    protected static ActionEventBall SampleBall(MEEvent toConvert) =>
        VisualEngineEventsHelper.CreateBall(toConvert.Subject!.match.Ball, -AroundSeconds, AroundSeconds);

    protected static ActionEventSubject? SubjectOf(Person? person) => SubjectManager.GetAESubject(person);

    /// <summary>None for somebody who is no footballer.</summary>
    protected static ActionEventSubject? PlayerOf(Person? person) => SubjectManager.GetAESubject(person as Player);
}

internal abstract class METoAEConverter<TEvent>(MEEventType type) : METoAEConverter(type) where TEvent : MEEvent
{
    public sealed override ActionEvent ConvertToAE(MEEvent toConvert) => Convert((TEvent)toConvert);

    protected abstract ActionEvent Convert(TEvent e);
}
