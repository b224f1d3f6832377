namespace ME;

/// <summary>
/// The simulation's sines, powers and logarithms. Each system's maths library rounds in its own way, and one differing bit
/// makes another match. These use only + - * / and the square root, which give the same bits everywhere.
/// </summary>
public static class Maths
{
    private const double Ln2 = 0.6931471805599453, Root2 = 1.4142135623730951, QuarterTurn = Math.PI / 2;

    /// <summary>The first has so few digits that its multiples are exact; the second is the rest.</summary>
    private const double QuarterTurnHigh = 1.5707963267341256, QuarterTurnLow = 6.077100506506192e-11;

    /// <summary>Beyond this an exponential is far outside of what a float holds.</summary>
    private const double LargestExponent = 700;

    private const int FractionBits = 52, ExponentBias = 1023;

    public static float Sin(float radians) => (float)SineOf(radians, quarterTurnsAhead: 0);

    public static float Cos(float radians) => (float)SineOf(radians, quarterTurnsAhead: 1);

    public static float Tan(float radians) => (float)(SineOf(radians, 0) / SineOf(radians, 1));

    public static float Atan2(float y, float x) => (float)AngleOf(y, x);

    public static float Acos(float cosine) => (float)AngleOf(Math.Sqrt((1.0 - cosine) * (1.0 + cosine)), cosine);

    public static float Exp(float exponent) => (float)ExponentialOf(exponent);

    public static float Log(float value) => (float)LogarithmOf(value);

    public static float Pow(double value, double exponent)
    {
        if (exponent == 0 || value == 1)
            return 1;
        if (value < 0 && exponent != Math.Floor(exponent))
            return float.NaN;
        float size = (float)ExponentialOf(exponent * LogarithmOf(Math.Abs(value)));
        return double.IsNegative(value) && Math.Abs(exponent % 2) == 1 ? -size : size;
    }

    /// <summary>The system's own fuses multiplying and adding where the processor can.</summary>
    public static Vector3 Cross(Vector3 a, Vector3 b) => new(a.Y * b.Z - a.Z * b.Y, a.Z * b.X - a.X * b.Z, a.X * b.Y - a.Y * b.X);

    private static double SineOf(double radians, int quarterTurnsAhead)
    {
        if (!double.IsFinite(radians))
            return double.NaN;
        double quarters = Math.Round(radians / QuarterTurn);
        double rest = radians - quarters * QuarterTurnHigh - quarters * QuarterTurnLow;
        int quadrant = ((int)(quarters % 4) + quarterTurnsAhead) & 3;
        double value = quadrant % 2 == 0
            ? rest * Series(-rest * rest, [1, 1 / 6.0, 1 / 120.0, 1 / 5040.0, 1 / 362880.0, 1 / 39916800.0, 1 / 6227020800.0])
            : Series(-rest * rest, [1, 1 / 2.0, 1 / 24.0, 1 / 720.0, 1 / 40320.0, 1 / 3628800.0, 1 / 479001600.0]);
        return quadrant < 2 ? value : -value;
    }

    private static double AngleOf(double y, double x)
    {
        (double up, double along) = (Math.Abs(y), Math.Abs(x));
        double angle = up == 0 && along == 0 ? 0
            : up == along ? QuarterTurn / 2
            : up < along ? ArcTangentOf(up / along)
            : QuarterTurn - ArcTangentOf(along / up);
        return Math.CopySign(double.IsNegative(x) ? Math.PI - angle : angle, y);
    }

    /// <summary>For a slope from 0 to 1. The angle is halved twice, so that a short series is enough.</summary>
    private static double ArcTangentOf(double slope)
    {
        slope /= 1 + Math.Sqrt(1 + slope * slope);
        slope /= 1 + Math.Sqrt(1 + slope * slope);
        return 4 * OddSeries(slope, -slope * slope);
    }

    private static double ExponentialOf(double exponent)
    {
        if (!(Math.Abs(exponent) <= LargestExponent))
            return exponent < 0 ? 0 : exponent * double.PositiveInfinity;
        double doublings = Math.Round(exponent / Ln2);
        double rest = Series(exponent - doublings * Ln2,
            [1, 1, 1 / 2.0, 1 / 6.0, 1 / 24.0, 1 / 120.0, 1 / 720.0, 1 / 5040.0, 1 / 40320.0, 1 / 362880.0, 1 / 3628800.0]);
        return rest * TwoToThe((int)doublings);
    }

    private static double LogarithmOf(double value)
    {
        if (!(value > 0 && double.IsFinite(value)))
            return value == 0 ? double.NegativeInfinity : value < 0 ? double.NaN : value;
        int doublings = (int)(BitConverter.DoubleToInt64Bits(value * Root2) >> FractionBits) - ExponentBias;
        double rest = value * TwoToThe(-doublings);
        double ratio = (rest - 1) / (rest + 1);
        return doublings * Ln2 + 2 * OddSeries(ratio, ratio * ratio);
    }

    private static double TwoToThe(int exponent) =>
        BitConverter.Int64BitsToDouble((long)(exponent + ExponentBias) << FractionBits);

    private static double OddSeries(double first, double step) =>
        first * Series(step, [1, 1 / 3.0, 1 / 5.0, 1 / 7.0, 1 / 9.0, 1 / 11.0, 1 / 13.0, 1 / 15.0]);

    private static double Series(double x, ReadOnlySpan<double> factors)
    {
        double sum = 0;
        for (int i = factors.Length - 1; i >= 0; i--)
            sum = sum * x + factors[i];
        return sum;
    }
}
