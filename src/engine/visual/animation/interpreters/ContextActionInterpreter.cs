/*
 * Has the shot statistics checked for a change on a "GOAL" context event; other events do nothing
 * here.
 */
namespace VisualEngine;

internal sealed class ContextActionInterpreter : IActionInterpreter
{
    public void Interpret(ActionEvent newEvent, VisualEnginePlan plan)
    {
        if (newEvent is ContextActionEvent { Context: "GOAL" })
            VisualEngineManager.instance?.m_VEStatsManager.StatMoniters[VEStatType.Shots].CheckForStatChange(newEvent, null);
    }
}
