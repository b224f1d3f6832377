namespace ME;

/// <summary>A ball that nobody holds: who gets it, and what the state after it is. Called on the player who played it.</summary>
public partial class cPlayer
{
    private const float SoonestState = 0.01f;

    /// <summary>Resolves the ball that the caller has just kicked. This moves players and raises events.</summary>
    public cPlayResult interceptFreeBallNew(InterceptFreeBallConfig config, bool genVisEngineActions)
    {
        cInterceptPointGenResult? result = interceptPointGen(FreeBallSearch(config));
        if (result == null)
        {
            v3d here = getPosition(0);
            teleport(new v3d(Math.Clamp(here.vx, -34, 34), here.vy, here.vz), v3d.zero, 0.1f);
            result = interceptPointGen(FreeBallSearch(config));
        }
        if (result == null || (result.player0 == null && result.collInfo == null))
            return NearestTakesControl(config);
        return PerformFreeBallInterception(config, result, genVisEngineActions);
    }

    public cPlayResult interceptFreeBallNew(p3d projectile, TeamID pruneUp, bool challenge, bool block,
        List<cPlayer>? ignore, bool throwin, bool dive,
        float timeStep, bool backPass, bool controlling, InterceptTarget? ballTarget, bool genVisEngineActions)
    {
        var config = new InterceptFreeBallConfig
        {
            projectile = projectile,
            pruneUp = pruneUp,
            challenge = challenge,
            block = block,
            ignore = ignore,
            throwin = throwin,
            dive = dive,
            timeStep = timeStep,
            backPass = backPass,
            controlling = controlling,
            ballTarget = ballTarget,
        };
        return interceptFreeBallNew(config, genVisEngineActions);
    }

    /// <summary>Turns the answer of a search into the next engine state, and sends the players involved there.</summary>
    public cPlayResult PerformFreeBallInterception(InterceptFreeBallConfig config,
        cInterceptPointGenResult interceptionResult, bool genVisEngineActions)
    {
        if (interceptionResult.player0 == null)
            return interceptionResult.collInfo == null
                ? NearestTakesControl(config)
                : LeavesPitch(config, interceptionResult.collInfo);

        cPlayer winner = interceptionResult.player0;
        cPlayer? loser = null;
        v3d point = interceptionResult.ballInterceptPoint;
        float time = interceptionResult.index1 * config.timeStep;
        var info = new ESI();

        if (interceptionResult.player1 is { } contender)
        {
            if (KeeperSettles(config, winner, contender, point, interceptionResult.index1) is { } settled)
                return settled;

            cTackleRes contest = CalculateWinnerOfChallengeForBall(winner, contender, point, time, false);
            NoteContest(info, contest, winner);
            match.fiftyFiftyState = true;
            winner = contest.winner;
            loser = contest.loser;
        }

        info.Set("type", "tackle");
        info.Set("interceptVel", v3d.zero);
        info.Set("ballPointDebug", v3d.zero);
        if (match.plan?.getReciever() is { } receiver)
            info.Set("targetedPlayer", receiver.playerNum);

        if (winner.playerNum == winner.team.getKeeperNum() && winner.team != team)
            return OpposingKeeperSaves(winner, point, time, info);

        bool headerContest = point.vz < interceptionResult.prevBallInterceptPoint.vz
            && point.vz > winner.attributes.height - 0.2f;
        bool ours = winner.team == team;
        winner.RunToBall(v3d.distanceFrom(point, meConst.INTERCEPT_REACH, winner.getPosition(0)), time, maxAccel());
        winner.setInterceptRotation(point, time);

        if (loser != null)
            SendLoser(loser, winner, point, time, info, genVisEngineActions && headerContest);
        if ((loser == null || !IsSprinting) && interceptionResult.player0.team != team && config.intendedTarget is { } intended)
            InterceptMoveTowardsPoint(intended, v3d.flattenZ(point), intended.maxSpeed(false), 0, time);

        return new cPlayResult
        {
            t = MathF.Max(time, SoonestState),
            engineStateInfo = info,
            engineStateVal = engineStates.PLAYER_IN_CONTROL,
            teamInPlay = winner.team.homeAway,
            action = ours ? actions.PASS : actions.INTERCEPT,
            playerOnBall = winner.playerNum,
        };
    }

    private void SendLoser(cPlayer loser, cPlayer winner, v3d point, float time, ESI info, bool showsHeader)
    {
        match.fiftyFiftyState = true;
        createFoulCheck(loser, winner, tackleTypes.FIFTY_FIFTY, info);
        loser.RunToBall(point, time, maxAccel());
        if (showsHeader)
            MEEventHelpers.AddInterceptMEEvent(loser.Pointer, match.time + time, false, winner.Pointer, true);
    }

