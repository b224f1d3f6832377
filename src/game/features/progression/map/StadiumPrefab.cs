/*
 * Drives a stadium model whose materials are found by name, not by index. The dissolve threshold
 * reaches only the stands' material, so the pitch stays visible while they rise, and the pitch
 * serves as the ground that blends in.
 */
namespace Zavo;

/// <summary>The stadium on the club's map. Its pitch is there while the stands rise.</summary>
public sealed class StadiumPrefab(int levelReference) : FacilityPrefabBase
{
    private Material modelMaterial = null!;
    private Material? buildingMaterial;

    public override void SetupPrefab(bool isDayTime)
    {
        SetEmission(isDayTime);
        Object.Find("StadiumLight")!.SetActive(!isDayTime);
        modelMaterial.Set(ColourReference, ClubColour);
    }

    public override void SetEmission(bool isDayTime)
    {
        modelMaterial.Set(EmissionFlagReference, isDayTime ? 0 : 1);
        buildingMaterial?.Set(EmissionFlagReference, isDayTime ? 0 : 1);
    }

    public override void SetHideThreshold(float value) => modelMaterial.Set(HideThresholdReference, value);

    protected override void InitReferences()
    {
        // This material may be missing and is then skipped, while the pitch and the stands are
        // required. Level 3 looks for "Stadium Level 3 (Instance)", so levelReference must match
        // the loaded model.
        buildingMaterial = Named("Training_Buildings (Instance)");
        (groundMaterial, modelMaterial) =
            (Named("Vorn_Mat_Pitch (Instance)")!, Named($"Stadium Level {levelReference} (Instance)")!);
    }

    private Material? Named(string name) => Array.Find(meshRenderer.Materials, material => material.Name == name);
}
