using static Zavo.TrafficController;

namespace Zavo;

/// <summary>A vehicle that drives a given list of points, with a short rest at each.</summary>
public sealed class VornMap_Car : Component
{
    private List<Waypoint> pathToFollow = [];
    private Routine? driving;

    public VehicleState VehicleState { get; private set; }
    public Waypoint? previousWaypoint { get; private set; }
    public Waypoint? nextWaypoint { get; private set; }
    public int trafficRouteIndex { get; private set; }
    public bool routedEnded { get; private set; }

    public static IEnumerable<Wait> RotateOnWaypoint() => MapController.Shares(0.4f).Select(static _ => Wait.NextFrame);

    public void SetTrafficPath(List<Waypoint> path) => pathToFollow = [.. path];

    public List<Waypoint> PathToFollow() => pathToFollow;

    public void StartDriving()
    {
        driving?.Stop();
        (routedEnded, trafficRouteIndex, VehicleState) = (false, 0, VehicleState.Moving);
        Object.Position = pathToFollow[0].Object.Position;
        driving = StartRoutine(Drive());
    }

    public void StopDriving()
    {
        driving?.Stop();
        VehicleState = VehicleState.Stopping;
    }

    private IEnumerable<Wait> Drive()
    {
        for (; trafficRouteIndex + 1 < pathToFollow.Count; trafficRouteIndex++)
        {
            (previousWaypoint, nextWaypoint) = (pathToFollow[trafficRouteIndex], pathToFollow[trafficRouteIndex + 1]);
            (Vector3 from, Vector3 to) = (previousWaypoint.Object.Position, nextWaypoint.Object.Position);
            Object.LookAt(to, Vector3.UnitY);
            foreach (float share in MapController.Shares(Chance.Range(3.5f, 4.5f)))
            {
                Object.Position = Vector3.Lerp(from, to, share);
                yield return Wait.NextFrame;
            }

            yield return Wait.Seconds(Chance.Range(0.1f, 0.6f));
        }

        (VehicleState, routedEnded) = (VehicleState.Ended, true);
    }
}