    /// <summary>A first-time touch or header that redirects the ball.</summary>
    public cPlayResult deflection(cActionDeflection action)
    {
        cBall ball = match.ball;
        v3d velocity = action.velocity;
        if (match.Inputs.GetPlayerInputAtTime<MatchInputDribble>(MatchInput.State.ReadyToAction,
            match.time, this, true, true) is { } steered)
            velocity = v3d.normScale(steered.direction, steered.power * 0.75f);
        p3d flight = calcFreeBall(velocity, v3d.zero, ball.getPosition(0), Gravity);
        ball.kick(flight);

        List<cPlayer>? ignore = action.forceKeepBall ? EverybodyElse() : null;
        cPlayResult result = interceptFreeBallNew(flight, TeamID.UNDEFINED, true, true, ignore, false,
            false, 1f / 30, false, true, null, false);
        result.action = actions.CONTROL;
        bool keepsBall = result.playerOnBall == playerNum && result.teamInPlay == team.homeAway;
        if (!keepsBall)
            match.fiftyFiftyState = true;

        v3d ballEnd = ball.getPosition(result.t);
        if (keepsBall)
        {
            v3d end = getPosition(result.t);
            float facing = rot.angle(0);
            float heading = v3d.dist(end, ball.startPosition) < 2 ? facing : cRot.vectorToAngle(end, ballEnd);
            TurnOver(heading, result.t);
            if (ballEnd.vz >= 1 && v3d.dist(ballEnd, end) < 2 && GetPlayersWhoCouldBeChallenging(result.t, end).Count > 0)
            {
                match.ArialChallengeFlag = true;
                match.ArialChallenger1 = playerNum;
                match.Challenger1Team = team.homeAway;
                match.ArialChallengePosition = ballEnd;
            }
        }

        match.engineStateInfo ??= new ESI();
        match.engineStateInfo.Set("playervel", v3d.lengthSquared(getVelocity(0)));
        match.engineStateInfo.Set("controltime", match.time + result.t);
        match.engineStateInfo.Set("controlpos", ballEnd);
        if (match.teams[match.teamVal].players.TryGetValue(match.playerOnBall, out cPlayer? onBall))
            match.engineStateInfo.Set("controltarget", onBall.startPosition);

        if (result.engineStateInfo?.Get<int[]>("boundaryInfo") is [BoundaryGoal, ..])
            return shoot(new cActionShoot());
        return CheckOffsideOfBoth(result);
    }

    /// <summary>Faces the ball for a high or slow take, else runs on through it.</summary>
    public void setInterceptRotation(v3d ballPoint, float arrivalTime)
    {
        float facing = rot.angle(0);
        if (ballPoint.vz > meConst.MAX_HEIGHT_KNEE || v3d.length(getVelocity(arrivalTime)) < 8)
        {
            TurnOver(cRot.vectorToAngle(getPosition(arrivalTime), match.ball.getPosition(0)), arrivalTime);
            return;
        }
        float turning = rot.angvel(0);
        rot = cRot.rotFromRun(newRun, facing, 5);
        if (arrivalTime < 1)
            rot = cRot.moveToTime(rot.angle(0), rot.angle(arrivalTime), turning, arrivalTime, 0, 30, 60);
    }

    /// <summary>Lets a man jump clear of a challenge, unless the other is too far away for one.</summary>
    public bool AddChallengeAvoidAnim(cPlayer player, float arrivalTime, cPlayer? other)
    {
        float justBefore = arrivalTime - 0.2f;
        if (other != null && v3d.dist(getPosition(justBefore), other.getPosition(justBefore)) > 3)
            return false;
        MEEventHelpers.AddTackleAvoidMEEvent(player.Pointer, match.time + arrivalTime);
        return true;
    }

    /// <summary>Counts from 1 through the side in play.</summary>
    public cPlayer? BackupGetPlayer(int playerNum) =>
        match.teams[match.teamVal].players.Values.ElementAtOrDefault(playerNum - 1);

    /// <summary>Sends a player after the ball.</summary>
    public void InterceptMoveTowardsPoint(cPlayer player, v3d point, float maxSpeed, float distance, float interval)
    {
        player.moveTo(point, maxSpeed);
        player.standStill(0.1f);
        if (player != this)
            player.interceptRotate(getPosition(0), point, interval);
    }

    public void interceptRotate(v3d ballStartPos, v3d ballEndPos, float arrivalTime)
    {
        float speed = v3d.length(getVelocity(arrivalTime));
        if (speed >= 2 && (speed >= 4 || v3d.dist(ballStartPos, ballEndPos) >= 15))
            rot = cRot.rotFromRun(newRun, rot.angle(0), 5);
        else
            TurnOver(cRot.vectorToAngle(getPosition(0), ballStartPos), arrivalTime);
    }

