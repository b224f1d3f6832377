/*
 * Gathers the outcome of a search for a point where players can meet the ball. It does no work
 * itself: Populate takes finished values and the fields hand them on.
 */
namespace ME;

public class cInterceptPointGenResult
{
    public cPlayer? player0;
    public cPlayer? player1;
    public int index0;
    public int index1;
    /// <summary>
    /// Null until Populate has run, as is ballPoints.
    /// </summary>
    public List<int> idxList = null!;
    public v3d[] ballPoints = null!;
    public v3d ballInterceptPoint;
    public v3d prevBallInterceptPoint;
    public cCollisionInfo? collInfo;
    public float minInterceptDist;
    public float oppositionDelay;
    public float closestOppositionInterceptTime = 999f;

    /// <summary>
    /// Overwrites each field, so a reused instance keeps nothing from an earlier search. The list
    /// and array are stored by reference: a later change by the caller shows here.
    /// </summary>
    public void Populate(
        cPlayer? player0, cPlayer? player1, int index0, int index1, List<int> idxList, v3d[] ballPoints,
        v3d ballInterceptPoint, v3d prevBallInterceptPoint, cCollisionInfo? collInfo, float minInterceptDist,
        float oppositionDelay, float closestOppositionInterceptTime)
    {
        this.player0 = player0;
        this.player1 = player1;
        this.index0 = index0;
        this.index1 = index1;
        this.idxList = idxList;
        this.ballPoints = ballPoints;
        this.ballInterceptPoint = ballInterceptPoint;
        this.prevBallInterceptPoint = prevBallInterceptPoint;
        this.collInfo = collInfo;
        this.minInterceptDist = minInterceptDist;
        this.oppositionDelay = oppositionDelay;
        this.closestOppositionInterceptTime = closestOppositionInterceptTime;
    }
}
