/*
 * Turns the cone outline into one textured mesh with a fixed triangle table. The table refers to
 * points by index up to 31, so the list must keep the order and count in which DrawConeZone builds
 * it.
 */
namespace ME;

/// <summary>Fills the cone's 32 points: 11 on the outer arc, 11 back along the inner one, 10 on the outer again.</summary>
public sealed class SwipeKickAreaMesh(MeshModel meshFilter) : Component
{
    private static ReadOnlySpan<int> Triangles =>
    [
        16, 0, 1,    16, 1, 15,   15, 1, 2,    15, 2, 3,    15, 3, 14,   14, 3, 4,    14, 4, 5,    14, 5, 13,
        13, 5, 6,    13, 6, 7,    13, 7, 12,   12, 7, 8,    12, 8, 9,    12, 9, 11,   11, 9, 10,
        21, 22, 23,  21, 23, 20,  20, 23, 24,  20, 24, 25,  20, 25, 19,  19, 25, 26,  19, 26, 27,  19, 27, 18,
        18, 27, 28,  18, 28, 29,  18, 29, 17,  17, 29, 30,  17, 30, 31,  17, 31, 16,  16, 31, 0,
    ];

    private Mesh? mesh;

    public void GenerateMesh(List<Vector3> points)
    {
        meshFilter.Mesh = mesh ??= new Mesh("SwipeZoneMesh");
        mesh.Set(
            [.. points.Select(static (point, i) => new Vertex(point, Vector3.UnitY, PlaceOnTexture(i), Colour.White.ToBytes()))],
            Triangles.ToArray());
    }

    /// <summary>
    /// Parity flips on the inner arc so that the neighbours 10 and 11 share a U of 0, as 21 and 22
    /// do.
    /// </summary>
    private static Vector2 PlaceOnTexture(int i) => i is >= 11 and <= 21 ? new Vector2(1 - i % 2, 0) : new Vector2(i % 2, 1);
}
