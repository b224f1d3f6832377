/*
 * Gives footwear a fixed colour: white in slot 0 for Trainers, black in slot 1 for Shoes.
 * SetColours leaves other kinds as they are.
 */
using static Assets.Character.PlayerModelStaticData;

namespace Assets.Character;

public sealed class CharacterShoes : CharacterBodyPartBase
{
    protected override Bone? RootBone => Bone.Hips;

    public override void SetAdditionalData() => SetColours();

    public override void SetColours()
    {
        if (bodyPart == CharacterBodyPart.Trainers)
            materials[0].Set(ManagerColour_2, Colour.White);
        if (bodyPart == CharacterBodyPart.Shoes)
            materials[1].Set(ManagerColour_2, Colour.Black);
    }
}
