/*
 * Appends a ball event's flight to the physics path, after its rotations are worked out against
 * that path; a flight without curves is only marked as interpreted.
 */
namespace VisualEngine;

internal sealed class BallActionInterpreter : IActionInterpreter
{
    public void Interpret(ActionEvent newEvent, VisualEnginePlan plan)
    {
        if (newEvent is not BallActionEvent flight)
            return;
        flight.Interpreted = true;
        if (flight.TravelSection.TotalCurves == 0)
            return;
        PhysicsBallPathTimeline path = plan.BallTimeline.PhysicsBallPathTimeline;
        flight.TravelSection.UpdateRotations(path);
        path.AddSection(flight.TravelSection);
    }
}
