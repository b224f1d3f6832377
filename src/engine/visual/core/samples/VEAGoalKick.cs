/*
 * Records a goal kick and the subject it is meant for.
 */
namespace VisualEngine;

public sealed class VEAGoalKick() : VEA(VEAType.GoalKick)
{
    public VESubject passTarget;
}
