namespace ME;

/// <summary>A defender's sprint at a dribbler, and the keeper's rush at the man on the ball.</summary>
public partial class cPlayer
{
    public const float DistForKeeperRundownTackle = 3;
    public const float DefenderDistToBall = 4;
    public const float ChargeChanceClose = 0.95f;
    public const float ChargeChanceFar = 0.85f;
    public const float MaxSpeedForRundown = 7;

    private const float ChargeWidth = 0.75f;

    /// <summary>How far from his goal to the ball a keeper comes out.</summary>
    private const float ChargeShare = 0.7f;

    public float LastTimePlayerWasTackled = -1;
    public float LastTackleTime = -1;
    public float TimeInPossession;
    public v3d LastTacklingPlayerPos;
    public bool failedTackle;
    public bool FailedToTackle;
    public cPlayer? LastSuccessfulSlideTarget;

    public bool CanPerformDefensiveRundown() =>
        match.RealtimeInputTackle && getIndyType(0) is not (indyTypes.FALLING or indyTypes.SLIDING)
        && match.nextTeamInPlay != team.homeAway;

    /// <summary>Runs to meet the dribbler on his way to the goal.</summary>
    public void DefensivePlayerRundown(cPlayer dribbler, float timeTaken, float accelMod)
    {
        float speed = RunDownSpeed;
        v3d target = dribbler.GetPositionToInterceptDribble(this, timeTaken, speed);

        syncToLiveTime(match.time);
        ChopDefensiveIndySections(match.time);
        ReleaseRun();
        if (move(target, cSoccerEngine.runTypes.SPEED, speed, 0, 0, 1, true) < timeTaken)
        {
            newRun.FinishAtTime(match.time);
            ReleaseRun();
            move(target, cSoccerEngine.runTypes.TIME, 0, timeTaken, 0, accelMod, true);
        }
        newRun.slowToStop(maxAccel(), 0.1f);

        IsRunningDown = true;
        NoteRunDown(this, match.time, match.time + timeTaken);
    }

    private float RunDownSpeed =>
        team.isBot || SeController.instance.playerInputEnergy.CanUseEnergy(this) ? maxSpeed() : 0.8f * maxSpeed();

    /// <summary>The point in front of this dribbler where a tackler cuts him off.</summary>
    public v3d GetPositionToInterceptDribble(cPlayer tackler, float timeOffset, float speed)
    {
        v3d place = getPosition(timeOffset);
        return place + v3d.normScale(tackler.GetMyGoalPos() - place, GetRundownDistance(tackler, timeOffset));
    }

    /// <summary>How far ahead of the dribbler to aim: less the nearer the goal and the nearer the tackler.</summary>
    public float GetRundownDistance(cPlayer? closingDownPlayer, float timeOffset)
    {
        v3d place = getPosition(timeOffset);
        float toGoal = v3d.dist(place, GetOppositionGoalPos());
        float gap = closingDownPlayer == null ? float.MaxValue : v3d.dist(place, closingDownPlayer.getPosition(timeOffset)) - 2;
        return (0.1f + 0.9f * Math.Clamp((toGoal - 5) / 10, 0, 1)) * (0.5f + 2.5f * Math.Clamp(gap / 6, 0, 1));
    }

    public v3d GetMyGoalPos() => soccerEngine.places.goal[team.dirIndex];

    public cPlayer? GetOppositionKeeper() =>
        team.otherTeam.players.TryGetValue(team.otherTeam.getKeeperNum(), out cPlayer? keeper) ? keeper : null;

    /// <summary>Notes the opponent whom the user makes tackle.</summary>
    public void CheckForPlayersWhoCouldTackle(float timeForPlayer) =>
        closestOpposition = SwipeKickInputController.Instance.TackleInputs.GetPlayerPerformingTackle(team.otherTeam.homeAway,
            timeForPlayer);

    public bool ShouldWeAllowDribbleBasedOnLastTackle(float currentTime) =>
        LastTimePlayerWasTackled == -1 || MathF.Abs(currentTime - LastTimePlayerWasTackled) >= 0.1f;

    public void PerformRundown(v3d targetPosition, float interceptTime, float speed)
    {
        newRun.chopEnd(match.time);
        ReleaseRun();
        if (speed <= 0)
            speed = maxSpeed() * GetMultiplierForRundownSpeed(targetPosition);
        move(targetPosition, cSoccerEngine.runTypes.SPEED, speed, interceptTime, interceptTime);
    }

