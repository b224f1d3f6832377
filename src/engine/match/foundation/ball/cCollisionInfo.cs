namespace ME;

/// <summary>The ball's first contact with the goal frame or a line of the pitch.</summary>
public class cCollisionInfo
{
    /// <summary>Offset from the engine clock.</summary>
    public float t;
    public v3d pPosVal;
    public v3d pVel;

    /// <summary>
    /// First the goal line, the touchline or the goal (<see cref="KEY.bLow"/> and so on); then 1 for the positive end and 0 for
    /// the other.
    /// </summary>
    public int[] boundaryInfo = new int[2];
    public bool hitBoundary;
    public v3d p1;
    public v3d p2;
    public v3d pos;
    public v3d vel;
    public int postIndex = -1;

    public bool IsGoal => hitBoundary && boundaryInfo[0] == KEY.bGoal;

    public v3d pPos
    {
        get => pPosVal;
        set => pPosVal = value;
    }
}
