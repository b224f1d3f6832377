using static Assets.Character.PlayerModelStaticData;

namespace Assets.Character;

/// <summary>
/// All that a character is made from. The numbers of the look are those of <see cref="PlayerModelStaticData"/>.
/// </summary>
public sealed class PlayerGenerationData
{
    public int PlayerID;
    public int PlayerDataID;
    public int Position;
    public float Weight;
    public float Height = 1.8f;
    public int SkinColour = 1;
    public CharacterPreset.PresetID Preset;
    public int HairColour = 2;
    public int HairStyle = 4;
    public int FacialHair = 1;
    public bool forceKitColours;
    public string KitName = "";
    public int KitNumber = 11;
    public bool ApplyText = true;
    public CharacterData.Type PlayerType;
    public bool isCaptain;
    public Colour ShirtPrimaryColour, ShirtSecondaryColour, ShortsColour, SocksColour, TrimPrimaryColour, TrimSecondaryColour;

    /// <summary>Dresses the kit material of the body and of the socks; without it they stay plain white.</summary>
    public Action<Material>? KitMaterialDelegate;

    public ModelQuality ModelQuality = ModelQuality.High;

    public bool PlayerIsGoalKeeper() => (Position & (int)PlayerPosition.GK) != 0;

    public int GetTeamID() => PlayerType is CharacterData.Type.AWAY_GOALKEEPER or CharacterData.Type.AWAY_PLAYER ? 1 : 0;
}
