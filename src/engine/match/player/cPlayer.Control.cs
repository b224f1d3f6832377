/*
 * Carries out what a player does with a ball that he keeps: the first touch, the placing of the
 * ball and the turn. getControlInfo measures how the ball arrives, or returns null when it has to
 * be played first time. control, positionBall and turnToAngle each play one action of a plan and
 * return a result that leaves him in control after the action's time. The first two kick the ball
 * before they build the run, because the run ends where the new flight will have taken the ball.
 * Waiting receivers get their runs changed as well, through the same newRun and setNewRun steps.
 */
namespace ME;

/// <summary>Bringing the ball under control, placing it, and turning with it.</summary>
public partial class cPlayer
{
    private const float FastestRotation = 60;

    /// <summary>How the ball arrives, or none when the player has to play it first time.</summary>
    public cControlInfo? getControlInfo(float interval)
    {
        v3d ball = match.ball.getPosition(interval);
        if (MustPlayFirstTime(ball))
            return null;

        v3d ballVelocity = match.ball.getVelocity(interval);
        // The velocity is the mean over the interval: 3 metres covered in 0.5 s give 6 m/s. With
        // an interval of zero there is nothing to divide by, so he counts as standing and the
        // relative speed equals the ball's own.
        v3d myVelocity = interval > 0 ? (getPosition(interval) - getPosition(0)) / interval : v3d.zero;
        v3d relative = ballVelocity - myVelocity;
        // A pass from his own side sets ballTime to 1 below, however short the interval; otherwise
        // ballTime is the interval, capped at 1.
        bool received = match.prevActionTemp == actions.PASS && match.teamVal == match.nextTeamInPlay;
        return new cControlInfo
        {
            myGoalDist = v3d.dist(ball, OwnGoal),
            myVel = myVelocity,
            relVel = relative,
            relSpeed = v3d.length(relative),
            ballSpeed = v3d.length(ballVelocity),
            receivedPass = received,
            ballTime = received ? 1 : MathF.Min(interval, 1),
            skillControlAdj = 1 - attributes.control.value,
            height = (ControlHeight)meConst.GetControlHeight(ball.vz),
            restFactor = team.otherTeam.GetPlayersInCircle(getPosition(interval), 6, interval).Count == 0 ? 2 : 1,
        };
    }

    public cPlayResult control(cActionControl action)
    {
        cBall ball = match.ball;
        // The kick has to come before the next line, which reads the position from the new flight.
        // The offset is subtracted so that the ball, not the player, ends up at the planned place.
        ball.kick(calcFreeBall(action.velocity, v3d.zero, ball.getPosition(0), Gravity));
        v3d destination = ball.getPosition(action.time) - action.ballOffset;

        syncToState();
        // Farther than 2 from the ball's start he turns as part of the move. Nearer, TurnOver gets
        // the angle that he already has, so he keeps facing the same way.
        if (v3d.dist(getPosition(0), ball.startPosition) > 2)
        {
            moveToTimeAndRotate(destination, action.time);
        }
        else
        {
            moveToTime(destination, action.time);
            TurnOver(rot.angle(0), action.time);
        }
        newRun.standStill(0.1f);
        setNewRun();

        // The receiver is read from the last action, so this relies on the kick standing at the
        // end of the plan. The count check keeps the index from failing on an empty plan.
        if (match.plan is { actions.Count: > 0, intent: subPlan.PASS or subPlan.LONG_BALL or subPlan.SPACE_BALL } plan)
            HoldReceiver(ReceiverOf(plan.actions[^1]), action.time);
        return BallPositioned(action.time);
    }

    public cPlayResult positionBall(cActionPositionBall action)
    {
        cBall ball = match.ball;
        ball.kick(calcFreeBall(action.velocity, v3d.zero, ball.getPosition(0), Gravity));
        syncToState();
        moveToTime(ball.getPosition(action.time) - action.ballOffset, action.time);
        // The player who is to get the ball next brakes to a stop while it is being placed;
        // without a target player nobody else's run changes.
        if (action.targetPlayer is { } waiting)
        {
            waiting.syncToState();
            waiting.newRun.slowToStop(2, 5);
            waiting.setNewRun();
        }
        TurnOver(cRot.vectorToAngle(action.position, action.targetPos), action.time);
        return BallPositioned(action.time);
    }

