using Platform;

namespace Content;

/// <summary>The body of somebody who stands, walks or runs at any pace, from the match's own cycles.</summary>
internal static class Strides
{
    private static readonly Clip[] cycles =
        [.. new[] { 0.3f, 1, 1.8f, 2.6f, 4, 5.5f, 7 }.Select(static pace => Running.Cycle(pace).Bake())];
    private static readonly Clip standing = Standing.AtEase().Bake();

    [ThreadStatic] private static Pose? other;

    public static float PeriodAt(float pace)
    {
        (Clip slow, Clip fast, float share) = Between(pace);
        return float.Lerp(slow.Length, fast.Length, share);
    }

    public static void Bend(Pose pose, float pace, float phase, float seconds)
    {
        other ??= new Pose();
        (Clip slow, Clip fast, float share) = Between(pace);
        slow.Sample(phase * slow.Length, pose);
        fast.Sample(phase * fast.Length, other);
        pose.BlendTowards(other, share, BodyMask.All);
        standing.Sample(seconds, other);
        pose.BlendTowards(other, MathF.Max(1 - pace / cycles[0].GroundSpeed, 0), BodyMask.All);
    }

    private static (Clip Slow, Clip Fast, float Share) Between(float pace)
    {
        int next = 1;
        while (next < cycles.Length - 1 && cycles[next].GroundSpeed < pace)
            next++;
        (Clip slow, Clip fast) = (cycles[next - 1], cycles[next]);
        return (slow, fast, Math.Clamp((pace - slow.GroundSpeed) / (fast.GroundSpeed - slow.GroundSpeed), 0, 1));
    }
}
