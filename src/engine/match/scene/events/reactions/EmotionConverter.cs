/*
 * Makes a player's emotion, cast by number, towards a target who needn't be a footballer.
 */
using VisualEngine;

namespace ME;

internal sealed class EmotionConverter() : METoAEConverter<EmotionMEEvent>(MEEventType.Emotion)
{
    protected override ActionEvent Convert(EmotionMEEvent e) =>
        new EmotionActionEvent(e.StartTime, PlayerOf(e.Subject)) { Emotion = (Emotion)e.Emotion, Target = SubjectOf(e.Target) };
}
