/*
 * Plays the first clip with the linesman tag when an offside event comes, and hands the same
 * record to the flag for the length of the clip. The flag step is shared with the referee's
 * signals, which may start before their event.
 */
using Assets.Character;
using static VisualEngine.ActionInterpreterHelpers;
using Tag = VisualEngine.AnimationLibraryTag;

namespace VisualEngine;

internal sealed class LinesmanInterpreter : IActionInterpreter
{
    public void Interpret(ActionEvent newEvent, VisualEnginePlan plan)
    {
        if (newEvent is not LinesmanOffsideAciontEvent)
            return;
        AnimationMetaData record = Library.GetFirstAnimationWithTags(Tag.Linesman);
        plan.Play(newEvent, newEvent.Subject, record, newEvent.StartTime);
        FreeFlagHand(newEvent, plan, record, newEvent.StartTime);
    }

    /// <summary>It is held at his side, and nobody would see the signal. The referee has no flag.</summary>
    internal static void FreeFlagHand(ActionEvent signal, VisualEnginePlan plan, in AnimationMetaData record, float start)
    {
        // A record without a clip, a subject without a figure or a figure without a flag ends this
        // quietly, so callers need not check first.
        if (record.Clip is { } clip)
            plan.NodeOf(signal.Subject)?.PlayerTransform.GetInChildren<LinesmanFlag>()
                ?.AddSegment(start, start + clip.Length, signal.StartTime);
    }
}
