namespace Zavo;

/// <summary>A point on the way of a vehicle that keeps to a fixed path.</summary>
public sealed class Waypoint : Component
{
    private const int MarkerCorners = 24;
    private const float MarkerWidth = 0.12f;

    public List<Waypoint> connectedWaypoints { get; } = [];
    public bool endPoint { get; init; }
    public int waypointIndex { get; init; }

    /// <summary>Of the marker that those see who lay out the paths.</summary>
    public float sphereRadius { get; init; } = 2;

    public Waypoint GetNext() => Chance.Pick(connectedWaypoints);

    /// <summary>Turns back only where there is no other way.</summary>
    public Waypoint GetNext(Waypoint? previous) =>
        connectedWaypoints.FindAll(node => node != previous) is { Count: > 0 } onwards ? Chance.Pick(onwards) : GetNext();

    public bool IsEndPoint() => endPoint;

    /// <summary>A ball of red wire, and lines to the nodes that it leads to.</summary>
    public void ShowMarker()
    {
        foreach ((Vector3 across, Vector3 up) in (ReadOnlySpan<(Vector3, Vector3)>)
            [(Vector3.UnitX, Vector3.UnitY), (Vector3.UnitZ, Vector3.UnitY), (Vector3.UnitX, Vector3.UnitZ)])
            AddLine(isClosed: true, Enumerable.Range(0, MarkerCorners).Select(corner =>
            {
                (float sin, float cos) = MathF.SinCos(MathF.Tau * corner / MarkerCorners);
                return Object.Position + sphereRadius * (cos * across + sin * up);
            }));
        foreach (Waypoint node in connectedWaypoints)
            AddLine(isClosed: false, [Object.Position, node.Object.Position]);
    }

    private void AddLine(bool isClosed, IEnumerable<Vector3> points)
    {
        var line = new LineModel
        {
            IsClosed = isClosed, StartWidth = MarkerWidth, EndWidth = MarkerWidth, StartColour = Look.Bad, EndColour = Look.Bad,
        };
        line.Points.AddRange(points);
        Object.AddChild(new SceneObject("Marker")).Add(line);
    }
}
