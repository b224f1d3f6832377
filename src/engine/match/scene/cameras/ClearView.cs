namespace ME;

/// <summary>Raises a replay's camera over the heads of those who stand between it and the ball.</summary>
public sealed class ClearView
{
    private const float Head = 2.1f, HalfBody = 0.7f, Highest = 6, RiseSeconds = 0.5f;

    private float lift, speed;

    /// <summary>How much higher than planned it is to stand now.</summary>
    public float Lift(Vector3 lens, Vector3 ball) =>
        lift = Smoothing.Damp(lift, Math.Clamp(HeightOverHeads(lens, ball), lens.Y, MathF.Max(lens.Y, Highest)) - lens.Y,
            ref speed, RiseSeconds, Clock.Delta);

    public void Forget() => lift = speed = 0;

    private static float HeightOverHeads(Vector3 lens, Vector3 ball)
    {
        if (SeController.instance is not { match: { } match, time: var now })
            return 0;
        Vector3 way = (ball - lens) with { Y = 0 };
        float length = way.Length(), height = 0;
        foreach (cTeam team in (ReadOnlySpan<cTeam>)[match.HomeTeam, match.AwayTeam])
        {
            foreach ((int number, cPlayer player) in team.playerCache)
            {
                // Who kicks it is to be seen himself.
                if (!player.onPitch || number == match.playerOnBall && team.homeAway == match.teamVal)
                    continue;
                Vector3 man = (player.GetPositionAbs(now).ToScreen() - lens) with { Y = 0 };
                float ahead = Vector3.Dot(man, way) / length;
                if (ahead > 0 && ahead < length - HalfBody && (man - way * (ahead / length)).Length() < HalfBody)
                    height = MathF.Max(height, (Head - ball.Y * ahead / length) / (1 - ahead / length));
            }
        }
        return height;
    }
}
