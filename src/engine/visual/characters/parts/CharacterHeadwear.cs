/*
 * Roots headwear at the neck and leaves the rest to the base class.
 */
namespace Assets.Character;

public sealed class CharacterHeadwear : CharacterBodyPartBase
{
    protected override Bone? RootBone => Bone.Neck;
}
