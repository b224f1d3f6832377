namespace Zavo;

/// <summary>A node of the roads on the club's map.</summary>
public sealed class CarWaypoint : Component
{
    public CarWaypoint? previousWaypoint { get; set; }
    public CarWaypoint? nextWaypoint { get; set; }
    public List<CarWaypoint> branches { get; } = [];
    public float width { get; init; } = 1;

    /// <summary>The share of cars that turn off here.</summary>
    public float branchRation { get; init; } = 0.5f;

    /// <summary>Anywhere across the lane.</summary>
    public Vector3 GetPosition() => Object.Position + Object.Right * width * (0.5f - Chance.Value);
}
