namespace ME;

/// <summary>The defender whom the user steers while the other side has the ball.</summary>
public partial class cPlayer
{
    private const float TackleDist = 2;
    private const float TimeDiff = 99;
    private const float FullStickDistance = 3;
    private const float SlideLead = 0.35f, SlideMissesBy = 0.9f, SlideFollowsFor = 3;
    private const float ArmsLength = 0.7f, SoonestMeeting = 0.1f;

    public static cPlayer? qevDefensive;
    public static cPlayer? playerRunningDown;
    [NotCarried] public static cPlayer? playerToMoniter;
    public static cPlayer? DefensivePlayerAtSlideInput;
    public static float LastInputTackleTime = -1;
    public static float LastSuccessfulSlideContact = -1;
    public static float LastSlideInput = -1;
    public static float LastSuccessfulSlide = -1;

    public bool IsDefensivePlayerUnderUserControl;
    public float LastThumbstickMoveTime = -1;
    public bool JustPerfomedAnalogTackle;

    public static cPlayer? currentQevDefensive { get => qevDefensive; set => qevDefensive = value; }

    /// <summary>Moves him as the joystick says; his side leaves him alone for two seconds.</summary>
    public void DefensiveAnalogMovement(v3d destination, float speed)
    {
        float now = SeController.instance.time;
        float time = RunFromNow(destination, speed);
        qevDefensive = this;
        IsDefensivePlayerUnderUserControl = true;
        LastThumbstickMoveTime = now;
        if (time < JoystickHold)
            standStill(JoystickHold - time);
        setIndependent(indyTypes.DEFENSIVE, now, now + JoystickHold, false);
        KeepRunFromNow();
    }

    public static bool CouldPlayerBeTackledByQevDefensivePlayer(cPlayer onBall) =>
        qevDefensive != null && qevDefensive.team != onBall.team;

    public void OnDefensiveSwitchPlayer() => IsStateValidForDefensiveSwitch();

    public bool IsStateValidForDefensiveSwitch() =>
        match.engineStateVal is engineStates.PLAYER_IN_CONTROL or engineStates.KEEPER_KICK_PREPARE
            or engineStates.THROW_IN_PREPARE
            or engineStates.GOAL_KICK_PREPARE or engineStates.CORNER_PREPARE or engineStates.FREE_KICK_PREPARE;

    /// <summary>Called when the engine takes the defender back; his side moves him again by itself.</summary>
    public void OnMETakeBackOver(bool moveToFormationPosition) { }

    public bool CanDefensivePlayerTackle()
    {
        float now = SeController.instance.time;
        return v3d.dist(GetPositionAbs(now), match.ball.getPositionAbs(now)) < TackleDist
            && match.currentState != null && match.currentState.nextStateTime - now < TimeDiff;
    }

    public v3d GetTackleRundownPosition(cPlayer dribbler, float time)
    {
        v3d goalSide = dribbler.GetPositionGoalSide(FullStickDistance, time);
        float share = Math.Clamp(v3d.dist(GetPositionAbs(time), goalSide) / 5, 0, 1);
        return dribbler.GetPositionGoalSide(FullStickDistance * share, time);
    }

    /// <summary>
    /// Starts the steered defender towards the ball while the shown state still runs: at the next one it is too late to be seen.
    /// </summary>
    public void StartMovementTowardsBallMidState()
    {
        if (qevDefensive is not { } defender || match.currentState is not { } shown)
            return;
        (float now, float end) = (SeController.instance.time, shown.nextStateTime);
        defender.BreakOff();
        // Of a pass he goes for whoever gets it.
        cPlayer? next = SeController.instance.GetNextPlayerOnBall();
        if (next == null || next.team == defender.team)
            defender.RunTo(v3d.flattenZ(match.ball.getPositionAbs(end)), defender.RunDownSpeed);
        else if (!defender.CloseDown(next, end))
        {
            float speed = defender.RunDownSpeed;
            defender.RunTo(next.GetPositionToInterceptDribble(defender, end - Match.SimTime, speed), speed);
        }
        defender.setIndependent(indyTypes.OCCUPIED, now, end, false);
        defender.ChopIndyListAtEnd(end);
        // Of the whole state, but over before its end, or what is played anew from there would take the line away.
        if (next != null && next.team != defender.team)
            NoteRunDown(defender, shown.time, end - SoonestState);
        defender.KeepRunFromNow();
    }

    /// <summary>Starts the user's keeper on the way that the dribbler's next touch would send him.</summary>
    internal void ComeOutMidState()
    {
        (float now, float end) = (SeController.instance.time, match.currentState!.nextStateTime);
        v3d target = v3d.Lerp(GetMyGoalPos(), v3d.flattenZ(match.ball.getPositionAbs(end)), ChargeShare);
        RunFromNow(target, GetKeeperRundownSpeed(GetPositionAbs(now), target));
        setIndependent(indyTypes.OCCUPIED, now, end, false);
        ChopIndyListAtEnd(end);
        KeepRunFromNow();
    }

