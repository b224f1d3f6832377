using System.Numerics;
using Platform;

namespace Content;

/// <summary>One round after another, each begun a quarter turn further.</summary>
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
            Vector3 kickFrom = Object.Position + Turned(new Vector3(0, 0, Movements.Stop.TravelAt(9).Position.Z), mover.Heading);
            Ball.Put(kickFrom + Turned(KickMovement.BallPlace, mover.Heading + MathF.PI / 2));

            // As many paces as lead once round, so that the stop begins on the left foot.
            float roundSeconds = PacesInRound * Movements.Jog.Length;
            mover.Steering = MathF.Tau / roundSeconds;
            mover.Play(Movements.Jog);
            yield return Wait.Until(() => mover.Seconds >= roundSeconds);
            mover.Steering = 0;
            foreach (Clip clip in new[] { Movements.Stop, Movements.TurnRight })
            {
                mover.Play(clip);
                yield return Wait.Until(() => mover.Seconds >= clip.Length);
            }
            mover.Play(Movements.Kick);
            yield return Wait.Until(() => mover.Seconds >= KickMovement.ContactSeconds);
            Ball.Kick(Turned(new Vector3(0, 5.5f, 19), mover.Heading));
            yield return Wait.Until(() => mover.Seconds >= Movements.Kick.Length);
            mover.Play(Movements.Idle);
            yield return Wait.Seconds(1.6);
        }
    }

    private static Vector3 Turned(Vector3 way, float heading) =>
        Vector3.Transform(way, Quaternion.CreateFromAxisAngle(Vector3.UnitY, heading));
}
