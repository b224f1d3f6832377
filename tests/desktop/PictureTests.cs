using System.Numerics;
using Desktop;
using Platform;

public class PictureTests
{
    private static readonly Colour[] paints = [new(1, 0, 0), new(0, 1, 0), new(0, 0, 1)];

    /// <summary>What is to the right in the scene is to the right in the picture, what is nearer covers what is behind.</summary>
    [Fact]
    [Trait("Category", "Slow")]
    public void The_picture_is_not_mirrored()
    {
        GameLoop.Reset();
        using var window = new Window(Options.Read(["--size", "320x240", "--data", Application.DataFolder], out _)!);
        SceneObject scene = Scenes.Persistent.Add(new SceneObject("Test"));
        // Red to the right, green above, blue in the middle behind a white one.
        Box(scene, new Vector3(2, 0, 6), paints[0]);
        Box(scene, new Vector3(0, 2, 6), paints[1]);
        Box(scene, new Vector3(0, 0, 9), paints[2]);
        Box(scene, new Vector3(0, 0, 6), Colour.White);
        var camera = scene.AddChild(new SceneObject("Camera"))
            .Add(new Camera { Ground = CameraGround.Colour, GroundColour = Colour.Clear, FieldOfViewDegrees = 60 });
        var picture = new RenderedPicture(100, 100);
        picture.Render(camera);

        Assert.True(At(picture, 78, 50) is var right && right.R > 3 * right.G, $"red is on the right, not {right}");
        Assert.True(At(picture, 50, 22) is var above && above.G > 3 * above.R, $"green is above, not {above}");
        Assert.True(At(picture, 50, 50) is { R: > 90, G: > 90, B: > 90 }, "white covers blue");
        Assert.Equal(0, At(picture, 22, 50).A);
        scene.Destroy();
    }

    private static void Box(SceneObject scene, Vector3 place, Colour colour) =>
        scene.AddChild(new SceneObject("Box") { LocalPosition = place })
        .Add(new MeshModel(new MeshBuilder { Colour = colour }.Box(Vector3.Zero, Vector3.One).Build("box"), new Material("Lit")));

    private static Colour32 At(RenderedPicture picture, int x, int y)
    {
        int i = (y * picture.Width + x) * 4;
        return new Colour32(picture.Pixels[i], picture.Pixels[i + 1], picture.Pixels[i + 2], picture.Pixels[i + 3]);
    }
}
