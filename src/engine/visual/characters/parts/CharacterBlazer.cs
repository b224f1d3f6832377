/*
 * Colours a blazer bound from the hips: both shirt colours and the main trim colour go into the
 * second material, so the mesh needs at least two.
 */
using static Assets.Character.PlayerModelStaticData;

namespace Assets.Character;

public sealed class CharacterBlazer : CharacterBodyPartBase
{
    protected override Bone? RootBone => Bone.Hips;

    public override void SetAdditionalData() => SetColours();

    public override void SetColours() => materials[1]
        .Set(ManagerColour_1, playerGenerationData.ShirtPrimaryColour)
        .Set(ManagerColour_2, playerGenerationData.ShirtSecondaryColour)
        .Set(ManagerColour_3, playerGenerationData.TrimPrimaryColour);
}