    private cInterceptPointGenConfig FreeBallSearch(InterceptFreeBallConfig config)
    {
        contenders.Clear();
        for (int position = 1; position <= 11; position++)
        {
            AddUnlessBarred(team, position, config.ignore);
            AddUnlessBarred(team.otherTeam, position, config.ignore);
        }
        return new cInterceptPointGenConfig(config.projectile, contenders, config.timeStep, 0,
            BothSidesMayHead, config.pruneUp, config.controlling, 0, 0)
        {
            ballTarget = config.ballTarget,
            fullDepth = config.fullDepth,
            overrideIntercept = config.overrideIntercept,
        };
    }

    private static void AddUnlessBarred(cTeam side, int position, List<cPlayer>? ignore)
    {
        if (side.teamPos.TryGetValue(position, out cPlayer? player) && ignore?.Contains(player) != true)
            contenders.Add(player);
    }

    /// <summary>
    /// A goalkeeper in a contest leaves a distant ball to a team-mate who is there in time, and comes for a near one.
    /// </summary>
    private cPlayResult? KeeperSettles(InterceptFreeBallConfig config, cPlayer first, cPlayer second, v3d point, int index)
    {
        cPlayer? keeper = first.teamPos == 1 ? first : second.teamPos == 1 ? second : null;
        if (keeper == null)
            return null;

        float fromGoal = v3d.dist(point, new v3d(-45 * keeper.team.goalDirection, 0, 0));
        if (fromGoal > 15)
        {
            cClosestPlayer cover = keeper.team.firstToPoint(point, [keeper.playerNum], 0);
            if (cover.player == null || cover.time > (index + 1) * config.timeStep)
                return null;
            List<cPlayer> barred = config.ignore == null ? [keeper] : [.. config.ignore, keeper];
            return interceptFreeBallNew(config.projectile, config.pruneUp, config.challenge, config.block,
                barred, config.throwin, config.dive,
                config.timeStep, config.backPass, config.controlling, null, true);
        }
        return fromGoal > 10 && keeper.team != team
            ? OpposingKeeperSaves(keeper, point, index * config.timeStep, new ESI { { "type", "tackle" }, { "isClaimed", true } })
            : null;
    }

    private static void NoteContest(ESI info, cTackleRes contest, cPlayer firstToBall)
    {
        info.Set("TackleFail", contest.winner != firstToBall);
        info.Set("TackleWinnerNum", contest.winner.playerNum);
        info.Set("TackleWinnerTeam", contest.winner.team.homeAway);
        info.Set("TackleLoserNum", contest.loser.playerNum);
        info.Set("TackleLoserTeam", contest.loser.team.homeAway);
    }

    private cPlayResult OpposingKeeperSaves(cPlayer keeper, v3d point, float time, ESI info)
    {
        keeper.move(point, cSoccerEngine.runTypes.TIME, keeper.maxSpeed(false), time);
        keeper.newRun.slowToStop(18, 0.01f);
        keeper.newRun.standStill(m_PlayerMovementModel.KeeperDiveGetUpTimeFast);
        keeper.setNewRun();
        keeper.setIndependent(indyTypes.DIVING, match.time, match.time + time + 2.5f, false);
        Announce("IsNextSave", true);
        Announce("IsNextSet", true);
        match.fiftyFiftyState = true;

        v3d here = getPosition(0);
        info.Set("players", LastTwoOnBall());
        info.Set("shotPos", here);
        info.Set("shooterPosition", here);
        info.Set("shotEndPos", here);
        return new cPlayResult
        {
            t = time,
            engineStateVal = engineStates.KEEPER_MAKING_SAVE,
            engineStateInfo = info,
            teamInPlay = keeper.team.homeAway,
            action = actions.PASS,
            playerOnBall = keeper.playerNum,
        };
    }

    private cPlayResult LeavesPitch(InterceptFreeBallConfig config, cCollisionInfo crossing)
    {
        bool intoGoal = crossing.hitBoundary && crossing.boundaryInfo[0] == BoundaryGoal;
        if (intoGoal)
        {
            if (teamPos != 1 && crossing.pPosVal.vx * team.goalDirection < 0)
            {
                // Nobody but a keeper rolls a loose ball into his own goal.
                config.projectile = calcFreeBall(new v3d(0, 4, 0), v3d.zero, match.ball.getPosition(0), Gravity);
                match.ball.kick(config.projectile);
                return interceptFreeBallNew(config, true);
            }
            if (crossing.t > SoonestState && KeeperClaimsOnLine(crossing) is { } claimed)
                return claimed;
        }
        else if (crossing.hitBoundary && config.intendedTarget is { } intended)
        {
            InterceptMoveTowardsPoint(intended, v3d.flattenZ(crossing.pPosVal), intended.maxSpeed(false), 0, crossing.t - 0.005f);
        }

        crossing.t = MathF.Max(crossing.t, SoonestState);
        return DeadBall(crossing, actions.NONE);
    }

