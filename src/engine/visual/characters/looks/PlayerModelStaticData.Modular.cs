/*
 * Maps clothing, hair and beards to a resource path and to the root bone of the mesh. Path and
 * bone methods come in pairs, and the overload is picked by the enum's type. Nothing to show is
 * answered by the empty text for a path and by null for a bone. Garment paths go through Nth,
 * which takes the enum value as a position, whereas hair and beards have explicit cases because
 * some styles share a mesh. None of the methods keeps state.
 */
namespace Assets.Character;

/// <summary>A second set of resource paths and root bones, by kind of clothing.</summary>
public static partial class PlayerModelStaticData
{
    /// <summary>
    /// Paths are built from the directory constants, so RESOURCE_PATH_CAP is "Modular/Head/Cap" and
    /// follows a change of HEAD_RESOURCE_DIRECTORY. The hair and beard directories are written out
    /// in full and do not follow it.
    /// </summary>
    public const string
        HEAD_RESOURCE_DIRECTORY = "Modular/Head/",
        ARMS_RESOURCE_DIRECTORY = "Modular/Arms/",
        TORSO_RESOURCE_DIRECTORY = "Modular/Torso/",
        LEGS_RESOURCE_DIRECTORY = "Modular/Legs/",
        FEET_RESOURCE_DIRECTORY = "Modular/Feet/",
        FULL_BODY_RESOURCE_DIRECTORY = "Modular/FullBody/",
        HAIR_RESOURCE_DIRECTORY = "Modular/Head/Hair/",
        BEARD_RESOURCE_DIRECTORY = "Modular/Head/Beard/",
        RESOURCE_PATH_BEANIE = HEAD_RESOURCE_DIRECTORY + "Beanie",
        RESOURCE_PATH_CAP = HEAD_RESOURCE_DIRECTORY + "Cap",
        RESOURCE_PATH_BLAZER_AND_TIE = TORSO_RESOURCE_DIRECTORY + "BlazerAndTie",
        RESOURCE_PATH_JUMPER = TORSO_RESOURCE_DIRECTORY + "Jumper",
        RESOURCE_PATH_COLLAR = TORSO_RESOURCE_DIRECTORY + "Player_Collar",
        RESOURCE_PATH_SCARF = TORSO_RESOURCE_DIRECTORY + "Scarf",
        RESOURCE_PATH_SHIRT = TORSO_RESOURCE_DIRECTORY + "Shirt",
        RESOURCE_PATH_TRACKSUIT_JACKET = TORSO_RESOURCE_DIRECTORY + "TracksuitJacket",
        RESOURCE_PATH_TSHIRT = TORSO_RESOURCE_DIRECTORY + "Tshirt",
        RESOURCE_PATH_HIGH_VIS_VEST = TORSO_RESOURCE_DIRECTORY + "VisVest",
        RESOURCE_PATH_JEANS = LEGS_RESOURCE_DIRECTORY + "Jeans",
        RESOURCE_PATH_SUIT_TROUSERS = LEGS_RESOURCE_DIRECTORY + "SuitTrousers",
        RESOURCE_PATH_TRACKSUIT_BOTTOMS = LEGS_RESOURCE_DIRECTORY + "TracksuitBottoms",
        RESOURCE_PATH_SUIT_SHOES = FEET_RESOURCE_DIRECTORY + "Shoes",
        RESOURCE_PATH_TRAINERS = FEET_RESOURCE_DIRECTORY + "Trainers",
        RESOURCE_PATH_KEEPER_GLOVES = ARMS_RESOURCE_DIRECTORY + "Player_Goalkeeper_Gloves",
        RESOURCE_PATH_CAPTAINS_ARMBAND = ARMS_RESOURCE_DIRECTORY + "Player_Armband",
        BEARD_RESOURCE_PATH_SHORT = BEARD_RESOURCE_DIRECTORY + "Beard_Short",
        BEARD_RESOURCE_PATH_MEDIUM = BEARD_RESOURCE_DIRECTORY + "Beard_Medium",
        BEARD_RESOURCE_PATH_LONG = BEARD_RESOURCE_DIRECTORY + "Beard_Long",
        HAIR_RESOURCE_PATH_BUN_HAIR = HAIR_RESOURCE_DIRECTORY + "Hair_M_Bun",
        HAIR_RESOURCE_PATH_CURLY_HAIR = HAIR_RESOURCE_DIRECTORY + "Hair_M_Curly",
        HAIR_RESOURCE_PATH_LONG_HAIR = HAIR_RESOURCE_DIRECTORY + "Hair_M_Long",
        HAIR_RESOURCE_PATH_HIGH_AFRO_HAIR = HAIR_RESOURCE_DIRECTORY + "Hair_M_HA",
        HAIR_RESOURCE_PATH_HIGH_TOP_CROPPED_SIDES_HAIR = HAIR_RESOURCE_DIRECTORY + "Hair_M_HTCS",
        HAIR_RESOURCE_PATH_HIGH_TOP_SHORT_SIDES_HAIR = HAIR_RESOURCE_DIRECTORY + "Hair_M_HTSS",
        HAIR_RESOURCE_PATH_LOW_TOP_SHORT_SIDES_HAIR = HAIR_RESOURCE_DIRECTORY + "Hair_M_LTSS",
        HAIR_RESOURCE_PATH_SHORT_AFRO_CROPPED_SIDES_HAIR = HAIR_RESOURCE_DIRECTORY + "Hair_M_SACS",
        HAIR_RESOURCE_PATH_SHORT_TOP_CROPPED_SIDES_HAIR = HAIR_RESOURCE_DIRECTORY + "Hair_M_STCS",
        HAIR_RESOURCE_PATH_VERY_SHORT_TOP_CROPPED_SIDES_HAIR = HAIR_RESOURCE_DIRECTORY + "Hair_M_VSTCS";

