/*
 * Records a tackle, with its aggressiveness and a flag for losing it.
 */
namespace VisualEngine;

public sealed class VEATackle() : VEA(VEAType.Tackle)
{
    public float aggressiveness;
    public bool tackleLoss;
}
