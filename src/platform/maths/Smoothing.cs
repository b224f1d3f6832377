using System.Numerics;

namespace Platform;

/// <summary>A critically damped spring: it comes to its target in about the given time and never passes it.</summary>
public static class Smoothing
{
    public static float Damp(
        float current, float target, ref float velocity, float seconds, float step, float maxSpeed = float.PositiveInfinity)
    {
        seconds = MathF.Max(0.0001f, seconds);
        float stiffness = 2 / seconds, x = stiffness * step;
        float decay = 1 / (1 + x + 0.48f * x * x + 0.235f * x * x * x);
        float change = Math.Clamp(current - target, -maxSpeed * seconds, maxSpeed * seconds);
        float pull = (velocity + stiffness * change) * step;
        velocity = (velocity - stiffness * pull) * decay;
        float result = current - change + (change + pull) * decay;
        if (target > current != result > target)
            return result;
        velocity = 0;
        return target;
    }

    public static Vector3 Damp(Vector3 current, Vector3 target, ref Vector3 velocity, float seconds, float step) => new(
        Damp(current.X, target.X, ref velocity.X, seconds, step),
        Damp(current.Y, target.Y, ref velocity.Y, seconds, step),
        Damp(current.Z, target.Z, ref velocity.Z, seconds, step));

    /// <summary>In degrees, the shorter way round.</summary>
    public static float DampAngle(
        float current, float target, ref float velocity, float seconds, float step, float maxSpeed = float.PositiveInfinity)
    {
        float way = target - current;
        way -= 360 * MathF.Floor(way / 360);
        return Damp(current, current + (way > 180 ? way - 360 : way), ref velocity, seconds, step, maxSpeed);
    }
}