    /// <summary>
    /// Beanie is 0 and Cap is 1, the positions of their paths; None, being -1, gives the empty
    /// text.
    /// </summary>
    public static string GetResourcePath(HeadType type) => Nth((int)type, RESOURCE_PATH_BEANIE, RESOURCE_PATH_CAP);

    /// <summary>
    /// The cast keeps the number, so None becomes an ExtraType of -1, which has no name there but
    /// is still turned away by Nth.
    /// </summary>
    public static string GetResourcePath(ArmsType type) => GetResourcePath((ExtraType)type);

    public static string GetResourcePath(ExtraType type) =>
        Nth((int)type, RESOURCE_PATH_KEEPER_GLOVES, RESOURCE_PATH_CAPTAINS_ARMBAND);

    /// <summary>
    /// The paths must stand in the order of TorsoType: Collar is 2 and takes the third. A garment
    /// added only to the end of the enum would give the empty text.
    /// </summary>
    public static string GetResourcePath(TorsoType type) => Nth(
        (int)type, RESOURCE_PATH_BLAZER_AND_TIE, RESOURCE_PATH_JUMPER, RESOURCE_PATH_COLLAR, RESOURCE_PATH_SCARF,
        RESOURCE_PATH_SHIRT, RESOURCE_PATH_TRACKSUIT_JACKET, RESOURCE_PATH_TSHIRT, RESOURCE_PATH_HIGH_VIS_VEST);

    public static string GetResourcePath(LegsType type) =>
        Nth((int)type, RESOURCE_PATH_JEANS, RESOURCE_PATH_SUIT_TROUSERS, RESOURCE_PATH_TRACKSUIT_BOTTOMS);

    public static string GetResourcePath(FeetType type) => Nth((int)type, RESOURCE_PATH_SUIT_SHOES, RESOURCE_PATH_TRAINERS);

    public static string GetResourcePath(FullBodyType type) => "";

    /// <summary>
    /// Clean and Stubble have no mesh, so they end in the empty text along with Unknown and numbers
    /// outside the enum.
    /// </summary>
    public static string GetResourcePath(BeardType type) => type switch
    {
        BeardType.Full => BEARD_RESOURCE_PATH_MEDIUM,
        BeardType.Moustache or BeardType.Goatee => BEARD_RESOURCE_PATH_SHORT,
        BeardType.Long => BEARD_RESOURCE_PATH_LONG,
        _ => "",
    };

