/*
 * Creates match players, cutscene players, managers and officials on request. Each request
 * instantiates a base resource, takes the PlayerModelBase on it and hands over a
 * PlayerGenerationData to build from. Players' data is converted from an Appearance, with the kit
 * supplied later through the hub's handler; officials' data comes from RefereeGenerationData,
 * which counts them to vary their faces. Callers go through Instance, which is set when the first
 * controller is created.
 */
using static Assets.Character.PlayerModelStaticData;

namespace Assets.Character;

/// <summary>Where every character is asked for. They come into the controller's own scene.</summary>
public sealed class PlayerModelController : Component
{
    public const string MatchPlayerLoadPath = "BasePrefabs/BaseMatch";
    public const string CutScenePlayerLoadPath = "BasePrefabs/BaseCutscene";
    public const string CutScenePlayerIKLoadPath = "BasePrefabs/BaseCutsceneIK";

    /// <summary>With this step all officials wear black boots.</summary>
    private const int Officials = 5, FacesApart = 7;

    private static PlayerModelController? instance;

    /// <summary>
    /// Runs on through the calls of RefereeGenerationData, whose PlayerID becomes 0, 7, 14, 21, 28
    /// and then 0 again.
    /// </summary>
    private int officialsMade;

    /// <summary>Of the match's players and its referee.</summary>
    public ModelQuality ModelQuality = ModelQuality.High;

    public static PlayerModelController Instance => instance.Exists()
        ? instance
        : throw new InvalidOperationException("No scene holds the resource \"CharacterTools\", so no character can be made.");

    /// <summary>
    /// The controller's quality replaces the default of the data, so a game in low quality gets low
    /// quality players.
    /// </summary>
    public SceneObject GenerateMatchPlayer(Appearance appearance)
    {
        PlayerGenerationData data = PlayerGenerationData(appearance);
        data.ModelQuality = ModelQuality;
        return GenerateMatchCharacter(data);
    }

    /// <summary>
    /// Takes the data as it is, including its ModelQuality; the caller must have set that before.
    /// </summary>
    public SceneObject GenerateMatchCharacter(PlayerGenerationData data)
    {
        PlayerModelBase model = Instantiate(MatchPlayerLoadPath);
        model.CreateModel(data, ModelType.Match);
        return model.Object;
    }

    /// <summary>
    /// Doesn't touch the quality, so the data's own setting counts, which is High by default.
    /// </summary>
    public SceneObject GenerateCutScenePlayer(PlayerGenerationData data)
    {
        SceneObject character = Instantiate(CutScenePlayerLoadPath).Object;
        PopulatePlayerModel(character, data);
        return character;
    }

    /// <summary>
    /// The cast demands that the IK base carries a PlayerModelCutscene; another PlayerModelBase on
    /// it throws here. Callers get the component itself and so reach its skeleton for posing.
    /// </summary>
    public PlayerModelCutscene GenerateCutsceneModel(PlayerData player, CharacterData.Type type)
    {
        var model = (PlayerModelCutscene)Instantiate(CutScenePlayerIKLoadPath);
        PopulatePlayerModel(model.Object, player, type);
        return model;
    }

    /// <summary>
    /// Can be called again for the same character, because CreateModel removes the earlier parts
    /// first. The character must carry a PlayerModelBase.
    /// </summary>
    public static void PopulatePlayerModel(SceneObject character, PlayerGenerationData data) =>
        character.Get<PlayerModelBase>()!.CreateModel(data, ModelType.Cutscene);

    public void PopulatePlayerModel(SceneObject character, PlayerData player, CharacterData.Type type) =>
        PopulatePlayerModel(character, PlayerGenerationData(new Appearance(type, player)));

    /// <summary>
    /// Managers stand on the cutscene base, but are filled by CreateManager, which picks clothing
    /// instead of a kit body.
    /// </summary>
    public SceneObject GenerateManager(PlayerGenerationData data, int trouserType, int topType, int shoeType, int headWearIndex)
    {
        PlayerModelBase model = Instantiate(CutScenePlayerLoadPath);
        model.CreateManager(data, trouserType, topType, shoeType, headWearIndex);
        return model.Object;
    }

