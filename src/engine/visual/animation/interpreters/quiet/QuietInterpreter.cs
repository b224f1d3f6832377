namespace VisualEngine;

/// <summary>For events that add nothing to the plan.</summary>
internal abstract class QuietInterpreter : IActionInterpreter
{
    public void Interpret(ActionEvent newEvent, VisualEnginePlan plan) { }
}