    private cPlayResult? KeeperClaimsOnLine(cCollisionInfo crossing)
    {
        cTeam defending = crossing.pPosVal.vx * match.HomeTeam.goalDirection > 0 ? match.AwayTeam : match.HomeTeam;
        if (!defending.teamPos.TryGetValue(1, out cPlayer? keeper) || keeper.isIndependent(0))
            return null;

        float time = crossing.t - 0.005f;
        keeper.interceptCachedData.RefreshCache(keeper, match.time, 0, match.ball.getPosition(0).vz, this, false);
        if (!keeper.interceptPoint(this, crossing.pPosVal, time, 0.5f, false, 0).success)
            return null;

        v3d inside = crossing.pPosVal + new v3d(0.01f * keeper.team.goalDirection, 0, 0);
        keeper.appendRun(inside, cSoccerEngine.runTypes.TIME, keeper.maxSpeed(false), time, 50);
        keeper.interceptRotate(getPosition(0), inside, time);
        return new cPlayResult
        {
            t = time,
            engineStateVal = engineStates.PLAYER_IN_CONTROL,
            teamInPlay = keeper.team.homeAway,
            action = actions.PASS,
            playerOnBall = keeper.playerNum,
        };
    }

    /// <summary>The state of a ball that met a boundary or a post, with this player last on it.</summary>
    private cPlayResult DeadBall(cCollisionInfo crossing, actions action)
    {
        ESI dead = createDeadBallEngineStateInfo(crossing);
        return new cPlayResult
        {
            t = crossing.t,
            engineStateVal = dead.GetInt("engineState"),
            engineStateInfo = dead.Get<ESI>("engineStateInfo"),
            teamInPlay = team.homeAway,
            action = action,
            playerOnBall = playerNum,
        };
    }

    /// <summary>The search found neither a player nor a boundary: the ball goes to whoever stands nearest.</summary>
    private cPlayResult NearestTakesControl(InterceptFreeBallConfig config)
    {
        FreeBallSearch(config);
        v3d rest = config.projectile.position(20);
        cPlayer nearest = this;
        float best = float.MaxValue;
        foreach (cPlayer player in contenders)
        {
            float distance = v3d.distSquaredXY(player.getPosition(0), rest);
            if (distance >= best)
                continue;
            best = distance;
            nearest = player;
        }
        float time = MathF.Max(nearest.getInterceptPointTime(v3d.flattenZ(rest), 0, true), SoonestState);
        nearest.RunToBall(rest, time, maxAccel());
        return new cPlayResult
        {
            t = time,
            engineStateVal = engineStates.PLAYER_IN_CONTROL,
            teamInPlay = nearest.team.homeAway,
            action = nearest.team == team ? actions.PASS : actions.INTERCEPT,
            playerOnBall = nearest.playerNum,
        };
    }

    private void RunToBall(v3d point, float time, float braking)
    {
        newRun.FinishAtTime(match.time);
        playerMoved(false, false);
        move(point, cSoccerEngine.runTypes.TIME, 9, time, 0, 1, true);
        newRun.slowToStop(braking, 5, true);
    }

    private void TurnOver(float heading, float time) =>
        rot = cRot.moveToTime(rot.angle(0), heading, rot.angvel(0), time, 0, 30, 60);

    private List<cPlayer> EverybodyElse()
    {
        var others = new List<cPlayer>(21);
        foreach (cTeam side in (ReadOnlySpan<cTeam>)[team, team.otherTeam])
        {
            foreach ((_, cPlayer player) in side.players)
            {
                if (player != this)
                    others.Add(player);
            }
        }
        return others;
    }

    /// <summary>An offside of either side replaces the result.</summary>
    private cPlayResult CheckOffsideOfBoth(cPlayResult result) =>
        team.checkOffsideNew(this, result.playerOnBall, result.teamInPlay, result.t)
        ?? team.otherTeam.checkOffsideNew(this, result.playerOnBall, result.teamInPlay, result.t)
        ?? result;

    /// <summary>Tells the picture ahead of time what the next event will be.</summary>
    private static void Announce(string name, bool value)
    {
        SeController.instance.MEMirror.GetMirrorVariable(name).SetValue(value);
    }
}
