namespace ME;

/// <summary>Kick-offs, goal kicks and penalties, and how the ball gets back to whoever takes them.</summary>
public partial class cTeam
{
    private const float SampleStep = 1f / 30;
    private const float Jog = PlayerMovementModel.JogSpeed;

    public cPlayer? getKickoffTaker()
    {
        v2d[] ownHalf = formationToOwnHalf(formationMetres!);
        cPlayer? taker = null;
        float nearest = 1000;
        foreach ((int position, cPlayer player) in teamPos)
        {
            if (!player.onPitch)
                continue;
            v2d spot = ownHalf[position - 1];
            float distance = MathF.Sqrt(spot.x * spot.x + spot.y * spot.y);
            if (distance >= nearest)
                continue;
            taker = player;
            nearest = distance;
        }

        return taker;
    }

    public v3d getGoalKickPos(v3d deadBallSide)
    {
        v2d area = soccerEngine.matchSetup.dimensions.goalarea;
        float aside = area.y / 2 - 1;
        return new v3d((area.x - HalfLength) * goalDirection, deadBallSide.vy >= 0 ? aside : -aside, 0);
    }

    /// <summary>
    /// Kinds: 0 short, 1 aimed by the user, 2 long. For a short one the side only stands nearer: the ball flies to the centre
    /// spot all the same. It is settled so.
    /// </summary>
    public void getGoalKickTargetPos(v3d kickPos, out int kickType, out v3d targetPos)
    {
        if (SwipeKickInputController.Instance.SetPieceInputs.GoalKickPassData is var aimed && aimed.IsActive(homeAway))
        {
            (kickType, targetPos) = (1, aimed.PassSettings.target);
            return;
        }

        if (rand.Float() < 0.2f)
        {
            kickType = 0;
            targetPos = v3d.zero;
            return;
        }

        kickType = 2;
        float x = 5 + rand.minMax(-2.5f, 2.5f);
        float y = rand.Float() - 0.5f;
        y = inst.attackingstyle.value switch
        {
            Tactics.AttackingStyleBothFlanks => (y * 10 + 30) * rand.Toss(0.5f),
            Tactics.AttackingStyleLeftFlank => y * 10 - 30,
            Tactics.AttackingStyleRightFlank => y * 10 + 30,
            Tactics.AttackingStyleMiddle => y * 15,
            _ => y * 51.2f,
        };
        targetPos = new v3d(x * goalDirection, y * goalDirection, 0);
    }

    public bool checkAndAddFullback(cPlayer player, List<cPlayer> fullBacks)
    {
        if (otherTeam.firstToPoint(player.getPosition(0), null, 0).time <= 2)
            return false;
        fullBacks.Add(player);
        return true;
    }

    public void moveKeeperToRunUpPos(cPlayer keeper, v3d targetPos, float timeTaken)
    {
        v3d from = v3d.pitchPos(goalDirection, keeper.getPosition(0));
        v3d way = v3d.pitchPos(goalDirection, targetPos) - from;
        v3d point = from + v3d.normalize(v3d.flattenZ(way)) * 5;
        point = cPlayer.clampToPenaltyArea(ref point, 9);

        keeper.syncToState();
        keeper.ReleaseRun();
        keeper.moveToTime(v3d.pitchPos(goalDirection, point), timeTaken);
        keeper.rot = cRot.moveTo(keeper.rot.angle(0), goalDirection * v3d.halfPi, keeper.rot.angvel(0),
            0, 0, cRot.maxSpeed, cRot.maxAcc);
    }

    /// <summary>The taker's spot, then the ball's.</summary>
    public v3d[] getPenaltyBallAndKickerPos(cPlayer kickTaker, int direction)
    {
        int towards = direction != 0 ? direction : goalDirection;
        v3d ball = soccerEngine.places.penaltySpot[1];
        ball.vx *= towards;

        cDimensions pitch = soccerEngine.matchSetup.dimensions;
        float longest = pitch.penaltyarea.x - pitch.penaltyspot;
        float runUp = rand.minMax(longest / 2, longest);
        float angle = rand.minMax(0.08726647f, 0.5235988f);
        string foot = kickTaker.attributes.foot == "b" ? rand.list(["r", "l"]) : kickTaker.attributes.foot;
        v3d back = v3d.rotateXY(new v3d(runUp, 0, 0), foot == "r" ? -angle : angle);
        v3d taker = towards < 1 ? ball + back : new v3d(ball.vx - back.vx, ball.vy + back.vy, 0);
        return [taker, ball];
    }

    public int getBestPenaltyTaker(int idx)
    {
        List<int> takers = getPlayersOnPitch().OrderByDescending(number => players[number].attributes.penalties.value).ToList();
        return takers.Count == 0 ? 0 : takers[idx % takers.Count];
    }

    public int getAvailablePenaltyTaker()
    {
        if (homeAway == match.managedTeam && teamPos.TryGetValue(inst.penaltytaker.value + 1, out cPlayer? chosen)
            && chosen.playerNum != 0)
            return chosen.playerNum;
        return getBestPenaltyTaker(0);
    }

