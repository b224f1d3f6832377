/*
 * Names the resource to load for a body part at high or low quality. GetHighQualityParts and
 * GetLowQualityParts choose by the part; for hair and beard they cast the integer style in
 * PlayerGenerationData and hand it to a method for that quality. Callers have to expect the empty
 * text often at low quality, where clothes other than gloves have no resource.
 */
namespace Assets.Character;

/// <summary>The resource of each body part; the empty text where a character has none.</summary>
public static partial class PlayerModelStaticData
{
    public const string
        CharacterBodyMPResourceString = "Quon_Pre_Character_Body_MP",
        CharacterBodyLPResourceString = "Quon_Pre_Character_Body_LP",
        CharacterHeadMPResourceString = "Quon_Pre_Character_Head_MP",
        CharacterHeadLPResourceString = "Quon_Pre_Character_Head_LP",
        CharacterGoalkeeperGlovesMP = "Quon_Pre_Character_Gloves_MP",
        CharacterGoalkeeperGlovesLP = "Quon_Pre_Character_Gloves_LP",
        CharacterSocksMP = "Quon_Pre_Character_Socks_MP",
        CharacterSuitTrousersMP = "Quon_Pre_Character_SuitTrousers_MP",
        CharacterShirtMP = "Quon_Pre_Character_Shirt_MP",
        CharacterShoesMP = "Quon_Pre_Character_Shoes_MP",
        CharacterTrainers = "Quon_Pre_Character_Trainers_MP",
        CharacterJumper = "Quon_Pre_Character_Jumper_MP",
        CharacterTracksuitBottoms = "Quon_Pre_Character_TracksuitBottoms_MP",
        ChracterTracksuitJacket = "Quon_Pre_Character_TracksuitJacket_MP",
        CharacterTshirt = "Quon_Pre_Character_Tshirt_MP",
        CharacterJeans = "Quon_Pre_Character_Jeans_MP",
        CharacterBlazer = "Quon_Pre_Character_BlazerAndTie_MP",
        CharacterBeanie = "Quon_Pre_Character_Beanie_MP",
        CharacterCap = "Quon_Pre_Character_Cap_MP",
        CharacterScarf = "Quon_Pre_Character_Scarf_MP",
        HairTypeLong = "Quon_Pre_Character_HairLong_MP",
        HairTypeAfro = "Quon_Pre_Character_HairHA_MP",
        HairTypeMohawk = "Quon_Pre_Character_HairMohawk_MP",
        HairTypeBun = "Quon_Pre_Character_HairBun_MP",
        HairTypeShaved = "Quon_Pre_Character_HairVSTCS_MP",
        HairTypeDreadlocks = "Quon_Pre_Character_HairDreads_MP",
        HairTypeShort = "Quon_Pre_Character_HairSTCS_MP",
        HairTypeCurly = "Quon_Pre_Character_HairCurly_MP",
        HairTypeLongLP = "Quon_Pre_Character_HairLong_LP_Plenwick",
        HairTypeShortLP = "Quon_Pre_Character_HairAfro_LP_Plenwick",
        BeardTypeMedium = "Quon_Pre_Character_BeardMedium_MP",
        BeardTypeShort = "Quon_Pre_Character_BeardShort_MP",
        BeardTypeLong = "Quon_Pre_Character_BeardLong_MP",
        BeardTypeLongLP = "Quon_Pre_Character_Beard_LP_Corvessa";

