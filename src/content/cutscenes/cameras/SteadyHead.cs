using System.Numerics;
using ME;
using Platform;

namespace Content;

/// <summary>Takes the jolts out of a camera whose rig is fixed to the ball, and so would feel every touch and bounce.</summary>
internal sealed class SteadyHead(MatchCamera rig) : Component
{
    private const float PlaceSeconds = 0.45f, AimSeconds = 0.16f, JumpMetres = 6, FarthestX = 38;

    private readonly ClearView clearView = new();
    private Vector3 place, placeSpeed, aim, aimSpeed, lastBall;
    private bool wasShown;

    protected override void OnLateUpdate()
    {
        bool isCut = !wasShown;
        wasShown = rig is { camera.Enabled: true, target: not null };
        if (!wasShown)
            return;
        Vector3 ball = rig.target!.Position, wanted = Object.Parent!.Position, wantedAim = ball with { Y = 0.9f + ball.Y * 0.5f };
        // It stays out of the net and out of the stands.
        wanted = new Vector3(Math.Clamp(wanted.X, -FarthestX, FarthestX), wanted.Y - ball.Y * 0.8f,
            Math.Clamp(wanted.Z, -35, 35));
        if (isCut || Vector3.Distance(ball, lastBall) > JumpMetres)
        {
            (place, aim, placeSpeed, aimSpeed) = (wanted, wantedAim, Vector3.Zero, Vector3.Zero);
            clearView.Forget();
        }
        wanted.Y += clearView.Lift(wanted, ball);
        lastBall = ball;
        Object.Position = place = Smoothing.Damp(place, wanted, ref placeSpeed, PlaceSeconds, Clock.Delta);
        Object.LookAt(aim = Smoothing.Damp(aim, wantedAim, ref aimSpeed, AimSeconds, Clock.Delta), Vector3.UnitY);
    }
}
