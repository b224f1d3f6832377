namespace ME;

/// <summary>The penalty shoot-out. One information map goes from state to state and is changed on the way.</summary>
public partial class cMatch
{
    private const float keeperWalkSpeed = 6f;

    public bool shootoutComing;
    public int penaltyGoalDirection;

    /// <summary>By team position; the goalkeeper waits on the grass beside the penalty area.</summary>
    private static readonly (float x, float y)[] homeShootoutSpots =
    [
        (46.5f, 20f), (-1f, 8f), (-5f, 7f), (-5f, 6.2f), (-4.5f, 5.5f), (-4.3f, 4.3f),
        (-3f, 3.8f), (-3.1f, 2f), (-2.9f, 1f), (-5.5f, 2.3f), (-5.5f, 5.5f),
    ];

    private static readonly (float x, float y)[] awayShootoutSpots =
    [
        (46.5f, -20f), (-1f, -1f), (-1.6f, -2.7f), (-2.2f, -5.5f), (-3f, -3.8f), (-3.5f, -4.2f),
        (-4.2f, -4.7f), (-4.8f, -5f), (-5f, -2.5f), (-4.5f, -6.5f), (-5f, -7f),
    ];

    /// <summary>What one step of the shoot-out decides.</summary>
    private class Step
    {
        public int next;
        public float duration = shortestState;
        /// <summary>The next step waits until everybody stands in his place.</summary>
        public bool waitsForOthers;
        public int playerOnBall;
    }

    public void processShootout()
    {
        shootoutComing = true;
        Step step;
        cPlayer? keeper = null;
        if (engineStateVal == engineStates.SHOOTOUT_PREPARE)
            step = startShootout();
        else
        {
            ESI info = engineStateInfo;
            cTeam side = teams[kickingSide(info)];
            cPlayer kicker = side.GetPlayerWithNumber(getShootoutTakerNum(side.homeAway, info.GetInt("rounds")))!;
            keeper = side.otherTeam.GetPlayerWithNumber(side.otherTeam.getKeeperNum());
            v3d spot = side.getPenaltyBallAndKickerPos(kicker, info.GetInt("goalDir"))[1];
            if (info.ContainsKey("state"))
                info.Set("prevState", info.GetInt("state"));
            info.Set("penDirection", info.GetInt("goalDir"));
            step = shootoutStep(info, side, kicker, keeper, spot);
        }
        finishShootoutStep(step, keeper);
    }

    private static TeamID kickingSide(ESI info) => info.Get<TeamID[]>("order")![info.GetInt("leg")];

    private Step shootoutStep(ESI info, cTeam side, cPlayer kicker, cPlayer? keeper, v3d spot)
    {
        switch (engineStateVal)
        {
            case engineStates.SHOOTOUT_BALL_RETURN:
                return bringBall(side, kicker, spot);
            case engineStates.SHOOTOUT_RUN_DOWN:
                kicker.syncToState();
                kicker.moveToX(getKickerPos(info.GetInt("goalDir"), kicker, spot, 5f), 0f, 2f);
                kicker.standStill(0.1f);
                return new Step
                {
                    next = engineStates.SHOOTOUT_RUN_UP, duration = 2f + 3f * soccerEngine.rand.Float(),
                    waitsForOthers = true, playerOnBall = kicker.playerNum,
                };
            case engineStates.SHOOTOUT_RUN_UP:
                kicker.syncToState();
                float run = kicker.moveTo(spot, PlayerMovementModel.GetRandomRunSpeedFromRange(RunSpeedType.Sprint));
                keeper?.syncToState();
                keeper?.standStill(0.1f);
                return new Step { next = engineStates.SHOOTOUT_PENALTY, duration = run, playerOnBall = kicker.playerNum };
            case engineStates.SHOOTOUT_PENALTY:
                return takePenalty(info, side, kicker);
            case engineStates.SHOOTOUT_IN_PLAY:
                return playOutPenalty(info, side, kicker, keeper);
            case engineStates.SHOOTOUT_LOOP:
                info.Set("takerNum", kicker.playerNum);
                takeBallFromKeeper();
                cDeadballPlayerNum fetched = side.retrieveDeadball(kicker, spot, true);
                return new Step
                {
                    next = engineStates.SHOOTOUT_BALL_RETURN, duration = fetched.time, playerOnBall = fetched.playerNum
                };
            default:
                return new Step { next = engineStates.MATCH_END, duration = 0.1f, playerOnBall = kicker.playerNum };
        }
    }

