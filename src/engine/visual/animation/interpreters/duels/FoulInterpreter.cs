namespace VisualEngine;

/// <summary>
/// The fall of a fouled player. A match sends a fall event of its own for it, so the dispatcher has no row for this.
/// </summary>
internal sealed class FoulInterpreter : IActionInterpreter
{
    public void Interpret(ActionEvent newEvent, VisualEnginePlan plan)
    {
        if (newEvent is FouledActionEvent foul)
            FallOverInterpreter.FallOver(foul, foul.StartTime, plan, foul.PauseLength, isAfterHeader: false);
    }
}
