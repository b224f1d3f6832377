namespace ME;

/// <summary>Where a player looks.</summary>
public partial class cPlayer
{
    private const float JoggingSpeed = 5;
    private const float ReadyForPass = 0.8f;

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
            : FacingInState(time) ?? getRotationFromVel(time);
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

    /// <summary>None when he looks where he runs.</summary>
    private float? FacingInState(float time)
    {
        int state = match.engineStateVal;
        if (state == engineStates.KICKOFF_LINEUP_SHAKE
            && team.otherTeam.GetNearestPlayerQuick(startPosition, -1, true).player is { } opposite)
            return getRotationToFacePlayer(opposite, time);
        if (state == engineStates.KICK_OFF_PREPARE)
            return getRotationToFaceBall(time);
        if (isInjured)
            return null;

        if (teamPos == 1)
        {
            if (state >= engineStates.SHOOTOUT_PREPARE && match.nextEngineStateVal != engineStates.SHOOTOUT_CELEBRATE)
                return state == engineStates.SHOOTOUT_PREPARE ? null : getRotationToFacePoint(centerSpotPos, time);
            if ((ShotTaker(match.engineStateInfo) ?? ShotTaker(match.prevEngineStateInfo)) is { } taker)
                return getRotationToFacePlayer(taker, time);
        }
        if (state is engineStates.SHOOTOUT_RUN_DOWN or engineStates.SHOOTOUT_RUN_UP or engineStates.SHOOTOUT_PENALTY && isPOB())
            return getRotationToFacePoint(new v3d(45 * (match.engineStateInfo?.GetInt("goalDir", 1) ?? 1), 0, 0), time);
        if (isHoldingBall)
            return teamPos == 1 && state == engineStates.KEEPER_KICK_PREPARE ? getRotationToFacePoint(centerSpotPos, time) : null;
        return FacingWithoutBall(state, time);
    }

    private float? FacingWithoutBall(int state, float time)
    {
        bool keeperWatches = teamPos == 1 && state is not (engineStates.SHOOTOUT_PREPARE or engineStates.SHOOTOUT_BALL_RETURN
            or engineStates.SHOOTOUT_RUN_DOWN or engineStates.SHOOTOUT_IN_PLAY or engineStates.SHOOTOUT_LOOP);
        if (keeperWatches || state == engineStates.SHOOTOUT_RUN_DOWN)
            return getRotationToFaceBall(time);
        if (Celebrated(state) is { } celebrated)
            return getRotationToFacePlayer(celebrated, time);
        if (state is engineStates.SUB_START or engineStates.HALF_END_DEPART)
            return null;

        bool card = state is engineStates.YELLOW_CARD or engineStates.RED_CARD or engineStates.CARD_DECISION
            or engineStates.NO_CARD or engineStates.SECOND_YELLOW_CARD;
        if (card && !isFouled)
            return getRotationToFaceReferee(time);
        if (verticalOffset > 0)
            return getRotationToFaceBall(time);
        if (isSentOff || isUpset)
            return null;

        bool receives = isNextPOB();
        if (receives && match.nextStateTime - match.time - time < ReadyForPass && PlayerOnBall() is { } passer && passer != this)
            return getRotationToFacePlayer(passer, time);
        bool slow = IsSlowAt(time) && IsSlowAt(time + rotationDuration);
        return !isPOB() && !receives && slow && state != engineStates.SHOOTOUT_CELEBRATE ? getRotationToFaceBall(time) : null;
    }

    private bool IsSlowAt(float time) => v3d.lengthSquared(getVelocity(time)) <= JoggingSpeed * JoggingSpeed;

    private cPlayer? PlayerOnBall() =>
        match.teams[match.teamVal].players.TryGetValue(match.playerOnBall, out cPlayer? player) ? player : null;

    private cPlayer? ShotTaker(ESI? info) =>
        info != null && info.ContainsKey("shotTaker")
            && team.otherTeam.players.TryGetValue(info.GetInt("shotTaker"), out cPlayer? taker) ? taker : null;

    /// <summary>The team-mate everybody runs to after a goal or a won shoot-out.</summary>
    private cPlayer? Celebrated(int state)
    {
        ESI? info = match.engineStateInfo;
        if (info == null)
            return null;
        int number = 0;
        if (match.nextEngineStateVal == engineStates.SHOOTOUT_CELEBRATE && info.ContainsKey("celebrator")
            && info.GetInt("winners") == (int)team.homeAway)
            number = info.GetInt("celebrator");
        else if (state == engineStates.GOAL && info.Get<cPlayerID[]>("players") is [{ } scorer, ..]
            && scorer.team == team.homeAway)
            number = scorer.playerNum;
        return number != playerNum && team.players.TryGetValue(number, out cPlayer? mate) ? mate : null;
    }
}
