namespace ME;

/// <summary>The goalkeeper's dive at a shot.</summary>
public partial class cPlayer
{
    private const float DiveHeight = 2.6f;
    private const float DiveReach = 6;
    private const float NearGoalLine = 44.5f;

    public v3d debugDivePos;

    /// <summary>
    /// Decides whether the keeper dives and whether the dive saves, and starts it. A save overwrites <paramref name="result"/>.
    /// </summary>
    public bool checkDive(cPlayer kicker, cCollisionInfo collInfo, cPlayResult result, int goalDirection,
        v3d shotTarget, out bool addedAnim,
        List<int>? idxList, float timeStep, bool penalty, bool shotOnTarget, bool hasEnoughReactionTime)
    {
        addedAnim = false;
        if (getIndyType(0) == indyTypes.DIVING)
            return false;
        addedAnim = true;

        v3d crossing = collInfo.pPosVal;
        bool onTarget = MathF.Abs(crossing.vy) <= p3d.postY + 0.5f && crossing.vz is >= 0 and <= p3d.crossbarZ + 0.15f;
        if (idxList == null || !(penalty || onTarget))
        {
            DiveInVain(kicker, shotTarget);
            return false;
        }

        match.engineStateInfo ??= new ESI();
        match.engineStateInfo.Set("dive", true);
        if (!FindDivePoint(out v3d ballPoint, out float time))
        {
            DiveInVain(kicker, shotTarget);
            return false;
        }

        v3d target = ballPoint;
        if (!shotOnTarget)
            target.vy = Math.Clamp(target.vy, -3.7f, 3.7f);
        if (penalty)
        {
            target.vx = goalDirection * NearGoalLine;
            ballPoint.vx = target.vx;
            if (!ReadsPenalty(kicker))
                target.vy = WrongSide(ballPoint.vy);
        }

        v3d diveVector = CalculateDiveVector(kicker.startPosition, startPosition, target);
        float reaction = 0;
        keeperDive(match.ball.getPosition(0), target, time, goalDirection, diveVector, ref reaction, penalty);
        if (!hasEnoughReactionTime || !Reaches(ballPoint, target, time, reaction))
        {
            AddKeeperDiveAnimation(this, diveVector, match.time + time, false);
            return false;
        }

        result.playerOnBall = playerNum;
        result.teamInPlay = team.homeAway;
        result.t = time;
        result.engineStateVal = engineStates.KEEPER_MAKING_SAVE;
        result.engineStateInfo ??= new ESI();
        result.engineStateInfo.Set("type", "tackle");
        result.engineStateInfo.Set("players", LastTwoOnBall());
        result.engineStateInfo.Set("saveMethod", 3);
        result.engineStateInfo.Set("shotPos", match.ball.getPosition(0));
        Announce("IsNextSave", true);
        Announce("IsNextSet", true);
        match.fiftyFiftyState = true;
        return true;
    }

    /// <summary>Moves the keeper into the dive and tells his reaction time.</summary>
    public float keeperDive(v3d startPos, v3d target, float time, int goalDirection, v3d diveVector,
        ref float reactionTime, bool penalty)
    {
        float shotStopping = attributes.shotStopping.value;
        DeterministicRandom rand = soccerEngine.rand;
        float getUp = PlayerAnimationData.instance.keeperGetUpLength.GetDiveTime(MathF.Abs(diveVector.vy), diveVector.vz);
        reactionTime = penalty ? 0.1f : 0.125f + 0.05f * rand.Float() + (1 - shotStopping) * 0.075f * rand.Float();
        newRun.ChopEndRelativeToSimTime(reactionTime);

        v3d ground = v3d.flattenZ(target);
        float away = v3d.dist(getPosition(reactionTime), ground);
        float slowness = Math.Clamp(1 - shotStopping, 0, 1);
        float end = away > 0 ? RunIntoDive(ground, away, time, reactionTime, slowness) : getRunStateInterval();

        newRun.slowToStop(2 * maxAccel(), m_PlayerMovementModel.KeeperDiveGetUpTimeSlow, true);
        playerMoved(true, false);
        rot = cRot.constRot(rot.angle(0), 0, MathF.Max(end, 0.01f) + getUp);
        rot.flag = 1;
        playerActions.AddAction(playerAction.DIVING, reactionTime, reactionTime + getUp + end + 0.25f - 0.5f);
        return time - 0.666f;
    }

    /// <summary>The side of the dive, then how far across and how high it goes.</summary>
    public v3d CalculateDiveVector(v3d kickerStartPos, v3d keeperStartPos, v3d divePos)
    {
        debugDivePos = divePos;
        v3d toKicker = kickerStartPos - keeperStartPos;
        v3d toBall = divePos - keeperStartPos;
        return new v3d(v3d.xyDirectionTo(toKicker, toBall) > 0 ? -1 : 1, toBall.vy, toBall.vz);
    }

    /// <param name="interceptTime">Match time.</param>
    public void AddKeeperDiveAnimation(cPlayer keeper, v3d diveVector, float interceptTime, bool success)
    {
        MEEventHelpers.AddKeeperDeflectMEEvent(keeper.Pointer, interceptTime, true, success);
        keeper.newRun.MarkSectionsAsIndependent(match.time, interceptTime + DiveRecovery);
        keeper.setIndependent(indyTypes.DIVING, match.time, interceptTime + DiveRecovery, false);
    }

