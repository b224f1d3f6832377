/*
 * Binds hair to the neck and sets hair and root colour on the first material alone, without the
 * root settings and face shapes of CharacterHair.
 */
namespace Assets.Character;

public sealed class CharacterHairLP : CharacterBodyPartBase
{
    protected override Bone? RootBone => Bone.Neck;

    public override void SetAdditionalData() => SetColours();

    public override void SetColours() => materials[0]
        .Set(CharacterHair.HairColourReference, PlayerModelStaticData.GetHairColour(playerGenerationData.HairColour))
        .Set(CharacterHair.RootColourReference, PlayerModelStaticData.GetRootColour(playerGenerationData.HairColour));
}
