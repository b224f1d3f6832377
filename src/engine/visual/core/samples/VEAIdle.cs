/*
 * Records standing idle, with a flag for tracking the ball.
 */
namespace VisualEngine;

public sealed class VEAIdle() : VEA(VEAType.Idle)
{
    public bool trackBall;
}
