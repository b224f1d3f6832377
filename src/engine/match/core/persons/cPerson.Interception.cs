namespace ME;

public partial class cPerson
{
    public float CalculateInterceptRunTime(cPlayer? kicker, v3d ballPos, float maxTime, float interval, bool controlling, InterceptPointResult? result = null, bool showDebugLine = false) => throw new NotImplementedException();
    public InterceptPointResult interceptPoint(cPlayer? kicker, v3d ballPos, float time, float tolerance, bool controlling, float interval, bool showDebugLine = false) => throw new NotImplementedException();
    public bool interceptPointNew(v3d ballPos, float t, float tolerance) => throw new NotImplementedException();
}
