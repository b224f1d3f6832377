using System.Numerics;
using Platform;

namespace Content;

/// <summary>A pack that bulges with its cards. Its upper seam is a piece of its own, to be torn off.</summary>
public static class PackModel
{
    private const float Metres = 1 / 250f, Sharpness = 2.5f, Bulge = 0.09f;
    private const float Seam = PackPicture.Seam / PackPicture.Height;
    private const int Teeth = 40;

    private static readonly Mesh body = Piece(0, 1 - Seam, rows: 20), seal = Piece(1 - Seam, 1, rows: 2);

    public static SceneObject Make(string name, int number)
    {
        var picture = new PackPicture(number);
        var print = new DrawnPicture(PackPicture.Width * Sharpness, PackPicture.Height * Sharpness, painter =>
        {
            painter.Transform(Matrix3x2.CreateScale(Sharpness));
            picture.PaintFoil(painter);
        });
        Material foil = new Material("Lit", "Foil").Set("_BaseMap", print).Set("_Gloss", 0.3f);

        var pack = new SceneObject(name);
        pack.Add(new MeshModel(body, foil) { CastsShadow = false });
        pack.AddChild(new SceneObject("Seal")).Add(new MeshModel(seal, foil) { CastsShadow = false });
        return pack;
    }

    /// <summary>Front and back between two shares of the height.</summary>
    private static Mesh Piece(float from, float to, int rows)
    {
        var mesh = new MeshBuilder();
        foreach (int side in (int[])[1, -1])
            mesh.Surface(
                Teeth, rows, (u, v) => Point(u, float.Lerp(from, to, v)) * new Vector3(side, 1, side),
                (u, v) => new Vector2(u, 1 - float.Lerp(from, to, v)));
        return mesh.Build("Pack");
    }

    private static Vector3 Point(float across, float up)
    {
        float fullness = Arch((up - Seam) / (1 - 2 * Seam));
        float tooth = up is < 0.001f or > 0.999f ? MathF.Round(across * Teeth) % 2 * 0.035f : 0;
        return new Vector3(
            (across - 0.5f) * PackPicture.Width * Metres * (1 - 0.07f * fullness),
            (up - 0.5f) * PackPicture.Height * Metres * (1 - tooth),
            -Bulge * fullness * Arch(across));
    }

    /// <summary>Rises steeply from both ends to a flat top.</summary>
    private static float Arch(float share) => 1 - MathF.Pow(2 * Math.Clamp(share, 0, 1) - 1, 4);
}
