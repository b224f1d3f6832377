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

    /// <summary>A script that takes pictures looks at nothing else.</summary>
    [Theory]
    [InlineData("new/picture.png", 0)]
    [InlineData("file/picture.png", 1)]
    [InlineData("picture.doc", 1)]
    [Trait("Category", "Slow")]
    public void The_program_fails_where_a_picture_cannot_be_saved(string name, int exitCode)
    {
        GameLoop.Reset();
        string folder = Directory.CreateTempSubdirectory("brisvale-").FullName;
        File.WriteAllText(Path.Combine(folder, "file"), "");
        using (var window = new Window(Options.Read(["--size", "320x240", "--data", Application.DataFolder], out _)!))
        {
            window.SavePicture(Path.Combine(folder, name));
            Assert.Equal(exitCode, window.ExitCode);
        }
        Assert.Equal(exitCode == 0, File.Exists(Path.Combine(folder, name)));
        Directory.Delete(folder, recursive: true);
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