    /// <summary>The point of the flight that asks least of the dive: first to a step, then between the steps.</summary>
    private bool FindDivePoint(out v3d point, out float time)
    {
        v3d[] points = match.ball.posList;
        int last = match.ball.posListLength - 2;
        int best = EasiestPoint(points, last, DiveHeight);
        point = v3d.zero;
        time = 0;
        if (best < 0)
            return false;

        point = points[best];
        time = best * SampleStep;
        float easiest = float.MaxValue;
        for (int k = 0; k < 16; k++)
        {
            int from = k < 8 ? best - 1 : best;
            v3d sample = v3d.Lerp(points[from], points[from + 1], k % 8 / 8f);
            if (MathF.Abs(sample.vx) >= 45 || sample.vz >= DiveHeight)
                continue;
            float at = (best - 1) * SampleStep + k / 480f;
            float effort = interceptPointDive(sample, at, DiveReach);
            if (effort < 0 || effort >= easiest)
                continue;
            easiest = effort;
            point = sample;
            time = at;
        }
        return true;
    }

    private int EasiestPoint(v3d[] points, int last, float belowHeight)
    {
        int best = -1;
        float easiest = float.MaxValue;
        for (int i = 1; i <= last; i++)
        {
            if (points[i].vz >= belowHeight)
                continue;
            float effort = interceptPointDive(points[i], i * SampleStep, DiveReach);
            if (effort < 0 || effort >= easiest)
                continue;
            easiest = effort;
            best = i;
        }
        return best;
    }

    private void DiveInVain(cPlayer kicker, v3d shotTarget)
    {
        int last = match.ball.posListLength - 2;
        int best = EasiestPoint(match.ball.posList, last, float.MaxValue);
        if (best < 0)
            best = Math.Max(last, 0);
        v3d diveVector = CalculateDiveVector(kicker.startPosition, startPosition, shotTarget);
        AddKeeperDiveAnimation(this, diveVector, match.time + best * SampleStep, false);
    }

    private bool ReadsPenalty(cPlayer kicker)
    {
        DeterministicRandom rand = soccerEngine.rand;
        bool reads = rand.Float() < attributes.savingPenalties.value * 0.85f + 0.05f;
        return reads && rand.Float() >= kicker.attributes.penalties.value * 0.5f + 0.1f;
    }

    /// <summary>The corner that the ball does not go to; a ball down the middle leaves him both.</summary>
    private float WrongSide(float ballY)
    {
        float y = 3.16f - 1.83f * soccerEngine.rand.Float();
        bool otherWay = soccerEngine.rand.Float() > 0.5f;
        return MathF.Abs(ballY) < 1 ? otherWay ? -y : y : ballY > 0 ? -y : y;
    }

    private bool Reaches(v3d ballPoint, v3d target, float time, float reaction)
    {
        float size = attributes.height / 1.8f;
        float boost = 0, arm = 0, slack = 0;
        if (team.isBot)
        {
            boost = match.m_botAI.CurrentProfile.SaveBallReachBoost;
            // The low divisions go easy on a person; two computer sides have no division.
            int weakness = team.otherTeam.isBot ? 0 : Math.Clamp(cMatch.CurrentQevDivision - 7, 0, 3);
            if (weakness > 0)
            {
                arm = -0.1f - 0.1f * weakness;
                slack = 0.1f + 0.1f * weakness;
            }
        }
        float ready =
            Math.Clamp(time / (slack + reaction + (0.7f - 0.3f * Math.Clamp(attributes.shotStopping.value, 0, 1))), 0, 1);
        v3d hands = getPosition(time);
        hands.vz = size;
        hands += v3d.normScale(target - hands, MathF.Max(size * (arm + 0.3f + 0.1f * ready), 0.1f));
        return v3d.distXY(hands, ballPoint) <= MathF.Max(size * (boost + 0.1f + 0.45f * ready), 0.1f);
    }

    private float RunIntoDive(v3d ground, float away, float time, float reaction, float slowness)
    {
        float top = maxSpeed();
        float speed = (0.5f + 0.2f * slowness) * top;
        newRun.slowToStop(maxAccel(), 0.01f);
        playerMoved(false, false);
        if (move(ground, cSoccerEngine.runTypes.SPEED, speed, 0, 0, 1, true) < time)
        {
            newRun.ChopEndRelativeToSimTime(reaction);
            playerMoved(false, false);
            return reaction + move(ground, cSoccerEngine.runTypes.TIME, speed, time - reaction, 0, 1, true);
        }

        float leap = MathF.Max(time - 0.35f, reaction);
        newRun.ChopEndRelativeToSimTime(leap);
        playerMoved(false, false);
        float quickness = 0.5f + 0.5f * slowness;
        float leapSpeed = MathF.Min(away / 0.35f, quickness * top);
        if (v3d.dist(getPosition(leap), ground) <= leapSpeed * time)
            return leap + move(ground, cSoccerEngine.runTypes.TIME, leapSpeed, time - leap, 0, quickness, true);
        move(ground, cSoccerEngine.runTypes.SPEED, quickness * top, 0, 0, 1, true);
        newRun.ChopEndRelativeToSimTime(leap + 0.35f);
        return leap + 0.35f;
    }

    internal cPlayerID[] LastTwoOnBall() =>
        [new cPlayerID(match.playerOnBall, match.teamVal), new cPlayerID(match.prevPlayerOnBall, match.prevTeamInPlay)];
}
