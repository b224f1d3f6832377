/*
 * Records a shot at a point, and whether it scored.
 */
namespace VisualEngine;

public sealed class VEAShot() : VEA(VEAType.Shot)
{
    public float shotPower, shotAccuracy, shotTime;
    public bool goal;
    public Vector3 shotTarget;
}
