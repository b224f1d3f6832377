using System.Numerics;

namespace Platform;

/// <summary>The light of a scene: one sun that casts shadows, the sky's light, and haze in the distance.</summary>
public sealed class Daylight : Component
{
    private static readonly List<Daylight> shown = [];

    /// <summary>The one that was switched on last.</summary>
    public static Daylight Current => shown.Count > 0 ? shown[^1] : Default;

    private static readonly Daylight Default = new();

    public Vector3 TowardsSun { get; set; } = Vector3.Normalize(new Vector3(-0.55f, 0.62f, -0.56f));
    public Colour Sun { get; set; } = new(1.0f, 0.93f, 0.80f);
    public float SunStrength { get; set; } = 1.55f;
    public Colour SkyTop { get; set; } = Colour.Hex("#3E6FB0");
    public Colour Horizon { get; set; } = Colour.Hex("#D9E4EC");

    /// <summary>Light that the ground throws back from below.</summary>
    public Colour Bounce { get; set; } = Colour.Hex("#5E7048");

    public float SkyStrength { get; set; } = 0.75f;

    /// <summary>The distance in metres at which two thirds of a thing are lost in haze.</summary>
    public float HazeDistance { get; set; } = 600;

    /// <summary>How far from the middle of the view shadows are drawn.</summary>
    public float ShadowReach { get; set; } = 38;

    /// <summary>Also without a graphics card, where it costs another pass over the picture.</summary>
    public bool SmoothsEdges { get; set; }

    /// <summary>The hole in a ring of roofs round the origin: half its length and width, its rounding and its height.</summary>
    public Vector4 RoofOpening { get; set; }

    protected override void OnEnabled() => shown.Add(this);

    protected override void OnDisabled() => shown.Remove(this);
}