    public float formationsToPenalty(cPlayer kickTaker, int playerOnBall, float timeTaken)
    {
        v3d ball = getPenaltyBallAndKickerPos(kickTaker, 0)[1];
        var options = new cFormation.cFormationOptions { maxTime = timeTaken };
        float distance = soccerEngine.matchSetup.dimensions.wall;
        formationToBallPos(ball, homeAway, options);
        fixEncroachment(ball, distance, timeTaken, "pen");
        otherTeam.formationToBallPos(ball, homeAway, options);
        otherTeam.fixEncroachment(ball, distance, timeTaken, "pen");

        if (otherTeam.teamPos.TryGetValue(1, out cPlayer? keeper))
        {
            keeper.syncToState();
            keeper.headFor(new v3d(HalfLength * goalDirection, 0, 0), timeTaken, Jog);
            keeper.standStill(0.1f);
        }

        return timeTaken;
    }

    public bool matchReadyForPenalty(int takerNum) => true;

    /// <summary>Plays the dead ball over to the taker, who collects it on its way.</summary>
    public float giveBallToPlayer(cPlayer pob, cPlayer kickTaker, v3d kickPos, float time)
    {
        v3d ball = match.ball.getPosition(0);
        v3d target = v3d.Lerp(ball, (kickTaker.getPosition(0) + kickPos) * 0.5f, 0.6f);
        p3d flight = pob.calcKick(target, new cRange(8, 25), v3d.zero, ball, MathF.PI / 6,
            meConst.BALL_FRICTION, meConst.BALL_AIR_FRICTION, false, 0);
        match.ball.kick(flight);

        flight.genPoints(match.ball, 6, SampleStep, true);
        List<int> reachable = p3d.prunePoints(match.ball.posList, match.ball.posListLength, true);
        float reach = kickTaker.interceptPointList(reachable, match.ball.posList, reachable.Count - 1,
            SampleStep, 0, 0, Jog, 0, 0);
        float collected = reach >= 0 ? MathF.Max(reachable[(int)reach] * SampleStep, time) : MathF.Max(time, 6);
        v3d point = match.ball.getPosition(reach >= 0 ? reachable[(int)reach] * SampleStep : 6);

        kickTaker.syncToState();
        kickTaker.moveToTimeAndRotate(point, collected);
        // The ball leaves his hand as he plays it, just after he has picked it up; else it would jump to the taker's.
        float released = pob == kickTaker ? collected : 0.01f;
        MEEventHelpers.AddPlaceBallMEEvent(pob.Pointer, match.time + released, point.ToScreen(true));
        MEEventHelpers.AddPickUpBallMEEvent(kickTaker.Pointer, match.time + collected, point.ToScreen(true));
        return collected;
    }

    /// <summary>Somebody fetches the ball. One that has flown over the boards is gone; another lies ready before them.</summary>
    public cDeadballPlayerNum retrieveDeadball(cPlayer kickTaker, v3d kickPos, bool addMeEvent)
    {
        cBall ball = match.ball;
        ball.findSection(match.time).genPoints(ball, 4, SampleStep, true);
        int lost = Array.FindIndex(ball.posList, 0, ball.posListLength, BallColliders.IsBeyondBoards);
        if (lost >= 0)
            ball.posListLength = lost;
        List<int> reachable = p3d.prunePoints(ball.posList, ball.posListLength, true);
        cInterception interception = lost is 0 or 1 ? new cInterception()
            : checkInterception(ball.posList, reachable, SampleStep, reachable.Count - 1, 0, 0, null, Jog);

        cPlayer fetcher;
        float time;
        v3d point;
        if (interception.player != null)
        {
            fetcher = interception.player;
            time = MathF.Max(reachable[interception.index] * SampleStep, 0.1f);
            point = ball.posList[reachable[interception.index]];
            fetcher.syncToState();
            fetcher.moveToTimeAndRotate(PlaceToPickUp(point), time);
        }
        else
        {
            // The lost one is followed into the stand until the picture has passed on.
            const float LastSeen = 1;
            float ready = lost >= 0 ? lost * SampleStep + LastSeen : 0;
            if (lost >= 0)
            {
                v3d another = BallColliders.BeforeBoards(ball.posList[lost], 1.5f);
                ball.kick(new p3d(another, v3d.zero, match.time + ready));
            }
            point = ball.getPosition(8);
            fetcher = players.TryGetValue(getClosePlayer(point, 0, null), out cPlayer? nearest) ? nearest : kickTaker;
            fetcher.syncToState();
            time = MathF.Max(fetcher.moveToAndRotate(PlaceToPickUp(point), Jog, -1), ready);
        }

        if (fetcher != kickTaker)
        {
            kickTaker.syncToState();
            kickTaker.moveToAndRotate(kickPos, Jog, -1);
            kickTaker.standStill(0.1f);
        }

        if (addMeEvent)
            MEEventHelpers.AddPickUpBallMEEvent(fetcher.Pointer, match.time + time, point.ToScreen(true));
        return new cDeadballPlayerNum(fetcher.playerNum, time, 0);
    }

    /// <summary>Within his reach also where two boards meet, or he would stand before the ball for ever.</summary>
    private static v3d PlaceToPickUp(v3d ball)
    {
        const float room = 0.95f;
        return v3d.clampedPoint(v3d.flattenZ(ball), BallColliders.BeforeBoards(ball, room), room);
    }
}
