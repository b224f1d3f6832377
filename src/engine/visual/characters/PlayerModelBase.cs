/*
 * Builds a character by instantiating body part resources below Mesh and binding them to one set
 * of bones. CreateModel and CreateManager both start with Begin, which destroys the old parts,
 * stores the data, derives the preset and lets the subclass find its scene objects in
 * InitReferences. Only then can GenerateBodyPart run, since it needs the data, Mesh and
 * BoneReferences. Finished parts are kept in playerBodyPartDictionary, both for lookup and for the
 * next clearing.
 */
using static Assets.Character.PlayerModelStaticData;

namespace Assets.Character;

/// <summary>Puts a character together from its parts, on the skeleton of a base resource.</summary>
public class PlayerModelBase : Component
{
    /// <summary>
    /// The order here is the meaning of the index that CreateManager receives: 0 is hair, 1 the
    /// beanie, 2 the cap. The same holds for the three lists below.
    /// </summary>
    private static readonly CharacterBodyPart[] headwear =
        [CharacterBodyPart.Hair, CharacterBodyPart.Beanie, CharacterBodyPart.Cap];
    private static readonly CharacterBodyPart[] footwear = [CharacterBodyPart.Shoes, CharacterBodyPart.Trainers];

    private static readonly CharacterBodyPart[] trousers =
        [CharacterBodyPart.Jeans, CharacterBodyPart.SuitTrousers, CharacterBodyPart.TracksuitBottoms];

    private static readonly CharacterBodyPart[] tops =
        [CharacterBodyPart.Tshirt, CharacterBodyPart.Jumper, CharacterBodyPart.Blazer, CharacterBodyPart.TracksuitJacket];

    public ModelQuality ModelQuality = ModelQuality.High;
    public BoneReferences BoneReferences = null!;
    public SceneObject Rig = null!, Mesh = null!;
    public ModelType ModelType;
    public PlayerGenerationData playerGenerationData = null!;
    public CharacterPreset characterPreset = null!;
    public readonly Dictionary<CharacterBodyPart, CharacterBodyPartBase> playerBodyPartDictionary = [];

    public virtual void InitReferences() { }

    /// <summary>
    /// Type and quality are set first because quality chooses the resource names and both are
    /// handed to each part.
    /// </summary>
    public void CreateModel(PlayerGenerationData data, ModelType modelType)
    {
        (ModelType, ModelQuality) = (modelType, data.ModelQuality);
        Begin(data);
        GenerateBodyPart(CharacterBodyPart.Body);
        GenerateBodyPart(CharacterBodyPart.Head);
        GenerateBodyPart(CharacterBodyPart.Hair);
        GenerateBodyPart(CharacterBodyPart.Beard);
        GenerateBodyPart(CharacterBodyPart.Socks);
        // Gloves depend on the GK bit in Position, not on PlayerType.
        if (data.PlayerIsGoalKeeper())
            InitGoalKeeper();
    }

    /// <summary>
    /// Quality is not taken from the data here: the component's own ModelQuality decides, which is
    /// High unless it was set before.
    /// </summary>
    public void CreateManager(PlayerGenerationData data, int trouserType, int topType, int shoeType, int headWearIndex)
    {
        Begin(data);
        GenerateBodyPart(CharacterBodyPart.Head);
        GenerateBodyPart(CharacterBodyPart.Beard);
        GenerateOneOf(headwear, headWearIndex);
        GenerateOneOf(trousers, trouserType);
        GenerateOneOf(tops, topType);
        GenerateOneOf(footwear, shoeType);
    }

    public void InitGoalKeeper() => GenerateBodyPart(CharacterBodyPart.Gloves);

    public void GenerateBodyPart(CharacterBodyPart part)
    {
        string name = GetBodyPartResourceName(part);
        // An empty name means that this look has no such part. Nothing enters the dictionary then,
        // so a lookup of the part gives null.
        if (name.Length == 0)
            return;
        // A missing resource and one without a body part component both end here. Parts made
        // earlier stay in place until the next Begin.
        CharacterBodyPartBase made = Resources.Instantiate(name, Mesh)?.Get<CharacterBodyPartBase>()
            ?? throw new InvalidOperationException($"The resource \"{name}\" is no body part; the character stays unfinished.");
        made.SetBodyPart(part);
        made.SetModelTypeAndQuality(ModelType, ModelQuality);
        made.InitReferences(playerGenerationData, characterPreset);
        made.InitBoneReferences(BoneReferences);
        playerBodyPartDictionary[part] = made;
    }

    public string GetBodyPartResourceName(CharacterBodyPart part) => ModelQuality == ModelQuality.High
        ? GetHighQualityParts(part, playerGenerationData)
        : GetLowQualityParts(part, playerGenerationData);

    /// <summary>
    /// Works on a copy, because the blendshapes are changed for one PlayerID and the shared preset
    /// serves other characters too.
    /// </summary>
    public void SetPlayerEthnicity()
    {
        CharacterPreset shared = GetCharacterPresetData().GetCharacterPreset(playerGenerationData.Preset);
        characterPreset = new CharacterPreset(shared);
        characterPreset.SetTexture(shared.GetTexture());
        characterPreset.RandomiseBlendshapes(playerGenerationData.PlayerID);
    }

    /// <summary>
    /// Null until a body was made, which is also the case for managers, whose build has no Body
    /// step.
    /// </summary>
    public CharacterBody? GetCharcterBody() =>
        playerBodyPartDictionary.GetValueOrDefault(CharacterBodyPart.Body) as CharacterBody;

    public CharacterBody? GetGloves() => playerBodyPartDictionary.GetValueOrDefault(CharacterBodyPart.Gloves) as CharacterBody;

    private void Begin(PlayerGenerationData data)
    {
        // A model that is filled again would wear two heads.
        foreach (CharacterBodyPartBase old in playerBodyPartDictionary.Values)
            old.Object.Destroy();
        playerBodyPartDictionary.Clear();
        playerGenerationData = data;
        // Reads Preset and PlayerID from playerGenerationData, so it must come after the
        // assignment above.
        SetPlayerEthnicity();
        // Comes after the data is stored because the match model scales itself by the data's
        // Height in this call.
        InitReferences();
    }

    /// <summary>
    /// An index outside the list makes nothing, so -1 or 3 for headwear leaves the head without
    /// hair, beanie or cap.
    /// </summary>
    private void GenerateOneOf(CharacterBodyPart[] parts, int index)
    {
        if (index >= 0 && index < parts.Length)
            GenerateBodyPart(parts[index]);
    }
}
