/*
 * Records a goal celebration; the helpers are null until set.
 */
namespace VisualEngine;

public sealed class VEAGoalCelebration() : VEA(VEAType.GoalCelebration)
{
    public float Intensity;
    public List<VESubject>? helpers;
}
