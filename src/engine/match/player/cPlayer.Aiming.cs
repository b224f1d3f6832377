/*
 * Works out which foot a player kicks with, how far he must turn first and where he stands when
 * the turn is done. The turning methods ask cRot for the time to bring his facing into an arc
 * around the kick's heading, stretch it until he can reach the ball, and look up his position at
 * that later moment. FootFor picks the foot from the side on which the kick leaves him, and Turned
 * packs the answer for most of them. Intervals and intercept times count from the same moment, so
 * subtracting the interval leaves the time still to wait.
 */
using static ME.PitchData.Dimensions.Pitch;

namespace ME;

/// <summary>The foot a player kicks with, and the turn he needs before the kick.</summary>
public partial class cPlayer
{
    internal const float TurnRate = 3;
    internal const float TurnAcceleration = 30;
    private const float ShortestTurn = 0.9f;
    private const float NoTurnNeeded = 0.2f;

    /// <summary>
    /// Only his present facing and the line from ball to target count; the action type and the
    /// interval have no influence.
    /// </summary>
    public Foot chooseFoot(cAction.Type actionType, v3d ballPos, v3d kickTarget, float interval) =>
        FootFor(kickTarget - ballPos, rot.angle(0));

    public Foot longBallChooseFoot(v3d ballPos, v3d kickTarget, float interval) =>
        preferredFoot == Foot.BOTH ? chooseFoot(cAction.Type.LONG_BALL, ballPos, kickTarget, interval) : preferredFoot;

    /// <summary>The turn before a pass, or none when the ball can be played as it comes.</summary>
    public cFootTurnRes? chooseFootAndTurnPass(cAction.Type actionType, v3d startPos, v3d passDest,
        float[] kickArc, float interval, bool getShort)
    {
        // A ball at head height is played without a turn, even when getShort asks for one.
        if (meConst.GetControlHeight(startPos.vz) == (int)ControlHeight.HEAD)
            return null;

        float heading = cRot.vectorToAngle(startPos, passDest);
        // The foot is not known yet, so the arc is not mirrored for the left one as it is in
        // turnToFaceTarget. The facing that comes out decides the foot below.
        float time = cRot.turnTimeArc(rot.angle(interval), heading - kickArc[0], heading + kickArc[1],
            rot.angvel(interval), out float facing, TurnRate, TurnAcceleration);
        // A turn shorter than 0.2 is dropped unless getShort is set; then it is kept and still
        // lasts at least ShortestTurn.
        if (time < NoTurnNeeded && !getShort)
            return null;

        // With an intercept at 1.5 and an interval of 0.4 he waits 1.1, even if the turn itself
        // takes only 0.3. A ball he could reach sooner still costs 0.9.
        float toBall = MathF.Max(getInterceptPointTime(getPosition(interval), 0, false) - interval, ShortestTurn);
        return Turned(FootFor(passDest - startPos, facing), facing, MathF.Max(time, toBall), interval);
    }

    /// <summary>The turn before a user's kick, or none when there is no need to turn.</summary>
    public cFootTurnRes? chooseFootAndTurnKick(cAction.Type actionType, v3d startPos, v3d passDest,
        float[] kickArc, float interval, bool getShort)
    {
        float heading = cRot.vectorToAngle(startPos, passDest);
        v3d late = getPosition(interval - 0.2f);
        v3d early = getPosition(interval - 0.4f);
        // Unlike the pass, this does not start from his rotation but from the line between his
        // place 0.4 earlier and the ball. There is no exception for head height either.
        float time = cRot.turnTimeArc(cRot.vectorToAngle(early, startPos), heading - kickArc[0], heading + kickArc[1],
            cRot.vectorToAngle(early, late) / 0.2f, out float facing, TurnRate, TurnAcceleration);
        if (time < NoTurnNeeded && !getShort)
            return null;

        float toBall = MathF.Max(getInterceptPointTime(getPosition(interval), 0, false) - interval, ShortestTurn);
        return Turned(FootFor(passDest - startPos, facing), facing, MathF.Max(time, toBall), interval);
    }

    public cFootTurnRes chooseFootAndTurn(cAction.Type actionType, v3d startPos, v3d passDest, float[] kickArc, float interval)
    {
        // The foot must be in the result before the next call, which reads it to mirror the arc
        // and fills in the player's position on the same object.
        var result = new cFootTurnRes { foot = chooseFoot(actionType, startPos, passDest, interval) };
        result.turn = turnToFaceTarget(startPos, passDest, kickArc, interval, result);
        return result;
    }

