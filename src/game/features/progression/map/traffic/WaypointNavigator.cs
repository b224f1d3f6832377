namespace Zavo;

/// <summary>Leads a car from node to node, until the road ends.</summary>
public sealed class WaypointNavigator : Component
{
    private CarNavigationController controller = null!;

    public CarWaypoint? currentWaypoint { get; private set; }
    public CarWaypoint? previousWaypoin { get; private set; }

    public void SetStartingWaypoint(CarWaypoint? node) => currentWaypoint = node;

    protected override void OnCreated() => controller = Get<CarNavigationController>()!;

    protected override void OnStart() => DriveOn();

    protected override void OnUpdate()
    {
        if (!controller.reachedDestination)
            return;

        if (currentWaypoint is { branches.Count: > 0 } fork && (Chance.Value <= fork.branchRation || fork.nextWaypoint == null))
            currentWaypoint = Chance.Pick(fork.branches);
        (previousWaypoin, currentWaypoint) = (currentWaypoint, currentWaypoint?.nextWaypoint);
        DriveOn();
    }

    private void DriveOn()
    {
        if (currentWaypoint == null)
            ZavoController.Instance.Events.Emit(new CarReachedDestination(Object));
        else
            controller.SetDestination(currentWaypoint.GetPosition());
    }
}
