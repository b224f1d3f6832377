/*
 * Plays a pass into space, from the aimed point to the result the engine goes on with. The
 * constructor settles target, distance and curl from the positions of that moment, so an object
 * serves for one pass. Play sends a forced turnover and a whipped cross their own ways; otherwise
 * it scores up to eight kick shapes, kicks the best, and treats it as a shot or as a ball to be
 * intercepted. Shapes and scores lie in arrays of the kicker: they are described first, then
 * scored, and ChaseInterceptor reads them once more at the end.
 */
using static ME.cPlayer;

namespace ME;

/// <summary>A pass into space that the user aims: the kick shape that serves it best, and what becomes of it.</summary>
internal sealed class AimedSpaceBall
{
    /// <summary>
    /// Skipped is the score of a shape that was not tried, to rank it below the others. StrongCurl
    /// is held against a squared length, so it stands for a curl of about 2.24. From ShortPass
    /// upwards the kicker may run after his own ball.
    /// </summary>
    private const float Skipped = -1000, StrongCurl = 5, ShortPass = 10, Degree = meConst.DEG_TO_RAD;

    private readonly cMatch match = cMatch.instance;
    private readonly cPlayer kicker;
    private readonly cTeam team;
    private readonly cActionSpaceball action;
    /// <summary>
    /// The target is nearer than action.passPos for a throttled pass, and the curl is weaker than
    /// the action's for a short one.
    /// </summary>
    private readonly v3d target, curl;
    private readonly float distance;

    public AimedSpaceBall(cPlayer kicker, cActionSpaceball action)
    {
        (this.kicker, team, this.action) = (kicker, kicker.team, action);
        v3d ball = match.ball.getPosition(0);
        target = action.passPos;
        distance = v3d.dist(ball, target);
        if (action.ThrottleSpaceball)
        {
            v3d here = kicker.getPosition(0);
            // A throttled ball goes the same way but only a quarter as far, 10 at most, measured
            // from the kicker: 20 becomes 5, and 60 becomes 10. The distance is then taken anew,
            // because curl and receivers depend on it.
            target = here + v3d.normScale(target - here, MathF.Min(0.25f * distance, 10));
            distance = v3d.dist(ball, target);
        }
        // Short passes are not bent: up to 5 there is no curl, at 17.5 half of it, from 30 on all
        // of it.
        curl = action.curl * Math.Clamp((distance - 5) / 25, 0, 1);
    }

    public cPlayResult Play()
    {
        // Comes before the cross, so a forced turnover wins when both are set.
        if (action.forceTurnover)
            return LoseBall();
        if (action.WhippedCross)
            return WhipIn();
        // The time until someone takes the ball is index1 times the time step. If a throttled pass
        // would be taken sooner than QuickestPlay, the empty result is returned before the ball is
        // kicked.
        SpaceballCustomResult best = ChooseShape();
        // Nobody has heard of the pass yet, so the winner of a duel may still keep the ball.
        if (action.ThrottleSpaceball && best.genResult is { player0: not null } taken
            && taken.index1 * best.config.timeStep < QuickestPlay)
            return new cPlayResult();
        kicker.ShowPassIntoSpace(action, target, false);
        p3d flight = best.config.projectile;
        ShowFlight(flight);
        // Has to precede what follows, since ShootAtGoal reads the ball's new path from
        // match.ball.
        match.ball.kick(flight);

        // A shot only if the interception search found no player and the flight enters the goal
        // this team attacks; the sign of x times goalDirection rules out its own.
        if (best.genResult is { player0: null } && kicker.GetOppositionKeeper() is { } keeper
            && kicker.WillProjectileReachGoal(flight, out cCollisionInfo? crossing)
            && crossing!.pPosVal.vx * team.goalDirection > 0)
            return ShootAtGoal(best, keeper, crossing);

        cPlayResult result = Resolve(best);
        // Needs the time of the result, so it follows Resolve.
        ChaseInterceptor(best, result.t);
        return kicker.spaceBallAftermath(result, target);
    }

