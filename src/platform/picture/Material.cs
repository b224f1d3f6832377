using System.Numerics;

namespace Platform;

/// <summary>How a surface looks: the name of its shader and named properties. What isn't set has the shader's default.</summary>
public sealed class Material(string shader, string name = "")
{
    public const int OpaqueQueue = 2000;

    /// <summary>Blended, but behind all else that is.</summary>
    public const int BackdropQueue = 2500;
    public const int TransparentQueue = 3000;

    private readonly Dictionary<string, Vector4> values = [];
    private readonly Dictionary<string, Picture> pictures = [];

    public string Shader { get; set; } = shader;
    public string Name { get; } = name.Length > 0 ? name : shader;

    /// <summary>
    /// Lower is drawn first; from <see cref="BackdropQueue"/> on, things blend and are drawn from far to near.
    /// </summary>
    public int Queue { get; set; } = OpaqueQueue;

    /// <summary>Cloth, nets and leaves are seen from both sides.</summary>
    public bool IsTwoSided { get; init; }

    /// <summary>Where it blends, its colour is the share of light that stays of what lies behind.</summary>
    public bool Darkens { get; init; }

    public IReadOnlyDictionary<string, Vector4> Values => values;
    public IReadOnlyDictionary<string, Picture> Pictures => pictures;

    public bool Has(string property) => values.ContainsKey(property) || pictures.ContainsKey(property);

    public float GetNumber(string property) => values.GetValueOrDefault(property).X;

    public Colour GetColour(string property)
    {
        Vector4 value = values.GetValueOrDefault(property);
        return new Colour(value.X, value.Y, value.Z, value.W);
    }

    public Picture? GetPicture(string property) => pictures.GetValueOrDefault(property);

    public Material Set(string property, float value) => Set(property, new Vector4(value, 0, 0, 0));
    public Material Set(string property, Colour value) => Set(property, new Vector4(value.R, value.G, value.B, value.A));

    public Material Set(string property, Vector4 value)
    {
        values[property] = value;
        return this;
    }

    public Material Set(string property, Picture? picture)
    {
        if (picture == null)
            pictures.Remove(property);
        else
            pictures[property] = picture;
        return this;
    }

    public Material Copy()
    {
        var copy = new Material(Shader, Name) { Queue = Queue, IsTwoSided = IsTwoSided, Darkens = Darkens };
        copy.TakeFrom(this);
        return copy;
    }

    public void TakeFrom(Material other)
    {
        values.EnsureCapacity(other.values.Count);
        pictures.EnsureCapacity(other.pictures.Count);
        foreach ((string property, Vector4 value) in other.values)
            values[property] = value;
        foreach ((string property, Picture picture) in other.pictures)
            pictures[property] = picture;
    }
}
