using static ME.cPlayer;
using static ME.ModularMatchSections;
using static ME.PitchData.Dimensions.Pitch;

namespace ME;

/// <summary>One shot: it is struck, and somebody stops it, or it ends in the goal, at its frame or behind a line.</summary>
internal sealed partial class ShotAtGoal
{
    private const float SecondsLookedAhead = 6;

    private readonly cMatch match;
    private readonly DeterministicRandom rand;
    private readonly cActionShoot action;
    private readonly cPlayer shooter;
    private readonly cTeam opponents;
    private readonly cPlayer? keeper;
    private readonly v3d from;
    private readonly int direction;
    private readonly bool isPenalty, isFreeKick;

    /// <summary>To the middle of the goal, and in degrees how far from straight before it.</summary>
    private readonly float distance, angle;

    private Strike strike;

    /// <summary>Where the flight meets the goal, its frame or a line, if it does.</summary>
    private cCollisionInfo? end;

    /// <summary>Points of the flight at which somebody could be.</summary>
    private List<int> reachable = [];

    /// <summary>A good shot is on target, or comes back into play from the frame.</summary>
    private bool isGood, isOnTarget;

    public ShotAtGoal(cPlayer shooter, cActionShoot action)
    {
        (this.shooter, this.action, match, rand) = (shooter, action, shooter.match, shooter.soccerEngine.rand);
        opponents = shooter.team.otherTeam;
        keeper = shooter.GetOppositionKeeper();
        from = match.ball.getPosition(0);
        direction = action.goalDirection != 0 ? action.goalDirection : shooter.team.goalDirection;
        isPenalty = action.specialType == cSoccerEngine.specialShotTypes.PEN;
        isFreeKick = action.specialType == cSoccerEngine.specialShotTypes.FREE_KICK;
        v3d toGoal = ToGoal;
        distance = v3d.length(toGoal);
        angle = v3d.radToDeg(Maths.Atan2(MathF.Abs(toGoal.vy), MathF.Abs(toGoal.vx)));
    }

    private v3d ToGoal => new v3d(HalfLength * direction, 0, 0) - from;

    public cPlayResult Play()
    {
        match.lastShotTime = match.time;
        ChooseStrike();
        p3d flight = Kick();
        NoteForm();
        ThrowBlockersInTheWay();
        Stop? stop = FindStop();
        TurnTo(shooter, strike.Aim, 0);

        cPlayResult result = stop is { } cutOut
            ? cutOut.Player.teamPos == 1 ? CutOutByKeeper(cutOut) : CutOutByDefender(cutOut)
            : end == null ? RunFree(flight) : ReachGoalOrLine(end);
        result.action = actions.SHOOT;
        return result;
    }

    private p3d Kick()
    {
        cBall ball = match.ball;
        p3d flight = shooter.calcKick(strike.Aim, new cRange(strike.Speed, strike.Speed), strike.Curl, from, strike.LaunchAngle,
            meConst.BALL_FRICTION, meConst.BALL_AIR_FRICTION, false, 0);
        ball.kick(flight);
        flight.genPoints(ball, SecondsLookedAhead, FlightStep, false);
        end = p3d.collidePoints(ball.posList, ball, ball.posListLength, true, FlightStep, 0);
        // The points go on past a post, and come back from the edge of the net; nobody stops the shot there.
        if (end != null)
            ball.posListLength = Math.Min(ball.posListLength, (int)(end.t / FlightStep) + 2);
        isOnTarget = end is { IsGoal: true };
        isGood = strike.IsGood || isOnTarget || ReboundsInwards();
        reachable = p3d.prunePoints(ball.posList, ball.posListLength, false);
        return flight;
    }

    private bool ReboundsInwards()
    {
        if (end == null || end.hitBoundary || end.postIndex < 0 || end.vel.vx * direction <= 0)
            return false;
        return end.postIndex == KEY.postsBar ? end.pVel.vz < 0 : end.pVel.vy * (end.postIndex == KEY.postsL ? -1 : 1) < 0;
    }