    /// <summary>Else he would walk off with it while the kicker comes for it.</summary>
    private void takeBallFromKeeper()
    {
        if (ball.player == null)
            return;
        ball.setPlayer(null);
        ball.stop();
    }

    private Step startShootout()
    {
        plan = null;
        takeBallFromKeeper();
        DeterministicRandom rand = soccerEngine.rand;
        int goalDir = rand.Float() > 0.5f ? -1 : 1;
        TeamID[] order = rand.Float() > 0.5f ? [TeamID.AWAY, TeamID.HOME] : [TeamID.HOME, TeamID.AWAY];
        penaltyGoalDirection = goalDir;
        cTeam side = teams[order[0]];
        cPlayer kicker = side.GetPlayerWithNumber(getShootoutTakerNum(order[0], 0))!;
        cDeadballPlayerNum fetched = side.retrieveDeadball(kicker, side.getPenaltyBallAndKickerPos(kicker, goalDir)[1], true);

        ESI info = newInfo("shootout");
        info.Set("goalDir", goalDir);
        info.Set("order", order);
        info.Set("rounds", 0);
        info.Set("leg", 0);
        info.Set("goals", new int[2]);
        info.Set("takerNum", kicker.playerNum);
        info.Set("maxShots", 5 + rand.Int(2));
        info.Set("toss", rand.Int(2));
        info.Set("penDirection", goalDir);
        info.Set("timeAndShot", new List<cTimeAndShot>());
        engineStateInfo = info;
        return new Step { next = engineStates.SHOOTOUT_BALL_RETURN, duration = fetched.time, playerOnBall = fetched.playerNum };
    }

    private Step bringBall(cTeam side, cPlayer kicker, v3d spot)
    {
        v3d position = ball.getPosition(0f);
        var step = new Step { next = engineStates.SHOOTOUT_BALL_RETURN, playerOnBall = kicker.playerNum };
        cPlayer? carrier = teamVal == side.homeAway ? side.GetPlayerWithNumber(playerOnBall) : null;
        if (carrier == null || v3d.distSquaredXY(carrier.getPosition(0f), position) >= 1f)
        {
            cDeadballPlayerNum fetched = side.retrieveDeadball(kicker, spot, true);
            step.duration = fetched.time;
            step.playerOnBall = fetched.playerNum;
            return step;
        }
        if (carrier != kicker)
        {
            step.duration = side.giveBallToPlayer(carrier, kicker, spot, shortestState);
            return step;
        }
        kicker.syncToState();
        if (v3d.distSquaredXY(position, spot) > 0.5f)
        {
            step.duration = kicker.moveToAndRotate(spot, PlayerMovementModel.GetRunSpeed(RunSpeedType.Jog), -1f);
            ball.player = kicker;
            restartFlight();
            return step;
        }
        MEEventHelpers.AddPlaceBallMEEvent(kicker.Pointer, time, spot.toVector3(true));
        kicker.standStill(0.1f);
        ball.player = null;
        ball.move(spot);
        step.next = engineStates.SHOOTOUT_RUN_DOWN;
        step.duration = 0.5f;
        return step;
    }

    private Step takePenalty(ESI info, cTeam side, cPlayer kicker)
    {
        cPlayResult result = kicker.shoot(new cActionShoot
        {
            goalDirection = info.GetInt("goalDir"),
            specialType = cSoccerEngine.specialShotTypes.PEN,
            shootout = true,
            // Sudden death must end: after enough rounds one side may only miss.
            forceMiss = info.GetInt("rounds") > info.GetInt("maxShots") && info.GetInt("leg") == info.GetInt("toss"),
        });
        info.Get<List<cTimeAndShot>>("timeAndShot")!.Add(new cTimeAndShot(time, false, side.homeAway));
        noteOutcome(info, result);
        return new Step { next = engineStates.SHOOTOUT_IN_PLAY, duration = result.t, playerOnBall = kicker.playerNum };
    }

