using System.Numerics;

namespace Platform;

/// <summary>
/// A small coloured lamp: a halo in the air and a pool on the ground below. It looks like a light, but no surface pays for it.
/// </summary>
public sealed class GlowModel : FacingModel
{
    private const float AboveGround = 0.03f, DarkFromHeight = 7;

    public GlowModel() => Material!.Shader = "Glow";

    public Colour Colour { get; set; } = Colour.White;
    public float Intensity { get; set; } = 1;

    /// <summary>Metres, at intensity 1.</summary>
    public float HaloRadius { get; set; } = 0.5f;
    public float PoolRadius { get; set; } = 1.5f;

    public override (Vector3 Centre, float Radius) Bounds => (Object.Position, 2 * PoolRadius + Object.Position.Y);

    protected override void Make(Vector3 eye, Vector3 right, Vector3 up)
    {
        Vector3 centre = Object.Position;
        float strength = 1 - MathF.Exp(-4 * Intensity), reach = 0.75f + 0.25f * MathF.Sqrt(Intensity);
        float pool = PoolRadius * reach, halo = HaloRadius * reach;
        Disc(centre with { Y = AboveGround }, Vector3.UnitX * pool, Vector3.UnitZ * pool,
            0.6f * strength * MathF.Max(0, 1 - centre.Y / DarkFromHeight));
        Disc(centre, right * halo, up * halo, 0.9f * strength);
    }

    private void Disc(Vector3 centre, Vector3 x, Vector3 y, float opacity) => Add(
        Object.ToLocal(centre - x - y), Object.ToLocal(centre - x + y), Object.ToLocal(centre + x + y),
        Object.ToLocal(centre + x - y), Colour.WithAlpha(opacity), Colour.WithAlpha(opacity));
}
