/*
 * Moves a net's vertices as damped springs around their places at rest. Each late update measures
 * the ball's speed in the net's own space, pulls every vertex back, lets a near ball push it, and
 * writes the result into the mesh. It runs on the match's clock, so a paused match leaves the net
 * still.
 */
namespace ME;

/// <summary>A goal's net that gives way to the ball and swings back. Its goal line is x = 0 and the ground y = 0.</summary>
public sealed class NetCloth(Mesh net) : Component
{
    private const float ReachMetres = 1.1f, Stiffness = 70, Damping = 5, TakenSpeed = 0.4f, FarthestMetres = 0.6f;
    private const float LongestStepSeconds = 0.05f, FastestBall = 60;

    private readonly Vector3[] rest = [.. net.Vertices.Select(static corner => corner.Position)];
    private readonly Vector3[] speeds = new Vector3[net.Vertices.Length];
    private Vector3 ballBefore;
    private float timeBefore;

    public SceneObject? Collider { get; set; }

    protected override void OnLateUpdate()
    {
        // An unchanged time would also make the speed below a division by zero.
        if (Collider == null || SeController.instance is not { } scene || scene.time == timeBefore)
            return;
        Vector3 ball = Object.ToLocal(Collider.Position), ballSpeed = (ball - ballBefore) / (scene.time - timeBefore);
        float seconds = Math.Clamp(scene.time - timeBefore, 0, LongestStepSeconds);
        // A greater speed means the ball was set down elsewhere, and such a jump must not strike
        // the net.
        bool pushes = ballSpeed.Length() < FastestBall;
        (ballBefore, timeBefore) = (ball, scene.time);
        for (int i = 0; i < rest.Length; i++)
        {
            Vector3 offset = net.Vertices[i].Position - rest[i];
            speeds[i] -= (offset * Stiffness + speeds[i] * Damping) * seconds;
            float nearness = 1 - Vector3.Distance(rest[i], ball) / ReachMetres;
            Vector3 push = ballSpeed * (TakenSpeed * nearness * Slack(rest[i]));
            // The push replaces a speed only when it is the greater, so a slow ball does not brake
            // a net already swinging faster.
            if (pushes && nearness > 0 && push.LengthSquared() > speeds[i].LengthSquared())
                speeds[i] = push;
            offset += speeds[i] * seconds;
            // The offset is shortened to at most 0.6: one of 0.9 is multiplied by two thirds.
            // Epsilon keeps a zero offset from giving 0 / 0.
            net.Vertices[i].Position = rest[i]
                + offset * MathF.Min(1, FarthestMetres / MathF.Max(offset.Length(), float.Epsilon));
        }
        net.MarkChanged();
    }

    /// <summary>It is tied to the frame and pegged to the ground.</summary>
    private static float Slack(Vector3 place) => Math.Clamp(place.X / 0.6f, 0, 1) * Math.Clamp(place.Y / 0.25f, 0, 1);
}