    /// <summary>In the middle of the shown state.</summary>
    internal void SlideInVainMidState()
    {
        BreakOff();
        SlideInVain(SeController.instance.time);
        KeepRunFromNow();
    }

    /// <summary>In a state that is being generated.</summary>
    internal void SlideInVain()
    {
        newRun.FinishAtTime(match.time);
        ReleaseRun();
        SlideInVain(match.time);
        KeepRun();
    }

    /// <summary>He goes down where the ball was a moment before, and it is gone. It costs him no more than that.</summary>
    private void SlideInVain(float from)
    {
        v3d ball = v3d.flattenZ(match.ball.getPositionAbs(from)), here = v3d.flattenZ(GetPositionAbs(from));
        v3d way = v3d.flattenZ(match.ball.getPositionAbs(from + SlideLead)) - ball;
        // Nobody goes after a ball that is kicked.
        ball += way = v3d.normScale(way, MathF.Min(v3d.length(way), SlideFollowsFor));
        // Before a ball that hardly moves he comes to rest.
        bool isSlow = v3d.length(way) < SlideMissesBy;
        float room = MathF.Max(v3d.dist(ball, here) - SlideMissesBy, 0.2f);
        float speed = isSlow ? MathF.Min(MathF.Sqrt(2 * cTeam.SlideSlowing * room), RunDownSpeed) : RunDownSpeed;
        RunTo(ball - v3d.normScale(isSlow ? ball - here : way, SlideMissesBy), speed);
        newRun.chopEnd(from + SlideLead);
        team.ManualSlideTackle(this, success: false, from);
    }

    private float RunFromNow(v3d target, float speed)
    {
        BreakOff();
        return RunTo(target, speed);
    }

    /// <summary>In the middle of the shown state.</summary>
    private void BreakOff()
    {
        match.ForgetFutureOf(this);
        // Or the next state would cut his run back to where his own pass or fall at the start of this one ended.
        GetIndySectionAtTime(0).purified = true;
        ReleaseRun();
        syncToLiveTime(SeController.instance.time);
    }

    private float RunTo(v3d target, float speed) =>
        SwingRound(target, speed) + MoveWithoutAvoid(target, cSoccerEngine.runTypes.SPEED, speed);

    /// <summary>
    /// Comes up beside the dribbler as soon as he can and keeps pace with him from there: whoever only ran at him would be
    /// past him at his next touch. False when he can't be there by then.
    /// </summary>
    private bool CloseDown(cPlayer dribbler, float until)
    {
        float now = SeController.instance.time;
        v3d side = v3d.normScale(v3d.flattenZ(newRun.endPosition() - dribbler.GetPositionAbs(now)), ArmsLength);
        for (float meets = now + SoonestMeeting; meets < until; meets += SoonestMeeting)
        {
            if (!Join(dribbler, side, now, meets))
                continue;
            Join(dribbler, side, meets, until);
            return true;
        }
        return Join(dribbler, side, now, until);
    }

    /// <summary>Is beside him at that time and as fast as he; false when it would take too much of his legs.</summary>
    private bool Join(cPlayer dribbler, v3d side, float from, float to)
    {
        float half = (to - from) / 2;
        if (half < 0.001f)
            return false;
        v3d here = newRun.endPosition(), velocity = newRun.endVelocity();
        v3d place = v3d.flattenZ(dribbler.GetPositionAbs(to)) + side, pace = dribbler.getVelocity(to - Match.SimTime);
        v3d between = (place - here) / half - (velocity + pace) / 2;
        v3d first = (between - velocity) / half, second = (pace - between) / half;
        if (v3d.length(between) > RunDownSpeed || MathF.Max(v3d.length(first), v3d.length(second)) > maxAccel())
            return false;
        AddRunSection(half, here, velocity, first);
        AddRunSection(half, newRun.endPosition(), between, second);
        return true;
    }

    private void KeepRunFromNow()
    {
        match.PlayOnFromRunOf(this);
        MatchEngineBridge.instance?.RunTranslator.UpdateRunTimelineForPlayer(this);
    }

    /// <summary>The user's defender while he runs the player on the ball down.</summary>
    public static cPlayer? GetTacklingPlayer() => TackleLineUI.instance.GetTacklingPlayer();

    /// <summary>
    /// Brings him onto the straight line at once and answers how long that takes. A planned run takes half its length
    /// for that, and one that the stick renews all the time would never get there.
    /// </summary>
    private float SwingRound(v3d destination, float speed)
    {
        v3d here = newRun.endPosition(), velocity = newRun.endVelocity();
        v3d change = v3d.normScale(v3d.flattenZ(destination - here), speed) - velocity;
        float time = v3d.length(change) / maxAccel();
        if (time < SoonestState || v3d.distXY(here, destination) < FullStickDistance)
            return 0;
        AddRunSection(time, here, velocity, change / time);
        return time;
    }
}
