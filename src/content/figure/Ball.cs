using System.Numerics;
using Platform;

namespace Content;

/// <summary>The match ball: an object on the ground, and below it the ball itself with its height and spin.</summary>
public static class Ball
{
    public const float Radius = 0.11f;

    private static readonly Mesh mesh = new MeshBuilder().Ball(Vector3.Zero, new Vector3(Radius), 20, 14).Build("ball");
    private static readonly Material material = new Material("Lit", "Ball").Set("_BaseMap", Paint()).Set("_Gloss", 0.4f);

    public static SceneObject Make()
    {
        var ground = new SceneObject("Ball");
        SceneObject ball = ground.AddChild(new SceneObject("Sphere") { LocalPosition = new Vector3(0, Radius, 0) });
        ball.Add(new MeshModel(mesh, material));
        return ground;
    }

    /// <summary>Twelve dark patches with seams between them, worked out for each direction of the ball.</summary>
    private static PixelPicture Paint()
    {
        const int width = 256, height = 128;
        const float golden = 1.618034f;
        Vector3[] patches = [.. from a in new[] { -1f, 1f } from b in new[] { -golden, golden }
            from v in new[] { new Vector3(0, a, b), new Vector3(a, b, 0), new Vector3(b, 0, a) } select Vector3.Normalize(v)];
        byte[] pixels = new byte[width * height * 4];
        for (int y = 0; y < height; y++)
        {
            for (int x = 0; x < width; x++)
            {
                (float sin, float cos) = MathF.SinCos((0.5f - (y + 0.5f) / height) * MathF.PI);
                float angle = (x + 0.5f) / width * MathF.Tau;
                var at = new Vector3(MathF.Sin(angle) * -cos, sin, MathF.Cos(angle) * cos);
                (float nearest, float second) = (-1, -1);
                foreach (Vector3 patch in patches)
                {
                    float nearness = Vector3.Dot(patch, at);
                    (nearest, second) = (MathF.Max(nearest, nearness), MathF.Max(second, MathF.Min(nearest, nearness)));
                }
                bool isSeam = nearest - second < 0.02f;
                float light = nearest > 0.935f ? 0.12f : isSeam ? 0.68f : 0.96f;
                int i = (y * width + x) * 4;
                pixels[i] = pixels[i + 1] = (byte)(light * 255);
                pixels[i + 2] = (byte)(Math.Min(light * 1.03f, 1) * 255);
                pixels[i + 3] = 255;
            }
        }
        return new PixelPicture(width, height, pixels);
    }
}