    /// <summary>The turn for the foot already chosen.</summary>
    public cTurnRes turnToFaceTarget(v3d start, v3d end, float[] kickArc, float interval, cFootTurnRes footTurnRes)
    {
        float heading = cRot.vectorToAngle(start, end);
        bool left = footTurnRes.foot == Foot.LEFT;
        // The arc is mirrored for the left foot. With a heading of 1 and an arc of 0.5 and 0.3,
        // the right foot accepts 0.5 to 1.3 and the left 0.7 to 1.5.
        float time = cRot.turnTimeArc(rot.angle(interval), heading - kickArc[left ? 1 : 0],
            heading + kickArc[left ? 0 : 1], rot.angvel(interval),
            out float facing, TurnRate, TurnAcceleration);
        footTurnRes.offsetFromBall = v3d.zero;
        // ShortestTurn does not apply here: a wait under 0.01 becomes none at all, and he kicks
        // from where he stands at the interval.
        time = MathF.Max(time, getInterceptPointTime(getPosition(interval), 0, false) - interval);
        if (time < 0.01f)
            time = 0;
        footTurnRes.playerPos = getPosition(interval + time);
        return new cTurnRes(soccerEngine.isOnPitch(footTurnRes.playerPos, 0.2f), facing, time);
    }

    /// <summary>The same turn before a long kick, which always takes its time.</summary>
    public cTurnRes getKickTargetOffset(v3d start, v3d end, float[] kickArc, float interval, Foot foot)
    {
        bool left = foot == Foot.LEFT;
        float heading = cRot.vectorToAngle(start, end);
        float time = cRot.turnTimeArc(rot.angle(interval), heading - kickArc[left ? 1 : 0], heading + kickArc[left ? 0 : 1],
            rot.angvel(interval), out float facing, TurnRate, TurnAcceleration);
        float toBall = getInterceptPointTime(getPosition(interval), 0, true) - interval;
        // Turned always fills in the turn, so the result is not null. The time is the longest of
        // the turn, the way to the ball and 0.9.
        return Turned(foot, facing, MathF.Max(MathF.Max(time, toBall), ShortestTurn), interval).turn!;
    }

    /// <summary>The touch that lays the ball beside him for a long kick.</summary>
    public cActionPositionBall getLongKickOffsetInfo(Foot foot, v3d targetPos, float interval, cPlayer? targetPlayer)
    {
        v3d from = getPosition(interval);
        float aside = v3d.degToRad(cMatchSetup.KICK_OFFSET_ANGLE.value);
        // The setting is in degrees and the heading in radians. The left foot takes the angle off
        // the heading, the right foot adds it.
        v3d way = cRot.angleToVector(cRot.vectorToAngle(from, targetPos) + (foot == Foot.LEFT ? -aside : aside));
        v3d touch = match.clampToPitch(from + way * cMatchSetup.KICK_OFFSET_DISTANCE.value, 0.5f);
        // The velocity below is the distance divided by this time, so the lower bound also limits
        // how hard the touch can be.
        float time = MathF.Max(getInterceptPointTime(touch, interval, true), SoonestState);
        return new cActionPositionBall
        {
            velocity = (touch - from) / time, position = touch, targetPos = targetPos,
            targetPlayer = targetPlayer, time = time, foot = foot,
        };
    }

    /// <summary>From the ball to the centre of the goal he attacks.</summary>
    public v3d getVecToGoal(float interval) => AttackedGoal - match.ball.getPosition(interval);

    public v3d GetOppositionGoalPos() => soccerEngine.places.goal[team.otherTeam.dirIndex];

    /// <summary>A good passer judges the offside line more exactly.</summary>
    public float getOffsideError() => MathF.Max(0, team.offsideError - 3.5f * attributes.passing.value);

    /// <summary>
    /// The sign of goalDirection picks the end, so the attacked goal and his own are always mirror
    /// images on the x axis.
    /// </summary>
    internal v3d AttackedGoal => new(HalfLength * team.goalDirection, 0, 0);

    internal v3d OwnGoal => new(-HalfLength * team.goalDirection, 0, 0);

    private static Foot FootFor(v3d kick, float facing)
    {
        v3d ahead = cRot.angleToVector(facing);
        // The kick is measured against the direction at right angles to his facing. Facing (1, 0)
        // that is (0, -1), so a kick along (1, 1) gives -1 and takes the left foot; one straight
        // ahead gives 0 and takes the right.
        return v3d.dot(kick, new v3d(ahead.vy, -ahead.vx, 0)) < 0 ? Foot.LEFT : Foot.RIGHT;
    }

    private cFootTurnRes Turned(Foot foot, float facing, float time, float interval)
    {
        // His place is read at the end of the turn, not at its start, because he keeps moving
        // while he turns. The pitch check uses that same place.
        v3d place = getPosition(interval + time);
        return new cFootTurnRes
        {
            foot = foot,
            playerPos = place,
            turn = new cTurnRes(soccerEngine.isOnPitch(place, 0.2f), facing, time),
        };
    }
}