    private cPlayResult LoseBall()
    {
        // One shape only, with the speed and angle of the action itself. Receivers leaves out the
        // team-mates when a turnover is forced, so just opponents can get to it, and these only if
        // canIntercept is set.
        SpaceballCustomResult only = kicker.GetCustomSpaceballScore(new SpaceballCustomData(eConfigType.Mid, target,
            action.speedRange, action.angle, curl, action.alongGround, Receivers(), BothSidesMayHead));
        kicker.ShowPassIntoSpace(action, target, action.isSetPiece);
        match.ball.kick(only.config.projectile);
        return kicker.spaceBallAftermath(Resolve(only), target);
    }

    private cPlayResult WhipIn()
    {
        List<cPlayer>? ignore = null;
        if (!action.canIntercept)
        {
            // When the cross may not be intercepted, the whole other team is put on the list of
            // players to ignore.
            ignore = new List<cPlayer>(16);
            foreach ((_, cPlayer opponent) in team.otherTeam.players)
                ignore.Add(opponent);
        }
        // Takes the full curl of the action, not the one weakened for short distances, and
        // compares no shapes.
        p3d flight = kicker.calcKick(target, action.speedRange, action.curl, kicker.startPosition, action.angle,
            meConst.BALL_FRICTION, meConst.BALL_AIR_FRICTION, true, 0);
        match.ball.kick(flight);
        kicker.ShowPassIntoSpace(action, target, action.isSetPiece);
        return kicker.interceptFreeBallNew(new InterceptFreeBallConfig { projectile = flight, ignore = ignore }, true);
    }

    private List<cPlayer> Receivers()
    {
        var receivers = new List<cPlayer>(22);
        for (int position = 1; position <= 11; position++)
        {
            // A place with nobody in it is passed over. The kicker himself counts from a distance
            // of 10, so that he cannot simply collect his own short pass.
            if (!action.forceTurnover && team.teamPos.TryGetValue(position, out cPlayer? mate)
                && (mate != kicker || distance >= ShortPass))
                receivers.Add(mate);
            if (action.canIntercept)
                AddAt(receivers, team.otherTeam, position);
        }
        return receivers;
    }

    private SpaceballCustomResult ChooseShape()
    {
        // Has to come first: the loop reads the shapes that this writes into the kicker's array.
        DescribeShapes(Receivers());
        SpaceballCustomResult[] results = kicker.customSpaceballResults;
        // The index is the eConfigType as well, so data and result of a shape share a slot.
        for (int i = 0; i < results.Length; i++)
        {
            // Skipped shapes get a result too, which overwrites what an earlier pass left in the
            // slot.
            results[i] = IsTried((eConfigType)i)
                ? kicker.GetCustomSpaceballScore(kicker.customSpaceballData[i])
                : new SpaceballCustomResult((eConfigType)i) { genResult = kicker.GetCachedInterceptResult(), score = Skipped };
        }
        return kicker.GetHighestScoringCustomSpaceBall();
    }

    private void DescribeShapes(List<cPlayer> receivers)
    {
        // The lower end of the action's speed range serves as the power for all three ranges.
        float power = action.speedRange.min;
        var fast = new cRange(25, 36, power);
        var lob = new cRange(17, 26, power);
        var drive = new cRange(22, 30, power);
        // A curl of length 2 gives 4 and still counts as flat; one of 3 gives 9 and does not.
        bool flat = action.alongGround || v3d.lengthSquared(curl) < StrongCurl;
        // With a strong curl the ground ball is replaced by a drive at 5 degrees, the same kick as
        // Extra1, because a flat ball loses its curl.
        Describe(eConfigType.Ground, flat ? fast : drive, flat ? 0 : 5, flat);
        Describe(eConfigType.Low, lob, 15);
        Describe(eConfigType.Mid, lob, 25);
        Describe(eConfigType.High, lob, 35);
        Describe(eConfigType.Extra1, drive, 5);
        Describe(eConfigType.Extra2, drive, 15);
        Describe(eConfigType.Extra3, drive, 25);
        Describe(eConfigType.Extra4, drive, 35);

        // Angles are written in degrees above and turned into radians here. The slot follows from
        // the type, so the order of the calls does not matter.
        void Describe(eConfigType type, cRange range, float degrees, bool stayFlat = false) =>
            kicker.customSpaceballData[(int)type] = new SpaceballCustomData(type, target, range, degrees * Degree,
                stayFlat ? v3d.zero : curl, stayFlat, receivers, BothSidesMayHead);
    }

