using VisualEngine;

namespace ME;

/// <summary>The ball's way around now, as the engine computes it and as it is shown, each in its colour.</summary>
public sealed class BallPathDrawrer : Component
{
    private const float SmallestStep = 0.01f;

    private static readonly Colour currentColour = new(1, 0, 1);

    public bool DrawME = true, DrawVE = true, DrawVEHold, DrawVEAllFalse, DrawCurrentPosition, GetData, DebugLocal;

    public Colour MEColor = new(1, 0.85f, 0.2f), VEColor = new(0.2f, 0.8f, 1), VEWHoldColor = new(0.3f, 1, 0.4f),
        VEFalseColor = new(1, 0.4f, 0.4f);

    /// <summary>Seconds to either side of now, and between two points.</summary>
    public float rangeToDraw = 10, intervals = 0.2f;

    public float currentTime;
    public Vector3 ballVE, physicsVE;

    private static BallTimeline? Shown => VisualEngineManager.instance?.GetBallTimeline();

    protected override void OnCreated() => Object.Name = "Ball Path Drawrer";

    protected override void OnDisabled() => ContactBlendSegment.DebugDraw = false;

    protected override void OnUpdate()
    {
        ContactBlendSegment.DebugDraw = DebugLocal;
        if (SeController.instance?.match is not { } match)
            return;
        Zavo.DebugLineView.Open();
        if (intervals <= 0)
            intervals = SmallestStep;
        // Whole steps, since small ones would add up to a path of another length.
        for (int i = 0; -rangeToDraw + i * intervals < rangeToDraw; i++)
        {
            float t = -rangeToDraw + i * intervals;
            if (DrawME)
                DrawPiece(EngineBallAt(match, t), EngineBallAt(match, t + intervals), MEColor);
            if (Shown is { } ball)
                DrawShown(ball, match.time + t);
        }
        if (DrawCurrentPosition)
            MarkCurrent(match);
        if (GetData && Shown is { } shown)
            (ballVE, physicsVE) = (shown.GetPosition(currentTime, true, false), shown.GetPosition(currentTime, false, false));
    }

    private void DrawShown(BallTimeline ball, float t)
    {
        if (DrawVE)
            DrawPiece(ball.GetPosition(t, true, false), ball.GetPosition(t + intervals, true, false), VEColor);
        if (DrawVEHold)
            DrawPiece(ball.GetPosition(t, true, true), ball.GetPosition(t + intervals, true, true), VEWHoldColor);
        if (DrawVEAllFalse)
            DrawPiece(ball.GetPosition(t, false, false), ball.GetPosition(t + intervals, false, false), VEFalseColor);
    }

    private void MarkCurrent(cMatch match)
    {
        if (DrawME)
            DrawTick(EngineBallAt(match, currentTime), 2, currentColour);
        if (Shown is not { } ball)
            return;
        if (DrawVE)
            DrawTick(ball.GetPosition(currentTime, true, false), 2, currentColour);
        if (DrawVEHold)
            DrawTick(ball.GetPosition(currentTime, true, true), 2, currentColour);
        if (DrawVEAllFalse)
            DrawTick(ball.GetPosition(currentTime, false, false), 2, currentColour);
    }

    private static Vector3 EngineBallAt(cMatch match, float t) => match.ball.getPosition(t).ToScreen(true);

    private static void DrawPiece(Vector3 from, Vector3 to, Colour colour)
    {
        Debug.DrawLine(from, to, colour);
        DrawTick(from, 1, colour);
    }

    private static void DrawTick(Vector3 at, float height, Colour colour) =>
        Debug.DrawLine(at, at + new Vector3(0, height, 0), colour);
}
