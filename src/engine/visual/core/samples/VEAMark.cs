/*
 * Records marking: the subject marked and how aggressively.
 */
namespace VisualEngine;

public sealed class VEAMark() : VEA(VEAType.Mark)
{
    public float aggressiveness;
    public VESubject mark;
}
