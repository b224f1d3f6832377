using System.Numerics;

namespace Platform;

/// <summary>A mesh that follows the bones of a skeleton.</summary>
public sealed class SkinnedModel : Model
{
    // A raised leg or a dive stays within this distance of the hips.
    private const float Reach = 1.6f;

    private readonly Dictionary<int, float> shapeWeights = [];
    private (Mesh Of, Vertex[] Corners)? shaped;

    public Mesh Mesh { get; set; } = new();
    public Skeleton? Skeleton { get; set; }

    /// <summary>The bone from which all of its bones descend; none for the whole figure.</summary>
    public Bone? RootBone { get; set; }

    /// <summary>The bones that the numbers in its corners stand for.</summary>
    public Bone[] Bones { get; set; } = [];

    /// <summary>What the drawing device made of it.</summary>
    public object? Prepared { get; set; }

    public override (Vector3 Centre, float Radius) Bounds =>
        Skeleton == null ? BoundsOf(Mesh) : (Skeleton.WorldPosition(Bone.Hips), Reach * Object.WorldMatrix.M22);

    public float GetBlendShapeWeight(int shape) => shapeWeights.GetValueOrDefault(shape);

    /// <summary>From 0 to 100.</summary>
    public void SetBlendShapeWeight(int shape, float weight) => (shapeWeights[shape], shaped) = (weight, null);

    /// <summary>The corners of its mesh or of a coarser level, with the blend shapes that this level has.</summary>
    public Vertex[] CornersOf(Mesh level)
    {
        if (level.BlendShapes.Length == 0 || shapeWeights.Count == 0)
            return level.Vertices;
        if (shaped?.Of == level)
            return shaped.Value.Corners;
        Vertex[] corners = [.. level.Vertices];
        foreach ((int shape, float weight) in shapeWeights)
        {
            Vector3[] moves = level.BlendShapes[shape];
            for (int i = 0; i < moves.Length; i++)
                corners[i].Position += moves[i] * (weight / 100);
        }
        shaped = (level, corners);
        return corners;
    }
}
