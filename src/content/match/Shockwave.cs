using System.Numerics;
using ME;
using Platform;

namespace Content;

/// <summary>A ring that races over the grass when its object is switched on, and a flash that dies with it.</summary>
internal sealed class Shockwave(PlateModel ring, GlowModel? flash) : Component
{
    private const float Seconds = 0.5f, WidestMetres = 7;

    private float began;

    public GlowModel? TakesColourOf { get; init; }

    private static float Now => SeController.instance?.time ?? 0;

    protected override void OnEnabled() => began = Now;

    protected override void OnLateUpdate()
    {
        float left = Now < began ? 0 : MathF.Max(0, 1 - (Now - began) / Seconds);
        ring.Enabled = left > 0;
        ring.Object.Position = Object.Position with { Y = 0.04f };
        ring.Size = new Vector2(WidestMetres * (1 - left * left * left));
        ring.Colour = (TakesColourOf?.Colour ?? ring.Colour).WithAlpha(left);
        flash?.Intensity = left * left * left;
    }
}
