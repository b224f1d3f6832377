/*
 * Binds hair to the neck, tints each of its materials with the hair and root colours that belong
 * to one colour number and, at high quality, fits it to the preset's face.
 */
using static Assets.Character.PlayerModelStaticData;

namespace Assets.Character;

public class CharacterHair : CharacterBodyPartBase
{
    public const string HairColourReference = "_Hair_Colour", RootColourReference = "_Root_Colour";
    public const int BlendShapeLength = 11;

    protected override Bone? RootBone => Bone.Neck;

    public override void SetAdditionalData() => SetColours();

    public override void SetColours()
    {
        int colour = playerGenerationData.HairColour;
        foreach (Material material in materials)
        {
            ApplyHairSettings(GetHairSettings(colour), GetRootColour(colour), material);
            material.Set(HairColourReference, GetHairColour(colour));
        }
    }

    /// <summary>
    /// Sets shapes 0 to 10 from the preset's first 11 values, so that the hair follows the face.
    /// </summary>
    public override void ConfigurePresetData() => TakeFaceShape(0, BlendShapeLength);

    /// <summary>
    /// Writes to the material passed in and not to the part's own, so it works for a material from
    /// elsewhere too.
    /// </summary>
    public void ApplyHairSettings(HairSettings settings, Colour rootColour, Material material) => material
        .Set("_Root_Darkness", settings.RootDarkness).Set("_Root_Contrast", settings.RootContrast)
        .Set("_Root_Offset", settings.RootOffset).Set("_Root_AO", settings.RootAO).Set(RootColourReference, rootColour);
}
