/*
 * Binds gloves from the chest and lets callers read or replace their material.
 */
namespace Assets.Character;

public sealed class CharacterGloves : CharacterBodyPartBase
{
    protected override Bone? RootBone => Bone.Chest;

    public Material GetGlovesMaterial() => mesh.Material!;

    public void SetGlovesMaterial(Material material) => mesh.Material = material;
}
