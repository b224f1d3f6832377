/*
 * Runs a keeper's distribution from the hands as a small state machine that advances by one step
 * per call. SETUP picks the kind of ball; a ball served from a standing position goes straight to
 * KICK, a medium one passes through RUN_UP, and a long one through RUN_UP and RELEASE. Between
 * calls the Distribution object lives only in the restart's record, read from Old at the start and
 * written to Record at the end. A pass that KICK finds unsafe returns to SETUP with ForceLong set.
 */
namespace ME;

public static partial class ModularMatchSections
{
    /// <summary>A place nearer than this is served from where the keeper stands; a run-up could carry him past it.</summary>
    private const float NearKeeperTarget = 25f;

    /// <summary>What the keeper is about to do with the ball in his hands.</summary>
    private sealed class Distribution
    {
        public v3d Target;
        /// <summary>
        /// Null means that nobody is chosen yet; KickFromHands then takes the team mate closest to
        /// Target.
        /// </summary>
        public cPlayer? Receiver;
        public cTeam.eKeeperKickType Kind;
        public cTeam.keeperKickSubStates Step;
        /// <summary>
        /// Set when a pass from the hands is refused, and carried in the record so that the next
        /// SETUP chooses a long ball.
        /// </summary>
        public bool ForceLong;
    }

    /// <summary>The keeper chooses a short, medium or long ball, waits, runs up and releases it.</summary>
    public static void ProcessKeeperKick_Qev(cTeam team)
    {
        SetPieceInputStore.PassData input = Restart.Inputs.KeeperKickPassData;
        if (Restart.Begin(team, "keeperKick", engineStates.KEEPER_KICK_PREPARE, team.keeperKickValueStore,
            input) is not { } restart)
            return;
        cMatch match = restart.Match;
        match.currentSetPiece = eFormationSetPiece.KEEPER_KICK;
        cPlayer keeper = KeeperOf(team);
        restart.NextPlayer = keeper.playerNum;
        restart.Duration = 0.01f;
        // Rebuilds the choice made by the previous step; with no kind recorded, LONG is assumed.
        var kick = new Distribution
        {
            Target = restart.Old.GetVec("targetPos"),
            Receiver = restart.Old.Get<cPlayer>("targetPlayer"),
            Kind = (cTeam.eKeeperKickType)restart.Old.GetInt("kickType", (int)cTeam.eKeeperKickType.LONG),
            Step = (cTeam.keeperKickSubStates)restart.Old.GetInt("subState"),
            ForceLong = restart.Old.GetBool("forceLongKick"),
        };
        switch (kick.Step)
        {
            case cTeam.keeperKickSubStates.SETUP:
                SetUpKeeperKick(restart, keeper, kick);
                break;
            case cTeam.keeperKickSubStates.RUN_UP:
                RunUpWithBall(restart, keeper, kick);
                break;
            case cTeam.keeperKickSubStates.RELEASE:
                DropBall(restart, keeper, kick);
                break;
            case cTeam.keeperKickSubStates.KICK:
                KickFromHands(restart, keeper, kick);
                break;
        }

        // The opponents' formation depends on the Duration and Target that the step has just
        // decided, so it must come after the switch.
        match.formationParams.Set(
            cFormation.cFormationParams.FormationScenario.KeeperKick, team.otherTeam, restart.Duration,
            kick.Target, match.teamVal, 0f, 0f);
        // A field added to Distribution must be written here and read back above, or it is lost
        // before the next step.
        restart.Record.Set("targetPos", kick.Target);
        restart.Record.Set("targetPlayer", kick.Receiver);
        restart.Record.Set("kickType", kick.Kind);
        restart.Record.Set("subState", kick.Step);
        restart.Record.Set("forceLongKick", kick.ForceLong);
        restart.Finish();
    }

