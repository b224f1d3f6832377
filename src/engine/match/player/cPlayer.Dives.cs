/*
 * Lets the goalkeeper dive at a shot and settles whether he saves it. checkDive filters the shots
 * worth a dive and leaves the geometry and the verdict to a KeeperDive. keeperDive builds the
 * movement in order: the old run up to the reaction, the way to the ball, the slowing down and the
 * getting up. AddKeeperDiveAnimation marks the keeper as DIVING, the state that checkDive tests
 * first.
 */
namespace ME;

/// <summary>The goalkeeper's dive at a shot.</summary>
public partial class cPlayer
{
    public v3d debugDivePos;

    /// <summary>
    /// Decides whether the keeper dives and whether the dive saves, and starts it. A save overwrites <paramref name="result"/>.
    /// </summary>
    public bool checkDive(cPlayer kicker, cCollisionInfo collInfo, cPlayResult result, int goalDirection,
        v3d shotTarget, out bool addedAnim,
        List<int>? idxList, float timeStep, bool penalty, bool shotOnTarget, bool hasEnoughReactionTime)
    {
        // True when he was not diving yet. It stays true on the later exits, including those that
        // return false because the dive fails.
        addedAnim = getIndyType(0) != indyTypes.DIVING;
        if (!addedAnim)
            return false;

        v3d crossing = collInfo.pPosVal;
        // A penalty needs only the index list. Other shots must cross at most 0.5 outside a post
        // and 0.15 above the bar.
        bool isComing = idxList != null && (penalty
            || MathF.Abs(crossing.vy) <= p3d.postY + 0.5f && crossing.vz is >= 0 and <= p3d.crossbarZ + 0.15f);
        if (isComing)
            (match.engineStateInfo ??= new ESI()).Set("dive", true);
        var dive = new KeeperDive(this, kicker, shotTarget);
        // FindPoint runs only for a shot that is coming; if it finds nothing, the dive is shown
        // without effect.
        if (!isComing || !dive.FindPoint())
        {
            dive.ShowInVain();
            return false;
        }
        if (!dive.Saves(goalDirection, penalty, shotOnTarget, hasEnoughReactionTime))
            return false;
        dive.WriteSave(result);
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
        // With shot stopping 0.6 the reaction takes from 0.125 to 0.125 + 0.05 + 0.4 * 0.075 =
        // 0.205 s. A penalty has a fixed time and spends no draws.
        reactionTime = penalty ? 0.1f : 0.125f + 0.05f * rand.Float() + (1 - shotStopping) * 0.075f * rand.Float();
        // Until he reacts he goes on with the run he had; the dive starts from where that leaves
        // him.
        newRun.ChopEndRelativeToSimTime(reactionTime);

        v3d ground = v3d.flattenZ(target);
        float away = v3d.dist(getPosition(reactionTime), ground);
        float skill = Math.Clamp(shotStopping, 0, 1);
        // If he already stands at the point there is no way to cover, and a zero distance never
        // reaches RunIntoDive.
        float end = away > 0 ? RunIntoDive(ground, away, time, reactionTime, skill) : getRunStateInterval();

        newRun.slowToStop(2 * maxAccel(), m_PlayerMovementModel.KeeperDiveGetUpTimeSlow, true);
        KeepRun();
        rot = cRot.constRot(rot.angle(0), 0, MathF.Max(end, 0.01f) + getUp);
        rot.flag = 1;
        // The states before share an empty list.
        if (!playerActions.hasActions)
            playerActions = new cPlayerActions();
        // The two constants together end the action a quarter of a second before he is up: end 0.9
        // and getting up 1.2 give 1.85.
        playerActions.AddAction(playerAction.DIVING, reactionTime, reactionTime + getUp + end + 0.25f - 0.5f);
        return time - 0.666f;
    }

    /// <summary>The side of the dive, then how far across and how high it goes.</summary>
    public v3d CalculateDiveVector(v3d kickerStartPos, v3d keeperStartPos, v3d divePos)
    {
        debugDivePos = divePos;
        v3d toKicker = kickerStartPos - keeperStartPos;
        v3d toBall = divePos - keeperStartPos;
        // The first component is only a sign, with zero falling on the 1 side; the other two are
        // the sideways offset and the height, from which keeperDive takes the time to get up.
        return new v3d(v3d.xyDirectionTo(toKicker, toBall) > 0 ? -1 : 1, toBall.vy, toBall.vz);
    }

    /// <param name="interceptTime">Match time.</param>
    public void AddKeeperDiveAnimation(cPlayer keeper, v3d diveVector, float interceptTime, bool success)
    {
        MEEventHelpers.AddKeeperDeflectMEEvent(keeper.Pointer, interceptTime, true, success);
        // The run and the state of the keeper get the same span, so that neither ends before the
        // other.
        keeper.newRun.MarkSectionsAsIndependent(match.time, interceptTime + DiveRecovery);
        keeper.setIndependent(indyTypes.DIVING, match.time, interceptTime + DiveRecovery, false);
    }

    /// <summary>He runs or leaps there no faster than he can in what is left of the ball's flight.</summary>
    private float RunIntoDive(v3d ground, float away, float time, float reaction, float skill)
    {
        float top = maxSpeed();
        float speed = (0.5f + 0.2f * skill) * top;
        newRun.slowToStop(maxAccel(), 0.01f);
        ReleaseRun();
        // This move is a trial at half to 0.7 of top speed. If it arrives early, it is cut away
        // and laid again to take exactly the time that is left.
        if (move(ground, cSoccerEngine.runTypes.SPEED, speed, 0, 0, 1, true) < time - reaction)
        {
            newRun.ChopEndRelativeToSimTime(reaction);
            ReleaseRun();
            return reaction + move(ground, cSoccerEngine.runTypes.TIME, speed, time - reaction, 0, 1, true);
        }

        // The leap fills the last 0.35 s, or less when he reacts later than that.
        float leap = MathF.Max(time - 0.35f, reaction);
        newRun.ChopEndRelativeToSimTime(leap);
        ReleaseRun();
        float quickness = 0.5f + 0.5f * skill;
        float leapSpeed = MathF.Min(away / 0.35f, quickness * top);
        // Within reach means what he covers at his quickness in the leap: top speed 8 and skill
        // 0.6 give 0.8 * 8 * 0.35 = 2.24.
        if (v3d.dist(getPosition(leap), ground) <= quickness * top * (time - leap))
            return leap + move(ground, cSoccerEngine.runTypes.TIME, leapSpeed, time - leap, 0, quickness, true);
        // Out of reach, he goes as fast as he can and is cut off after 0.35 s, short of the point.
        move(ground, cSoccerEngine.runTypes.SPEED, quickness * top, 0, 0, 1, true);
        newRun.ChopEndRelativeToSimTime(leap + 0.35f);
        return leap + 0.35f;
    }

    /// <summary>
    /// The man on the ball comes first, the one before him second, each paired with his own side
    /// because numbers repeat across teams.
    /// </summary>
    internal cPlayerID[] LastTwoOnBall() =>
        [new cPlayerID(match.playerOnBall, match.teamVal), new cPlayerID(match.prevPlayerOnBall, match.prevTeamInPlay)];
}
