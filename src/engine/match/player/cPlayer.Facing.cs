namespace ME;

/// <summary>Where a player looks.</summary>
public partial class cPlayer
{
    public float rotationDuration = 0.3f;
    public float rotation;
    public float speedNow;

    /// <summary>Turns him through a state, towards what he should face every few tenths of a second.</summary>
    public void updateRotation(float interval)
    {
        if (rot.flag != 0)
            return;
        rot = new cRot(rot.angle(0), rot.angvel(0), 0, 0);
        // Each turn is one or two sections.
        rot.sections.EnsureCapacity(3 + 2 * (int)MathF.Max(interval / rotationDuration, 0));
        float remaining = interval;
        float time = 0;
        while (remaining > rotationDuration + 0.01f)
        {
            time += rotationDuration;
            remaining -= rotationDuration;
            cRot.append(rot, oldGetRotation(time), 0, FastestRotation, cSoccerEngine.runTypes.TIME, rotationDuration, 40);
        }
        cRot.append(rot, oldGetRotation(interval), 0, FastestRotation, cSoccerEngine.runTypes.TIME,
            MathF.Max(remaining, SoonestState), 40);
    }

    /// <summary>The heading to take at a time into the state.</summary>
    public float oldGetRotation(float time)
    {
        debugTag();
        if (debugRotFlags > 0)
            cDebugMatch.tagBreaky();
        rotation = getIndyType(time) is indyTypes.SLIDING or indyTypes.FALLING or indyTypes.INJURED
            ? rot.angle(time)
            : new Gaze(this, time).Heading() ?? getRotationFromVel(time);
        return cRot.clamp(rotation);
    }

    public float getRotationToFacePoint(v3d pointToFace, float time)
    {
        currRotationData.method = RotationMethod.POINT;
        currRotationData.point = pointToFace;
        return cRot.vectorToAngle(getPosition(time), pointToFace);
    }

    public float getRotationToFaceReferee(float time)
    {
        currRotationData.method = RotationMethod.REFEREE;
        return cRot.vectorToAngle(getPosition(time), match.referee.getPosition(time));
    }

    public float getRotationToFaceTarget(v3d target, float time, bool updateRotType)
    {
        if (updateRotType)
        {
            currRotationData.method = RotationMethod.TARGET;
            currRotationData.point = target;
        }
        if (isPOB() && match.engineStateVal == engineStates.THROW_IN)
            return Maths.Atan2(startPosition.vy, 0);
        v3d place = getPosition(time);
        return v3d.dist(place, target) <= 0.001f ? rot.angle(time) : cRot.vectorToAngle(place, target);
    }

    public float getRotationToFaceGoal(bool yourGoal)
    {
        currRotationData.method = RotationMethod.GOAL;
        currRotationData.yourGoal = yourGoal;
        return cRot.vectorToAngle(startPosition, yourGoal ? AttackedGoal : OwnGoal);
    }

    public float GetPlayerCurrentSpeed()
    {
        speedNow = SeController.FrameDeltaTime > 0
            ? Vector3.Distance(posThisFrame, posLastFrame) / SeController.FrameDeltaTime
            : 0;
        return speedNow;
    }
}
