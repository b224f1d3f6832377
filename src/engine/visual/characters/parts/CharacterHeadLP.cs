/*
 * Tints slot 0 of a head rooted at the chest with the preset's body colour.
 */
namespace Assets.Character;

public sealed class CharacterHeadLP : CharacterBodyPartBase
{
    protected override Bone? RootBone => Bone.Chest;

    public override void SetAdditionalData() => SetColours();

    public override void SetColours() => materials[0].Set(SkinColourReference, characterPreset.GetBodyColour());
}
