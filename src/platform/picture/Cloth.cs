using System.Numerics;

namespace Platform;

/// <summary>
/// Lets the mesh on its object flutter. It is held where x is 0; while this is off, it stays as it last hung.
/// </summary>
public sealed class Cloth : Component
{
    private const float WavesPerMetre = 2.6f, WavesPerSecond = 1.9f, Sway = 0.16f;

    private Mesh mesh = null!;

    protected override void OnCreated() => mesh = Get<MeshModel>()!.Mesh;

    protected override void OnUpdate()
    {
        foreach (ref Vertex corner in mesh.Vertices.AsSpan())
        {
            Vector3 at = corner.Position;
            float wave = (float)(((at.X + at.Y * 0.4f) * WavesPerMetre - Clock.Time * WavesPerSecond) % 1) * MathF.Tau;
            corner.Position = at with { Z = MathF.Sin(wave) * at.X * Sway };
            corner.Normal = Vector3.Normalize(new Vector3(MathF.Cos(wave) * 0.6f, 0, -1));
        }
        mesh.MarkChanged();
    }
}
