using Assets.Character;
using ME.Data;
using Platform;

namespace Content;

public enum HairStyle { Short = 1, Long, Afro, Bald, Mohican, Ponytail, Normal, Cropped, Shaved, Dreadlocks }

public enum BeardStyle { Clean = 1, Stubble, Full, Moustache, Goatee, Long }

/// <summary>What makes a person recognisable, on his card and on the pitch.</summary>
public sealed record PersonLook
{
    // In the order of the records' numbers, which begin at 1.
    private static readonly Colour[] skins =
        [.. new[] { "#E8B795", "#A06A45", "#553324", "#C98F68", "#7A4B32", "#F2CFB6" }.Select(Colour.Hex)];

    public float HeightMetres { get; init; } = 1.8f;

    /// <summary>Numbered as in the records.</summary>
    public int SkinColour { get; init; } = 1;

    public int HairColour { get; init; } = 2;
    public HairStyle HairStyle { get; init; } = HairStyle.Normal;
    public BeardStyle Beard { get; init; } = BeardStyle.Clean;

    /// <summary>Small differences of the face, the same for the same person.</summary>
    public int Face { get; init; }

    /// <summary>That of his number, unless a preset has its own.</summary>
    public Colour Skin { get => field == default ? SkinOf(SkinColour) : field; init; }

    /// <summary>Between roots and tips, as a head of hair looks from a step away.</summary>
    public Colour Hair =>
        Colour.Lerp(PlayerModelStaticData.GetRootColour(HairColour), PlayerModelStaticData.GetHairColour(HairColour), 0.6f);

    /// <summary>The hair that a bald man has left: none, a wreath, or a shadow all over.</summary>
    internal Sculpture? Scalp => HairStyle != HairStyle.Bald ? null : (Face % 3) switch
    {
        1 => Haircuts.Wreath,
        2 => Haircuts.Of(HairStyle.Shaved),
        _ => null,
    };

    public static Colour SkinOf(int number) => skins[number >= 1 && number <= skins.Length ? number - 1 : 0];

    public static PersonLook Of(PlayerData player) =>
        Of(player.id, player.skinColour, player.hairColour, player.hairStyle, player.facialHair) with
        {
            HeightMetres = player.height
        };

    public static PersonLook Of(PlayerGenerationData person) =>
        Of(person.PlayerID, person.SkinColour, person.HairColour, person.HairStyle, person.FacialHair) with
        {
            HeightMetres = person.Height
        };

    private static PersonLook Of(int id, int skin, int hair, int style, int beard) => new()
    {
        Face = id,
        SkinColour = skin,
        HairColour = hair,
        HairStyle = Enum.IsDefined((HairStyle)style) ? (HairStyle)style : HairStyle.Short,
        Beard = Enum.IsDefined((BeardStyle)beard) ? (BeardStyle)beard : BeardStyle.Clean,
    };
}
