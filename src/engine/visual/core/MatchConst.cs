/*
 * Holds the ball's gravity, frictions, mass and radius as compile-time constants.
 */
namespace VisualEngine;

public static class MatchConst
{
    public const float k_BallGravity = 9.81f;
    public const float k_BallGroundFriction = 0.2f;
    public const float k_BallAirFriction = 0.1f;
    public const float k_BallMass = 0.4f;
    public const float k_BallRadius = 0.11f;
}
