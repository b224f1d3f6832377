/*
 * Goes through the players of a wall when it jumps and draws for each one on his own, so the
 * number of jumpers varies from wall to wall.
 */
using static VisualEngine.ActionInterpreterHelpers;
using Tag = VisualEngine.AnimationLibraryTag;

namespace VisualEngine;

/// <summary>One man in four jumps, each at a slightly different moment.</summary>
internal sealed class WallPlayersInterpreter : IActionInterpreter
{
    public void Interpret(ActionEvent newEvent, VisualEnginePlan plan)
    {
        if (newEvent is not WallJumpActionEvent { WallPlayers: { } wall })
            return;
        foreach (ActionEventSubject? player in wall)
        {
            if (EventModifiersUtility.GetRandomFloat(1) <= 0.75f)
                continue;
            // One draw scales another, which keeps the shift within a tenth of a second: 0.5 times
            // -0.08 makes him jump 0.04 early.
            float time = newEvent.StartTime + EventModifiersUtility.GetRandomFloat(1) * Chance.Range(-0.1f, 0.1f);
            plan.Play(newEvent, player, PickSeeded(Library.FindMatchingAnimations(Tag.Wall)), time);
        }
    }
}