    private static void noteOutcome(ESI info, cPlayResult result)
    {
        info.Remove("pVel");
        info.Set("state", result.engineStateVal);
        foreach (string key in (ReadOnlySpan<string>)["pPos", "pVel", "boundaryInfo"])
            if (result.engineStateInfo?.ContainsKey(key) == true)
                info.Set(key, result.engineStateInfo[key]);
    }

    private Step playOutPenalty(ESI info, cTeam side, cPlayer kicker, cPlayer? keeper)
    {
        var step = new Step { next = engineStates.SHOOTOUT_IN_PLAY, playerOnBall = kicker.playerNum };
        int outcome = info.GetInt("state");
        bool decided = true;
        switch (outcome)
        {
            case engineStates.OUT_OF_PLAY or engineStates.GOAL:
                bool scored = outcome == engineStates.GOAL;
                v3d crossing = info.GetVec("pPos");
                ball.kickP3d(crossing, info.GetVec("pVel"), scored || MathF.Abs(crossing.vy) > 3.66f, !scored);
                if (scored)
                {
                    info.Get<int[]>("goals")![info.GetInt("leg")]++;
                    info.Get<List<cTimeAndShot>>("timeAndShot")![^1].goal = true;
                }
                step.duration = keeper?.moveToX(keeper.getPosition(0f), 0f, keeperWalkSpeed) ?? shortestState;
                step.waitsForOthers = true;
                break;
            case engineStates.KEEPER_MAKING_SAVE when keeper?.processKeeperMakingSave(true, -info.GetInt("goalDir")) is { } save:
                noteOutcome(info, save);
                step.duration = save.t;
                decided = false;
                break;
            default:
                v3d velocity = info.ContainsKey("pVel") ? info.GetVec("pVel") : ball.getVelocity(0f);
                p3d flight = kicker.calcFreeBall(velocity, v3d.zero, ball.getPosition(0f), meConst.BALL_GRAVITY);
                ball.kick(flight, true, true, -1f);
                cPlayResult rebound = findFirstToBall(keeper ?? kicker, flight, null, dive: false);
                noteOutcome(info, rebound);
                step.duration = rebound.t;
                decided = outcome != engineStates.HITTING_POST;
                break;
        }
        // Without a pause, in which the ball would be seen to jump back to where it is decided.
        if (!decided)
            return step;

        endShootoutKick(info, side, kicker, keeper, step);
        MEEmotion feeling = outcome == engineStates.GOAL ? MEEmotion.Happy : MEEmotion.Disappointed;
        MEEventHelpers.AddEmotionMEEvent(kicker.Pointer, time + step.duration, feeling, null);
        step.duration += 3f;
        return step;
    }

    private void endShootoutKick(ESI info, cTeam side, cPlayer kicker, cPlayer? keeper, Step step)
    {
        int[] goals = info.Get<int[]>("goals")!;
        (int round, int leg) = (info.GetInt("rounds"), info.GetInt("leg"));
        int winner = shootoutWinner(goals[0], goals[1], round, leg);
        if (leg == 1)
            info.Set("rounds", round + 1);
        info.Set("leg", leg ^ 1);
        step.next = engineStates.SHOOTOUT_LOOP;
        if (winner < 0)
            return;

        var winners = info.Get<TeamID[]>("order")![winner];
        cPlayer celebrator = winners == side.homeAway ? kicker : keeper ?? kicker;
        info.Set("celebrator", celebrator.playerNum);
        info.Set("goalDirection", info.GetInt("goalDir"));
        info.Set("shootout", true);
        info.Set("players", new[] { new cPlayerID(celebrator.playerNum, winners), new cPlayerID(celebrator.playerNum, winners) });
        teams[winners].celebrateGoal(info, info.GetInt("goalDir"));
        info.Set("winners", winners);
        step.next = engineStates.SHOOTOUT_CELEBRATE;
        step.duration = 5f;
    }

