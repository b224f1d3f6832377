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

    public float getRotationToFaceBall(float time, bool updateRotType = true)
    {
        if (updateRotType)
            currRotationData.method = RotationMethod.BALL;
        v3d toBall = match.ball.getPosition(time) - getPosition(time);
        return v3d.length(toBall) > 0.001f ? cRot.GetAngleFromDirection(toBall) : rot.angle(time);
    }

    public float getRotationFromVel(float time)
    {
        const float Standing = 1e-5f;
        currRotationData.method = RotationMethod.VELOCITY;
        v3d velocity = getVelocity(time);
        if (MathF.Abs(velocity.vx) < Standing && MathF.Abs(velocity.vy) < Standing)
            return rot.angle(time);
        return cRot.GetAngleFromDirection(velocity);
    }

    public float getRotationToFacePlayer(cPerson player, float time)
    {
        currRotationData.facingPlayer = player;
        currRotationData.method = RotationMethod.PLAYER;
        return cRot.GetAngleFromDirection(player.getPosition(time) - getPosition(time));
    }
}
