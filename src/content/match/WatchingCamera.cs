using System.Numerics;
using ME;
using Platform;

namespace Content;

/// <summary>Looks at a match like television from the stand, a little ahead of the ball, or from high above.</summary>
public sealed class WatchingCamera(WatchedMatch watched) : Component
{
    private const float SettleSeconds = 0.55f, AheadSeconds = 0.7f, LongestAhead = 7;

    /// <summary>In degrees. Who plays wants to be nearer than who watches.</summary>
    private const float WatchingView = 25, PlayingView = 21;

    private Vector3 focus, drift, ballBefore, ballSpeed;
    private Camera camera = null!;

    public bool IsAbove { get; set; }

    protected override void OnCreated()
    {
        camera = Object.Add(new Camera { Near = 1, Far = 320 });
        focus = ballBefore = watched.Frame.Ball;
    }

    protected override void OnLateUpdate()
    {
        Follow(watched.Frame.Ball, Clock.Delta);
        if (IsAbove)
        {
            camera.FieldOfViewDegrees = 44;
            Object.Position = new Vector3(0, 100, -5);
            Object.LookAt(new Vector3(0, 0, -5), Vector3.UnitZ);
            return;
        }
        camera.FieldOfViewDegrees = watched.Steering.IsSteered ? PlayingView : WatchingView;
        Object.Position = new Vector3(focus.X * 0.75f, 17, -64);
        Object.LookAt(new Vector3(focus.X, 0.5f, Math.Clamp(focus.Z * 0.85f, -21, 10)), Vector3.UnitY);
    }

    /// <summary>A spring without overshoot, so that a hard kick neither jerks nor swings the picture.</summary>
    private void Follow(Vector3 ball, float seconds)
    {
        if (seconds <= 0)
            return;
        Vector3 way = (ball - ballBefore) / seconds;
        ballBefore = ball;
        if (way.Length() > 60)
            focus = ball;
        else
            ballSpeed += (way - ballSpeed) * MathF.Min(1, seconds * 3);

        Vector3 ahead = ballSpeed * AheadSeconds;
        if (ahead.Length() > LongestAhead)
            ahead *= LongestAhead / ahead.Length();
        Vector3 aim = ball + ahead;
        aim = new Vector3(Math.Clamp(aim.X, -38, 38), 0, Math.Clamp(aim.Z, -26, 26));

        float stiffness = 2 / SettleSeconds;
        float decay = 1 / (1 + stiffness * seconds + 0.48f * stiffness * seconds * stiffness * seconds);
        Vector3 away = focus - aim, pull = (drift + away * stiffness) * seconds;
        drift = (drift - pull * stiffness) * decay;
        focus = aim + (away + pull) * decay;
    }
}
