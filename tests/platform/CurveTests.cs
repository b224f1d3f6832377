using Platform;

public class CurveTests
{
    [Theory]
    [InlineData(Tangents.Straight, 0.25f, 0.5f)]
    [InlineData(Tangents.Flat, 0.25f, 0.5f)]
    [InlineData(Tangents.Straight, 0.125f, 0.25f)]
    [InlineData(Tangents.Flat, 0.125f, 0.15625f)]
    [InlineData(Tangents.Straight, -3, 0)]
    [InlineData(Tangents.Smooth, 9, 0)]
    public void Runs_through_its_keys_and_holds_its_ends(Tangents shape, float time, float expected)
    {
        var curve = new Curve();
        curve.AddKey(1, 0, shape);
        curve.AddKey(0, 0, shape);
        curve.AddKey(0.5f, 1, shape);
        Assert.Equal(expected, curve.Evaluate(time), 5);
        Assert.Equal(1, curve.Evaluate(0.5f), 5);
    }

    [Fact]
    public void Takes_one_key_per_time()
    {
        var curve = new Curve();
        Assert.Equal(0, curve.AddKey(1, 5));
        Assert.Equal(0, curve.AddKey(0, 3));
        Assert.Equal(-1, curve.AddKey(1, 7));
        Assert.Equal(5, curve.Evaluate(1));
    }

    [Fact]
    public void Smooth_keys_have_no_corner()
    {
        var curve = new Curve();
        curve.AddKey(0, 0);
        curve.AddKey(1, 2);
        curve.AddKey(2, 1);
        float before = (curve.Evaluate(1) - curve.Evaluate(0.999f)) / 0.001f;
        float after = (curve.Evaluate(1.001f) - curve.Evaluate(1)) / 0.001f;
        Assert.Equal(before, after, 1);
    }
}
