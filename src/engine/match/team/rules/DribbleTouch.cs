using static ME.ModularMatchSections;

namespace ME;

/// <summary>One touch of a dribble: where the ball is knocked, how the dribbler follows it, and who stops him.</summary>
internal sealed class DribbleTouch
{
    private const float MostRandomTurn = 8 * meConst.DEG_TO_RAD;
    private const float SharpTurn = 112.5f;
    private const float Scale = 0.66f;
    private const float PitchMargin = 1.5f;
    private const float LongestOverrun = 0.6f;

    private readonly cMatch match;
    private readonly DeterministicRandom rand;
    private readonly cPlayer dribbler;
    private readonly cTeam team;
    private readonly cActionDribble action;
    private readonly v3d position, ball, goal;

    /// <summary>He has just got the ball.</summary>
    private readonly bool isFirst;

    /// <summary>Where the ball is knocked, and where he runs for it.</summary>
    private v3d target, runTarget;

    /// <summary>In degrees, between the way the ball came and the way it goes.</summary>
    private float turn;

    private Limits limits;

    public DribbleTouch(cPlayer dribbler, cActionDribble action)
    {
        (this.dribbler, this.action, team, match) = (dribbler, action, dribbler.team, dribbler.match);
        rand = dribbler.soccerEngine.rand;
        position = dribbler.getPosition(0);
        ball = v3d.flattenZ(match.ball.getPosition(0));
        goal = dribbler.AttackedGoal;
        isFirst = team.homeAway != match.prevTeamInPlay || dribbler.playerNum != match.prevStatePlayerOnBall;
    }

    /// <summary>What a turn leaves of a touch. A longest touch of 0 sets no limit.</summary>
    private readonly record struct Limits(float Longest, float ShortestTime, float Acceleration);

    public cPlayResult Play()
    {
        dribbler.CheckForPlayersWhoCouldTackle(match.currentState?.time ?? match.time);
        cPlayer.playerToMoniter = dribbler;
        dribbler.failedTackle = false;
        dribbler.standOff = action.standoff;
        if (!action.standoff)
            team.holdUpCount *= 1.1f;

        Choose();
        OfferAbility();
        float arrival = RunAfterBall();
        dribbler.rot = cRot.moveTo(cRot.vectorToAngle(position, target), cRot.vectorToAngle(ball, target),
            dribbler.rot.angvel(0), 0, 0, cRot.maxSpeed, cRot.maxAcc);
        p3d kick = KnockBall(arrival);

        float seconds = MathF.Max(arrival, 0.01f);
        if (isFirst)
            MEEventHelpers.AddControlMEEvent(dribbler.Pointer, match.time, seconds);
        else
            MEEventHelpers.AddDribbleMEEvent(dribbler.Pointer, match.time, seconds, true, turn > SharpTurn);

        cPlayResult result = dribbler.soccerEngine.isOnPitch(target, 0) || Exit(kick, arrival) is not { } exit
            ? Challenge(kick, seconds)
            : RunOut(exit);
        result.engineStateInfo!.Set("FailedTackle", dribbler.failedTackle);
        if (result.teamInPlay != team.homeAway)
            result.engineStateInfo.Set("forceDeflection", true);
        else if (result.playerOnBall == dribbler.playerNum)
            dribbler.IncreaseDribbleChain(action.intent, result.t);
        return result;
    }

    private void Choose()
    {
        v3d direction = Direction();
        int side = rand.Toss(0.5f);
        direction = v3d.rotateXY(direction, side * rand.Float() * MostRandomTurn);

        bool sprints = StartsSprint();
        dribbler.IsSprinting = sprints;
        if (sprints)
            match.DribbleInfo.Speed = 2.1f;

        float length = Length(sprints);
        target = ball + direction * length;
        bool staysOnPitch = dribbler.soccerEngine.isOnPitch(target, PitchMargin);
        rand.Float(); // part of the match's sequence, whatever the touch
        if (!staysOnPitch)
            target = ball + v3d.normalize(v3d.flattenZ(dribbler.GetOppositionGoalPos() - ball));

        turn = Turn();
        limits = LimitsFor(turn, isFirst);
        if (limits.Longest > 0 && length > limits.Longest * Scale)
            target = ball + v3d.normalize(direction) * (limits.Longest * Scale);
        runTarget = action.standoff ? target : target - v3d.normalize(direction) * 0.5f;
    }

    private v3d Direction()
    {
        if (action.direction.vx != v3d.NULL)
            return action.direction;
        return position.vx * team.goalDirection > 24
            ? v3d.normalize(v3d.flattenZ(goal - position))
            : new v3d(team.goalDirection, 0, 0);
    }

    private bool StartsSprint()
    {
        if (match.time >= dribbler.SuperSprintStartTime && match.time <= dribbler.SuperSprintEndTime)
            return true;
        if (dribbler.Energy_Qev_Start <= 0)
            return false;
        return (team.isBot && match.m_botAI.ShouldBotSprint(team.homeAway)) || team.IsSprintingViaInput;
    }

    private float Length(bool sprints)
    {
        float farSprint = !sprints || v3d.dist(position, match.DribbleInfo.Destination) < 9 ? 1 : 1.5f;
        if (action.standoff)
            return 1 + farSprint * rand.Float();

        float distance = sprints ? action.distance * 2.75f : action.distance;
        float length = farSprint * distance * dribbler.DribbleKickVariation();
        if (v3d.distSquared(position, goal) < 400)
            length *= 0.6f;
        length = MathF.Max(length, 1);
        if (!sprints && (match.teamVal != team.homeAway || dribbler.playerNum != match.prevStatePlayerOnBall))
            length *= 2;
        return length * Scale;
    }

