namespace VisualEngine;

public static class FootDecisionHelpers
{
    /// <summary>A foot kicks across the body: the left one to the right.</summary>
    public static Foot GetFootForKickingBall(Vector3 playerPosition, Vector3 playerEulerDegrees, Vector3 ballTarget)
    {
        Vector3 right = Vector3.Transform(Vector3.UnitX, Rotations.FromEulerDegrees(playerEulerDegrees));
        return Vector3.Dot(right, ballTarget - playerPosition) > 0 ? Foot.Left : Foot.Right;
    }
}
