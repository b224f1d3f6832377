/*
 * Makes a figure from a sprite template and tints it for a role and a skin colour. Figures of the
 * same role and skin share one material from quickKitMaterials, which is made on first use from
 * the colours in kitHelper. The fixture's colours must therefore be in kitHelper before the first
 * figure is requested. The first component created becomes the instance, and later ones destroy
 * themselves.
 */
namespace Assets.Character;

/// <summary>Makes the flat figures that stand in for players where a body would cost too much.</summary>
public sealed class PlayerModelGenerator : Component
{
    public enum SkinnedMeshResourceType { Hair, Beard, Extra }

    public const int BODY_HAIR_INDEX = 0, BODY_SKIN_INDEX = 1, BODY_KIT_INDEX = 2;

    public static PlayerModelGenerator? instance;

    /// <summary>The name of the flat figure's template.</summary>
    public required string quickPlayer;

    public KitData kitHelper = new();
    public KitTextCreator? kitTextCreator;
    public readonly Dictionary<int, Material> kitMaterials = [], quickKitMaterials = [];

    public SceneObject GeneratePlayerQuick(int skinColour, CharacterData.Type playerType, SceneObject parent, int clubID)
    {
        // The template must exist and have a first child with a SpriteModel; there is no fallback
        // for either.
        SceneObject figure = Resources.Instantiate(quickPlayer, parent)!;
        SpriteModel sprite = figure.Children[0].Get<SpriteModel>()!;
        int key = GetQuickMatchDictionaryKey(playerType, skinColour);
        if (!quickKitMaterials.TryGetValue(key, out Material? material))
        {
            Colour[] kit = kitHelper.GetColourUsingPlayerType(playerType, clubID);
            // Copied so that the template's own material keeps its colours for the next key. Three
            // masks take the kit and the fourth the skin, so one material colours the whole
            // figure.
            quickKitMaterials[key] = material = sprite.Material!.Copy()
                .Set("_MaskColor1", kit[KitData.PRIMARY])
                .Set("_MaskColor2", kit[KitData.SECONDARY])
                .Set("_MaskColor3", kit[KitData.SHORTS])
                .Set("_MaskColor4", PlayerModelStaticData.GetSkinColour(skinColour));
        }
        sprite.Material = material;
        // Mirroring belongs to the sprite, not to the shared material, so figures with the same
        // material can still face differently.
        sprite.IsMirrored = Chance.Value > 0.5f;
        return figure;
    }

    public SceneObject GenerateInternationalPlayerQuick(int skinColour, CharacterData.Type playerType, SceneObject parent) =>
        GeneratePlayerQuick(skinColour, playerType, parent, clubID: 0);

    /// <summary>
    /// The role fills the ten thousands: AWAY_PLAYER is 3, so with skin 2 the key is 30002. Keys
    /// stay distinct as long as skin ids lie between 0 and 9999.
    /// </summary>
    public int GetQuickMatchDictionaryKey(CharacterData.Type playerType, int skinDataID) => skinDataID + (int)playerType * 10000;

    public void ClearKitMaterials() => kitMaterials.Clear();

    /// <summary>Meshes and pictures leave the graphics memory once the collector has found them unused.</summary>
    public void UnloadResources() => GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);

    protected override void OnCreated()
    {
        if (instance.Exists())
        {
            Object.Destroy();
            // Leaves before the assignments below, so the first component remains the instance.
            return;
        }
        instance = this;
        kitTextCreator = KitTextCreator.Instance;
    }
}
