/*
 * Prepares a head: ConfigurePresetData takes the face shapes and swaps in a copied material, and
 * the colour methods tint the slot named by materialIndex with the preset's head colour.
 */
namespace Assets.Character;

public sealed class CharacterHead : CharacterBodyPartBase
{
    public const int BlendShapeLength = 17;

    private const int FirstFaceShape = 6;

    /// <summary>The slot of the skin.</summary>
    public int materialIndex;

    protected override Bone? RootBone => null;

    public override void SetAdditionalData() => SetColours();

    public override void SetColours() => materials[materialIndex].Set(SkinColourReference, characterPreset.GetHeadColour());

    public override void ConfigurePresetData()
    {
        TakeFaceShape(FirstFaceShape, BlendShapeLength);
        Material own = characterPreset.GetMaterial()!.Copy();
        characterPreset.SetTexture(own);
        // The copy replaces the whole list, so the mesh has only slot 0 afterwards.
        mesh.Materials = [own];
    }
}
