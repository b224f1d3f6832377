namespace ME;

/// <summary>A pass into space that the user aims: the kick shape that serves it best, and what becomes of it.</summary>
public partial class cPlayer
{
    private const float Skipped = -1000;
    private const float Unreached = -100;
    private const float StrongCurl = 5;

    /// <summary>How much each kick shape is worth beside the others.</summary>
    private static readonly float[] ShapeWorth = [1, 0.7f, 0.6f, 0.5f, 1, 0.7f, 0.6f, 0.5f];

    private readonly SpaceballCustomData[] customSpaceballData = new SpaceballCustomData[(int)eConfigType.TOTAL_CONFIG_TYPES];
    private readonly SpaceballCustomResult[] customSpaceballResults =
        new SpaceballCustomResult[(int)eConfigType.TOTAL_CONFIG_TYPES];

    public cPlayResult spaceBallCustom(cActionSpaceball action)
    {
        v3d ball = match.ball.getPosition(0);
        v3d target = action.passPos;
        float distance = v3d.dist(ball, target);
        if (action.ThrottleSpaceball)
        {
            v3d here = getPosition(0);
            target = here + v3d.normScale(target - here, MathF.Min(0.25f * distance, 10));
            distance = v3d.dist(ball, target);
        }
        if (action.WhippedCross && !action.forceTurnover)
            return WhippedCross(action, target);

        List<cPlayer> receivers = SpaceBallReceivers(action, distance);
        v3d curl = action.curl * Math.Clamp((distance - 5) / 25, 0, 1);
        SpaceballCustomResult best;
        if (action.forceTurnover)
        {
            best = GetCustomSpaceballScore(new SpaceballCustomData(eConfigType.Mid, target,
                action.speedRange, action.angle, curl, action.alongGround, receivers, BothSidesMayHead));
            ShowPassIntoSpace(action, target, action.isSetPiece);
            match.ball.kick(best.config.projectile);
            return spaceBallAftermath(Resolve(best), target);
        }

        DescribeShapes(action, target, curl, receivers);
        for (int i = 0; i < customSpaceballResults.Length; i++)
        {
            customSpaceballResults[i] = IsTried(action, i)
                ? GetCustomSpaceballScore(customSpaceballData[i])
                : new SpaceballCustomResult((eConfigType)i) { genResult = GetCachedInterceptResult(), score = Skipped };
        }
        best = GetHighestScoringCustomSpaceBall();
        // Nobody has heard of the pass yet, so the winner of a duel may still keep the ball.
        if (action.ThrottleSpaceball && best.genResult is { player0: not null } taken
            && taken.index1 * best.config.timeStep < QuickestPlay)
            return new cPlayResult();
        ShowPassIntoSpace(action, target, false);
        p3d flight = best.config.projectile;
        ShowFlight(flight);
        match.ball.kick(flight);

        if (best.genResult is { player0: null } && GetOppositionKeeper() is { } keeper
            && WillProjectileReachGoal(flight, out cCollisionInfo? crossing)
            && crossing!.pPosVal.vx * team.goalDirection > 0)
            return PassAtGoal(best, keeper, crossing);

        cPlayResult result = Resolve(best);
        ChaseInterceptor(best, result.t);
        return spaceBallAftermath(result, target);
    }

    /// <summary>Tries one kick shape. This kicks the match ball, whose path the search reads.</summary>
    public SpaceballCustomResult GetCustomSpaceballScore(SpaceballCustomData data)
    {
        v3d from = match.ball.getPosition(0);
        p3d flight = data.stayFlat
            ? calcKick(data.passPos, data.speedRange, data.curl, from, data.launchAngle, data.groundFriction,
                data.airFriction, true, 0)
            : calcKickFromAngle(data.launchAngle, from, data.passPos, data.curl, Gravity, 0, data.speedRange);
        match.ball.kick(flight);

        var config = new InterceptFreeBallConfig
        {
            projectile = flight, ballTarget = new InterceptTarget(data.passPos, null), fullDepth = true
        };
        contenders.Clear();
        contenders.AddRange(data.players);
        var search = new cInterceptPointGenConfig(flight, contenders, config.timeStep, 0, data.canHeader,
            config.pruneUp, config.controlling, 0, 0)
        {
            ballTarget = config.ballTarget,
            fullDepth = true,
        };
        var result = new SpaceballCustomResult(data.configType)
        {
            config = config, genResult = interceptPointGen(search), score = Unreached
        };
        if (result.genResult?.player0 is not { } receiver)
            return result;

        float missed = v3d.dist(result.genResult.ballPoints[result.genResult.index0], data.passPos);
        result.score = 100 * (1 - MathF.Min(1, missed / 50));
        if (receiver.team != team || result.genResult.player1 != null)
            result.score *= 0.5f;
        return result;
    }

