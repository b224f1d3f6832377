namespace ME;

/// <summary>The named places of the pitch. Pairs are indexed by end: 0 is the goal at x = -45, 1 the goal at x = 45.</summary>
public class cPlaces
{
    private static readonly v3d FixedTunnel = new(0, -50.3f, 0);

    public v3d[] topCorner = new v3d[2];
    public v3d[] bottomCorner = new v3d[2];
    public v3d corner;
    public v3d[] goal = new v3d[2];
    public v3d[] penaltySpot = new v3d[2];
    public v3d[] penaltyTargetDefault = new v3d[2];
    public cRect[] penaltyArea = [new cRect(), new cRect()];
    public cRect[] sixYardBox = [new cRect(), new cRect()];
    public v3d[] frontPost = new v3d[2];
    public v3d[] backPost = new v3d[2];
    public v3d _tunnel;
    public v3d tunnelEnd;
    public v3d[] subEntrance = [];
    public v3d[] bench = new v3d[2];
    public v3d[] frontPenaltyArea = new v3d[2];
    public v3d[] backPenaltyArea = new v3d[2];

    /// <summary>Every stadium has its tunnel in the same place, whatever was set.</summary>
    public v3d tunnel
    {
        get => FixedTunnel;
        set => _tunnel = value;
    }

    /// <summary>
    /// A target on the goal line for a ball that ends at the given place: between the posts when it comes from the front of goal.
    /// </summary>
    public v3d GetClosestGoalLinePoint(int dirIndex, v3d stateEndPosition)
    {
        v3d end = stateEndPosition.vx == v3d.NULL ? v3d.zero : stateEndPosition;
        if (MathF.Abs(end.vx) > 15)
            return v3d.Lerp(frontPost[dirIndex], backPost[dirIndex], Math.Clamp((end.vy + 7.3f) / 14.6f, 0.2f, 0.8f));
        return v3d.Lerp(frontPenaltyArea[dirIndex], backPenaltyArea[dirIndex], Math.Clamp((end.vy + 23.15f) / 46.3f, 0, 1));
    }
}
