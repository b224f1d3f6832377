namespace ME;

/// <summary>What a goalkeeper decides on his own, and what he does with the ball.</summary>
public partial class cPlayer
{
    private const float SureThing = 4000000;
    private const float ScoopHeight = 0.8f;
    private const float DiveRecovery = 2.5f;
    private const float SampleStep = 1f / 30;

    public bool PerformedKeeperCharge;
    public float TimeKeeperChargePerformed = -1;

    /// <summary>Whether to catch or to punch a ball that comes to him in play.</summary>
    public void getKeeperActionScore(cDecisionResult decisionResult, bool preselect, float interval)
    {
        if (team.PlayersCanOnlyDribble || team.ForcePlayerToAttack)
            return;
        TeamID sideInPlay = preselect ? match.teamVal : match.prevTeamInPlay;
        int onBall = preselect ? match.playerOnBall : match.prevPlayerOnBall;
        if (sideInPlay == team.homeAway && onBall != team.getKeeperNum())
            return;

        cPlan plan;
        if (sideInPlay != team.homeAway && !PerformedKeeperCharge)
        {
            plan = new cPlan(subPlan.CATCH_BALL) { actions = { new cActionCatchBall() } };
        }
        else
        {
            plan = new cPlan(subPlan.PUNCH_BALL) { actions = { new cActionPunchBall(getPunchVelocity()) } };
            PerformedKeeperCharge = false;
        }
        Complete(decisionResult, plan, cMatchSetup.MODDED_CATCH_WEIGHT.value * SureThing);
    }

    /// <summary>Up the pitch, high, and a little to either side.</summary>
    public v3d getPunchVelocity()
    {
        DeterministicRandom rand = soccerEngine.rand;
        float speed = rand.minMax(14, 20);
        float elevation = v3d.degToRad(rand.minMax(30, 60));
        float turn = v3d.degToRad(rand.minMax(-30, 30));
        return v3d.rotateXY(new v3d(speed * Maths.Cos(elevation) * team.goalDirection, 0, speed * Maths.Sin(elevation)), turn);
    }

    /// <summary>The point <paramref name="dist"/> metres from a point towards his own goal.</summary>
    public v3d blockPos(v3d vPoint, float dist)
    {
        v3d way = OwnGoal - vPoint;
        v3d.setLengthXY(ref way, dist);
        return dist == 0 ? vPoint : vPoint + way;
    }

    /// <summary>Stops the player for a while and keeps everybody else's hands off him.</summary>
    public void pause(float time, indyTypes type, float timeOffset, bool deadStop)
    {
        float stop = timeOffset + 0.35f;
        newRun.FinishAtTime(match.time + stop);
        v3d place = getPosition(stop);
        newRun.addSection(0, place, v3d.zero);
        newRun.addSection(time, place, v3d.zero);
        KeepRun();
        setIndependent(type, match.time + timeOffset, match.time + timeOffset + time, false);
    }

    public void fallOver(float timeOffset, bool postHeader, bool instantStop, float fallLength)
    {
        MEEventHelpers.AddFallOverMEEvent(Pointer, Match.SimTime + timeOffset, FallOverMEEvent.SeverityType.MildSeverity,
            fallLength, postHeader);
        pause(fallLength, indyTypes.FALLING, timeOffset, false);
        SpinDown(timeOffset, fallLength);
    }

    /// <summary>Takes the ball and walks out for a keeper kick.</summary>
    public cPlayResult keeperCatchBall(bool jumpingCatch, int goalDir, bool deflect)
    {
        if (PerformedKeeperCharge)
            return KeeperSmother();
        if (goalDir == 0)
            goalDir = team.goalDirection;

        match.currentSetPiece = eFormationSetPiece.KEEPER_KICK;
        float ballHeight = match.ball.getPosition(0).vz;
        HoldBall();

        float time = WalkOutWithBall(goalDir);
        rot = cRot.moveTo(rot.angle(0), goalDir * MathF.PI / 2, rot.angvel(0), 0, 0, TurnRate, TurnAcceleration);
        if (match.prevTeamInPlay != team.homeAway)
            match.fiftyFiftyState = true;
        if (!StaysInOwnArea(time))
            StandStillNow();

        form.AddWinOrLoss(formPlayerTypes.keeper, true, cConfidenceConstants.keeperCatchBall, cFormConstants.keeperCatchBall);
        if (ballHeight < ScoopHeight)
        {
            match.ScoopFlag = true;
            match.engineStateInfo ??= new ESI();
            match.engineStateInfo.Set("Smother", true);
        }
        MEEventHelpers.AddKeeperGetBallMEEvent(Pointer, match.time, match.time + 10);
        return KeeperHasBall(time);
    }

    /// <summary>Takes the ball off the attacker's feet after a charge.</summary>
    public cPlayResult KeeperSmother()
    {
        MEEventHelpers.AddKeeperSmotherMEEvent(Pointer, match.time);
        HoldBall();
        standStill(1);
        cPlayResult result = KeeperHasBall(1);
        result.engineStateInfo = new ESI();
        return result;
    }

