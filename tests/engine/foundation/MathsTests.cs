/*
 * Compares the engine's own single-precision functions with the platform's double-precision ones,
 * function by function. A name from the table selects a pair, which runs over all pairs of the
 * edge values and then over 50,000 random ones. The platform's result is rounded to a float, and
 * the engine may differ from it by one representable step.
 */
namespace Engine.Tests.Foundation;

public class MathsTests
{
    private static readonly float[] edges =
        [0, -0f, 1, -1, 2, -2, 0.5f, -0.5f, 3, 1e-30f, MathF.PI, MathF.PI / 2, 100, -100, float.NaN];

    /// <summary>
    /// Functions of one argument ignore the second, so a single loop can serve them all.
    /// </summary>
    private static readonly Dictionary<string, (Func<float, float, float> Own, Func<double, double, double> System)> functions =
        new()
        {
            ["Sin"] = ((x, _) => Maths.Sin(x), (x, _) => Math.Sin(x)),
            ["Cos"] = ((x, _) => Maths.Cos(x), (x, _) => Math.Cos(x)),
            ["Tan"] = ((x, _) => Maths.Tan(x), (x, _) => Math.Tan(x)),
            ["Acos"] = ((x, _) => Maths.Acos(x), (x, _) => Math.Acos(x)),
            ["Exp"] = ((x, _) => Maths.Exp(x), (x, _) => Math.Exp(x)),
            ["Log"] = ((x, _) => Maths.Log(x), (x, _) => Math.Log(x)),
            ["Atan2"] = (Maths.Atan2, Math.Atan2),
            ["Pow"] = ((x, y) => Maths.Pow(x, y), Math.Pow),
        };

    public static TheoryData<string> Names => [.. functions.Keys];

    [Theory]
    [MemberData(nameof(Names))]
    public void A_function_is_right_to_the_last_digit_but_one(string name)
    {
        // The fixed seed makes a failing case come back on the next run.
        var chance = new Random(1);
        // The upper bound of Next is exclusive, so the powers run from -3 to 3 and the values from
        // about -400 to 600, small ones included.
        float Any() => (chance.NextSingle() - 0.4f) * MathF.Pow(10, chance.Next(-3, 4));
        IEnumerable<(float, float)> cases = edges.SelectMany(_ => edges, (x, y) => (x, y))
            .Concat(Enumerable.Range(0, 50_000).Select(_ => (Any(), Any())));
        foreach ((float x, float y) in cases)
        {
            (float own, float right) = (functions[name].Own(x, y), (float)functions[name].System(x, y));
            // Equals is used because it takes NaN as equal to NaN, which the operator does not; it
            // also lets 0 match -0.
            Assert.True(own.Equals(right) || own == MathF.BitIncrement(right) || own == MathF.BitDecrement(right),
                $"{name}({x}, {y}) is {right}, not {own}");
        }
    }
}