    /// <summary>A first touch sends the ball back where it came from, so its way counts reversed.</summary>
    private float Turn()
    {
        v3d travelled = ball - v3d.flattenZ(match.ball.getPositionAbs(match.prevStateTime));
        return v3d.radToDeg(v3d.angleTo(isFirst ? -travelled : travelled, target - ball));
    }

    private static Limits LimitsFor(float turn, bool isFirst) => turn switch
    {
        > SharpTurn => isFirst ? new(3.5f, 0.9f, 1) : new(1.5f, 1.25f, 1),
        > 25 => new(isFirst ? 4 : 3.5f, 0.6f, 0.9f),
        _ => new(0, 0.5f, 0.7f),
    };

    private void OfferAbility()
    {
        if (!team.isBot || !dribbler.CanPlayerUseAbility(Qev_SpecialAbilitiesData.InputType.Dribble, match.time))
            return;
        int ability = (int)dribbler.GetAbilityToUse(Qev_SpecialAbilitiesData.InputType.Dribble);
        if (Qev_SpecialAbilitiesData.CanDribbleAbilitesBeTriggered(ability, dribbler))
            TellHostOfAbility(dribbler, ability, match.currentState?.time ?? match.time);
    }

    /// <summary>Gives the seconds until he is there.</summary>
    private float RunAfterBall()
    {
        v3d velocity = dribbler.getVelocity(0);
        float cut = match.time;
        dribbler.newRun.FinishAtTime(cut);
        bool turnsRound = v3d.lengthSquared(velocity) > 2
            && v3d.dot(v3d.normalize(velocity), v3d.normalize(target - position)) < 0.25f;
        if (turnsRound)
        {
            cut = match.time + 0.01f;
            dribbler.newRun.standStill(0.01f);
            dribbler.newRun.stop = cut;
        }

        dribbler.ReleaseRun();
        float speed = RunSpeed();
        float arrival = dribbler.move(runTarget, cSoccerEngine.runTypes.SPEED, speed, 0, 0, limits.Acceleration, true);
        float shortest = Scale * limits.ShortestTime;
        if (arrival >= shortest)
            return arrival;

        dribbler.newRun.FinishAtTime(cut);
        dribbler.ReleaseRun();
        return dribbler.move(runTarget, cSoccerEngine.runTypes.TIME, speed, shortest, 0, limits.Acceleration, true);
    }

    private float RunSpeed()
    {
        float speed = dribbler.standOff ? 4 : dribbler.GetDribbleSpeed(dribbler.IsSprinting);
        return dribbler.IsSprinting ? speed : MathF.Max(speed, 4.5f);
    }

    private p3d KnockBall(float arrival)
    {
        // Drag slows the ball exponentially; this speed brings it to the target when the dribbler gets there.
        float speed = MathF.Max(v3d.distXY(ball, target) / (1 - Maths.Exp(-MathF.Max(arrival, 0.01f))), 0.1f);
        match.ball.chopEnd(match.time);
        p3d kick = KickAt(speed);

        // A ball that is still hopping is slowed less, and would be out of his reach at the next touch.
        float furthest = v3d.distXY(ball, target) + LongestOverrun;
        float travelled = v3d.distXY(ball, kick.position(arrival));
        if (travelled > furthest)
            kick = KickAt(speed * furthest / travelled);
        match.ball.kick(kick);
        return kick;
    }

    private p3d KickAt(float speed) => dribbler.calcKick(target, new cRange(speed, speed), v3d.zero, match.ball.getPosition(0),
        0.03490658f, 0.4f, 0.1f, true, 0);

    /// <summary>Where the ball runs off the pitch before the dribbler is with it again.</summary>
    private cCollisionInfo? Exit(p3d kick, float arrival)
    {
        const float timeStep = 1f / 15;
        kick.genPoints(match.ball, arrival, timeStep, false);
        return p3d.collidePoints(match.ball.posList, match.ball, match.ball.posListLength, true, timeStep, 0);
    }

    /// <summary>The keeper or a defender may take the ball; else the dribbler has it again.</summary>
    private cPlayResult Challenge(p3d kick, float seconds)
    {
        var challenge = new TackleData
        {
            Projectile = kick,
            TimeStep = 1f / 15,
            AccelMod = limits.Acceleration,
            PlayerTarget = runTarget,
            BallTarget = target,
        };
        cPlayResult result = KeeperCharge_Qev_Unified(dribbler, seconds, challenge)
            ?? Tackle_Qev_Unified(dribbler, seconds, challenge)
            ?? new cPlayResult
            {
                action = actions.DRIBBLE,
                teamInPlay = team.homeAway,
                engineStateVal = engineStates.PLAYER_IN_CONTROL,
                playerOnBall = dribbler.playerNum,
            };
        result.t = seconds;
        result.engineStateInfo ??= new ESI();
        if (challenge.Beaten is { } beaten)
            NoteTackle(result.engineStateInfo, winner: dribbler, loser: beaten, hasFailed: true);
        return result;
    }

    /// <summary>Opponents would be at the ball with the next touch, and there is none.</summary>
    private cPlayResult RunOut(cCollisionInfo exit)
    {
        cPlayResult result = dribbler.DeadBall(exit, actions.DRIBBLE);
        result.engineStateInfo ??= new ESI();
        return result;
    }
}
