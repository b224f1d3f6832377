namespace VisualEngine;

/// <summary>Turns an event into clips, paths, facings and holds of the plan.</summary>
public interface IActionInterpreter
{
    void Interpret(ActionEvent newEvent, VisualEnginePlan plan);

    /// <summary>Reworks the plan after one event of the time line. No interpreter has anything to rework so far.</summary>
    void ReformulatePlan(int lastEventInterpretedIndex, ActionEventTimeline timeline, VisualEnginePlan plan) { }
}
