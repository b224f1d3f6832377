/*
 * Computes passes, crosses and free kicks. pass_Qev settles speed, target and launch angle through
 * its helpers, kicks the ball along the flight from calcKick, and only then asks
 * interceptFreeBallNew for the outcome, which the offside check may still replace. crossBall_Qev
 * kicks nothing: it returns a plan with one long ball. freeKick_Qev turns stored user input into a
 * space ball or a shot and otherwise leaves the kick to the AI. Errors and heights are drawn from
 * the shared soccerEngine.rand, so the order of the draws is part of the outcome.
 */
namespace ME;

/// <summary>Turns a pass, a cross or a free kick into a flight of the ball and its outcome.</summary>
public static partial class ModularMatchSections
{
    /// <summary>
    /// Seconds between two sampled points of a flight, for passes and shots alike. Shoot_Qev also
    /// divides by it to turn a time into a point index.
    /// </summary>
    internal const float FlightStep = 1f / 30;
    private const float ShortPass = 10;
    /// <summary>
    /// Nearest that a cross may come to the goal line. Shots place the goal at 45, so 8 are left in
    /// front of it.
    /// </summary>
    private const float DeepestCross = 37;

    public static cPlayResult pass_Qev(cPlayer player, cActionPass action, bool genVisEngineActions)
    {
        cMatch match = soccerEngine.match;
        if (action.backpass)
            player.team.playedSafeCount++;

        cRange speed = PassSpeed(action);
        v3d ball = match.ball.getPosition(0);
        v3d target = action.passPos;
        // vNull marks a pass without a fixed point; a receiver must then be set, and the target is
        // where he can take the ball at these speeds.
        if (target == v3d.vNull)
            target = action.receiver!.receiveBallPos(ball, speed.min, speed.max, 0);
        // Both lengths are measured before the error is added, so a misplaced pass keeps the type
        // that was meant.
        bool isShort = v3d.dist(target, ball) < ShortPass;
        bool shortAndLow = ball.vz < 1 && v3d.dist(target, ball) < 18;

        if (action.AllowRandomness)
            target = WithError(target, ball, player, risesWithDistance: !action.alongGround && !shortAndLow);

        v3d curl = action.OverrideCurl ? action.curl : v3d.zero;
        bool stayFlat = action.passType != null && (action.alongGround || shortAndLow);
        p3d flight = player.calcKick(target, speed, curl, ball, LaunchAngle(action),
            meConst.BALL_FRICTION, meConst.BALL_AIR_FRICTION, stayFlat, 0);
        flight.drawTrajectory = true;
        match.ball.kick(flight);
        // The second section begins where the first ends, and that point serves as the
        // destination. A flight of one section has no such point and is left as it is.
        if (flight.sections.Count > 1)
            flight.TrajectoryDestination = flight.sections[1].pos;

        TurnTo(player, target, 2);

        cPlayResult result = player.interceptFreeBallNew(new cPlayer.InterceptFreeBallConfig
        {
            projectile = flight,
            ignore = WhoLetsItPass(player, action),
            timeStep = FlightStep,
            intendedTarget = action.receiver,
            backPass = action.backpass,
            ballTarget = new cPlayer.InterceptTarget(target, action.receiver),
            fullDepth = true,
        }, genVisEngineActions);

        player.BookKick(action.SpecialAbilityID);
        if (genVisEngineActions && action.receiver != null)
            MEEventHelpers.AddPassMEEvent(player.Pointer, match.time, action.receiver.Pointer, match.time + result.t, true,
                action.IsSetPiece, action.SpecialAbilityID);

        // Settled before the offside check, so a pass to an offside team-mate still counts as a
        // win for the passer's form.
        bool success = result.action == actions.PASS && result.teamInPlay == player.team.homeAway;
        player.form.AddWinOrLoss(formPlayerTypes.frontlines, success, cConfidenceConstants.pass, cFormConstants.pass);
        if (success && player.team.checkOffsideNew(player, result.playerOnBall, result.teamInPlay, result.t) is { } offside)
            result = offside;
        else if (action.backpass)
            result.backpass = true;

        // Filled in after the offside check, so that the details reach an offside result too.
        // Values already present are kept.
        ESI info = result.engineStateInfo ??= new ESI();
        info.SetIfMissing("PassStart", ball);
        info.SetIfMissing("PassEnd", target);
        info.SetIfMissing("PassTypeVal", isShort ? 1 : 0);
        return result;
    }