    private static void SetUpKeeperKick(Restart restart, cPlayer keeper, Distribution kick)
    {
        cTeam team = restart.Team;
        restart.GiveBall(keeper);
        // Returning here leaves Step at SETUP, so the same choice is tried again on the next call
        // until the wait ends or an aimed input arrives.
        if (restart.IsWaiting && !Restart.Inputs.KeeperKickPassData.IsActive(team.homeAway))
        {
            keeper.standStill(PlacedBallWait);
            restart.Wait(FixedRollbackType.KeeperKick, PlacedBallWait + 0.01f, PlacedBallWait);
            return;
        }

        // The value is dropped, but without this call each later draw from restart.Rand would
        // shift, including the one that chooses the kind of ball.
        restart.Rand.Float(); // belongs to the match's sequence
        restart.Duration = 0.1f;
        // A receiver from an earlier, refused pass must not survive into the new choice.
        kick.Receiver = null;
        // An aimed place 20 m away is served standing, straight through KICK; one at exactly 25 m
        // or more goes on to the run-up.
        if (InputTarget(team) is { } near && v3d.distXY(near, keeper.getPosition(0f)) < NearKeeperTarget)
        {
            (kick.Kind, kick.Target, kick.Step) = (cTeam.eKeeperKickType.SHORT, near, cTeam.keeperKickSubStates.KICK);
            restart.Duration = keeper.standStill(PlacedBallWait);
            Restart.Face(keeper, cRot.vectorToAngle(keeper.startPosition, near));
            return;
        }
        kick.Kind = ChooseDistribution(restart, kick.Kind);
        // The kind is drawn first and overridden afterwards, so a forced or aimed ball uses up the
        // same draw as a free choice.
        if (kick.ForceLong || InputTarget(team) != null)
            kick.Kind = cTeam.eKeeperKickType.LONG;
        if (kick.Kind == cTeam.eKeeperKickType.SHORT && ChooseFullBack(restart) is { } fullBack)
        {
            kick.Receiver = fullBack;
            // Only the opponents' formation sees this zero position, because KickFromHands
            // replaces it with the receiver's own place or an aimed one.
            kick.Target = v3d.zero;
            kick.Step = cTeam.keeperKickSubStates.KICK;
            keeper.standStill(restart.Duration);
            return;
        }
        // A short ball needs a receiver; with nobody free it becomes a medium one, which needs
        // only a place.
        if (kick.Kind == cTeam.eKeeperKickType.SHORT)
            kick.Kind = cTeam.eKeeperKickType.MID;

        // Both coordinates are in the side's own frame and are turned by goalDirection: with -1, a
        // medium ball aims at x = 30 and a long one at x = -15.
        float x = kick.Kind == cTeam.eKeeperKickType.MID ? -30f : 15f;
        kick.Target = InputTarget(team) ?? new v3d(x * team.goalDirection, AcrossByStyle(restart) * team.goalDirection, 0f);
        team.moveKeeperToRunUpPos(keeper, kick.Target, restart.Duration);
        kick.Step = cTeam.keeperKickSubStates.RUN_UP;
    }

    /// <summary>The better the side, the more often it plays out from the back.</summary>
    private static cTeam.eKeeperKickType ChooseDistribution(Restart restart, cTeam.eKeeperKickType otherwise)
    {
        // The keeper's rating is left out of the average, and the divisor is at least 1 so that a
        // side without outfield players does not divide by zero.
        float sum = 0f;
        int outfield = 0;
        foreach ((_, cPlayer player) in restart.Team.players)
        {
            if (player.currentTacticalPos == FormationData.TacticalPos.GK)
                continue;
            sum += player.playerSetup.rating;
            outfield++;
        }
        float average = sum / Math.Max(outfield, 1);
        // An average of 70 gives 0.33 * 0.5 = 0.165 for short and 0.33 * 40 / 45 = 0.293 for
        // medium: a draw below 0.165 is short, one below 0.458 medium, and the rest keep the kind
        // passed in. From 85 upwards each chance stays at 0.33; at 30 or less both are zero.
        float shortChance = 0.33f * Math.Clamp((average - 55f) / 30f, 0f, 1f);
        float midChance = 0.33f * Math.Clamp((average - 30f) / 45f, 0f, 1f);
        float draw = restart.Rand.Float();
        if (draw < shortChance)
            return cTeam.eKeeperKickType.SHORT;
        return draw < shortChance + midChance ? cTeam.eKeeperKickType.MID : otherwise;
    }

