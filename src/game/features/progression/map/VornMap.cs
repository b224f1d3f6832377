/*
 * Runs the shown town: it loads a building for each plot, switches day and night, and fits the
 * camera to the window. Load starts a routine that replaces the buildings of mapAreas one by one
 * through LoadBuilding, while the shop is loaded once in OnCreated. The fields wanted and loading
 * tell OnEnabled whether the buildings still match the account. SetLighting stores isDayTime,
 * which buildings that arrive later read for their own setup.
 */
using static Zavo.MapController;

namespace Zavo;

/// <summary>The club's little town: its light, and which level of building stands on each plot.</summary>
public sealed class VornMap : MenuPart
{
    private const int Areas = 5, BuildingMaterial = 3;
    private const float FogDistance = 150, NoFogDistance = 10_000;

    // Half of what the camera sees at least, and how far the town stands left of the middle, clear of the page's panels.
    private const float HalfHeight = 30, HalfWidth = 53.3f, Aside = 16.2f;

    /// <summary>And how far below it, in half windows.</summary>
    private const float Below = 0.06f;

    private readonly SceneObject facilitiesParent, daytimeLighting, nighttimeLighting;
    private readonly SceneObject[] facilityCameraPositions;
    private readonly SpriteModel sky = new() { Material = null };
    private readonly MapArea shopArea;
    private readonly Material VornMapBuildingMaterial;
    /// <summary>
    /// What was last asked for, not what already stands; null before the first Load.
    /// </summary>
    private (int Level, bool HasScaffolding)? wanted;
    /// <summary>
    /// Cleared only when a run reaches its last plot, so a run that was cut short leaves it set.
    /// </summary>
    private Routine? loading;

    public VornMap(SceneObject town)
    {
        (facilitiesParent, MapCamera) = (town.Find("Facilities")!, town.Find<Camera>("Map_Camera")!);
        (daytimeLighting, nighttimeLighting) = (town.Find("DaytimeLighting")!, town.Find("NighttimeLighting")!);
        facilityCameraPositions = [.. facilitiesParent.Children.Select(static area => area.Find("CameraPosition")!)];
        // Skips the overview, which has no building, and takes Training to Exchange. The shop is
        // kept apart because it does not rise with the club's level.
        mapAreas = [.. facilitiesParent.Children.Skip(1).Take(Areas).Select(static area => area.Get<MapArea>()!)];
        shopArea = facilitiesParent.Find<MapArea>("ShopArea")!;
        VornMapBuildingMaterial = town.Find<Model>("Land")!.Materials[BuildingMaterial];
        TrafficController = town.Get<TrafficController>()!;
        MapCamera.Object.AddChild(new SceneObject("Sky")).Add(sky);
    }

    public Camera MapCamera { get; }
    public TrafficController TrafficController { get; }
    public MapArea[] mapAreas { get; }
    public Material daySkyBox { get; init; } = Resources.Load<Material>("ClubMap/DaySky")!;
    public Material nightSkyBox { get; init; } = Resources.Load<Material>("ClubMap/NightSky")!;
    public bool isDayTime { get; private set; } = true;

    public SceneObject GetViewPosition(FacilityArea area) => facilityCameraPositions[(int)area];

    /// <summary>
    /// Takes the level being built, not the present one. Scaffolding still appears only on plots
    /// loaded while the work is in progress.
    /// </summary>
    public void InitialiseStadiumUpgrade(int level) => Load(level, hasScaffolding: true);

    public void ShowLevel(int level) => Load(level, hasScaffolding: false);

    public void SetLighting(bool isDay)
    {
        isDayTime = isDay;
        daytimeLighting.SetActive(isDay);
        nighttimeLighting.SetActive(!isDay);
        SetFog(!isDay);
        VornMapBuildingMaterial.Set(CarNavigationController.EmissionKeyword, isDay ? 0 : 1);
        sky.Material = isDay ? daySkyBox : nightSkyBox;
        foreach (SceneObject car in TrafficController.activeCars)
            car.Get<CarNavigationController>()!.ToggleCarLights(isDay);
        // Plots still waiting for a building are passed over; LoadBuilding sets theirs up on
        // arrival.
        foreach (MapArea area in mapAreas.Append(shopArea))
            area.FacilityPrefab?.SetupPrefab(isDay);
    }

    protected override void OnCreated()
    {
        SceneObject overview = GetViewPosition(FacilityArea.Overview);
        (MapCamera.Object.Position, MapCamera.Object.Rotation) = (overview.Position, overview.Rotation);
        LoadBuilding(shopArea, level: 1, hasScaffolding: false);
        Hear<UpdateQualitySettings>(OnQualityChange);
        Hear<StadiumUpgradeComplete>(OnUpgradeComplete);
    }

