/*
 * Drives a building whose materials all dissolve and light up together, while the club's colour
 * goes to the renderer's main material alone. The base class calls InitReferences before it first
 * sets the threshold or the ground blend.
 */
namespace Zavo;

public sealed class FacilityPrefab : FacilityPrefabBase
{
    public int groundMaterialIndex { get; init; } = 1;

    public override void SetupPrefab(bool isDayTime)
    {
        SetEmission(isDayTime);
        meshRenderer.Material!.Set(ColourReference, ClubColour);
    }

    public override void SetEmission(bool isDayTime) => SetOnAll(EmissionFlagReference, isDayTime ? 0 : 1);

    public override void SetHideThreshold(float value) => SetOnAll(HideThresholdReference, value);

    /// <summary>
    /// The index must exist in the model's material list.
    /// </summary>
    protected override void InitReferences() => groundMaterial = meshRenderer.Materials[groundMaterialIndex];

    private void SetOnAll(string property, float value)
    {
        foreach (Material material in meshRenderer.Materials)
            material.Set(property, value);
    }
}
