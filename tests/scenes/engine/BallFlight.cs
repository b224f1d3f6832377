using System.Numerics;
using Platform;

namespace Content;

/// <summary>A ball that flies, bounces and rolls, for showing only; the match has its own.</summary>
public sealed class BallFlight : Component
{
    private Vector3 velocity;

    public void Put(Vector3 place)
    {
        velocity = Vector3.Zero;
        Object.Position = place with { Y = 0 };
        Object.Children[0].LocalPosition = new Vector3(0, Ball.Radius, 0);
    }

    public void Kick(Vector3 newVelocity) => velocity = newVelocity;

    protected override void OnUpdate()
    {
        if (velocity == Vector3.Zero)
            return;
        SceneObject ball = Object.Children[0];
        float height = ball.LocalPosition.Y + velocity.Y * Clock.Delta;
        velocity.Y -= 9.81f * Clock.Delta;
        bool isOnGround = height <= Ball.Radius;
        if (isOnGround)
        {
            height = Ball.Radius;
            velocity = velocity.Y < -0.8f
                ? new Vector3(velocity.X * 0.85f, velocity.Y * -0.55f, velocity.Z * 0.85f)
                : velocity with { Y = 0 };
        }
        velocity *= MathF.Exp(-Clock.Delta * (isOnGround ? 0.9f : 0.12f));
        Vector3 place = Object.Position + velocity with { Y = 0 } * Clock.Delta;
        bool isInNet = MathF.Abs(place.X) > PitchMeasures.HalfLength + 1.2f && MathF.Abs(place.Z) < PitchMeasures.GoalHalfWidth;
        if (isInNet)
            velocity *= MathF.Exp(-Clock.Delta * 14);
        Object.Position = place;
        ball.LocalPosition = new Vector3(0, height, 0);
        Vector3 axis = Rotations.Normalize(Vector3.Cross(Vector3.UnitY, velocity));
        if (axis != Vector3.Zero)
            ball.LocalRotation = Quaternion.Normalize(
                Quaternion.CreateFromAxisAngle(axis, velocity.Length() / Ball.Radius * 0.5f * Clock.Delta) * ball.LocalRotation);
    }
}
