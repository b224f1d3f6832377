namespace Zavo;

/// <summary>A plot of the club's map, and the building on it.</summary>
public sealed class MapArea(MapController.FacilityArea area) : Component
{
    public SceneObject cameraPositon => Object.Find("CameraPosition")!;
    public SceneObject upgradePosition => Object.Find("UpgradePosition")!;
    public SceneObject prefabLoaction => Object.Find("PrefabLocation")!;
    public FacilityPrefabBase? FacilityPrefab { get; private set; }

    public MapController.FacilityArea GetMapArea() => area;

    public void AssignFacilityArea(FacilityPrefabBase building) => FacilityPrefab = building;
}
