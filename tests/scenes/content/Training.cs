using System.Numerics;
using Platform;

namespace Content;

/// <summary>One round after another, each ended with a shot.</summary>
public sealed class Training : Component
{
    private const int PacesInRound = 14;

    public required BallFlight Ball { get; init; }

    protected override void OnStart() => StartRoutine(Train());

    private IEnumerable<Wait> Train()
    {
        var mover = Get<Mover>()!;
        while (true)
        {
            Ball.Put(Object.Position + Turned(Movements.KickedBall, mover.Heading));
            // As many paces as lead once round, so that he comes back to the ball.
            float roundSeconds = PacesInRound * Movements.Jog.Length;
            mover.Steering = MathF.Tau / roundSeconds;
            mover.Play(Movements.Jog);
            yield return Wait.Until(() => mover.Seconds >= roundSeconds);
            mover.Steering = 0;
            mover.Play(Movements.Kick);
            yield return Wait.Until(() => mover.Seconds >= GroundKicks.Contact);
            Ball.Kick(Turned(new Vector3(0, 5.5f, 19), mover.Heading));
            yield return Wait.Until(() => mover.Seconds >= Movements.Kick.Length);
            mover.Play(Movements.Idle);
            yield return Wait.Seconds(1.6);
        }
    }

    private static Vector3 Turned(Vector3 way, float heading) =>
        Vector3.Transform(way, Quaternion.CreateFromAxisAngle(Vector3.UnitY, heading));
}
