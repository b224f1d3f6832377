namespace ME;

/// <summary>The streak behind a special kick. It lasts in the match's time, so a replay's slow motion keeps its length.</summary>
public sealed class BallTrail(LineModel line) : Component
{
    private const float Seconds = 0.28f, FadeSeconds = 0.12f;

    /// <summary>More would hide the grass like a beam of light.</summary>
    private const float Strength = 0.42f;

    private readonly List<float> times = [];

    public bool Emits { get; set; }

    protected override void OnLateUpdate()
    {
        float now = SeController.instance?.time ?? 0;
        while (times.Count > 0 && (times[0] < now - Seconds || times[^1] > now))
        {
            times.RemoveAt(0);
            line.Points.RemoveAt(0);
        }
        if (Emits && (times.Count == 0 || now > times[^1]))
        {
            times.Add(now);
            line.Points.Add(Object.Position);
        }
        // Once the ball goes on without it, it would lie there like a scrap of paper.
        float left = times.Count > 1 ? 1 - (now - times[^1]) / FadeSeconds : 0;
        line.Enabled = left > 0;
        line.EndColour = line.EndColour.WithAlpha(left * Strength);
    }
}
