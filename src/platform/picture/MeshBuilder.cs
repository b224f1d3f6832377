/*
 * Gathers corners and triangle indices in shared lists until Build copies them into a Mesh. Flat
 * shapes go through Quad, which gives its four corners one normal; curved ones go through Surface,
 * which adds a grid of corners and then lets Smooth work out their normals. Both store corners
 * through Add, which bakes in the Place, Colour and Tint of that moment, so set these before the
 * shape. Nothing empties the lists, so a second Build holds the earlier shapes too.
 */
using System.Numerics;

namespace Platform;

/// <summary>Makes meshes by code. Colour, place and bone hold for what is added next.</summary>
public sealed class MeshBuilder
{
    private readonly List<Vertex> vertices = [];
    private readonly List<int> triangles = [];
    private readonly List<int> partEnds = [];

    public Colour Colour { get; set; } = Colour.White;

    /// <summary>How much of the material's colour the surface takes.</summary>
    public float Tint { get; set; } = 1;

    public Matrix4x4 Place { get; set; } = Matrix4x4.Identity;

    /// <summary>A flat piece with its corners clockwise as seen from its front.</summary>
    public MeshBuilder Quad(Vector3 a, Vector3 b, Vector3 c, Vector3 d, Vector4? uv = null)
    {
        Vector4 part = uv ?? new Vector4(0, 0, 1, 1);
        int first = vertices.Count;
        // With a at the lower left and b above it, this points at the viewer: b - a = (0, 2, 0)
        // and d - a = (2, 0, 0) give (0, 0, -1).
        Vector3 normal = Rotations.Normalize(Vector3.Cross(b - a, d - a));
        // When a falls on b or d the product is zero, and the triangle b, c, d gives the normal
        // instead.
        if (normal == Vector3.Zero)
            normal = Rotations.Normalize(Vector3.Cross(c - b, d - b));
        Add(a, normal, new Vector2(part.X, part.W));
        Add(b, normal, new Vector2(part.X, part.Y));
        Add(c, normal, new Vector2(part.Z, part.Y));
        Add(d, normal, new Vector2(part.Z, part.W));
        triangles.AddRange([first, first + 1, first + 2, first, first + 2, first + 3]);
        return this;
    }

    /// <summary>
    /// Each side gets four corners of its own, 24 in all, so no normals are shared and the edges
    /// stay sharp.
    /// </summary>
    public MeshBuilder Box(Vector3 centre, Vector3 size)
    {
        Vector3 h = size / 2;
        Vector3 At(int x, int y, int z) => centre + new Vector3(x * h.X, y * h.Y, z * h.Z);
        Quad(At(-1, -1, -1), At(-1, 1, -1), At(1, 1, -1), At(1, -1, -1));
        Quad(At(1, -1, 1), At(1, 1, 1), At(-1, 1, 1), At(-1, -1, 1));
        Quad(At(-1, -1, 1), At(-1, 1, 1), At(-1, 1, -1), At(-1, -1, -1));
        Quad(At(1, -1, -1), At(1, 1, -1), At(1, 1, 1), At(1, -1, 1));
        Quad(At(-1, 1, -1), At(-1, 1, 1), At(1, 1, 1), At(1, 1, -1));
        return Quad(At(-1, -1, 1), At(-1, -1, -1), At(1, -1, -1), At(1, -1, 1));
    }

    /// <summary>
    /// A curved surface from a function of two fractions. It faces the side from which the first runs to the right and
    /// the second runs up.
    /// </summary>
    public MeshBuilder Surface(int across, int up, Func<float, float, Vector3> point, Func<float, float, Vector2>? uv = null,
        Func<float, float, (Colour Colour, float Tint)>? paint = null)
    {
        int first = vertices.Count, firstTriangle = triangles.Count;
        (Colour colour, float tint) = (Colour, Tint);
        for (int row = 0; row <= up; row++)
        {
            for (int column = 0; column <= across; column++)
            {
                // Both counts must be at least 1, or a fraction becomes 0 / 0.
                float u = (float)column / across, v = (float)row / up;
                if (paint != null)
                    (Colour, Tint) = paint(u, v);
                Add(point(u, v), Vector3.Zero, uv?.Invoke(u, v) ?? new Vector2(u, 1 - v));
            }
        }
        (Colour, Tint) = (colour, tint);
        for (int row = 0; row < up; row++)
        {
            for (int column = 0; column < across; column++)
            {
                // A row holds across + 1 corners: with 12 across, row 1 and column 2 give a =
                // first + 15 and, one row up, b = first + 28.
                int a = first + row * (across + 1) + column, b = a + across + 1;
                triangles.AddRange([a, b, b + 1, a, b + 1, a + 1]);
            }
        }
        Smooth(first, firstTriangle);
        return this;
    }

