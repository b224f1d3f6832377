/*
 * Records a pass to a point, not to a subject as in VEAPass.
 */
namespace VisualEngine;

public sealed class VEAPassSpace() : VEA(VEAType.PassSpace)
{
    public float passPower, passAccuracy, passTime;
    public Vector3 passTarget;
}
