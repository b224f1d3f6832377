using System.Numerics;
using Platform;

public class RotationTests
{
    [Theory]
    [InlineData(0, 90, 0, 1, 0, 0)]
    [InlineData(90, 0, 0, 0, -1, 0)]
    [InlineData(0, 180, 0, 0, 0, -1)]
    public void A_positive_heading_turns_forward_to_the_right(
        float x, float y, float z, float forwardX, float forwardY, float forwardZ)
    {
        Vector3 forward = Vector3.Transform(Vector3.UnitZ, Rotations.FromEulerDegrees(new Vector3(x, y, z)));
        Assert.True(Vector3.Distance(new Vector3(forwardX, forwardY, forwardZ), forward) < 1e-5f, $"{forward}");
    }

    [Theory]
    [InlineData(20, 130, 300)]
    [InlineData(350, 10, 0)]
    [InlineData(90, 40, 0)]
    [InlineData(270, 200, 0)]
    public void Degrees_come_back_as_the_same_rotation(float x, float y, float z)
    {
        Quaternion turned = Rotations.FromEulerDegrees(new Vector3(x, y, z));
        Vector3 degrees = Rotations.ToEulerDegrees(turned);
        Assert.InRange(MathF.Abs(Quaternion.Dot(turned, Rotations.FromEulerDegrees(degrees))), 0.9999f, 1.0001f);
        Assert.All(new[] { degrees.X, degrees.Y, degrees.Z }, static angle => Assert.InRange(angle, 0, 360));
    }

    [Fact]
    public void Looking_keeps_the_top_up()
    {
        var item = new SceneObject { Position = new Vector3(3, 1, 2) };
        item.LookAt(new Vector3(3, 1, -8), Vector3.UnitY);
        Assert.True(Vector3.Distance(-Vector3.UnitZ, item.Forward) < 1e-5f);
        Assert.True(Vector3.Distance(Vector3.UnitY, item.Up) < 1e-5f);
        Assert.True(Vector3.Distance(-Vector3.UnitX, item.Right) < 1e-5f);
    }

    [Fact]
    public void A_moved_parent_takes_its_child_along()
    {
        var parent = new SceneObject { LocalPosition = new Vector3(10, 0, 0), LocalEulerDegrees = new Vector3(0, 90, 0) };
        SceneObject child = parent.AddChild(new SceneObject { LocalPosition = new Vector3(0, 0, 2) });
        Assert.True(Vector3.Distance(new Vector3(12, 0, 0), child.Position) < 1e-4f);
        child.SetParent(null, keepWorldPlace: true);
        Assert.True(Vector3.Distance(new Vector3(12, 0, 0), child.LocalPosition) < 1e-4f);
    }
}