    /// <summary>He saves himself on a short way.</summary>
    public float GetMultiplierForRundownSpeed(v3d targetPosition) =>
        v3d.dist(getPosition(0), targetPosition) switch { < 10 => 0.85f, < 20 => 0.95f, _ => 1 };

    public void SuperTackleRundown(cPlayer targetPlayer, float timeTaken)
    {
        syncToLiveTime(match.time);
        ChopDefensiveIndySections(match.time);
        ReleaseRun();
        move(targetPlayer.getPosition(timeTaken), cSoccerEngine.runTypes.TIME, maxSpeed(), timeTaken);
    }

    public static float GetMaxDistanceForTackle(v3d tacklePos, cPlayer tackler, float interceptTime) => 0.5f;

    public bool IsRundownValid(Vector3 targetPos, float timeToGetThere, cPlayer? playerToRunDown) =>
        playerToRunDown != null
            && Vector3.Distance(playerToRunDown.getPosition(0).ToScreen(true), targetPos) <= MaxSpeedForRundown * timeToGetThere;

    /// <summary>
    /// The user's keeper leaves his goal area only on the user's word; a computer's keeper comes when no defender is there.
    /// </summary>
    public bool CanPerformKeeperCharge(float time)
    {
        if (ballInSixYardBox(time))
            return true;
        if (team.homeAway == match.managedTeam && !team.isBot)
            return IsUserHoldingKeeperCharge?.Invoke() == true;
        return ballInPenArea(time) && !AreThereDefenders(time);
    }

    public bool ballInSixYardBox(float time) =>
        PitchData.Dimensions.SixYardBox.IsPointInside(match.ball.getPosition(time), -team.goalDirection, ChargeWidth);

    public bool ballInPenArea(float time) =>
        PitchData.Dimensions.PenaltyArea.IsPointInside(match.ball.getPosition(time), -team.goalDirection, ChargeWidth);

    /// <summary>Whether a team-mate stands at the ball, goal side of it.</summary>
    public bool AreThereDefenders(float time)
    {
        v3d ball = match.ball.getPosition(time);
        foreach ((_, cPlayer mate) in team.teamPos)
        {
            v3d place = mate.getPosition(time);
            if (mate != this && v3d.dist(place, ball) <= DefenderDistToBall && (place.vx - ball.vx) * team.goalDirection < 0)
                return true;
        }
        return false;
    }

    public float GetKeeperRundownSpeed(v3d keeperPos, v3d ballPos)
    {
        v3d goal = GetMyGoalPos();
        return v3d.distSquared(ballPos, goal) < v3d.distSquared(keeperPos, goal) ? 6 : 2;
    }

    /// <summary>The keeper rushes out. True when he gets to the man on the ball.</summary>
    public bool PerformKeeperCharge(v3d[]? ballPoints, List<int>? idxList, float timeStep, float timeTakenPOB)
    {
        v3d from = getPosition(0);
        v3d target = v3d.Lerp(GetMyGoalPos(), match.ball.getPosition(timeTakenPOB), ChargeShare);
        bool close = v3d.dist(from, match.ball.getPosition(0)) <= DistForKeeperRundownTackle;

        newRun.chopEnd(match.time);
        ReleaseRun();
        float speed = GetKeeperRundownSpeed(from, target);
        float arrival = move(target, cSoccerEngine.runTypes.SPEED, speed, timeTakenPOB, 0, 1, true);
        if (arrival < timeTakenPOB)
        {
            newRun.chopEnd(match.time);
            ReleaseRun();
            arrival = move(target, cSoccerEngine.runTypes.TIME, speed, timeTakenPOB, 0, 1, true);
        }
        newRun.FinishAtTime(match.time + timeTakenPOB);
        newRun.slowToStop(maxAccel(), 0.1f);
        return close
            || (arrival <= timeTakenPOB && v3d.dist(match.ball.getPosition(arrival), target) <= DistForKeeperRundownTackle);
    }

    public float GetKeeperChargeSuccessChance(float time) =>
        ballInSixYardBox(time) ? ChargeChanceClose : ballInPenArea(time) ? ChargeChanceFar : 0;

    private static void NoteRunDown(cPlayer defender, float start, float end)
    {
        RunDownMoniter log = TackleLineUI.instance.RunDownMoniter;
        log.StartRunDown(defender, start);
        log.EndRunDown(end);
    }
}
