using System.Numerics;
using System.Runtime.InteropServices;

namespace Platform;

/// <summary>
/// A corner of a mesh. The colour's alpha says how much of the material's colour the place takes, so that eyes stay
/// white on every skin. A figure's corner follows two bones; the share is that of the second, 0 to 255.
/// </summary>
[StructLayout(LayoutKind.Sequential, Pack = 1)]
public record struct Vertex(Vector3 Position, Vector3 Normal, Vector2 Uv, Colour32 Colour, byte Bone = 0,
    byte SecondBone = 0, byte SecondShare = 0)
{
    private readonly byte padding = 0;
}

/// <summary>
/// Triangles with their corners. A triangle faces the side from which its corners run clockwise. Each part of the
/// triangle list takes the material of its own index.
/// </summary>
public sealed class Mesh
{
    private Vertex[] vertices = [];
    private int[] triangles = [];

    public Mesh(string name = "") => Name = name;

    public string Name { get; }

    /// <summary>Rises when the content changes, so that the device takes it again.</summary>
    public int Version { get; private set; }

    public Vertex[] Vertices => vertices;
    public int[] Triangles => triangles;

    /// <summary>Where each part's indexes end.</summary>
    public int[] PartEnds { get; private set; } = [];

    /// <summary>For each shape, how far each corner moves at full weight; a shape that moves none may be empty.</summary>
    public Vector3[][] BlendShapes { get; set; } = [];

    /// <summary>The same with fewer corners. A figure's shadow is always cast by the coarsest level.</summary>
    public Mesh? Coarser { get; set; }

    /// <summary>Where a metre takes fewer pixels than this, a figure is drawn with the coarser level.</summary>
    public float LeastPixelsPerMetre { get; set; }

    public Vector3 Centre { get; private set; }
    public float Radius { get; private set; }

    /// <summary>What the drawing device made of it.</summary>
    public object? Prepared { get; set; }

    public void Set(Vertex[] newVertices, int[] newTriangles, params int[] partEnds)
    {
        vertices = newVertices;
        triangles = newTriangles;
        PartEnds = partEnds.Length > 0 ? partEnds : [newTriangles.Length];
        MarkChanged();
    }

    public Mesh LevelFor(float pixelsPerMetre) =>
        Coarser != null && pixelsPerMetre < LeastPixelsPerMetre ? Coarser.LevelFor(pixelsPerMetre) : this;

    /// <summary>To be called after changing vertices in place.</summary>
    public void MarkChanged()
    {
        Version++;
        if (vertices.Length == 0)
        {
            (Centre, Radius) = (Vector3.Zero, 0);
            return;
        }
        Vector3 low = vertices[0].Position, high = low;
        foreach (ref readonly Vertex vertex in vertices.AsSpan())
        {
            low = Vector3.Min(low, vertex.Position);
            high = Vector3.Max(high, vertex.Position);
        }
        Centre = (low + high) / 2;
        Radius = (high - low).Length() / 2;
    }
}
