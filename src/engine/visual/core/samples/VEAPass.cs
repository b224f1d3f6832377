/*
 * Records a pass to a subject, unlike VEAPassSpace, which targets a point.
 */
namespace VisualEngine;

public sealed class VEAPass() : VEA(VEAType.Pass)
{
    public float passPower, passAccuracy, passTime;
    public VESubject passTarget;
}