    /// <summary>A turn with the ball at the foot.</summary>
    public cPlayResult turnToAngle(cActionTurn action)
    {
        cBall ball = match.ball;
        // The action must carry a turn; a null here throws on the next line.
        cTurnRes turn = action.turnInfo.turn!;
        float time = MathF.Max(turn.time, SoonestState);
        TurnOver(turn.targetAngle, time);
        rot.flag = 1;

        v3d from = ball.getPosition(0);
        v3d destination = from + cRot.angleToVector(turn.targetAngle) * 2;
        newRun.chopEnd(match.time);
        ReleaseRun();
        move(destination, cSoccerEngine.runTypes.TIME, 0, time);

        // A ball more than 0.05 above the ground gets a fifth of the friction of a rolling one.
        float friction = from.vz > 0.05f ? 0.1f : 0.5f;
        float drag = friction / meConst.BALL_MASS;
        // Under linear drag a ball covers speed * (1 - e^(-drag * t)) / drag in the time t, and
        // this solves for the speed. Distance 2, drag 1 and t = 1 give 2 / 0.632, about 3.16. The
        // floor of 0.1 keeps the ball moving, and the range with two equal ends leaves the kick no
        // choice of speed.
        float speed = MathF.Max(0.1f, v3d.distXY(from, destination) * drag / (1 - Maths.Exp(-drag * getRunStateInterval())));
        ball.kick(calcKick(destination, new cRange(speed, speed), v3d.zero, from, 0, friction, friction, true, 0));

        v3d end = ball.getPosition(time);
        // Crossing gives its time as a share of the way, so it is scaled by the turn's time: half
        // the way of a 0.8 s turn is 0.4 s. This exit comes before the receiver is held and before
        // any event is added.
        if (IsOffPitch(end) && Crossing(from, end) is { } crossing)
        {
            crossing.t = MathF.Max(crossing.t * time, SoonestState);
            return DeadBall(crossing, actions.NONE);
        }

        HoldReceiver(action.turnInfo.receiver, time);
        if (match.newPOB())
            MEEventHelpers.AddControlMEEvent(Pointer, match.time, time);
        else
            MEEventHelpers.AddDribbleMEEvent(Pointer, match.time, time, false, false);
        return KeepsBall(time, actions.TURN);
    }

    /// <summary>Shows the first touch that the plan starts with.</summary>
    public void CheckAndInsertControlAnim(float resultT)
    {
        // Without a plan, or with an empty one, no event is added.
        if (match.plan is not { actions.Count: > 0 } plan)
            return;
        cAction first = plan.actions[0];
        if (first.type is cAction.Type.TURN or cAction.Type.POSITION_BALL)
            MEEventHelpers.AddDribbleMEEvent(Pointer, match.time, resultT, false, false);
        else if (first.type is cAction.Type.CONTROL or cAction.Type.DEFLECTION)
            HandleControlAnimation(first, resultT);
    }

    public void HandleControlAnimation(cAction action, float resultT) =>
        MEEventHelpers.AddControlMEEvent(Pointer, match.time, resultT);

    /// <summary>
    /// The order of the tests matters: a chest-high or forced ball is settled before the rules that
    /// demand a first-time touch, and the random draw is made only when nothing else has decided.
    /// </summary>
    private bool MustPlayFirstTime(v3d ball)
    {
        bool chestHigh = ball.vz is >= meConst.MAX_HEIGHT_KNEE and <= meConst.MAX_HEIGHT_CHEST;
        if (chestHigh || match.nextEngineStateInfo?.ContainsKey("forceDeflection") == true)
            return false;

        // After any action outside these four he must play first time, except that a CONTROL by
        // someone else still lets him go on to the later tests.
        if (match.action is not (actions.PASS or actions.INTERCEPT or actions.SHOOT or actions.LONG_BALL)
            && (isPOB() || match.action != actions.CONTROL))
            return true;
        if (match.prevEngineState == engineStates.KEEPER_KICK && ball.vx * team.goalDirection < 45)
            return true;
        if (v3d.dist(ball, AttackedGoal) >= 14)
            return false;
        // A composed player near goal takes the ball as it comes.
        float composed = Maths.Pow(attributes.composure.value * (1 + 0.2f * (1 - confidence.get(0))), 2.5f);
        // With composure 0.8 and confidence 0.5 the chance is (0.8 * 1.1)^2.5, about 0.73. Lower
        // confidence raises it.
        return soccerEngine.rand.Float() < composed;
    }

    private cPlayResult BallPositioned(float time) => CheckOffsideOfBoth(KeepsBall(time, actions.POSITION_BALL));

    private cPlayResult KeepsBall(float time, actions action) => new()
    {
        t = time,
        engineStateVal = engineStates.PLAYER_IN_CONTROL,
        teamInPlay = team.homeAway,
        action = action,
        playerOnBall = playerNum,
    };

    /// <summary>The receiver of the coming kick stays where his run ends.</summary>
    private void HoldReceiver(cPlayer? receiver, float time)
    {
        if (receiver == null)
            return;
        // If the action ends at 100.8 and his run stops at 100.5, a section of 0.3 s at zero
        // velocity is appended. A run that already lasts long enough is left alone.
        float missing = match.time + time - receiver.newRun.stop;
        if (missing <= 0)
            return;
        receiver.newRun.addSection(missing, receiver.newRun.endPosition(), v3d.zero);
        receiver.setNewRun();
    }

    private static cPlayer? ReceiverOf(cAction action) => action switch
    {
        cActionPass pass => pass.receiver,
        cActionLongball longBall => longBall.receiver,
        cActionSpaceball spaceBall => spaceBall.receiver,
        _ => null,
    };

    /// <summary>Where the straight way crosses a line; its time is the share of the way.</summary>
    private cCollisionInfo? Crossing(v3d from, v3d to)
    {
        // The buffer is reused, so each call overwrites the two points of the last one.
        pathPiece[0] = from;
        pathPiece[1] = to;
        return p3d.collidePoints(pathPiece, match.ball, 2, false, 1, 0);
    }
}
