/*
 * Names the kinds that character generation chooses between, and gathers a person's raw look in
 * Appearance. Several enums are reached by casting plain integers or serve as positions in the
 * path lists of GetResourcePath, so their order and values matter as much as their names. Where
 * None is -1, the first real garment is 0, which leaves None outside those lists.
 */
namespace Assets.Character;

public static partial class PlayerModelStaticData
{
    public enum ModelType { Match, Cutscene }

    public enum ModelQuality { Low, High }

    public enum CharacterBodyPart
    {
        Body, Head, Hair, Beard, Gloves, Socks, SuitTrousers, Shirt, Shoes, Trainers, Jumper, TracksuitBottoms, TracksuitJacket,
        Tshirt, Jeans, Blazer, Beanie, Cap, Scarf,
    }

    /// <summary>
    /// Values 1 to 10 agree with HairStyle, so 9 means Shaved in both; Afro2 and Normal2 are 11 and
    /// 12.
    /// </summary>
    public enum HairType
    {
        Unknown, Short, Long, Afro, Bald, Mohican, Ponytail, Normal, Cropped, Shaved, Dreadlocks, Afro2, Normal2
    }

    public enum BeardType { Unknown, Clean, Stubble, Full, Moustache, Goatee, Long }

    /// <summary>
    /// Starts at 1, so 0 names no colour and takes the default row in HairOf, the one Black uses.
    /// </summary>
    public enum HairColour { Black = 1, Brown, Blonde, Ginger, DarkBrown, Red, Highlights, Grey }

    public enum SkinColour { White = 1, Brown, Black, Olive, DarkBrown, Pale }

    public enum TrouserType { Jeans, SuitTrousers, TracksuitBottoms }

    public enum TopType { Tshirt, Jumper, Blazer, TracksuitJacket }

    public enum FootwearType { SuitShoes, Trainers }

    public enum HeadwearType { None, Beanie, Cap }

    public enum CharacterBlendShapes
    {
        EyesUp, EyesDown, EyesLeft, EyesRight, Individual1, Individual2, Individual3, Individual4, Individual5, Individual6,
        Individual7, Individual8, Individual9, Individual10, Individual11,
    }

    /// <summary>
    /// Agrees with BODY_KIT_INDEX and BODY_SKIN_INDEX.
    /// </summary>
    public enum BodyMaterialIndex { Kit, Skin }

    public enum HeadMaterialIndex { Hair, Skin }

    public enum ExtraType { Gloves, CaptainsArmband }

    public enum HeadType { None = -1, Beanie, Cap }

    /// <summary>
    /// Gloves and CaptainsArmband must keep the values they have in ExtraType, because one is cast
    /// to the other.
    /// </summary>
    public enum ArmsType { None = -1, Gloves, CaptainsArmband }

    /// <summary>
    /// GetResourcePath lists its paths in this order.
    /// </summary>
    public enum TorsoType { None = -1, BlazerAndTie, Jumper, Collar, Scarf, Shirt, TracksuitJacket, TShirt, VisVest }

    public enum LegsType { None = -1, Jeans, SuitTrousers, TracksuitBottoms }

    public enum FeetType { None = -1, Shoes, Trainers }

    public enum FullBodyType { None = -1, PlayerKit }

    public readonly record struct HairSettings(float RootDarkness, float RootContrast, float RootOffset, float RootAO);

    /// <summary>What callers know of a person's look.</summary>
    public sealed class Appearance(CharacterData.Type type = CharacterData.Type.HOME_PLAYER)
    {
        public int ID;
        public CharacterData.Type Type = type;
        public int Position = (int)PlayerPosition.FC;
        public bool IsCaptain;
        public CharacterPreset.PresetID Ethnicity;
        public float Height = 1.8f;
        public int Weight;
        public int HairColour, HairStyle, SkinColour, FacialHair;
        public bool ForceKit;
        public int KitNumber;
        public string KitName = "Pardle";
        public bool IsLongSleeves;
        public Colour ShirtPrimaryColour, ShirtSecondaryColour, ShortsColour, SocksColour, TrimPrimaryColour, TrimSecondaryColour;

        /// <summary>
        /// Copies what PlayerData supplies; captaincy, preset, sleeves and kit colours keep their
        /// defaults.
        /// </summary>
        public Appearance(CharacterData.Type type, PlayerData player) : this(type)
        {
            (ID, Position, KitName, KitNumber, Height) = (player.id, player.pos, player.surName, player.number, player.height);
            Log.Info(FormattableString.Invariant($"Player data height {Height}"));
            // The cast cuts off any fraction: 74.9 becomes 74.
            Weight = (int)player.weight;
            (HairColour, HairStyle) = (player.hairColour, player.hairStyle);
            (SkinColour, FacialHair) = (player.skinColour, player.facialHair);
        }
    }
}