    /// <summary>A free full-back on the side that the team likes, else a centre-back, else anybody free.</summary>
    private static cPlayer? ChooseFullBack(Restart restart)
    {
        const int RightBackCode = 8;
        const int LeftBackCode = 2;
        cTeam team = restart.Team;
        // The result is a bit mask tested against PositionCode, so the default value can match
        // backs on more than one side.
        int wanted = team.inst.attackingstyle.value switch
        {
            3 => LeftBackCode,
            4 => RightBackCode,
            _ => FormationData.LeftRightBack,
        };
        var free = new List<cPlayer>();
        foreach ((_, cPlayer player) in team.players)
        {
            if (player.currentTacticalPos == FormationData.TacticalPos.DLR && (PositionCode(team, player) & wanted) != 0)
                team.checkAndAddFullback(player, free);
        }
        // Each wider search runs only while the list is empty, so a free full-back on the wanted
        // side rules out centre-backs altogether.
        if (free.Count == 0)
        {
            foreach ((_, cPlayer player) in team.players)
            {
                if (player.currentTacticalPos == FormationData.TacticalPos.DC)
                    team.checkAndAddFullback(player, free);
            }
        }
        if (free.Count == 0)
        {
            foreach ((_, cPlayer player) in team.players)
            {
                // This last search stops at the first player accepted, so it leaves one candidate
                // and the draw below has no real choice.
                if (player.currentTacticalPos != FormationData.TacticalPos.GK && team.checkAndAddFullback(player, free))
                    break;
            }
        }
        // With three candidates a draw of 0.7 gives index 2; a draw of exactly 1 would give 3,
        // which the minimum brings back to 2. Nothing is drawn when nobody is free.
        return free.Count == 0 ? null : free[Math.Min((int)(restart.Rand.Float() * free.Count), free.Count - 1)];
    }

    private static int PositionCode(cTeam team, cPlayer player) => FormationData.GetFormationPosition(
        MatchdayData.instance.FormationPosHandler.Execute(
            new DelegateStructs.FormationPos(team.formationID, player.teamPos - 1)));

    /// <summary>Where across the pitch a side likes to attack, in its own frame.</summary>
    private static float AcrossByStyle(Restart restart)
    {
        DeterministicRandom rand = restart.Rand;
        // Style 3 yields -25 to -15, style 4 the mirror of that, and style 5 stays within 7.5 of
        // the middle. The caller turns the result by goalDirection.
        return restart.Team.inst.attackingstyle.value switch
        {
            2 => rand.Toss(0.5f) * 20f + rand.minMax(-5f, 5f),
            3 => -20f + rand.minMax(-5f, 5f),
            4 => 20f + rand.minMax(-5f, 5f),
            5 => rand.minMax(-7.5f, 7.5f),
            _ => rand.minMax(-25.6f, 25.6f),
        };
    }

    private static void RunUpWithBall(Restart restart, cPlayer keeper, Distribution kick)
    {
        if (kick.Receiver != null)
            kick.Target = kick.Receiver.getPosition(0f);
        float speed = kick.Kind switch
        {
            cTeam.eKeeperKickType.SHORT => WalkingSpeed,
            cTeam.eKeeperKickType.MID => JoggingSpeed,
            _ => SprintingSpeed,
        };
        keeper.syncToState();
        // The step ends 0.2 before the run does, so the next one begins while he is still moving:
        // a run of 1.5 gives 1.3, and a run of 0.25 is held at 0.1.
        restart.Duration = MathF.Max(keeper.moveTo(RunUpPoint(restart.Team, keeper, kick.Target), speed) - 0.2f, 0.1f);
        Restart.Face(keeper, cRot.vectorToAngle(keeper.startPosition, kick.Target));
        restart.GiveBall(keeper);
        // Only a long ball is dropped before it is struck; the other kinds leave the hands
        // directly in KICK.
        kick.Step = kick.Kind == cTeam.eKeeperKickType.LONG ? cTeam.keeperKickSubStates.RELEASE : cTeam.keeperKickSubStates.KICK;
    }

