namespace ME;

public partial class cMatch
{
    private const int capturedMoments = 11;
    private const float capturedBallSeconds = 8f, capturedBallStep = 0.05f;

    public readonly record struct GradientColour(Colour colour, float time);

    /// <summary>Choices that can be drawn at the place where they were made.</summary>
    public sealed class CapturedDecisionData
    {
        public List<string> decisions = [];
        public Vector3 decisionLocation;
    }

    /// <summary>What developers draw of a state: a way, and what was decided on it.</summary>
    public sealed class CapturedStateData
    {
        public CapturedRunData runData = new();
        public CapturedDecisionData decisionData = new();
    }

    /// <summary>A player's way through the current state.</summary>
    public CapturedStateData CaptureStateData(cPlayer player)
    {
        float length = nextStateTime - time;
        Vector3[] points = Enumerable.Range(0, capturedMoments)
            .Select(i => Raised(player.getPosition(length * i / (capturedMoments - 1)), 0.01f)).ToArray();
        Gradient line = LineOf(new GradientColour(new Colour(0, 1, 1, 0.3f), 0));
        return new CapturedStateData { runData = new CapturedRunData { lineGradient = line, runPoints = points } };
    }

    /// <summary>The ball's way from 8 seconds before the current state began to 8 seconds after.</summary>
    public CapturedStateData CaptureStateData(cBall ball)
    {
        Vector3[] points = Enumerable.Range(0, (int)MathF.Round(2 * capturedBallSeconds / capturedBallStep) + 1)
            .Select(i => Raised(ball.getPositionAbs(time - capturedBallSeconds + i * capturedBallStep), 0.11f)).ToArray();
        return new CapturedStateData { runData = new CapturedRunData { runPoints = points } };
    }

    private static Gradient LineOf(params GradientColour[] colours) =>
        new(colours.Select(colour => (colour.time, colour.colour)).ToArray());

    private static Vector3 Raised(v3d position, float height) => position.ToScreen(true) + new Vector3(0, height, 0);
}
