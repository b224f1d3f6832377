namespace VisualEngine.StandalonePlayer;

public sealed class VESP_BallTimeline
{
    public VESP_PhysicsBallTimeline PhysicsTimeline = new();
    public VESP_ContactBallTimeline ContactBallTimeline = new();

    public static VESP_BallTimeline Of(BallTimeline ball, float start, float end) => new()
    {
        PhysicsTimeline = VESP_PhysicsBallTimeline.Of(ball.PhysicsBallPathTimeline, start, end),
        ContactBallTimeline = VESP_ContactBallTimeline.Of(ball.ContactBallPathTimeline, start, end),
    };
}
