namespace ME;

public partial class cTeam
{
    public cInterception checkInterception(v3d[] ballPoints, List<int> idxList, float timeStep, int first, float tolerance, float flatTolerance, List<int>? ignore, float speed = 0, float interval = 0, float extraTime = 0, bool tackleOnly = false) => throw new NotImplementedException();
    public cInterception shotCheckInterception(v3d[] ballPoints, List<int> idxList, float timeStep, int first, float tolerance, float flatTolerance, List<int>? ignore) => throw new NotImplementedException();
    public cClosestPlayer firstToPoint(v3d point, List<int>? ignore, float interval) => throw new NotImplementedException();
    public cPlayer? block(cPlayer attacker, float time) => throw new NotImplementedException();
    public cClosestPlayer? checkBlock(v3d point, float interval) => throw new NotImplementedException();
    public float getUrgency() => throw new NotImplementedException();
    public int[] getClosestPlayers(v3d point, List<int>? ignore, Dictionary<int, v2d>? positions, v2d[]? teamPositions, float xLimit) => throw new NotImplementedException();
    public int getClosestPlayerLive(v3d point) => throw new NotImplementedException();
    public int getClosePlayer(v3d point, float t, List<int>? ignore) => throw new NotImplementedException();
    public cNearest getClosePlayer2(v3d point, float t, List<int>? ignore) => throw new NotImplementedException();
    public cInterceptors getInterceptors(v3d start, v3d end, List<cPlayer> candidates, float minRatio, float interval) => throw new NotImplementedException();
    public static v3d FirstOrderIntercept(v3d shooterPos, v3d shooterVel, float shotSpeed, v3d targetPos, v3d targetVel, v3d pointToBlock, float distance) => throw new NotImplementedException();
    public static float FirstOrderInterceptTime(float shotSpeed, v3d relativePos, v3d relativeVel) => throw new NotImplementedException();
}