    /// <summary>5 m towards the target, but not out of the penalty area.</summary>
    private static v3d RunUpPoint(cTeam team, cPlayer keeper, v3d target)
    {
        // The clamp works in a frame turned by goalDirection, so both points pass through pitchPos
        // on the way in and the result passes through it again on the way out.
        v3d from = v3d.pitchPos(team.goalDirection, keeper.getPosition(0f), true);
        v3d point = v3d.distanceFrom(from, 5f, v3d.pitchPos(team.goalDirection, target, true));
        return v3d.pitchPos(team.goalDirection, cPlayer.clampToPenaltyArea(ref point, 0.5f), true);
    }

    private static void DropBall(Restart restart, cPlayer keeper, Distribution kick)
    {
        cMatch match = restart.Match;
        if (kick.Receiver != null)
            kick.Target = kick.Receiver.getPosition(0f);
        // The aim is read again at each step, so a person can still change it after the run-up has
        // begun.
        kick.Target = InputTarget(restart.Team) ?? kick.Target;
        v3d runPoint = RunUpPoint(restart.Team, keeper, kick.Target);
        // The ball leaves 7 faster than the keeper runs, so it goes ahead of him: a run at 5 drops
        // it at 12. The range has equal ends, which fixes the speed.
        float speed = v3d.length(keeper.getVelocity(0f)) + 7f;
        keeper.syncToState();
        restart.Duration = keeper.moveTo(runPoint, SprintingSpeed);
        Restart.Face(keeper, cRot.vectorToAngle(keeper.startPosition, kick.Target));

        // The hand position is the start of the drop, so it is read while the ball still belongs
        // to the keeper.
        v3d hands = match.ball.getPosition(0f);
        match.ball.setPlayer(null);
        match.ball.kick(keeper.calcKick(
            runPoint, new cRange(speed, speed), v3d.zero, hands, MathF.PI / 6f, meConst.BALL_FRICTION,
            meConst.BALL_AIR_FRICTION, false, 0f));
        kick.Step = cTeam.keeperKickSubStates.KICK;
    }

    private static void KickFromHands(Restart restart, cPlayer keeper, Distribution kick)
    {
        cTeam team = restart.Team;
        cPlayer receiver = kick.Receiver ?? team.players[team.getClosePlayer(kick.Target, 0f, [1, keeper.playerNum])];
        // The earlier target serves to find a receiver; from here an unaimed ball, even a long
        // one, goes towards where that man stands.
        kick.Target = InputTarget(team) ?? receiver.getPosition(0f);
        List<cPlayer> ignored = [keeper];
        SetPieceInputStore.PassData input = Restart.Inputs.KeeperKickPassData;
        // When the aimed pass may not be intercepted, the opponents join the keeper in the list
        // that the kick ignores.
        if (input.IsActive(team.homeAway) && !input.PassSettings.canIntercept)
        {
            foreach ((_, cPlayer opponent) in team.otherTeam.players)
                ignored.Add(opponent);
        }

        // What a person aims is never given up for being unsafe.
        bool isAimed = input.IsActive(team.homeAway), isLong = kick.Kind == cTeam.eKeeperKickType.LONG;
        // PassFromHands both tests and kicks, so the order of these conditions matters: an aimed
        // or long ball must not reach it, and a true answer means that the ball has already gone.
        if (!isAimed && !isLong && !PassFromHands(restart, keeper, receiver, kick, ignored))
        {
            // Back to SETUP with the ball still in hand. This place shapes the opponents'
            // formation for the short pause, and SETUP then works out a new one.
            kick.Target = new v3d(15f * team.goalDirection, 0f, 0f);
            kick.Receiver = null;
            kick.ForceLong = true;
            kick.Step = cTeam.keeperKickSubStates.SETUP;
            keeper.standStill(0.1f);
            restart.GiveBall(keeper);
            restart.Duration = 0.1f;
            return;
        }
        if (isAimed || isLong)
        {
            // A long ball rises at 30 degrees and an aimed shorter one at 15. The radius for an
            // aimed ball grows with distance, so 40 m gives 5, while an unaimed one has a fixed
            // 10.
            restart.Take(keeper.longKick(new cPlayer.LongKickConfig
            {
                vTarget = kick.Target,
                IsAimed = isAimed,
                angle = isLong ? MathF.PI / 6f : MathF.PI / 12f,
                IsSetPiece = true,
                radius = isAimed ? v3d.distXY(kick.Target, keeper.startPosition) / 8f : 10f,
                pruneUp = TeamID.BOTH,
                ignorePlayers = ignored,
            }, false));
            // A side that wins the ball must not send the winner away from it.
            if (restart.NextSide == team.homeAway)
                team.otherTeam.block(receiver, restart.Duration);
        }
        // Reached only once the ball has been kicked; the refused pass returns earlier and leaves
        // the set piece in force.
        restart.Match.currentSetPiece = eFormationSetPiece.NONE;
        MEEventHelpers.AddKeeperKickMEEvent(keeper.Pointer, restart.Match.time, kick.Target.ToScreen(true));
        // The new run has to start from his present state, so the sync comes before the braking
        // run is built and set.
        keeper.syncToState();
        keeper.newRun.slowToStop(keeper.maxAccel(), 0.1f);
        keeper.setNewRun();
    }

