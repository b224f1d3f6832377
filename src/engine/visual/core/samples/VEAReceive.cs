/*
 * Records receiving the ball, with control false until set.
 */
namespace VisualEngine;

public sealed class VEAReceive() : VEA(VEAType.Receive)
{
    public bool control;
}
