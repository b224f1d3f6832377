using System.Numerics;

namespace Platform;

/// <summary>A mesh that follows the bones of a skeleton.</summary>
public sealed class SkinnedModel : Model
{
    // A raised leg or a dive stays within this distance of the hips.
    private const float Reach = 1.6f;

    private static readonly Vector3[] joints =
        Array.ConvertAll(Enum.GetValues<Bone>(), static bone => Skeleton.MeshPose.PlaceOf(bone).Position);

    private float[] shapeWeights = [];
    private Vector3[] shape = [];
    private Mesh? shapedLevel;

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

    public float GetBlendShapeWeight(int shape) => shape < shapeWeights.Length ? shapeWeights[shape] : 0;

    /// <summary>From 0 to 100.</summary>
    public void SetBlendShapeWeight(int shape, float weight)
    {
        if (shape >= shapeWeights.Length)
            Array.Resize(ref shapeWeights, Math.Max(shape + 1, Mesh.BlendShapes.Length));
        (shapeWeights[shape], shapedLevel) = (weight, null);
    }

    /// <summary>
    /// Where the pose brings the corners of its mesh, or of a coarser level. A corner between two bones swings about the
    /// joint of the second: a plain mean of two places would pinch a raised shoulder and a bent knee.
    /// </summary>
    public void Bend(Mesh level, Span<(Vector3 Position, Vector3 Normal)> bent)
    {
        ReadOnlySpan<Matrix4x4> skin = Skeleton!.Skin;
        Span<Quaternion> turns = stackalloc Quaternion[Pose.BoneCount];
        for (int bone = 0; bone < turns.Length; bone++)
            turns[bone] = Quaternion.CreateFromRotationMatrix(skin[bone]);
        ReadOnlySpan<Vector3> shaped = ShapeOf(level);
        Vertex[] corners = level.Vertices;
        for (int i = 0; i < corners.Length; i++)
        {
            ref readonly Vertex corner = ref corners[i];
            Vector3 place = shaped.IsEmpty ? corner.Position : shaped[i];
            (int first, int second) = ((int)Bones[corner.Bone], (int)Bones[corner.SecondBone]);
            if (corner.SecondShare is 0 or byte.MaxValue)
            {
                ref readonly Matrix4x4 only = ref skin[corner.SecondShare == 0 ? first : second];
                bent[i] = (Vector3.Transform(place, only), Vector3.TransformNormal(corner.Normal, only));
                continue;
            }
            float share = corner.SecondShare * (1f / byte.MaxValue);
            Vector3 joint = joints[second];
            Vector3 moved = Vector3.Lerp(Vector3.Transform(joint, skin[first]), Vector3.Transform(joint, skin[second]), share);
            Quaternion turn = Quaternion.Lerp(turns[first], turns[second], share);
            bent[i] = (moved + Vector3.Transform(place - joint, turn), Vector3.Transform(corner.Normal, turn));
        }
    }

    /// <summary>The places of a level's corners in the shape that the weights give it; none where it has no shapes.</summary>
    private ReadOnlySpan<Vector3> ShapeOf(Mesh level)
    {
        if (level.BlendShapes.Length == 0 || shapeWeights.Length == 0)
            return [];
        if (shapedLevel == level)
            return shape;
        if (shape.Length < level.Vertices.Length)
            shape = new Vector3[level.Vertices.Length];
        for (int i = 0; i < level.Vertices.Length; i++)
            shape[i] = level.Vertices[i].Position;
        for (int index = 0; index < shapeWeights.Length; index++)
        {
            if (shapeWeights[index] == 0)
                continue;
            Vector3[] moves = level.BlendShapes[index];
            for (int i = 0; i < moves.Length; i++)
                shape[i] += moves[i] * (shapeWeights[index] / 100);
        }
        shapedLevel = level;
        return shape;
    }
}
