/*
 * Records a run to a point and its urgency.
 */
namespace VisualEngine;

public sealed class VEARun() : VEA(VEAType.Run)
{
    public float urgency;
    public Vector3 target;
}
