/*
 * Colours the skin and dresses the kit of a body. SetAdditionalData works on the material copies
 * made by InitReferences, while the kit and glove methods read or replace what the mesh holds at
 * the moment.
 */
using static Assets.Character.PlayerModelStaticData;

namespace Assets.Character;

/// <summary>The body that wears the kit.</summary>
public sealed class CharacterBody : CharacterBodyPartBase
{
    protected override Bone? RootBone => Bone.Hips;

    public override void SetAdditionalData()
    {
        materials[BODY_SKIN_INDEX].Set(SkinColourReference, characterPreset.GetBodyColour());
        Material kit = materials[BODY_KIT_INDEX];
        playerGenerationData.KitMaterialDelegate?.Invoke(kit);
        // The delegate has dressed the kit by now in either case; only the number and name are
        // skipped.
        if (!playerGenerationData.ApplyText)
            return;
        kit.Set(UseKitTextFlagId, 1);
        KitTextCreator.Instance?.RequestNumber(playerGenerationData.KitNumber, kit);
        KitTextCreator.Instance?.RequestName(playerGenerationData.KitName, kit);
    }

    public Material GetKitMaterial() => mesh.Materials[BODY_KIT_INDEX];

    /// <summary>
    /// Builds a new array with the kit first and the skin second. The materials field still refers
    /// to the array from InitReferences.
    /// </summary>
    public void SetKitMaterial(Material material) => mesh.Materials = [material, mesh.Materials[BODY_SKIN_INDEX]];

    public void ApplyKitColours(Material material) => material
        .Set(ShirtColPrimary, playerGenerationData.ShirtPrimaryColour)
        .Set(ShirtColSecondary, playerGenerationData.ShirtSecondaryColour)
        .Set(ShortsColPrimary, playerGenerationData.ShortsColour)
        .Set(SocksColPrimary, playerGenerationData.SocksColour)
        .Set(TrimColPrimary, playerGenerationData.TrimPrimaryColour)
        .Set(TrimColSecondary, playerGenerationData.TrimSecondaryColour)
        .Set(KitTexId, null);

    public Material GetGlovesMaterial() => mesh.Materials[0];

    /// <summary>
    /// Replaces the whole array, so a mesh with several materials is left with one.
    /// </summary>
    public void SetGlovesMaterial(Material material) => mesh.Materials = [material];
}
