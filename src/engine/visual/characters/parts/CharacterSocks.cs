/*
 * Colours socks plainly when forceKitColours is set, and otherwise hands their material to the
 * kit's delegate.
 */
namespace Assets.Character;

public sealed class CharacterSocks : CharacterBodyPartBase
{
    protected override Bone? RootBone => Bone.Hips;

    public override void SetAdditionalData()
    {
        if (playerGenerationData.forceKitColours)
            SetColours();
        else
            GenerateSocksTexture();
    }

    public override void SetColours() => materials[0].Set(PlayerModelStaticData.BaseColour, playerGenerationData.SocksColour);

    /// <summary>
    /// Without a delegate nothing happens and the material stays as it was.
    /// </summary>
    public void GenerateSocksTexture() => playerGenerationData.KitMaterialDelegate?.Invoke(materials[0]);
}
