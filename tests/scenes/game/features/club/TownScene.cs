using Platform;
using Zavo;
using Screen = Zavo.UIConstants.Screen;

namespace Desktop;

/// <summary>The club's map: half built, with its traffic, at its largest, and by night.</summary>
public sealed class TownScene : ClubScene
{
    public TownScene()
    {
        Step("look at the sixth level with a quarter of the time left", static driver =>
        {
            double minutes = ZavoMetaData.MetaData.ClubLevelUpgradeTimes[6];
            long end = ServerTime.AddMinutes(minutes / 4).ToUnixTimeMilliseconds();
            Visit(driver, level: 5, account => (account.Stadium.UpgradeTargetLevel, account.Stadium.BuildTime) = (6, end));
            driver.Expect(
                Map.mapAreas.All(static area => Math.Abs(area.FacilityPrefab!.currentThresholdValue - 3.75f) < 0.1f),
                "three quarters of each building stand");
        });
        Step("look at all levels, with the town behind them", static driver => Press(driver, "ClubLevelInfoButton"));
        Step("watch the cars at the top level", static driver =>
        {
            Visit(driver, level: 10);
            SceneObject[] before = [.. Map.TrafficController.activeCars];
            // So many frames outrun the server's echo, and the game would think it gone.
            ZavoController.Instance.InternetHandler.Echo = static () => Task.FromResult(10);
            // Longer than any road takes.
            driver.Wait(40);
            List<SceneObject> cars = Map.TrafficController.activeCars;
            driver.Expect(cars.Count == before.Length && !before.Intersect(cars).Any(), "all have left, and as many have come");
        });
        Step("follow a car along a path of its own", static driver =>
        {
            (float X, float Z)[] corners = [(-9, -19), (19.5f, -19), (19.5f, 8), (19.5f, 14)];
            Waypoint[] path = [.. corners
                .Select(static at => Map.Object.AddChild(new SceneObject("Waypoint") { LocalPosition = new(at.X, 0.1f, at.Z) })
                    .Add(new Waypoint { sphereRadius = 1.5f }))];
            foreach ((Waypoint node, Waypoint next) in path.Zip(path.Skip(1)))
                node.connectedWaypoints.Add(next);
            foreach (Waypoint node in path)
                node.ShowMarker();
            VornMap_Car car = Map.Object.AddChild(Resources.Load<SceneObject>("ClubMap/Car")!).Add<VornMap_Car>();
            car.SetTrafficPath([.. path]);
            car.StartDriving();
            driver.Wait(16);
            driver.Expect(car.VehicleState == TrafficController.VehicleState.Ended
                && System.Numerics.Vector3.Distance(car.Object.Position, path[^1].Object.Position) < 0.01f, "it is at its end");
        });
        Step("let night fall", static driver =>
        {
            Map.SetLighting(isDay: false);
            driver.Step();
        });
        Step("leave", static driver =>
        {
            GoBack(driver);
            driver.Expect(Camera.Main == null && driver.Sees("Ground"), "the menus have their ground again");
        });
    }

    private static VornMap Map => MapController.Instance!.VornMap!;

    private static void Visit(Driver driver, int level, Action<Server.Account>? change = null)
    {
        ComeBack(driver, account =>
        {
            account.ClubLevel = account.Stadium.Level = level;
            (account.Stadium.UpgradeTargetLevel, account.Stadium.BuildTime) = (-1, -1);
            change?.Invoke(account);
        });
        UIController.Instance.ChangeScreen(Screen.ClubUpgrade);
        driver.Wait(0.5);
    }
}
