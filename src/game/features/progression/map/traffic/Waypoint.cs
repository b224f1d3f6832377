namespace Zavo;

/// <summary>A point on the way of a vehicle that keeps to a fixed path.</summary>
public sealed class Waypoint : Component
{
    public List<Waypoint> connectedWaypoints { get; } = [];
    public bool endPoint { get; init; }
    public int waypointIndex { get; init; }

    public Waypoint GetNext() => Chance.Pick(connectedWaypoints);

    /// <summary>Turns back only where there is no other way.</summary>
    public Waypoint GetNext(Waypoint? previous) =>
        connectedWaypoints.FindAll(node => node != previous) is { Count: > 0 } onwards ? Chance.Pick(onwards) : GetNext();

    public bool IsEndPoint() => endPoint;
}
