/*
 * Marks a subject showing an emotion, towards Target if one is set.
 */
namespace VisualEngine;

public class EmotionActionEvent(float startTime, ActionEventSubject? subject)
    : ActionEvent(startTime, ActionEventType.Emotion, subject, null)
{
    public Emotion Emotion;
    public ActionEventSubject? Target;
}