    /// <summary>
    /// Index of the side that has won after a kick, or -1. Up to the fifth round it is over once nobody can catch up.
    /// </summary>
    public static int shootoutWinner(int first, int second, int round, int leg)
    {
        if (round <= 4)
        {
            if (first > second + 5 - (round + leg))
                return 0;
            if (second > first + 4 - round)
                return 1;
            return -1;
        }
        if (leg == 0 || first == second)
            return -1;
        return first > second ? 0 : 1;
    }

    private void finishShootoutStep(Step step, cPlayer? keeper)
    {
        ESI info = engineStateInfo;
        int goalDir = info.GetInt("goalDir");
        if (keeper is { moved: false } && !keeper.isIndependent(0f))
        {
            keeper.syncToState();
            float run = keeper.moveToX(new v3d(goalDir * 45f, 0f, 0f), 0f, keeperWalkSpeed);
            keeper.playerMoved(true, false);
            keeper.standStill(0.1f);
            if (step.waitsForOthers)
                step.duration = MathF.Max(step.duration, run);
        }
        foreach (cTeam team in teams)
        {
            float others = team.moveMulti(getShootoutPositions(goalDir, team.homeAway), true);
            if (step.waitsForOthers)
                step.duration = MathF.Max(step.duration, others);
        }
        info.Get<int[]>("goals")!.CopyTo(shootoutGoals, 0);

        action = 0;
        nextEngineStateVal = step.next;
        nextEngineStateInfo = info;
        nextTeamInPlay = kickingSide(info);
        nextPlayerOnBall = step.playerOnBall;
        nextStateTime = time + (engineStateVal == engineStates.SHOOTOUT_CELEBRATE ? 1f : MathF.Max(step.duration, shortestState));
    }

    /// <summary>Both sides go round the same number of kickers.</summary>
    public int getShootoutTakerNum(TeamID side, int kickCount)
    {
        int kickers = Math.Min(squads[TeamID.HOME].getPlayersOnPitch().Count, squads[TeamID.AWAY].getPlayersOnPitch().Count);
        return teams[side].getBestPenaltyTaker(kickers == 0 ? kickCount : kickCount % kickers);
    }

    public SerializableDictionary<int, v3d> getShootoutPositions(int goalDirection, TeamID side)
    {
        (float x, float y)[] spots = side == TeamID.HOME ? homeShootoutSpots : awayShootoutSpots;
        var positions = new SerializableDictionary<int, v3d>();
        foreach ((int position, cPlayer player) in teams[side].teamPos)
        {
            if (player.moved)
                continue;
            (float x, float y) = spots[position - 1];
            positions[player.playerNum] = v3d.pitchPos(goalDirection, new v3d(x, y, 0f));
        }
        return positions;
    }

    /// <summary>Where a kicker starts his run-up: away from the goal, turned to the side of his foot.</summary>
    public v3d getKickerPos(int goalDirection, cPlayer kicker, v3d ballPos, float maxRunLength)
    {
        DeterministicRandom rand = soccerEngine.rand;
        float distance = rand.minMax(maxRunLength / 2f, maxRunLength);
        float angle = rand.minMax(MathF.PI / 8f, MathF.PI / 4f);
        kicker.spotKickFoot = kicker.preferredFoot == Foot.BOTH ? rand.list(oneFoot) : kicker.preferredFoot;
        v3d goal = soccerEngine.places.goal[goalDirection >= 1 ? 1 : 0];
        v3d away = v3d.normScale(ballPos - goal, distance);
        return ballPos + v3d.rotateXY(away, kicker.spotKickFoot == Foot.LEFT ? -angle : angle, true);
    }

    private static readonly Foot[] oneFoot = [Foot.RIGHT, Foot.LEFT];
}