    private static List<cPlayer> WhoLetsItPass(cPlayer player, cActionPass action)
    {
        // The passer is left out because he stands where the flight begins.
        List<cPlayer> ignore = [player];
        if (action.canIntercept)
            return ignore;
        // With interception off the opponents are passed over as well, except the one at position
        // 1, their keeper, who can still take the ball.
        foreach ((int position, cPlayer opponent) in player.team.otherTeam.teamPos)
        {
            if (position != 1)
                ignore.Add(opponent);
        }
        return ignore;
    }

    private static v3d WithError(v3d target, v3d ball, cPlayer player, bool risesWithDistance)
    {
        DeterministicRandom rand = soccerEngine.rand;
        // The passing attribute gives the radius and a draw scales it down. With the debug switch
        // on, these draws are not made, which shifts the ones that follow.
        if (!SeController.instance.debugNoPassError)
            target += rand.randXY(cPlayer.GetErrorRadius(player.attributes.passing.value, 0.05f) * rand.Float());
        if (!risesWithDistance)
            return target;

        float distance = v3d.dist(target, ball);
        // The longer the pass, the higher it may arrive: up to 1 beyond 40, up to 0.4 beyond 30
        // and up to 0.2 beyond 20. At 20 or less the target keeps its height.
        if (distance > 40)
            target.vz = rand.Float();
        else if (distance > 30)
            target.vz = 0.4f * rand.Float();
        else if (distance > 20)
            target.vz = 0.2f * rand.Float();
        return target;
    }

    private static cRange PassSpeed(cActionPass action)
    {
        // A strike range of 10 to 30 gives a pass without a type 14 to 28. With interception off
        // and randomness on, both ends rise by 5, here to 19 and 33.
        cRange strike = soccerEngine.matchSetup.kick.strike;
        cRange speed = action.passType == null ? new cRange(strike.min + 4, strike.max - 2)
            : action.alongGround ? new cRange(MathF.Max(action.passType.min, 0), action.passType.max)
            : new cRange(0, 0);
        return !action.canIntercept && action.AllowRandomness ? new cRange(speed.min + 5, speed.max + 5) : speed;
    }

    private static float LaunchAngle(cActionPass action)
    {
        // FlatKick beats the override, and an override of 0 counts as none. Otherwise a lofted
        // pass leaves at 30 degrees and any other at about 13.
        if (action.FlatKick)
            return 0;
        if (action.KickAngleOverride != 0)
            return action.KickAngleOverride;
        return action.Lofted ? MathF.PI / 6 : MathF.PI / 14;
    }

    internal static void TurnTo(cPlayer player, v3d target, float hold)
    {
        // The turn starts from the present angle and angular velocity, so it joins on to a turn
        // under way. A positive hold keeps the final angle for that long after the turn stops:
        // passes hold for 2, shots not at all.
        float facing = player.rot.angle(0);
        player.rot = cRot.moveTo(facing, cRot.vectorToAngle(player.getPosition(0), target),
            player.rot.angvel(0), 0, 0, cRot.maxSpeed, cRot.maxAcc);
        if (hold > 0)
            player.rot.addSection(player.rot.angle(player.rot.stop), 0, 0, player.rot.stop, player.rot.stop + hold);
    }