    /// <summary>While it was hidden, work may have begun or ended, and the club may have changed its colours.</summary>
    protected override void OnEnabled()
    {
        SetLighting(isDayTime);
        // During work the map shows the level to come. A club at 3 that is building gives 4, and
        // once it has risen to 4 it still gives 4, so the end of the work alone causes no reload.
        int level = Account.ClubLevel + (Account.Stadium.BuildStarted() ? 1 : 0);
        // A run cut off by hiding the map left loading set, and is started afresh here.
        if (wanted?.Level != level || loading != null)
        {
            Load(level, FacilitiesUpgardeInProgress());
            return;
        }

        foreach (MapArea area in mapAreas)
        {
            // The work ended while the map was hidden, so these buildings are still partly
            // dissolved and are now revealed to the end.
            if (area.FacilityPrefab is { upgradeCompleted: false } building && !Account.Stadium.BuildStarted())
                building.OnUpgradeFinished(finishedEarly: true);
        }
    }

    protected override void OnUpdate()
    {
        float ratio = (float)InterfaceHost.Width / InterfaceHost.Height;
        // Keeps both the least height and the least width in view: 16:9 gives 30, while 4:3 needs
        // 53.3 / 1.333, about 40.
        MapCamera.FlatSize = MathF.Max(HalfHeight, HalfWidth / ratio);
        // The shift is in half windows, so the sideways distance is divided by half the visible
        // width: at 16:9 that is -16.2 / 53.3, about -0.3.
        MapCamera.Correction = Matrix4x4.CreateTranslation(-Aside / (MapCamera.FlatSize * ratio), -Below, 0);
        // It fills the window, from behind everything.
        sky.Size = 2 * MapCamera.FlatSize * new Vector2(ratio, 1);
        // Cancels the correction above, so that the sky stays centred while the town moves aside.
        // The factor 0.98 keeps it just within the camera's far limit.
        sky.Object.LocalPosition = new Vector3(Aside, Below * MapCamera.FlatSize, 0.98f * MapCamera.Far);
    }

    private void Load(int level, bool hasScaffolding)
    {
        wanted = (level, hasScaffolding);
        // Without this, an older run would go on replacing buildings with those of its own level.
        loading?.Stop();
        loading = StartRoutine(LoadFacilityAreas(level, hasScaffolding));
    }

    /// <summary>One a frame. Each old building stays until its successor is there.</summary>
    private IEnumerable<Wait> LoadFacilityAreas(int level, bool enableConstruction)
    {
        foreach (MapArea area in mapAreas)
        {
            // Asked again for each plot, since the work may end while the buildings are being
            // loaded.
            LoadBuilding(area, level, enableConstruction && FacilitiesUpgardeInProgress());
            yield return Wait.NextFrame;
        }

        loading = null;
    }

    private void LoadBuilding(MapArea area, int level, bool hasScaffolding)
    {
        area.FacilityPrefab?.Object.Destroy();
        // The lighting is read when the building arrives, so a change in between is respected. The
        // building is assigned first, so that later calls to SetLighting reach it.
        ResourceController.LoadFacilityBuilding(area.GetMapArea(), area.prefabLoaction, level, made =>
        {
            FacilityPrefabBase building = made.Get<FacilityPrefabBase>()!;
            area.AssignFacilityArea(building);
            building.SetupPrefab(isDayTime);
            building.ToggleConstruction(hasScaffolding);
        });
    }

    private void OnUpgradeComplete(StadiumUpgradeComplete completed)
    {
        foreach (MapArea area in mapAreas)
            area.FacilityPrefab?.OnUpgradeFinished(completed.FinishedEarly);
    }

    private void OnQualityChange(UpdateQualitySettings changed)
    {
        // The lowest quality clears the fog at any hour, and other qualities bring it back only at
        // night. By day SetLighting has already cleared it.
        bool isLowest = (int)changed.QualitySetting == 0;
        if (isLowest || !isDayTime)
            SetFog(!isLowest);
    }

    /// <summary>
    /// Both lights get the same distance, so it holds whichever of them is active.
    /// </summary>
    private void SetFog(bool isOn) =>
        daytimeLighting.Get<Daylight>()!.HazeDistance = nighttimeLighting.Get<Daylight>()!.HazeDistance = isOn
            ? FogDistance
            : NoFogDistance;
}
