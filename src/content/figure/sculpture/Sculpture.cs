using System.Collections.Concurrent;
using System.Numerics;
using Platform;

namespace Content;

/// <summary>The mesh of a body part with its coarser levels. It is carved once, when it is first asked for.</summary>
internal sealed class Sculpture
{
    // A figure of 1.80 m changes level at about 500 and at 170 pixels.
    private static readonly float[] leastPixelsPerMetre = [280, 95, 0];
    private static readonly ConcurrentDictionary<Piece, Lazy<Piece.Level[]>> carved = [];

    private readonly Lazy<Mesh> mesh;

    /// <param name="slots">The pieces for each material.</param>
    public Sculpture(string name, params Piece[][] slots) => mesh = new Lazy<Mesh>(() =>
    {
        Parallel.ForEach(slots.SelectMany(static pieces => pieces), static piece => LevelsOf(piece));
        return Assemble(name, slots, level: 0);
    });

    /// <summary>For each blend shape, how far it moves a place; null where the part has no such shape.</summary>
    public Func<Vector3, Vector3>?[] Shapes { get; init; } = [];

    public Mesh Fine => mesh.Value;

    /// <summary>Without the level for close pictures.</summary>
    public Mesh Simple => Fine.Coarser!;

    private static Piece.Level[] LevelsOf(Piece piece) => carved.GetOrAdd(piece, static piece => new(piece.Carve)).Value;

    private Mesh Assemble(string name, Piece[][] slots, int level)
    {
        List<Vertex> corners = [];
        List<int> triangles = [], ends = [];
        foreach (Piece[] pieces in slots)
        {
            foreach (Piece.Level piece in pieces.Select(piece => LevelsOf(piece)[level]))
            {
                triangles.AddRange(piece.Triangles.Select(corner => corner + corners.Count));
                corners.AddRange(piece.Corners);
            }
            ends.Add(triangles.Count);
        }
        var made = new Mesh(name) { LeastPixelsPerMetre = leastPixelsPerMetre[level] };
        made.Set([.. corners], [.. triangles], [.. ends]);
        if (level == leastPixelsPerMetre.Length - 1)
            return made;
        made.BlendShapes =
            Array.ConvertAll(Shapes, move => move == null ? [] : corners.Select(corner => move(corner.Position)).ToArray());
        made.Coarser = Assemble(name, slots, level + 1);
        return made;
    }
}
