namespace ME;

public partial class cPerson
{
    public v3d GetPositionAbs(float time) => newRun.positionAbs(time);
    public Vector3 getVectorPositionAbs(float time) => newRun.positionAbs(time).ToScreen(true);
    public float getRunStateInterval() => newRun.stop - Match.SimTime;
    public bool hasRun() => moved;

    /// <summary>A person that holds the ball stands in for it.</summary>
    public virtual v3d getBallPos(float time) => getPosition(time);
    public virtual v3d getBallVel(float time) => getVelocity(time);

    public float getRotationToFaceBall(float time, bool updateRotType = true) => throw new NotImplementedException();
    public float getRotationFromVel(float time) => throw new NotImplementedException();
    public float getRotationToFacePlayer(cPerson player, float time) => throw new NotImplementedException();
}