    /// <summary>A one-step plan that crosses to the team-mate in the box who is nearest to the wanted point.</summary>
    public static cPlan? crossBall_Qev(cPlayer player, v3d target, cDecisionData? decisionData, float interval)
    {
        DeterministicRandom rand = soccerEngine.rand;
        int direction = player.team.goalDirection;
        List<cPlayer> candidates = player.getPlayersInRect(direction, v3d.zero, 25, 45, -15, 15, interval);
        candidates.Remove(player);
        if (candidates.Count == 0)
            return null;

        cPlayer receiver = candidates[0];
        v3d aim = CrossPoint(receiver, direction, interval);
        foreach (cPlayer candidate in candidates)
        {
            v3d point = CrossPoint(candidate, direction, interval);
            // On equal distance the earlier candidate stays.
            if (v3d.distSquared(point, target) >= v3d.distSquared(aim, target))
                continue;
            receiver = candidate;
            aim = point;
        }

        // Each candidate beyond the first adds 40, and each one but the receiver within 8 of the
        // aim adds 100. Three candidates, one of them close, give 180 plus the modded weight.
        float weight = 40 * (candidates.Count - 1) + cMatchSetup.MODDED_CROSS_WEIGHT.value;
        foreach (cPlayer candidate in candidates)
            if (candidate != receiver && v3d.dist(candidate.getPosition(0.1f), aim) < 8)
                weight += 100;

        float distance = v3d.dist(player.getPosition(interval), aim);

        // Beyond 1 the radius would turn negative and grow again.
        float accuracy =
            Math.Clamp(player.attributes.crossing.value + soccerEngine.match.m_botAI.CurrentProfile.MaxRadiusError, 0, 1);
        float errorRadius = SeController.instance.debugNoCrossError ? 0 : cPlayer.GetErrorRadius(accuracy, 1);
        aim.vz += 2 * rand.Float();

        // The second form grows with distance: 45 gives 22.5 degrees. The clamp below keeps the
        // angle between 15 and 30, so by this form crosses up to 35 leave at 15 and those from 55
        // on at 30.
        float angle = rand.Float() < 0.3f
            ? (10 + 5 * rand.Float()) * meConst.DEG_TO_RAD
            : (distance - 15) / 40 * MathF.PI / 6;

        var plan = new cPlan(subPlan.LONG_BALL);
        plan.actions.Add(new cActionLongball(aim, errorRadius)
        {
            angle = Math.Clamp(angle, 15 * meConst.DEG_TO_RAD, MathF.PI / 6),
            curl = player.getCrossCurl(aim, 0),
            crossWeight = weight,
            receiver = receiver,
        });
        return plan;
    }

    /// <summary>A little ahead of the receiver, but in front of the keeper at either end.</summary>
    private static v3d CrossPoint(cPlayer receiver, int direction, float interval)
    {
        // Multiplying by the direction makes towards goal positive for both sides. At direction -1
        // and a vx of -36.5 the sum is 38, the cap makes it 37, and the point lies at -37.
        v3d point = receiver.getPosition(interval + 1.7f);
        point.vx = MathF.Min(point.vx * direction + 1.5f, DeepestCross) * direction;
        return point;
    }

    public static cPlayResult freeKick_Qev(cPlayer player, cTeam.freeKickTypes type, ESI? options)
    {
        SetPieceInputStore.Data? input = SwipeKickInputController.Instance.SetPieceInputs.GetFreeKickData(player.team.homeAway);
        MEEventHelpers.AddContextMEEEvent(player.Pointer, soccerEngine.match.time, "FREEKICK");

        switch (input)
        {
            case SetPieceInputStore.PassData { PassSettings: var pass }:
                return player.spaceBall(new cActionSpaceball(pass.target, v3d.vNull, 0)
                {
                    speedRange = new cRange(pass.power, 0),
                    alongGround = pass.alongGround,
                    lofted = pass.lofted,
                    customInput = true,
                    curl = pass.curl,
                });

            case SetPieceInputStore.ShootData { ShotData: var shot }:
                return player.shoot(new cActionShoot(v3d.vNull)
                {
                    HasInput = true,
                    Target = shot.Aim,
                    Lofted = shot.Input.Lob,
                    AlongGround = shot.Input.ForceGround,
                    Speed = shot.Power,
                    Curl = shot.Curl,
                    ShowBallTrail = true,
                });

            default:
                // When the AI finds no kick, the ball goes free and the match still has a state to
                // go on with.
                return player.AIPerformsFreeKick(type, options) ?? BallGoesFree(soccerEngine.match);
        }
    }
}
