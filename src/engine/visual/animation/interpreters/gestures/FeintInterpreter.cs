/*
 * Plays a clip picked by seed from those tagged as feints, on the event's subject and from the
 * event's start.
 */
using static VisualEngine.ActionInterpreterHelpers;
using Tag = VisualEngine.AnimationLibraryTag;

namespace VisualEngine;

internal sealed class FeintInterpreter : IActionInterpreter
{
    public void Interpret(ActionEvent newEvent, VisualEnginePlan plan) =>
        plan.Play(newEvent, newEvent.Subject, PickSeeded(Library.FindMatchingAnimations(Tag.Feint)), newEvent.StartTime);
}