    public SpaceballCustomResult GetHighestScoringCustomSpaceBall()
    {
        SpaceballCustomResult best = customSpaceballResults[0];
        int equal = 1;
        for (int i = 1; i < customSpaceballResults.Length; i++)
        {
            SpaceballCustomResult result = customSpaceballResults[i];
            if (result.score > 0)
                result.score *= ShapeWorth[i];
            // Where nobody gets to the ball, the first shape goes where it was aimed and the steep ones fly far beyond.
            if (result.score < best.score || result.score == Unreached && best.score == Unreached)
                continue;
            equal = result.score > best.score ? 1 : equal + 1;
            // Each of the equal ones has the same chance to be the last one kept.
            if (equal == 1 || DeterministicRandoms.Noise.Int(equal) == 0)
                best = result;
        }
        return best;
    }

    public cPlayResult spaceBallAftermath(cPlayResult result, v3d passPos)
    {
        bool success = result.action == actions.PASS && result.teamInPlay == team.homeAway;
        form.AddWinOrLoss(formPlayerTypes.frontlines, success, cConfidenceConstants.spaceBall, cFormConstants.spaceBall);
        if (!success)
            return result;
        if (team.checkOffsideNew(this, result.playerOnBall, result.teamInPlay, result.t) is { } offside)
            return offside;
        result.backpass = true;
        return result;
    }

    /// <summary>Rolls the ball towards a point, without trying other kicks first.</summary>
    public cPlayResult spaceBallAlongGround(cActionSpaceball action)
    {
        v3d target = action.passPos + soccerEngine.rand.randXY(action.errorRadius);
        p3d flight = calcKick(target, action.speedRange, v3d.zero, match.ball.getPosition(0), 0,
            meConst.BALL_FRICTION, meConst.BALL_AIR_FRICTION, true, 0);
        match.ball.kick(flight);
        cPlayResult result = interceptFreeBallNew(flight, TeamID.UNDEFINED, true, true, null, false, false,
            SampleStep, false, false, null, true);
        ShowPassIntoSpace(action, target, false);
        return spaceBallAftermath(result, target);
    }

    public bool WillProjectileReachGoal(p3d projectile, out cCollisionInfo? col)
    {
        cBall ball = match.ball;
        projectile.genPoints(ball, 6, SampleStep, false);
        col = p3d.collidePoints(ball.posList, ball, ball.posListLength, true, SampleStep, 0);
        return col is { hitBoundary: true } && col.boundaryInfo[0] == BoundaryGoal;
    }

    private List<cPlayer> SpaceBallReceivers(cActionSpaceball action, float distance)
    {
        var receivers = new List<cPlayer>(22);
        for (int position = 1; position <= 11; position++)
        {
            if (!action.forceTurnover && team.teamPos.TryGetValue(position, out cPlayer? mate)
                && (mate != this || distance >= 10))
                receivers.Add(mate);
            if (action.canIntercept)
                AddAt(receivers, team.otherTeam, position);
        }
        return receivers;
    }

    private void DescribeShapes(cActionSpaceball action, v3d target, v3d curl, List<cPlayer> receivers)
    {
        float power = action.speedRange.min;
        var fast = new cRange(25, 36, power);
        var lob = new cRange(17, 26, power);
        var drive = new cRange(22, 30, power);
        bool flat = action.alongGround || v3d.lengthSquared(curl) < StrongCurl;
        Describe(eConfigType.Ground, flat ? fast : drive, flat ? 0 : 5, flat);
        Describe(eConfigType.Low, lob, 15);
        Describe(eConfigType.Mid, lob, 25);
        Describe(eConfigType.High, lob, 35);
        Describe(eConfigType.Extra1, drive, 5);
        Describe(eConfigType.Extra2, drive, 15);
        Describe(eConfigType.Extra3, drive, 25);
        Describe(eConfigType.Extra4, drive, 35);

        void Describe(eConfigType type, cRange range, float degrees, bool stayFlat = false) => customSpaceballData[(int)type] =
            new SpaceballCustomData(type, target, range, degrees * Degree, stayFlat ? v3d.zero : curl,
                stayFlat, receivers, BothSidesMayHead);
    }

