namespace Zavo;

/// <summary>Keeps the number of cars on the club's map: for each that leaves, another comes.</summary>
public sealed class TrafficController : MenuPart
{
    public enum VehicleState { Moving, Stopping, Ended }

    private const float SecondsBetweenCars = 0.2f;

    public int CarsToSpawn { get; private set; } = 12;
    public List<CarWaypoint> spawnWaypoints { get; init; } = [];
    public List<Func<SceneObject>> vehicles { get; init; } = [];
    public List<SceneObject> activeCars { get; } = [];

    public void SpawnVehicle() => PlaceVehicle(Chance.Pick(spawnWaypoints), 0);

    /// <param name="share">Of the way to the next node that it has behind it.</param>
    public void PlaceVehicle(CarWaypoint start, float share)
    {
        CarWaypoint next = start.nextWaypoint!;
        SceneObject car = Object.Find("Vehicles")!.AddChild(Chance.Pick(vehicles)());
        (car.Position, car.Rotation) = (Vector3.Lerp(start.Object.Position, next.Object.Position, share), start.Object.Rotation);
        activeCars.Add(car);
        car.Get<WaypointNavigator>()!.SetStartingWaypoint(next);
        car.Get<CarNavigationController>()!.SetDestination(next.GetPosition());
        car.Get<CarNavigationController>()!.ToggleCarLights(Get<VornMap>()?.isDayTime ?? true);
    }

    public void SetUpCars(int quality)
    {
        CarsToSpawn = quality switch { 2 => 15, 1 => 10, 0 => 5, _ => CarsToSpawn };
        activeCars.ForEach(static car => car.Destroy());
        activeCars.Clear();
        StartRoutine(SpawnCars());
    }

    protected override void OnCreated() => Hear<CarReachedDestination>(ReplaceCar);

    private void ReplaceCar(CarReachedDestination arrived)
    {
        activeCars.Remove(arrived.vehicleObject);
        arrived.vehicleObject.Destroy();
        SpawnVehicle();
    }

    private IEnumerable<Wait> SpawnCars()
    {
        while (activeCars.Count < CarsToSpawn)
        {
            SpawnVehicle();
            yield return Wait.Seconds(SecondsBetweenCars);
        }
    }
}