    /// <summary>
    /// Only hair and beard read the data. HairStyle 9, for example, becomes Shaved and gives
    /// HairTypeShaved; a number outside the enum survives the cast and takes the default of the
    /// method it is passed to.
    /// </summary>
    public static string GetHighQualityParts(CharacterBodyPart part, PlayerGenerationData data) => part switch
    {
        CharacterBodyPart.Body => CharacterBodyMPResourceString,
        CharacterBodyPart.Head => CharacterHeadMPResourceString,
        CharacterBodyPart.Hair => GetHairResourceName((HairType)data.HairStyle),
        CharacterBodyPart.Beard => GetBeardResourceName((BeardType)data.FacialHair),
        CharacterBodyPart.Gloves => CharacterGoalkeeperGlovesMP,
        CharacterBodyPart.Socks => CharacterSocksMP,
        CharacterBodyPart.SuitTrousers => CharacterSuitTrousersMP,
        CharacterBodyPart.Shirt => CharacterShirtMP,
        CharacterBodyPart.Shoes => CharacterShoesMP,
        CharacterBodyPart.Trainers => CharacterTrainers,
        CharacterBodyPart.Jumper => CharacterJumper,
        CharacterBodyPart.TracksuitBottoms => CharacterTracksuitBottoms,
        CharacterBodyPart.TracksuitJacket => ChracterTracksuitJacket,
        CharacterBodyPart.Tshirt => CharacterTshirt,
        CharacterBodyPart.Jeans => CharacterJeans,
        CharacterBodyPart.Blazer => CharacterBlazer,
        CharacterBodyPart.Beanie => CharacterBeanie,
        CharacterBodyPart.Cap => CharacterCap,
        CharacterBodyPart.Scarf => CharacterScarf,
        _ => "",
    };

    /// <summary>
    /// Gloves use the same resource as at high quality. Shirts, trousers, shoes and headwear fall
    /// to the empty text, so a low-quality figure gets no separate mesh for them.
    /// </summary>
    public static string GetLowQualityParts(CharacterBodyPart part, PlayerGenerationData data) => part switch
    {
        CharacterBodyPart.Body => CharacterBodyLPResourceString,
        CharacterBodyPart.Head => CharacterHeadLPResourceString,
        CharacterBodyPart.Hair => GetLowPolyHairResourceName((HairType)data.HairStyle),
        CharacterBodyPart.Beard => GetLowPolyBeardResourceName((BeardType)data.FacialHair),
        CharacterBodyPart.Gloves => CharacterGoalkeeperGlovesMP,
        _ => "",
    };

    /// <summary>
    /// Unknown, Short, Normal, Cropped, Afro2, Normal2 and numbers outside the enum share the short
    /// hair. Bald needs its own case, or it would be given that hair too.
    /// </summary>
    public static string GetHairResourceName(HairType hairType) => hairType switch
    {
        HairType.Long => HairTypeLong,
        HairType.Afro => HairTypeAfro,
        HairType.Bald => "",
        HairType.Mohican => HairTypeMohawk,
        HairType.Ponytail => HairTypeBun,
        HairType.Shaved => HairTypeShaved,
        HairType.Dreadlocks => HairTypeDreadlocks,
        _ => HairTypeShort,
    };

    /// <summary>
    /// Two resources stand for all hair: one for Long and Ponytail, one for the rest. Shaved has
    /// hair at high quality but none here, so the same person can lose it when the quality drops.
    /// </summary>
    public static string GetLowPolyHairResourceName(HairType hairType) => hairType switch
    {
        HairType.Long or HairType.Ponytail => HairTypeLongLP,
        HairType.Bald or HairType.Shaved => "",
        _ => HairTypeShortLP,
    };

    /// <summary>
    /// Moustache and Goatee share the short beard. Stubble has no mesh and gives the empty text, as
    /// Clean does.
    /// </summary>
    public static string GetBeardResourceName(BeardType beardType) => beardType switch
    {
        BeardType.Full => BeardTypeMedium,
        BeardType.Moustache or BeardType.Goatee => BeardTypeShort,
        BeardType.Long => BeardTypeLong,
        _ => "",
    };

    /// <summary>
    /// Moustache and Goatee are left out at low quality: FacialHair 4 gives BeardTypeShort in
    /// GetBeardResourceName and the empty text here.
    /// </summary>
    public static string GetLowPolyBeardResourceName(BeardType beardType) =>
        beardType is BeardType.Full or BeardType.Long ? BeardTypeLongLP : "";
}
