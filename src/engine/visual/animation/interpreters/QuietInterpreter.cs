namespace VisualEngine;

/// <summary>For events that need no movement of their own: dodges, substitutions, dead balls and set-ups.</summary>
internal sealed class QuietInterpreter : IActionInterpreter
{
    public void Interpret(ActionEvent newEvent, VisualEnginePlan plan) { }
}
