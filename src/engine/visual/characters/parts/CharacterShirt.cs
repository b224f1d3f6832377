/*
 * Colours a top from two sources: slot 0 takes the preset's body colour, and slot 1 takes shirt
 * colours from the generation data, under a property that depends on the kind of top.
 */
using static Assets.Character.PlayerModelStaticData;

namespace Assets.Character;

/// <summary>A shirt, a T-shirt or a jumper, with the arms that come out of it.</summary>
public sealed class CharacterShirt : CharacterBodyPartBase
{
    protected override Bone? RootBone => Bone.Hips;

    public override void SetAdditionalData() => SetColours();

    public override void SetColours()
    {
        materials[0].Set(BaseColour, characterPreset.GetBodyColour());
        if (bodyPart == CharacterBodyPart.Jumper)
            materials[1].Set(BaseColour, playerGenerationData.ShirtPrimaryColour);
        // A Shirt passes this test and the next, so it gets two colours; a Tshirt gets only the
        // primary one.
        if (bodyPart is CharacterBodyPart.Tshirt or CharacterBodyPart.Shirt)
            materials[1].Set(ManagerColour_2, playerGenerationData.ShirtPrimaryColour);
        if (bodyPart == CharacterBodyPart.Shirt)
            materials[1].Set(ManagerColour_1, playerGenerationData.ShirtSecondaryColour);
    }
}
