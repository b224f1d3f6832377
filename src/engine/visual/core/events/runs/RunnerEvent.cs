using ME;

namespace VisualEngine;

/// <summary>A change to one person's path or facing. It is applied on arrival and never listed.</summary>
public abstract class RunnerEvent : ActionEvent
{
    public EntityId RunnerId;
    public ActionEventSubject? Runner;

    protected RunnerEvent(float startTime, ActionEventSubject? subject) : base(startTime, ActionEventType.Run, subject, null)
    {
        ShouldInterpretImmediately = true;
        Runner = subject;
        RunnerId = subject?.EntityID ?? default;
    }
}
