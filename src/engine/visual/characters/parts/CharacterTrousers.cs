/*
 * Tints slot 0 of Jeans and TracksuitBottoms with the generation data's ShortsColour; for other
 * body parts SetColours does nothing.
 */
using static Assets.Character.PlayerModelStaticData;

namespace Assets.Character;

public sealed class CharacterTrousers : CharacterBodyPartBase
{
    protected override Bone? RootBone => Bone.Hips;

    public override void SetAdditionalData() => SetColours();

    public override void SetColours()
    {
        if (bodyPart is CharacterBodyPart.Jeans or CharacterBodyPart.TracksuitBottoms)
            materials[0].Set(ManagerColour_1, playerGenerationData.ShortsColour);
    }
}
