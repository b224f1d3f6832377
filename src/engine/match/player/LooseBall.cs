namespace ME;

/// <summary>A ball that somebody has just played and nobody holds: who gets it, and what the state after it is.</summary>
internal sealed class LooseBall(cPlayer kicker, cPlayer.InterceptFreeBallConfig config, bool showsHeaders)
{
    private readonly cMatch match = kicker.match;
    private readonly cTeam team = kicker.team;

    /// <summary>What the next state gets to know.</summary>
    private readonly ESI info = new();

    /// <summary>Moves players and raises events.</summary>
    public cPlayResult Resolve()
    {
        cInterceptPointGenResult? first = FindFirst();
        if (first == null)
        {
            v3d here = kicker.getPosition(0);
            kicker.teleport(new v3d(Math.Clamp(here.vx, -34, 34), here.vy, here.vz), v3d.zero, 0.1f);
            first = FindFirst();
        }
        return first == null ? GoesToNearest() : Resolve(first);
    }

    /// <summary>Turns the answer of a search into the next state, and sends the players involved there.</summary>
    public cPlayResult Resolve(cInterceptPointGenResult first)
    {
        if (first.player0 == null)
            return first.collInfo == null ? GoesToNearest() : LeavesPitch(first.collInfo);

        cPlayer winner = first.player0;
        cPlayer? loser = null;
        v3d point = first.ballInterceptPoint;
        float time = first.index1 * config.timeStep;
        if (first.player1 is { } contender)
        {
            if (KeeperSettles(winner, contender, point, first.index1) is { } settled)
                return settled;
            cPlayer.cTackleRes contest = kicker.CalculateWinnerOfChallengeForBall(winner, contender, point, time, false);
            NoteContest(contest, winner);
            match.fiftyFiftyState = true;
            (winner, loser) = (contest.winner, contest.loser);
        }

        info.Set("type", "tackle");
        info.Set("interceptVel", v3d.zero);
        info.Set("ballPointDebug", v3d.zero);
        if (match.plan?.getReciever() is { } receiver)
            info.Set("targetedPlayer", receiver.playerNum);
        if (winner.playerNum == winner.team.getKeeperNum() && winner.team != team)
            return KeeperSaves(winner, point, time);

        winner.RunToBall(v3d.distanceFrom(point, meConst.INTERCEPT_REACH, winner.getPosition(0)), time, kicker.maxAccel());
        winner.setInterceptRotation(point, time);
        if (loser != null)
        {
            bool isHeader = point.vz < first.prevBallInterceptPoint.vz && point.vz > winner.attributes.height - 0.2f;
            SendLoser(loser, winner, point, time, isHeader);
        }
        if ((loser == null || !kicker.IsSprinting) && first.player0.team != team && config.intendedTarget is { } intended)
            kicker.InterceptMoveTowardsPoint(intended, v3d.flattenZ(point), intended.maxSpeed(false), 0, time);

        return IsTaken(winner, MathF.Max(time, cPlayer.SoonestState), info);
    }

    /// <summary>The search found neither a player nor a boundary: the ball goes to whoever stands nearest.</summary>
    public cPlayResult GoesToNearest()
    {
        v3d rest = config.projectile.position(20);
        cPlayer nearest = kicker;
        float best = float.MaxValue;
        foreach (cPlayer player in Contenders())
        {
            float distance = v3d.distSquaredXY(player.getPosition(0), rest);
            if (distance >= best)
                continue;
            best = distance;
            nearest = player;
        }
        float time = MathF.Max(nearest.getInterceptPointTime(v3d.flattenZ(rest), 0, true), cPlayer.SoonestState);
        nearest.RunToBall(rest, time, kicker.maxAccel());
        return IsTaken(nearest, time, null);
    }

    private cPlayResult IsTaken(cPlayer winner, float time, ESI? info) => new()
    {
        t = time,
        engineStateInfo = info,
        engineStateVal = engineStates.PLAYER_IN_CONTROL,
        teamInPlay = winner.team.homeAway,
        action = winner.team == team ? actions.PASS : actions.INTERCEPT,
        playerOnBall = winner.playerNum,
    };

    private cInterceptPointGenResult? FindFirst() => kicker.interceptPointGen(
        new cPlayer.cInterceptPointGenConfig(config.projectile, Contenders(), config.timeStep, 0,
            cPlayer.BothSidesMayHead, config.pruneUp, config.controlling, 0, 0)
        {
            ballTarget = config.ballTarget,
            fullDepth = config.fullDepth,
            overrideIntercept = config.overrideIntercept,
        });

    /// <summary>All who may go for the ball. The list holds until the next search.</summary>
    private List<cPlayer> Contenders()
    {
        cPlayer.contenders.Clear();
        for (int position = 1; position <= 11; position++)
        {
            AddUnlessBarred(team, position);
            AddUnlessBarred(team.otherTeam, position);
        }
        return cPlayer.contenders;
    }

    private void AddUnlessBarred(cTeam side, int position)
    {
        if (side.teamPos.TryGetValue(position, out cPlayer? player) && config.ignore?.Contains(player) != true)
            cPlayer.contenders.Add(player);
    }