    /// <summary>
    /// Every named type has a case, so the last arm catches only numbers outside the enum, such as
    /// 13, and gives them hair rather than none. Shaved has no mesh here, unlike in
    /// GetHairResourceName.
    /// </summary>
    public static string GetResourcePath(HairType type) => type switch
    {
        HairType.Short => HAIR_RESOURCE_PATH_VERY_SHORT_TOP_CROPPED_SIDES_HAIR,
        HairType.Long => HAIR_RESOURCE_PATH_LONG_HAIR,
        HairType.Afro => HAIR_RESOURCE_PATH_HIGH_AFRO_HAIR,
        HairType.Mohican or HairType.Cropped => HAIR_RESOURCE_PATH_LOW_TOP_SHORT_SIDES_HAIR,
        HairType.Ponytail => HAIR_RESOURCE_PATH_BUN_HAIR,
        HairType.Normal => HAIR_RESOURCE_PATH_HIGH_TOP_SHORT_SIDES_HAIR,
        HairType.Dreadlocks => HAIR_RESOURCE_PATH_CURLY_HAIR,
        HairType.Afro2 => HAIR_RESOURCE_PATH_SHORT_AFRO_CROPPED_SIDES_HAIR,
        HairType.Normal2 => HAIR_RESOURCE_PATH_SHORT_TOP_CROPPED_SIDES_HAIR,
        HairType.Unknown or HairType.Bald or HairType.Shaved => "",
        _ => HAIR_RESOURCE_PATH_HIGH_TOP_CROPPED_SIDES_HAIR,
    };

    /// <summary>
    /// Takes no hair type: Bald gets the neck bone too, so only the empty path tells that there is
    /// no hair.
    /// </summary>
    public static SceneObject GetHairRootBone(BoneReferences bones) => bones.Neck_A;

    /// <summary>
    /// The range covers Full, Moustache, Goatee and Long, values 3 to 6, which are the beards with
    /// a path. It relies on their being adjacent in BeardType.
    /// </summary>
    public static SceneObject? GetBeardRootBone(BeardType type, BoneReferences bones) =>
        type is >= BeardType.Full and <= BeardType.Long ? bones.Neck_A : null;

    public static SceneObject? GetHeadSkinnedRootBone(HeadType type, BoneReferences bones) =>
        type is HeadType.Beanie or HeadType.Cap ? bones.Neck_A : null;

    public static SceneObject? GetArmsSkinnedRootBone(ArmsType type, BoneReferences bones) =>
        GetExtrasRootBone((ExtraType)type, bones);

    /// <summary>
    /// Also answers for ArmsType through a cast, so None arrives as -1 and falls to null.
    /// </summary>
    public static SceneObject? GetExtrasRootBone(ExtraType type, BoneReferences bones) =>
        type switch { ExtraType.Gloves => bones.Spine_B, ExtraType.CaptainsArmband => bones.RightShoulder, _ => null };

    /// <summary>
    /// Collar is 2 and lies inside the range of the second case, so its own case has to come first.
    /// </summary>
    public static SceneObject? GetTorsoSkinnedRootBone(TorsoType type, BoneReferences bones) =>
        type switch
        {
            TorsoType.Collar => bones.Spine_A,
            >= TorsoType.BlazerAndTie and <= TorsoType.VisVest => bones.Hips,
            _ => null
        };

    public static SceneObject? GetLegsSkinnedRootBone(LegsType type, BoneReferences bones) =>
        type is >= LegsType.Jeans and <= LegsType.TracksuitBottoms ? bones.Hips : null;

    public static SceneObject? GetFeetSkinnedRootBone(FeetType type, BoneReferences bones) =>
        type is FeetType.Shoes or FeetType.Trainers ? bones.Hips : null;

    public static SceneObject? GetFullBodySkinnedRootBone(FullBodyType type, BoneReferences bones) =>
        type == FullBodyType.PlayerKit ? bones.Hips : null;

    /// <summary>
    /// As an unsigned number -1 becomes 4294967295, so a single comparison turns away both negative
    /// and too large positions.
    /// </summary>
    private static string Nth(int index, params ReadOnlySpan<string> paths) => (uint)index < paths.Length ? paths[index] : "";
}
