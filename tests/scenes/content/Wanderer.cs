using System.Numerics;
using Platform;

namespace Content;

/// <summary>Goes about the pitch: runs somewhere, walks, stands a while.</summary>
public sealed class Wanderer : Component
{
    protected override void OnStart() => StartRoutine(Wander());

    private IEnumerable<Wait> Wander()
    {
        var mover = Get<Mover>()!;
        while (true)
        {
            mover.Play(Chance.Pick([Movements.Jog, Movements.Jog, Movements.Sprint, Movements.Walk, Movements.Idle]));
            double until = Clock.Time + Chance.Range(1.5f, 4);
            while (Clock.Time < until)
            {
                // Back towards the middle before the line.
                Vector3 place = Object.Position;
                bool isFarOut = MathF.Abs(place.X) > 34 || MathF.Abs(place.Z) > 24;
                float home = MathF.IEEERemainder(MathF.Atan2(-place.X, -place.Z) - mover.Heading, MathF.Tau);
                mover.Steering = isFarOut ? Math.Clamp(home * 2, -2.5f, 2.5f) : 0;
                yield return Wait.NextFrame;
            }
        }
    }
}