    public cPlayResult keeperPunchBall(cActionPunchBall action)
    {
        p3d flight = calcFreeBall(action.velocity, v3d.zero, match.ball.getPosition(0), Gravity);
        match.ball.kick(flight);
        cPlayResult result = interceptFreeBallNew(new InterceptFreeBallConfig { projectile = flight }, true);
        result.action = actions.PUNCH_BALL;
        MEEventHelpers.AddKeeperDeflectMEEvent(Pointer, match.time, true, true);
        return CheckOffsideOfBoth(result);
    }

    /// <summary>Parries a shot.</summary>
    public cPlayResult keeperDeflectBall(float controlTotal, int goalDir)
    {
        v3d from = match.ball.getPosition(0);
        var parry = new Parry(v3d.pitchPos(goalDir, from), v3d.pitchPos(goalDir, match.ball.getVelocity(0)),
            v3d.pitchPos(goalDir, getVelocity(0)), soccerEngine.rand);
        v3d velocity = v3d.pitchPos(goalDir, parry.Velocity(controlTotal));
        p3d flight = calcFreeBall(velocity, v3d.zero, from, Gravity);
        match.ball.kick(flight);
        form.AddWinOrLoss(formPlayerTypes.keeper, true, cConfidenceConstants.keeperDeflectBall, cFormConstants.keeperDeflectBall);

        List<cPlayer> ignore = qevDefensive is { } steered && steered.team == team ? [this, steered] : [this];
        cPlayResult result = interceptFreeBallNew(new InterceptFreeBallConfig { projectile = flight, ignore = ignore }, true);
        Announce("IsNextSave", true);
        Announce("IsNextSet", true);
        MEEventHelpers.AddKeeperDeflectMEEvent(Pointer, match.time, true, true);
        setIndependent(indyTypes.DIVING, match.time, match.time + DiveRecovery, false);
        return result;
    }

    public bool CheckPlayerExists(int playerNum) => match.teams[match.teamVal].players.ContainsKey(playerNum);

    /// <param name="side">UNDEFINED means the side in play.</param>
    public cPlayer? ConvertPlayerNumToPlayer(int playerNum, TeamID side)
    {
        cTeam searched = match.teams[side == TeamID.UNDEFINED ? match.teamVal : side];
        if (searched.players.TryGetValue(playerNum, out cPlayer? player)
            || searched.playerCache.TryGetValue(playerNum, out player))
            return player;
        Log.Error($"COULD NOT GET PLAYER FROM NUMBER {playerNum} FOR TEAM {searched.homeAway}");
        return null;
    }

    private void HoldBall()
    {
        cBall ball = match.ball;
        v3d place = ball.getPosition(0);
        ball.player = this;
        ball.move(place);
    }

    private float WalkOutWithBall(int goalDir)
    {
        v3d here = v3d.pitchPos(goalDir, getPosition(0));
        v3d way = new v3d(-35, 0, 0) - v3d.flattenZ(here);
        v3d destination = here + v3d.normScale(way, MathF.Min(2, v3d.length(way)));
        clampToPenaltyArea(ref destination, 1);

        if (v3d.lengthSquared(newRun.endVelocity()) > 0)
            newRun.slowToStop(maxAccel(), 0.01f);
        newRun.FinishAtTime(match.time + DiveRecovery);
        float time = moveTo(v3d.pitchPos(goalDir, destination), 2);
        return time > 0.01f ? time : 0.5f;
    }

    private bool StaysInOwnArea(float time)
    {
        cBall ball = match.ball;
        int count = 0;
        for (float t = 0; t <= time && count < 597; t += SampleStep)
        {
            v3d place = ball.getPosition(t);
            ball.posList[count++] = place;
            if (IsOffPitch(place))
                break;
        }
        ball.posListLength = count;
        for (int i = 0; i < count; i++)
        {
            v3d place = v3d.pitchPos(team.goalDirection, ball.posList[i]);
            if (place.vx > -28.5f || MathF.Abs(place.vy) > 20.15f)
                return false;
        }
        return true;
    }

    private void StandStillNow()
    {
        if (!isIndependent(0))
            removeRun();
        standStill(0.1f);
        rot.chopEnd(0);
    }

    private cPlayResult KeeperHasBall(float time) => new()
    {
        t = time,
        engineStateVal = engineStates.KEEPER_KICK_PREPARE,
        teamInPlay = team.homeAway,
        playerOnBall = playerNum,
    };

    internal void SpinDown(float timeOffset, float hold)
    {
        rot.chopEnd(timeOffset);
        rot.combine(cRot.slowToStop(rot.angle(timeOffset), rot.angvel(timeOffset), 30));
        rot.addSection(rot.angle(rot.stop), 0, 0, rot.stop, rot.stop + hold);
    }
}
