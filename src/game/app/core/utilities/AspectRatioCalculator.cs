namespace Zavo;

public static class AspectRatioCalculator
{
    /// <summary>"16:9" for 1920 × 1080.</summary>
    public static string GetAspectRatio(int width, int height)
    {
        int divisor = GreatestCommonDivisor(width, height);
        return $"{width / divisor}:{height / divisor}";
    }

    public static int GreatestCommonDivisor(int a, int b) => b == 0 ? a : GreatestCommonDivisor(b, a % b);

    public static int LowestCommonMultiple(int a, int b) => a / GreatestCommonDivisor(a, b) * b;
}
