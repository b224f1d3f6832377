namespace ME;

/// <summary>What looking for a pass forward and for a safe one have in common.</summary>
internal abstract class PassSearch(cPlayer kicker, cDecisionResult decision, cPlayer.cControlInfo? controlInfo,
    float interceptTime, float interval, v3d from)
{
    protected readonly cPlayer kicker = kicker;
    protected readonly cTeam team = kicker.team;
    protected readonly cMatch match = kicker.match;
    protected readonly DeterministicRandom rand = kicker.soccerEngine.rand;
    protected readonly int forward = kicker.team.goalDirection;
    protected readonly cDecisionResult decision = decision;
    protected readonly float interval = interval;

    /// <summary>Where the search looks from: the kicker's place or the ball's.</summary>
    protected readonly v3d from = from;

    /// <summary>How much of a touch the ball needs before it can be kicked.</summary>
    private float controlTotal;

    protected cKick KickSpeeds => kicker.soccerEngine.matchSetup.kick;

    /// <summary>False where no pass may be risked.</summary>
    protected bool Begin()
    {
        decision.SetAsConsidered();
        if (kicker.teamPos == 1 && team.otherTeam.GetPlayersInCircle(from, 7, interval).Count > 0)
        {
            decision.Reject("There are opposition players too close to the goalkeeper, don't take any risks!");
            return false;
        }
        controlTotal = kicker.getKickControlTotal(controlInfo, interval);
        return true;
    }

    /// <summary>Finds the touch or the turn before a pass. False when there is no time or no way for it.</summary>
    protected bool SetUpKick(out KickSetup setup, cPlayer receiver, v3d target, float[] kickArc, bool allowTurn)
    {
        setup = new KickSetup();
        if (controlTotal > 0)
        {
            setup.control = kicker.handleKickControl(cAction.Type.PASS, receiver.getPosition(interval),
                controlInfo, controlTotal, interval, Foot.BOTH, null);
            setup.delay = kicker.getControlInterceptTime(setup.control, 1f / 30, interval);
            setup.from = setup.control.endPosition;
            return setup.delay >= 0;
        }

        setup.from = match.ball.getPosition(interval);
        setup.turn = kicker.chooseFootAndTurnPass(cAction.Type.PASS, from, target, kickArc, interval, false);
        if (setup.turn?.turn is not { } turn)
            return true;
        setup.delay = turn.time;
        if (turn.time >= 0.01f)
            setup.from = setup.turn.playerPos + setup.turn.offsetFromBall;
        return turn.success && turn.time < interceptTime && (turn.time == 0 || allowTurn);
    }

    protected cRange PassRange(float fastDraw, v3d receiver, v3d passer) =>
        fastDraw < 0.5f && (receiver.vx - passer.vx) * forward > 0 ? KickSpeeds.fastPass : KickSpeeds.pass;

    /// <summary>Plays a near man the ball short, between where he stands and where he would take it.</summary>
    protected (cRange range, v3d target) ShortPass(cPlayer receiver, v3d ball, v3d passerThen, v3d receiverThen, float at)
    {
        cRange range = KickSpeeds.shortPass;
        v3d meeting = receiver.receiveBallPos(ball, range.min, range.max, at);
        return (range, v3d.Lerp(receiverThen, meeting, Math.Clamp(v3d.dist(passerThen, receiverThen) / 25, 0.3f, 0.8f)));
    }

    /// <summary>Plays the pass along the ground against the whole other side.</summary>
    protected cInterceptPointGenResult? Simulate(KickSetup setup, cPlayer receiver, v3d target, cRange range, float at)
    {
        p3d kick = kicker.calcKick(target, range, v3d.zero, setup.from, 0, meConst.BALL_FRICTION,
            meConst.BALL_AIR_FRICTION, true, at);
        var config = new cPlayer.cInterceptPointGenConfig(kick, kicker.AgainstOpposition(receiver), 1f / 30, 0,
            cPlayer.BothSidesMayHead, TeamID.UNDEFINED, false, at, 0)
        {
            ballTarget = new cPlayer.InterceptTarget(target, null),
            fullDepth = true,
        };
        return kicker.interceptPointGen(config);
    }

    protected void Meet(KickSetup setup, cPlayer receiver, cInterceptPointGenResult result)
    {
        v3d point = kicker.getBestInterceptPoint(result.ballPoints, result.index0, result.index1, 1f / 30, out float time);
        if (setup.turn == null)
            return;
        setup.turn.receiver = receiver;
        setup.turn.receiverPos = point;
        setup.turn.interceptTime = time + setup.delay;
    }
}
