using static VisualEngine.ActionInterpreterHelpers;
using Tag = VisualEngine.AnimationLibraryTag;

namespace VisualEngine;

internal sealed class LinesmanInterpreter : IActionInterpreter
{
    public void Interpret(ActionEvent newEvent, VisualEnginePlan plan)
    {
        if (newEvent is LinesmanOffsideAciontEvent)
            plan.Play(newEvent, newEvent.Subject, Library.GetFirstAnimationWithTags(Tag.Linesman), newEvent.StartTime);
    }
}
