namespace ME;

/// <summary>The only makers of events: each takes a look at the ball, builds the record and tells the listeners.</summary>
public static partial class MEEventHelpers
{
    private const float Around = 0.5f;

    public static float s_ThrowinEventDuration = 8;
    public static float s_DribbleEventDuration = 5;
    [NotCarried] public static float s_lastDeadball = -1;

    internal static bool HasListeners => MEEventManager.OnMEEventGenerated != null;

    /// <summary>Times count from the simulation time.</summary>
    public static MEBallData CreateBall(Ball ball, float startTime, float endTime) => new(
        ball.Visual,
        v3d.ToScreen(ball.GetPosition(startTime), true),
        v3d.ToScreen(ball.GetPosition(endTime), true),
        v3d.ToScreen(ball.GetVelocity(startTime), true));

    private static MEBallData BallAround(Person subject) => CreateBall(subject.match.Ball, -Around, Around);

    private static void Raise(MEEvent e)
    {
        cMatch.instance?.eventsTold.Add(e);
        MEEventManager.OnMEEventGenerated?.Invoke(e);
    }
}