    /// <summary>A round bar along a path.</summary>
    public MeshBuilder Bar(ReadOnlySpan<Vector3> path, float radius, int sides = 8)
    {
        Vector3[] points = path.ToArray();
        return Surface(sides, points.Length - 1, (u, v) =>
        {
            // Rounding gets the row's number back even where the product falls just short of it.
            int i = (int)MathF.Round(v * (points.Length - 1));
            Vector3 along = Rotations.Normalize(points[Math.Min(i + 1, points.Length - 1)] - points[Math.Max(i - 1, 0)]);
            // Near the vertical, the cross product with the y axis would shrink towards zero, so
            // the x axis takes over.
            Vector3 side = Rotations.Normalize(Vector3.Cross(along, MathF.Abs(along.Y) > 0.9f ? Vector3.UnitX : Vector3.UnitY));
            Vector3 other = Vector3.Cross(side, along);
            return points[i] + (side * MathF.Cos(u * MathF.Tau) + other * MathF.Sin(u * MathF.Tau)) * radius;
        });
    }

    public MeshBuilder Ball(Vector3 centre, Vector3 radii, int across = 12, int up = 8) => Surface(across, up, (u, v) =>
    {
        (float sin, float cos) = MathF.SinCos((v - 0.5f) * MathF.PI);
        return centre + new Vector3(MathF.Sin(u * MathF.Tau) * -cos, sin, MathF.Cos(u * MathF.Tau) * cos) * radii;
    });

    /// <summary>What comes next belongs to the next material.</summary>
    public MeshBuilder NextPart()
    {
        partEnds.Add(triangles.Count);
        return this;
    }

    public Mesh Build(string name)
    {
        var mesh = new Mesh(name);
        // The end of the last part is added here, so NextPart is only called between parts: two
        // boxes with one call between them give the ends 36 and 72.
        mesh.Set([.. vertices], [.. triangles], [.. partEnds, triangles.Count]);
        return mesh;
    }

    /// <summary>
    /// Tint travels in the alpha channel and replaces the colour's own alpha.
    /// </summary>
    private void Add(Vector3 position, Vector3 normal, Vector2 uv) => vertices.Add(new Vertex(
        Vector3.Transform(position, Place), Vector3.TransformNormal(normal, Place), uv, (Colour with { A = Tint }).ToBytes()));

    /// <summary>Corners at the same place share one normal, also across the seam of a closed surface.</summary>
    private void Smooth(int first, int firstTriangle)
    {
        var normals = new Dictionary<(int, int, int), Vector3>();
        // Rounds to steps of 1/20000: 0.5 and 0.50001 both give 10000, so corners that differ only
        // by float error still meet.
        static (int, int, int) Key(Vector3 at) =>
            ((int)MathF.Round(at.X * 20000), (int)MathF.Round(at.Y * 20000), (int)MathF.Round(at.Z * 20000));
        for (int i = firstTriangle; i < triangles.Count; i += 3)
        {
            Vector3 a = vertices[triangles[i]].Position, b = vertices[triangles[i + 1]].Position, c =
                vertices[triangles[i + 2]].Position;
            // Kept at full length, twice the triangle's area, so larger triangles weigh more and
            // those collapsed at a ball's poles add next to nothing.
            Vector3 normal = Vector3.Cross(b - a, c - a);
            foreach (Vector3 corner in (ReadOnlySpan<Vector3>)[a, b, c])
                normals[Key(corner)] = normals.GetValueOrDefault(Key(corner)) + normal;
        }
        for (int i = first; i < vertices.Count; i++)
        {
            Vertex vertex = vertices[i];
            // The factor keeps the direction and only lifts tiny sums: edges of 0.001 give about
            // 0.000001, which becomes 0.01.
            vertex.Normal = Rotations.Normalize(normals.GetValueOrDefault(Key(vertex.Position)) * 1e4f);
            vertices[i] = vertex;
        }
    }
}