    /// <summary>Kicks only when the ball will reach its man with no opponent near; answers whether it did.</summary>
    private static bool PassFromHands(Restart restart, cPlayer keeper, cPlayer receiver, Distribution kick, List<cPlayer> ignored)
    {
        const float OpponentTooNear = 8f;
        cTeam team = restart.Team;
        cMatch match = restart.Match;
        bool isShort = kick.Kind == cTeam.eKeeperKickType.SHORT;
        cKick speeds = team.soccerEngine.matchSetup.kick;
        cRange range = isShort
            ? new cRange(speeds.place.min + 4f, speeds.place.max - 2f)
            : new cRange(speeds.pass.min + 2f, speeds.pass.max - 1f);

        v3d ball = match.ball.getPosition(0f);
        // Aims at the place where the receiver can meet a ball of this speed, not at where he
        // stands now.
        v3d target = receiver.receiveBallPos(ball, range.min, range.max, 0f);
        target = match.clampToPitch(target, 0.1f);
        // The error input grows with distance, so a 20 m pass puts in 1 and a 40 m pass 2; a
        // further draw then scales the resulting radius.
        float error = cPlayer.GetErrorRadius(keeper.attributes.distribution.value, 0.05f * v3d.dist(ball, target));
        target += restart.Rand.randXY(error * restart.Rand.Float());
        kick.Target = target;

        // The flight is worked out and tested before the ball is touched, so a false answer leaves
        // it in the keeper's hands.
        p3d flight = keeper.calcKick(target, range, v3d.zero, ball, 0f, meConst.BALL_FRICTION,
            meConst.BALL_AIR_FRICTION, isShort, 0f);
        cPlayResult result = receiver.interceptFreeBallNew(
            new cPlayer.InterceptFreeBallConfig { projectile = flight, ignore = ignored }, false);
        // It is not enough that the side wins the ball: another team mate reaching it first also
        // refuses the pass.
        bool reachesHim = result.teamInPlay == team.homeAway && result.playerOnBall == receiver.playerNum;
        // Opponents are counted around the place and time of reception, so one who is far away now
        // but arrives within 8 m still refuses the pass.
        if (!reachesHim || team.otherTeam.CountPlayersInCircle(receiver.getPosition(result.t), OpponentTooNear, 0f) > 0)
            return false;

        match.ball.setPlayer(null);
        match.ball.kick(flight);
        restart.Take(result);
        return true;
    }

    /// <summary>
    /// Null means that nobody is aiming, which lets callers fall back on their own target with ??.
    /// </summary>
    private static v3d? InputTarget(cTeam team)
    {
        SetPieceInputStore.PassData input = Restart.Inputs.KeeperKickPassData;
        return input.IsActive(team.homeAway) ? input.PassSettings.target : null;
    }
}