    public SceneObject GenerateReferee() => GenerateOfficial(ModelQuality);

    /// <summary>
    /// Linesmen are built in High even when the referee and the players are in Low.
    /// </summary>
    public SceneObject GenerateLinesman() => GenerateOfficial(ModelQuality.High);

    public SceneObject? GenerateMedic() => null;

    public PlayerGenerationData PlayerGenerationData(Appearance appearance)
    {
        // PlayerDataID falls back to 0 both when the hub has no table of ids and when the table
        // lacks this player.
        MatchdayData hub = MatchdayData.instance;
        var data = new PlayerGenerationData
        {
            PlayerID = appearance.ID,
            PlayerDataID = hub.PlayerDataIDs?.GetValueOrDefault(appearance.ID) ?? 0,
            PlayerType = appearance.Type,
            HairColour = appearance.HairColour,
            HairStyle = appearance.HairStyle,
            KitName = appearance.KitName,
            SkinColour = appearance.SkinColour,
            FacialHair = appearance.FacialHair,
            KitNumber = appearance.KitNumber,
            forceKitColours = appearance.ForceKit,
            Weight = appearance.Weight,
            Height = appearance.Height,
            Position = appearance.Position,
            isCaptain = appearance.IsCaptain,
        };
        // Set after the initializer because the choice is made from the data filled in above.
        data.Preset = GetPresetConfiguration(data);
        // Without a handler the delegate stays null, and a part must cope with that.
        if (hub.GetTeamKitLogoHandler == null)
            return data;
        // Runs only when a part asks for its kit, and reads the data at that moment. An
        // AWAY_PLAYER gives team 1, a HOME_PLAYER team 0. The last argument is false for keepers,
        // who get plain contrast colours from FixtureKits instead of the team's kit picture.
        data.KitMaterialDelegate = material => hub.GetTeamKitLogoHandler.Execute(
            new DelegateStructs.PlayerMaterialAssignment((TeamID)data.GetTeamID(), material, !data.PlayerIsGoalKeeper()));
        return data;
    }

    /// <summary>Each has a face of his own; the next team of officials begins with the first again.</summary>
    public PlayerGenerationData RefereeGenerationData() => new()
    {
        PlayerID = officialsMade++ % Officials * FacesApart,
        HairColour = 2, HairStyle = 4, SkinColour = 1, FacialHair = 1, Weight = 80, Height = 1.85f,
        PlayerType = CharacterData.Type.REFEREE,
        ApplyText = false,
        Preset = CharacterPreset.PresetID.Individual7,
        KitMaterialDelegate = static material =>
            MatchdayData.instance.GetRefKitHandler.Execute(new DelegateStructs.RefMaterialAssignment(material)),
    };

    protected override void OnCreated()
    {
        // The first controller stays in charge; a second one removes its own object and leaves the
        // instance alone.
        if (instance.Exists())
            Object.Destroy();
        else
            instance = this;
        // Decided once at creation, so a later change of the game's setting doesn't reach this
        // controller.
        ModelQuality = MatchdayData.instance.IsGameInLowQuality() ? ModelQuality.Low : ModelQuality.High;
    }

    /// <summary>
    /// Referee and linesmen share this path and the counter behind it, so officials made one after
    /// another get different ids.
    /// </summary>
    private SceneObject GenerateOfficial(ModelQuality quality)
    {
        PlayerGenerationData data = RefereeGenerationData();
        data.ModelQuality = quality;
        data.ShirtPrimaryColour = Colour.White;
        data.ShirtSecondaryColour = data.ShortsColour = data.TrimPrimaryColour = data.TrimSecondaryColour = Colour.Black;
        return GenerateMatchCharacter(data);
    }

    /// <summary>
    /// Throws rather than returning null, which lets callers use the model without a check.
    /// </summary>
    private PlayerModelBase Instantiate(string path) => Resources.Instantiate(path, Object.Root)?.Get<PlayerModelBase>()
        ?? throw new InvalidOperationException($"The resource \"{path}\" is no character base; no character was made.");
}