    /// <summary>A ball along the ground has one shape, even when it should be lofted too.</summary>
    private bool IsTried(eConfigType shape)
    {
        if (action.alongGround)
            return shape == eConfigType.Ground;
        // A lofted pass leaves the shapes of 25 and 35 degrees: Mid, High, Extra3 and Extra4.
        // Without that wish each shape is tried.
        return !action.lofted || shape is not (eConfigType.Ground or eConfigType.Low or eConfigType.Extra1 or eConfigType.Extra2);
    }

    /// <summary>
    /// Without an interception result the ball is loose and LooseBall settles who gets it;
    /// otherwise the interception found while scoring is carried out.
    /// </summary>
    private cPlayResult Resolve(SpaceballCustomResult shape) =>
        shape.genResult == null
            ? new LooseBall(kicker, shape.config, true).GoesToNearest()
            : kicker.PerformFreeBallInterception(shape.config, shape.genResult, true);

    /// <summary>The keeper dives for it as for a shot, and it counts as one.</summary>
    private cPlayResult ShootAtGoal(SpaceballCustomResult shape, cPlayer keeper, cCollisionInfo crossing)
    {
        var result = new cPlayResult();
        List<int> reachable = p3d.prunePoints(match.ball.posList, match.ball.posListLength, false);
        bool isSaved = keeper.checkDive(kicker, crossing, result, team.goalDirection, crossing.p2, out _,
            reachable, 1f / 30, false, true, true);
        // If the dive fails, its result is dropped and the ball is played on as a pass would be,
        // so the details below are added to whichever result holds.
        if (!isSaved)
            result = Resolve(shape);
        ESI info = result.engineStateInfo ??= new ESI();
        // Shooter and end point stay as they are if the dive or the interception has already noted
        // them; the entries set below are overwritten.
        info.SetIfMissing("shooterPosition", kicker.getPosition(0));
        info.SetIfMissing("shotEndPos", crossing.p2);
        info.Set("shotInfo", 0);
        info.Set("shotBlocked", false);
        info.Set("shotOnTarget", true);
        Announce("IsNextSave", isSaved);
        Announce("IsNextMiss", false);
        Announce("IsNextSet", true);
        // Set last, so that it replaces the action Resolve may have given. Play returns this
        // result without spaceBallAftermath.
        result.action = actions.SHOOT;
        return result;
    }

    /// <summary>Whoever of the other side would have been first to another shape goes after this one.</summary>
    private void ChaseInterceptor(SpaceballCustomResult best, float time)
    {
        // Without a receiver there is nobody to chase.
        if (best.genResult?.player0 is not { } receiver)
            return;
        v3d point = best.genResult.ballInterceptPoint;
        cPlayer? chaser = null;
        float nearest = float.MaxValue;
        // Looks for players of the side that did not get the ball, whichever that is, leaving out
        // its goalkeeper. Of those first to another shape it takes the one whose meeting point
        // lies nearest to the real one; on a tie the earlier shape wins.
        foreach (SpaceballCustomResult other in kicker.customSpaceballResults)
        {
            if (other.genResult?.player0 is not { } first || first.team == receiver.team || first.teamPos == 1)
                continue;
            float away = v3d.dist(other.genResult.ballInterceptPoint, point);
            if (away >= nearest)
                continue;
            nearest = away;
            chaser = first;
        }
        if (chaser == null)
            return;
        // The least time he needs in a straight line at top speed.
        float soonest = v3d.distXY(chaser.getPosition(0), point) / chaser.maxSpeed();
        // His present run is cut at the start of this state and released before the new one is
        // added, or that would only begin after it.
        chaser.newRun.chopEnd(match.time);
        chaser.ReleaseRun();
        // He arrives 0.7 after the ball is taken, or later if he cannot make it: taken at 2, he
        // comes at 2.7 if he needs 1.8, and at 3.5 if he needs 3.5.
        chaser.move(point, cSoccerEngine.runTypes.TIME, 9, MathF.Max(time + 0.7f, soonest), 0.5f);
        chaser.newRun.standStill(0.1f);
    }
}
