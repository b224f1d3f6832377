using System.Numerics;

namespace Platform;

/// <summary>Something that cameras see, at the place of its object.</summary>
public abstract class Model : Component
{
    private static readonly List<Model> shown = [];

    public static IReadOnlyList<Model> Shown => shown;

    /// <summary>One for each part of the mesh; the last one serves the parts beyond.</summary>
    public Material[] Materials { get; set; } = [];

    public Material? Material
    {
        get => Materials.Length > 0 ? Materials[0] : null;
        set => Materials = value == null ? [] : [value, .. Materials.Skip(1)];
    }

    public bool CastsShadow { get; set; } = true;

    /// <summary>Its extent in the world, for leaving out what no camera sees.</summary>
    public abstract (Vector3 Centre, float Radius) Bounds { get; }

    public Material MaterialOf(int part) => Materials[Math.Min(part, Materials.Length - 1)];

    protected override void OnEnabled() => shown.Add(this);

    protected override void OnDisabled() => shown.Remove(this);

    protected (Vector3 Centre, float Radius) BoundsOf(Mesh mesh)
    {
        Matrix4x4 world = Object.WorldMatrix;
        float scale = MathF.Max(new Vector3(world.M11, world.M12, world.M13).Length(), MathF.Max(
            new Vector3(world.M21, world.M22, world.M23).Length(), new Vector3(world.M31, world.M32, world.M33).Length()));
        return (Vector3.Transform(mesh.Centre, world), mesh.Radius * scale);
    }
}

/// <summary>A mesh at its object's place.</summary>
public sealed class MeshModel : Model
{
    public MeshModel() { }

    public MeshModel(Mesh mesh, params Material[] materials) => (Mesh, Materials) = (mesh, materials);

    public Mesh Mesh { get; set; } = new();

    public override (Vector3 Centre, float Radius) Bounds => BoundsOf(Mesh);
}

/// <summary>Many copies of one mesh, drawn in one call.</summary>
public sealed class CopiesModel : Model
{
    public readonly record struct Copy(Vector3 Position, float HeadingRadians, Vector3 Scale, Colour32 Colour);

    private Copy[] copies = [];
    private (Vector3 Centre, float Radius) bounds;

    public CopiesModel(Mesh mesh, Material material, params Copy[] copies) =>
        (Mesh, Materials, Copies) = (mesh, [material], copies);

    public Mesh Mesh { get; }

    /// <summary>Rises when the copies change, so that the device takes them again.</summary>
    public int Version { get; private set; }

    /// <summary>What the drawing device made of them.</summary>
    public object? Prepared { get; set; }

    /// <summary>Places in the world, whatever the object's own place.</summary>
    public Copy[] Copies
    {
        get => copies;
        set
        {
            copies = value;
            MarkChanged();
        }
    }

    public void MarkChanged()
    {
        Version++;
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        foreach (Copy copy in copies)
        {
            var reach = new Vector3(
                (Mesh.Radius + Mesh.Centre.Length()) * MathF.Max(copy.Scale.X, MathF.Max(copy.Scale.Y, copy.Scale.Z)));
            low = Vector3.Min(low, copy.Position - reach);
            high = Vector3.Max(high, copy.Position + reach);
        }
        bounds = copies.Length == 0 ? default : ((low + high) / 2, (high - low).Length() / 2);
    }

    public override (Vector3 Centre, float Radius) Bounds => bounds;
}