    /// <summary>A ball along the ground has one shape, even when it should be lofted too.</summary>
    private static bool IsTried(cActionSpaceball action, int shape)
    {
        if (action.alongGround)
            return shape == (int)eConfigType.Ground;
        return !action.lofted
            || (eConfigType)shape is not (eConfigType.Ground or eConfigType.Low or eConfigType.Extra1 or eConfigType.Extra2);
    }

    private cPlayResult Resolve(SpaceballCustomResult shape) =>
        shape.genResult == null
            ? new LooseBall(this, shape.config, true).GoesToNearest()
            : PerformFreeBallInterception(shape.config, shape.genResult, true);

    private void ShowPassIntoSpace(cActionSpaceball action, v3d target, bool isSetPiece)
    {
        BookKick(action.SpecialAbilityID);
        MEEventHelpers.AddPassSpaceMEEvent(Pointer, match.time, target.toVector3(), isSetPiece, action.SpecialAbilityID);
    }

    private cPlayResult WhippedCross(cActionSpaceball action, v3d target)
    {
        List<cPlayer>? ignore = null;
        if (!action.canIntercept)
        {
            ignore = new List<cPlayer>(16);
            foreach ((_, cPlayer opponent) in team.otherTeam.players)
                ignore.Add(opponent);
        }
        p3d flight = calcKick(target, action.speedRange, action.curl, startPosition, action.angle,
            meConst.BALL_FRICTION, meConst.BALL_AIR_FRICTION, true, 0);
        match.ball.kick(flight);
        ShowPassIntoSpace(action, target, action.isSetPiece);
        return interceptFreeBallNew(
            flight, TeamID.UNDEFINED, true, true, ignore, false, false, SampleStep, false, false, null, true);
    }

    /// <summary>The keeper dives for it as for a shot, and it counts as one.</summary>
    private cPlayResult PassAtGoal(SpaceballCustomResult shape, cPlayer keeper, cCollisionInfo crossing)
    {
        var result = new cPlayResult();
        List<int> reachable = p3d.prunePoints(match.ball.posList, match.ball.posListLength, false);
        bool isSaved = keeper.checkDive(this, crossing, result, team.goalDirection, crossing.p2, out _,
            reachable, SampleStep, false, true, true);
        if (!isSaved)
            result = Resolve(shape);
        ESI info = result.engineStateInfo ??= new ESI();
        info.SetIfMissing("shooterPosition", getPosition(0));
        info.SetIfMissing("shotEndPos", crossing.p2);
        info.Set("shotInfo", 0);
        info.Set("shotBlocked", false);
        info.Set("shotOnTarget", true);
        Announce("IsNextSave", isSaved);
        Announce("IsNextMiss", false);
        Announce("IsNextSet", true);
        result.action = actions.SHOOT;
        return result;
    }

    /// <summary>Whoever of the other side would have been first to another shape goes after this one.</summary>
    private void ChaseInterceptor(SpaceballCustomResult best, float time)
    {
        if (best.genResult?.player0 is not { } receiver)
            return;
        cPlayer? chaser = null;
        float nearest = float.MaxValue;
        foreach (SpaceballCustomResult other in customSpaceballResults)
        {
            if (other.genResult?.player0 is not { } first || first.team == receiver.team || first.teamPos == 1)
                continue;
            float distance = v3d.dist(other.genResult.ballInterceptPoint, best.genResult.ballInterceptPoint);
            if (distance >= nearest)
                continue;
            nearest = distance;
            chaser = first;
        }
        if (chaser == null)
            return;
        v3d point = best.genResult.ballInterceptPoint;
        float soonest = v3d.distXY(chaser.getPosition(0), point) / chaser.maxSpeed();
        chaser.newRun.chopEnd(match.time);
        chaser.playerMoved(false, false);
        chaser.move(point, cSoccerEngine.runTypes.TIME, 9, MathF.Max(time + 0.7f, soonest), 0.5f);
        chaser.newRun.standStill(0.1f);
    }
}
