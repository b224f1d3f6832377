using Platform;

namespace Assets.Character;

public enum HairStyle { Short = 1, Long, Afro, Bald, Mohican, Ponytail, Normal, Cropped, Shaved, Dreadlocks }

public enum BeardStyle { Clean = 1, Stubble, Full, Moustache, Goatee, Long }

/// <summary>What makes a person recognisable.</summary>
public sealed record PersonLook
{
    public float HeightMetres { get; init; } = 1.8f;
    public Colour Skin { get; init; } = Colour.Hex("#D9A07E");
    public Colour Hair { get; init; } = Colour.Hex("#3A2618");
    public HairStyle HairStyle { get; init; } = HairStyle.Normal;
    public BeardStyle Beard { get; init; } = BeardStyle.Clean;

    /// <summary>Small differences of the face, the same for the same person.</summary>
    public int Face { get; init; }

    public Colour Boots { get; init; } = Colour.Hex("#F4F6FA");
}
