/*
 * Records a sending-off, with a target point and its fairness.
 */
namespace VisualEngine;

public sealed class VEASentOff() : VEA(VEAType.SentOff)
{
    public Vector3 target;
    public float fairness;
}