    /// <summary>
    /// A goalkeeper in a contest leaves a distant ball to a team-mate who is there in time, and comes for a near one.
    /// </summary>
    private cPlayResult? KeeperSettles(cPlayer first, cPlayer second, v3d point, int index)
    {
        cPlayer? keeper = first.teamPos == 1 ? first : second.teamPos == 1 ? second : null;
        if (keeper == null)
            return null;

        float fromGoal = v3d.dist(point, keeper.OwnGoal);
        if (fromGoal > 15)
        {
            cClosestPlayer cover = keeper.team.firstToPoint(point, [keeper.playerNum], 0);
            if (cover.player == null || cover.time > (index + 1) * config.timeStep)
                return null;
            var withoutHim = new cPlayer.InterceptFreeBallConfig
            {
                projectile = config.projectile,
                ignore = config.ignore == null ? [keeper] : [.. config.ignore, keeper],
                timeStep = config.timeStep,
                pruneUp = config.pruneUp,
                controlling = config.controlling,
            };
            return kicker.interceptFreeBallNew(withoutHim, true);
        }
        if (fromGoal <= 10 || keeper.team == team)
            return null;
        info.Set("type", "tackle");
        info.Set("isClaimed", true);
        return KeeperSaves(keeper, point, index * config.timeStep);
    }

    private void NoteContest(cPlayer.cTackleRes contest, cPlayer firstToBall)
    {
        info.Set("TackleFail", contest.winner != firstToBall);
        info.Set("TackleWinnerNum", contest.winner.playerNum);
        info.Set("TackleWinnerTeam", contest.winner.team.homeAway);
        info.Set("TackleLoserNum", contest.loser.playerNum);
        info.Set("TackleLoserTeam", contest.loser.team.homeAway);
    }

    private void SendLoser(cPlayer loser, cPlayer winner, v3d point, float time, bool isHeader)
    {
        match.fiftyFiftyState = true;
        cPlayer.createFoulCheck(loser, winner, tackleTypes.FIFTY_FIFTY, info);
        loser.RunToBall(point, time, kicker.maxAccel());
        if (showsHeaders && isHeader)
            MEEventHelpers.AddInterceptMEEvent(loser.Pointer, match.time + time, false, winner.Pointer, true);
    }

    private cPlayResult KeeperSaves(cPlayer keeper, v3d point, float time)
    {
        keeper.move(point, cSoccerEngine.runTypes.TIME, keeper.maxSpeed(false), time);
        keeper.newRun.slowToStop(18, 0.01f);
        keeper.newRun.standStill(kicker.PlayerMovementModel.KeeperDiveGetUpTimeFast);
        keeper.setNewRun();
        keeper.setIndependent(indyTypes.DIVING, match.time, match.time + time + 2.5f, false);
        cPlayer.Announce("IsNextSave", true);
        cPlayer.Announce("IsNextSet", true);
        match.fiftyFiftyState = true;

        v3d here = kicker.getPosition(0);
        info.Set("players", kicker.LastTwoOnBall());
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

    private cPlayResult LeavesPitch(cCollisionInfo crossing)
    {
        if (crossing.IsGoal)
        {
            if (kicker.teamPos != 1 && crossing.pPosVal.vx * team.goalDirection < 0)
            {
                // Nobody but a keeper rolls a loose ball into his own goal.
                v3d from = match.ball.getPosition(0);
                config.projectile = kicker.calcFreeBall(new v3d(0, 4, 0), v3d.zero, from, meConst.BALL_GRAVITY);
                match.ball.kick(config.projectile);
                return kicker.interceptFreeBallNew(config, true);
            }
            if (crossing.t > cPlayer.SoonestState && KeeperClaimsOnLine(crossing) is { } claimed)
                return claimed;
        }
        else if (crossing.hitBoundary && config.intendedTarget is { } intended)
        {
            kicker.InterceptMoveTowardsPoint(
                intended, v3d.flattenZ(crossing.pPosVal), intended.maxSpeed(false), 0, crossing.t - 0.005f);
        }

        crossing.t = MathF.Max(crossing.t, cPlayer.SoonestState);
        return kicker.DeadBall(crossing, actions.NONE);
    }

    private cPlayResult? KeeperClaimsOnLine(cCollisionInfo crossing)
    {
        cTeam defending = crossing.pPosVal.vx * match.HomeTeam.goalDirection > 0 ? match.AwayTeam : match.HomeTeam;
        if (!defending.teamPos.TryGetValue(1, out cPlayer? keeper) || keeper.isIndependent(0))
            return null;

        float time = crossing.t - 0.005f;
        keeper.interceptCachedData.RefreshCache(keeper, match.time, 0, match.ball.getPosition(0).vz, kicker, false);
        if (!keeper.interceptPoint(kicker, crossing.pPosVal, time, 0.5f, false, 0).success)
            return null;

        v3d inside = crossing.pPosVal + new v3d(0.01f * keeper.team.goalDirection, 0, 0);
        keeper.appendRun(inside, cSoccerEngine.runTypes.TIME, keeper.maxSpeed(false), time, 50);
        keeper.interceptRotate(kicker.getPosition(0), inside, time);
        return new cPlayResult
        {
            t = time,
            engineStateVal = engineStates.PLAYER_IN_CONTROL,
            teamInPlay = keeper.team.homeAway,
            action = actions.PASS,
            playerOnBall = keeper.playerNum,
        };
    }
}
