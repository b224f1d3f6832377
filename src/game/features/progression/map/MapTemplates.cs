/*
 * Registers makers for the map and its buildings under resource names, so that models are put
 * together only when a maker is called. MakeMap builds the town in a fixed order: plots, roads,
 * traffic, cars, and then the VornMap that reads them. MakeBuilding adds the scaffolding's
 * components and the FacilityPrefabBase through which the map drives a building.
 */
using static Zavo.MapController;

namespace Zavo;

/// <summary>Gives the models of the club's map their behaviour.</summary>
public static class MapTemplates
{
    public const string Map = "VornMap";

    private const int SpawnNodes = 3, CarsOnALane = 3;

    private static readonly Colour[] carPaints = [Look.Ink, Look.Bad, Look.Information, Look.Premium, Look.Good];

    public static void Register()
    {
        Resources.Register(Map, MakeMap);
        Resources.Register("Shop/Shop", static () => MakeBuilding(FacilityArea.Shop, 1));
        // The range relies on the order of the enum: it takes Training, Stadium, Clans, Tactics
        // and Exchange. The shop has a single level and is registered on its own above.
        foreach (FacilityArea area in Enum.GetValues<FacilityArea>()
            .Where(static area => area is > FacilityArea.Overview and < FacilityArea.Shop))
        {
            foreach (int level in Enumerable.Range(1, ZavoConstants.MaxClubLevel))
                Resources.Register($"{area}/{area}_Level{level}", () => MakeBuilding(area, level));
        }
    }

    public static SceneObject MakeCar(Colour paint)
    {
        SceneObject car = Resources.Load<SceneObject>("ClubMap/Car")!;
        car.Get<Model>()!.Material!.Set(FacilityPrefabBase.ColourReference, paint);
        car.Add(new CarNavigationController { stopDistance = 0.5f, rotationSpeed = 420 });
        car.Add<WaypointNavigator>();
        return car;
    }

    internal static SceneObject LoadModel(FacilityArea area, int level) =>
        Resources.Load<Func<string, int, SceneObject>>("ClubMap/Facility")!($"{area}", level);

    private static SceneObject MakeMap()
    {
        SceneObject town = Resources.Load<SceneObject>("ClubMap/Town")!;
        // A plot's place among the children becomes its FacilityArea, so the model must list them
        // in the order of the enum, with the overview at 0.
        foreach ((int i, SceneObject plot) in town.Find("Facilities")!.Children.Index())
            plot.Add(new MapArea((FacilityArea)i));

        CarWaypoint[] nodes = LayRoads(town.AddChild(new SceneObject("Roads")));
        TrafficController traffic = town.Add(new TrafficController
        {
            spawnWaypoints = [.. nodes.Take(SpawnNodes)],
            vehicles = [.. carPaints.Select(static paint => (Func<SceneObject>)(() => MakeCar(paint)))],
        });
        foreach (CarWaypoint start in traffic.spawnWaypoints)
        {
            // Spreads the cars along the lane, each moved on a little by chance: with a draw of
            // 0.5 for each, the shares are about 0.08, 0.42 and 0.75.
            for (int i = 0; i < CarsOnALane; i++)
                traffic.PlaceVehicle(start, (i + Chance.Value / 2) / CarsOnALane);
        }

        // Comes last because the constructor of VornMap looks up the plots' MapArea components and
        // the TrafficController.
        town.Add(new VornMap(town));
        return town;
    }

    private static CarWaypoint[] LayRoads(SceneObject roads)
    {
        var lanes = Resources.Load<(Vector3 At, int Next, int[] Branches)[]>("ClubMap/Lanes")!;
        CarWaypoint[] nodes =
            [.. lanes.Select(lane =>
                roads.AddChild(new SceneObject("Waypoint") { LocalPosition = lane.At }).Add(new CarWaypoint { width = 0.2f }))];
        // Links are indices into the same array and may point forward, so every waypoint has to
        // exist before the first is linked. A negative next marks the end of a lane, which keeps
        // its branches but gets no successor.
        foreach ((CarWaypoint node, (_, int next, int[] branches)) in nodes.Zip(lanes))
        {
            node.branches.AddRange(branches.Select(branch => nodes[branch]));
            if (next < 0)
                continue;

            (node.nextWaypoint, nodes[next].previousWaypoint) = (nodes[next], node);
            node.Object.LookAt(nodes[next].Object.Position, Vector3.UnitY);
        }

        return nodes;
    }

    private static SceneObject MakeBuilding(FacilityArea area, int level)
    {
        SceneObject building = LoadModel(area, level), scaffolding = building.Find("Construction/Scaffolding")!;
        scaffolding.Add(new SurroundBoundingBox { objectToSurround = Resources.Load<SceneObject>("ClubMap/Scaffold") });
        scaffolding.Add<CombineMesh>();
        // Added under the base type, by which VornMap finds it again.
        building.Add<FacilityPrefabBase>(area == FacilityArea.Stadium ? new StadiumPrefab(level) : new FacilityPrefab());
        return building;
    }
}