    private void NoteForm()
    {
        cForm form = shooter.form;
        if (isGood)
            form.AddWin(formPlayerTypes.forward, cConfidenceConstants.shotOnTarget, cFormConstants.shotOnTarget);
        else if (distance < 10 && (distance < 4 || angle < 70))
            form.AddLoss(formPlayerTypes.forward, cConfidenceConstants.shotEasyMiss, cFormConstants.shotEasyMiss);
        else
            form.AddWin(formPlayerTypes.forward, cConfidenceConstants.shotNotOnTarget, cFormConstants.shotNotOnTarget);
    }

    private void ThrowBlockersInTheWay()
    {
        foreach ((int position, cPlayer opponent) in opponents.teamPos)
        {
            if (position == 1 || v3d.dist(opponent.getPosition(0), from) < 2)
                continue;
            int reached = FirstPointWithinDive(opponent, 0.35f);
            if (reached < 0)
                continue;
            MEEventHelpers.AddBlockMEEvent(opponent.Pointer, match.time + reached * FlightStep);
            opponent.newRun.FinishAtTime(match.time);
            opponent.newRun.slowToStop(9, 5);
            opponent.KeepRun();
        }
    }

    private int FirstPointWithinDive(cPlayer player, float tolerance)
    {
        cBall ball = match.ball;
        for (int i = 1; i < ball.posListLength; i++)
            if (player.interceptPointDive(ball.posList[i], i * FlightStep, tolerance) >= 0)
                return i;
        return -1;
    }

    /// <summary>Whom the shot hits, or who gets to it before. A penalty is up to the keeper's dive alone.</summary>
    private Stop? FindStop()
    {
        if (isPenalty)
            return null;
        Stop? reached = null;
        int last = match.ball.posListLength - 1;
        bool goesOut = end is { hitBoundary: true, IsGoal: false };
        if (!goesOut && FindInterception() is { player: { } stopper, index: >= 0 } found)
        {
            last = reachable[found.index];
            reached = new Stop(stopper, last * FlightStep, match.ball.posList[last]);
        }
        return FirstHit(last) ?? reached;
    }

    private Stop? FirstHit(int last)
    {
        v3d[] points = match.ball.posList;
        for (int i = 1; i <= last; i++)
        {
            Stop? first = null;
            foreach ((_, cPlayer opponent) in opponents.teamPos)
            {
                float share = opponent.HitAt(from, points[i - 1], points[i], i * FlightStep);
                float time = (i - 1 + share) * FlightStep;
                if (share >= 0 && !(first?.Time <= time) && action.ignorePlayers?.Contains(opponent.playerNum) != true)
                    first = new Stop(opponent, MathF.Max(time, SoonestState), v3d.Lerp(points[i - 1], points[i], share));
            }
            if (first != null)
                return first;
        }
        return null;
    }

    private cInterception FindInterception()
    {
        v3d[] points = match.ball.posList;
        int last = reachable.Count - 1;
        cInterception found =
            opponents.shotCheckInterception(points, reachable, FlightStep, last, 0, 0.5f, action.ignorePlayers);
        if (!strike.FromAbility || found.player is not { teamPos: 1 } stopper)
            return found;

        // A special shot beats a keeper who would have to go far for it.
        float reach = stopper.interceptPointList(reachable, points, last, FlightStep, 0, 0.5f,
            stopper.getPosition(0), 4, stopper.maxSpeed() / 2, 0, 0);
        return reach >= 0 ? new cInterception(stopper, (int)reach, 0) : new cInterception();
    }

    private cPlayResult CutOutByKeeper(Stop stop)
    {
        (cPlayer stopper, float time, _) = stop;
        RunIntoFlight(stop);
        stopper.newRun.slowToStop(18, 0.01f);
        stopper.newRun.standStill(stopper.PlayerMovementModel.KeeperDiveGetUpTimeFast);
        shooter.AddKeeperDiveAnimation(stopper, stopper.getPosition(time) - from, match.time + time, true);
        match.fiftyFiftyState = true;

        ESI info = NewInfo();
        info.Set("players", shooter.LastTwoOnBall());
        info.Set("shotPos", from);
        return End(time, engineStates.KEEPER_MAKING_SAVE, info, stopper, false);
    }

    private cPlayResult CutOutByDefender(Stop stop)
    {
        RunIntoFlight(stop);
        LetKeeperDiveInVain();
        isOnTarget = false;
        ESI info = NewInfo();
        info.Set("type", "tackle");
        info.Set("interceptVel", v3d.zero);
        return End(stop.Time, engineStates.INTERCEPT, info, stop.Player, true);
    }

