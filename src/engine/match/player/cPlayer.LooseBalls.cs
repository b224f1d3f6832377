namespace ME;

/// <summary>The way to a ball that nobody holds, and the first touch of it.</summary>
public partial class cPlayer
{
    internal const float SoonestState = 0.01f;

    /// <summary>Resolves the ball that the caller has just kicked. This moves players and raises events.</summary>
    public cPlayResult interceptFreeBallNew(InterceptFreeBallConfig config, bool genVisEngineActions) =>
        new LooseBall(this, config, genVisEngineActions).Resolve();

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

    public cPlayResult PerformFreeBallInterception(InterceptFreeBallConfig config,
        cInterceptPointGenResult interceptionResult, bool genVisEngineActions) =>
        new LooseBall(this, config, genVisEngineActions).Resolve(interceptionResult);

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

        var loose = new InterceptFreeBallConfig
        {
            projectile = flight, ignore = action.forceKeepBall ? EverybodyElse() : null, controlling = true
        };
        cPlayResult result = interceptFreeBallNew(loose, false);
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

        if (result.engineStateInfo?.Get<int[]>("boundaryInfo") is [KEY.bGoal, ..])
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

    /// <summary>The state of a ball that met a boundary or a post, with this player last on it.</summary>
    internal cPlayResult DeadBall(cCollisionInfo crossing, actions action)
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

    internal void RunToBall(v3d point, float time, float braking)
    {
        newRun.FinishAtTime(match.time);
        ReleaseRun();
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
    internal static void Announce(string name, bool value)
    {
        SeController.instance.MEMirror.GetMirrorVariable(name).SetValue(value);
    }
}