    private static void RunIntoFlight(Stop stop)
    {
        (cPlayer stopper, float time, v3d point) = stop;
        float topSpeed = stopper.maxSpeed();
        stopper.ReleaseRun();
        stopper.move(point, cSoccerEngine.runTypes.TIME, topSpeed, time);
        if (v3d.length(stopper.newRun.endVelocity()) > topSpeed + 2)
        {
            stopper.ReleaseRun();
            stopper.move(point, cSoccerEngine.runTypes.SPEED, topSpeed, time);
        }
    }

    private void LetKeeperDiveInVain()
    {
        if (keeper == null)
            return;
        int reached = FirstPointWithinDive(keeper, 6);
        if (reached < 0)
            reached = match.ball.posListLength - 1;
        v3d dive = shooter.CalculateDiveVector(shooter.startPosition, keeper.startPosition, strike.Aim);
        shooter.AddKeeperDiveAnimation(keeper, dive, match.time + reached * FlightStep, false);
    }

    private cPlayResult RunFree(p3d flight)
    {
        cPlayResult result = shooter.interceptFreeBallNew(
            new InterceptFreeBallConfig { projectile = flight, timeStep = FlightStep }, true);
        ESI info = result.engineStateInfo ??= new ESI();
        if (isPenalty)
            info.Set("shotInfo", 1);
        info.Set("shotBlocked", false);
        info.Set("shotOnTarget", isGood);
        AnnounceOutcome(false);
        ShowShot(isOnTarget, result.t, true);
        return result;
    }

    private cPlayResult ReachGoalOrLine(cCollisionInfo crossing)
    {
        bool isDiving = false;
        var saved = new cPlayResult { engineStateInfo = NewInfo() };
        if (keeper?.checkDive(shooter, crossing, saved, direction, strike.Aim, out isDiving,
            reachable, FlightStep, isPenalty, isGood, true) == true)
        {
            ESI savedInfo = saved.engineStateInfo;
            savedInfo.SetIfMissing("shotPos", from);
            savedInfo.Set("shotInfo", 1);
            savedInfo.Set("shotBlocked", false);
            savedInfo.Set("shotOnTarget", isGood);
            AnnounceOutcome(true);
            ShowShot(false, 0, true);
            return saved;
        }

        if (!isDiving)
            LetKeeperDiveInVain();
        ESI deadBall = shooter.createDeadBallEngineStateInfo(crossing);
        int state = deadBall.GetInt("engineState");
        if (state == engineStates.OUT_OF_PLAY)
        {
            isOnTarget = false;
            MEEventHelpers.AddEmotionMEEvent(shooter.Pointer, match.time + crossing.t, MEEmotion.Sad, null);
        }
        return End(crossing.t, state, deadBall.Get<ESI>("engineStateInfo") ?? NewInfo(), shooter, false);
    }

    private cPlayResult End(float time, int engineState, ESI info, cPlayer holder, bool isBlocked)
    {
        ShowShot(isOnTarget, time, false);
        if (isPenalty)
            info.Set("shotInfo", 1);
        info.Set("shotBlocked", isBlocked);
        info.Set("shotOnTarget", isGood);
        info.SetIfMissing("shooterPosition", from);
        info.SetIfMissing("shotEndPos", strike.Aim);
        AnnounceOutcome(isBlocked);
        return new cPlayResult
        {
            t = time,
            engineStateVal = engineState,
            engineStateInfo = info,
            teamInPlay = holder.team.homeAway,
            playerOnBall = holder.playerNum,
        };
    }

    private void AnnounceOutcome(bool isSave)
    {
        Announce("IsNextSave", isSave);
        Announce("IsNextMiss", !isGood);
        Announce("IsNextSet", true);
    }

    /// <summary>Somebody in the way of the ball.</summary>
    private readonly record struct Stop(cPlayer Player, float Time, v3d Point);

    private static ESI NewInfo() => new() { { "type", "shot" } };

    private void ShowShot(bool hitsTarget, float endTime, bool isIntercepted) =>
        MEEventHelpers.AddShotMEEvent(shooter.Pointer, match.time, strike.Aim.ToScreen(true), hitsTarget, strike.Speed,
            shooter.attributes.finishing.value, strike.AbilityID, action.IsSetPiece, endTime, isIntercepted);
}
