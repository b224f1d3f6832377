/*
 * Plays one touch of a dribble and returns the match state that follows it. ChooseTouch settles
 * the direction, length and sprint, RunAfterTouch moves the dribbler and yields his arrival time,
 * and KickForTouch paces the ball to meet him at that time. The result is then a ball run off the
 * pitch, a challenge by keeper or defender, or the dribbler in control again. The steps depend on
 * this order, as they share the dribbler's run and sprint flag and the ball's path. Random draws
 * come from the match's seeded sequence, so adding, dropping or reordering one changes what
 * follows.
 */
namespace ME;

/// <summary>One touch of a dribble: where the ball is knocked, how the dribbler follows it, and who stops him.</summary>
public static partial class ModularMatchSections
{
    /// <summary>
    /// Held in radians: 8 degrees to either side.
    /// </summary>
    private const float MostRandomTurn = 8 * meConst.DEG_TO_RAD;
    /// <summary>
    /// Shortens touch lengths and shortest times alike, so a limit of 1.5 units becomes 0.99 and
    /// one of 0.5 seconds becomes 0.33.
    /// </summary>
    private const float TouchScale = 0.66f;
    private const float PitchMargin = 1.5f;
    /// <summary>
    /// How far beyond the target the ball may be when the dribbler arrives, before KickForTouch
    /// slows it.
    /// </summary>
    private const float LongestOverrun = 0.6f;

    /// <summary>Where the ball is knocked from and to, and where the dribbler runs for it.</summary>
    private readonly record struct DribbleTouch(
        v3d Ball, v3d Target, v3d RunTarget, float Turn, TouchLimits Limits, bool IsFirst);

    public static cPlayResult Dribble_Qev_Unified(cActionDribble action, cPlayer dribbler)
    {
        // The flags set on the dribbler below are read later in the same call: standOff by
        // DribbleRunSpeed, failedTackle when the result is filled in.
        cMatch match = soccerEngine.match;
        dribbler.CheckForPlayersWhoCouldTackle(match.currentState?.time ?? match.time);
        cPlayer.playerToMoniter = dribbler;
        dribbler.failedTackle = false;
        dribbler.standOff = action.standoff;
        // Compounds with successive touches that are not a standoff: 1 becomes 1.1, then 1.21.
        if (!action.standoff)
            dribbler.team.holdUpCount *= 1.1f;

        v3d position = dribbler.getPosition(0);
        DribbleTouch touch = ChooseTouch(match, action, dribbler, position);
        OfferDribbleAbility(match, dribbler);
        float arrival = RunAfterTouch(match, dribbler, position, touch);
        dribbler.rot = cRot.moveTo(cRot.vectorToAngle(position, touch.Target), cRot.vectorToAngle(touch.Ball, touch.Target),
            dribbler.rot.angvel(0), 0, 0, cRot.maxSpeed, cRot.maxAcc);
        p3d kick = KickForTouch(match, dribbler, touch.Ball, touch.Target, arrival);

        // An arrival of zero would give a state and an event with no length, so 0.01 seconds is
        // the least.
        float seconds = MathF.Max(arrival, 0.01f);
        if (touch.IsFirst)
            MEEventHelpers.AddControlMEEvent(dribbler.Pointer, match.time, seconds);
        else
            MEEventHelpers.AddDribbleMEEvent(dribbler.Pointer, match.time, seconds, true, touch.Turn > 112.5f);

        // The ball's path is searched for an exit only when the target lies off the pitch. If the
        // ball has not crossed the line by the time he arrives, the touch is open to a challenge
        // like any other.
        cPlayResult result = soccerEngine.isOnPitch(touch.Target, 0) || ExitOfTouch(match, kick, arrival) is not { } exit
            ? ChallengeForTouch(dribbler, touch, kick, seconds)
            : RunOut(dribbler, exit);
        // Both branches fill engineStateInfo, which the null-forgiving mark relies on.
        // failedTackle was cleared at the start, so a true here arose during this touch.
        result.engineStateInfo!.Set("FailedTackle", dribbler.failedTackle);
        // Losing the ball to the other side forces a deflection; keeping it himself lengthens his
        // dribble chain by the time of the result.
        if (result.teamInPlay != dribbler.team.homeAway)
            result.engineStateInfo.Set("forceDeflection", true);
        else if (result.playerOnBall == dribbler.playerNum)
            dribbler.IncreaseDribbleChain(action.intent, result.t);
        return result;
    }

    private static DribbleTouch ChooseTouch(cMatch match, cActionDribble action, cPlayer dribbler, v3d position)
    {
        DeterministicRandom rand = soccerEngine.rand;
        cTeam team = dribbler.team;
        // A first touch is one where the other team, or another player, had the ball in the
        // previous state.
        bool isFirst = team.homeAway != match.prevTeamInPlay || dribbler.playerNum != match.prevStatePlayerOnBall;
        v3d ball = v3d.flattenZ(match.ball.getPosition(0));
        v3d goal = new(45 * team.goalDirection, 0, 0);

        v3d direction = DribbleLine(action.direction, position, goal, team.goalDirection);
        int side = rand.Toss(0.5f);
        // The side multiplies a random share of the 8 degrees, so a draw of 0.5 turns the line by
        // 4 degrees.
        direction = v3d.rotateXY(direction, side * rand.Float() * MostRandomTurn);

        bool sprint = StartsSprint(match, dribbler);
        // Must be set before RunAfterTouch, which takes the running speed from this flag.
        dribbler.IsSprinting = sprint;
        if (sprint)
            match.DribbleInfo.Speed = 2.1f;

        float length = TouchLength(match, dribbler, action, sprint, position, goal);
        v3d target = ball + direction * length;
        bool staysOnPitch = soccerEngine.isOnPitch(target, PitchMargin);
        rand.Float(); // part of the match's sequence, whatever the touch
        // A touch that would end off the pitch or within 1.5 units of its edge becomes one of a
        // single unit towards the opponents' goal.
        if (!staysOnPitch)
            target = ball + v3d.normalize(v3d.flattenZ(dribbler.GetOppositionGoalPos() - ball));

        float turn = TurnOfTouch(match, ball, target, isFirst);
        TouchLimits limits = LimitsFor(turn, isFirst);
        // The turn is known only once there is a target, so the length is capped afterwards. A
        // turn of 120 degrees in mid-dribble allows 1.5 * 0.66 = 0.99 units, whatever length was
        // chosen.
        if (limits.Longest > 0 && length > limits.Longest * TouchScale)
            target = ball + v3d.normalize(direction) * (limits.Longest * TouchScale);
        // He runs to half a unit short of the ball's target, to have it in front of him; in a
        // standoff he goes to the target itself.
        v3d runTarget = action.standoff ? target : target - v3d.normalize(direction) * 0.5f;
        return new DribbleTouch(ball, target, runTarget, turn, limits, isFirst);
    }

    /// <summary>The keeper or a defender may take the ball; else the dribbler has it again.</summary>
    private static cPlayResult ChallengeForTouch(cPlayer dribbler, in DribbleTouch touch, p3d kick, float seconds)
    {
        var challenge = new TackleData
        {
            Projectile = kick,
            TimeStep = 1f / 15,
            AccelMod = touch.Limits.Acceleration,
            PlayerTarget = touch.RunTarget,
            BallTarget = touch.Target,
        };
        // The first challenge to give a result wins: if the keeper takes the ball, no defender's
        // tackle is tried.
        cPlayResult result = KeeperCharge_Qev_Unified(dribbler, seconds, challenge)
            ?? Tackle_Qev_Unified(dribbler, seconds, challenge)
            ?? new cPlayResult
            {
                action = actions.DRIBBLE,
                teamInPlay = dribbler.team.homeAway,
                engineStateVal = engineStates.PLAYER_IN_CONTROL,
                playerOnBall = dribbler.playerNum,
            };
        // Set for all three outcomes, so a ball won by an opponent also ends its state at the
        // dribbler's arrival time.
        result.t = seconds;
        result.engineStateInfo ??= new ESI();
        // Read after the challenges, since a beaten opponent is noted even though the dribbler
        // keeps the ball.
        if (challenge.Beaten is { } beaten)
            NoteTackle(result.engineStateInfo, winner: dribbler, loser: beaten, hasFailed: true);
        return result;
    }

    /// <summary>Opponents would be at the ball with the next touch, and there is none.</summary>
    private static cPlayResult RunOut(cPlayer dribbler, cCollisionInfo exit)
    {
        // Ends the touch at the moment the ball leaves the pitch instead of at his arrival. The
        // engine state to enter, such as the kind of restart, comes from the dead-ball record, and
        // the dribbler stays named as the player on the ball.
        ESI deadBall = dribbler.createDeadBallEngineStateInfo(exit);
        return new cPlayResult
        {
            t = exit.t,
            action = actions.DRIBBLE,
            teamInPlay = dribbler.team.homeAway,
            engineStateVal = deadBall.GetInt("engineState"),
            engineStateInfo = deadBall.Get<ESI>("engineStateInfo") ?? new ESI(),
            playerOnBall = dribbler.playerNum,
        };
    }

    private static v3d DribbleLine(v3d wanted, v3d position, v3d goal, int goalDirection)
    {
        // NULL in vx marks that no direction was asked for. A given one is returned with its own
        // length, which the caller multiplies into the touch.
        if (wanted.vx != v3d.NULL)
            return wanted;
        // Past 24 units in the attacking direction he heads for goal, otherwise straight up the
        // pitch. At x = -30 with goalDirection -1 the product is 30, so he turns to goal.
        return position.vx * goalDirection > 24
            ? v3d.normalize(v3d.flattenZ(goal - position))
            : new v3d(goalDirection, 0, 0);
    }

    private static float TouchLength(
        cMatch match, cPlayer dribbler, cActionDribble action, bool sprint, v3d position, v3d goal)
    {
        // A sprint stretches the touch by half unless its destination is less than 9 units away.
        float farSprint = !sprint || v3d.dist(position, match.DribbleInfo.Destination) < 9 ? 1 : 1.5f;
        // Returns before TouchScale is applied, so a standoff touch is at least 1 unit long.
        if (action.standoff)
            return 1 + farSprint * soccerEngine.rand.Float();

        float distance = sprint ? action.distance * 2.75f : action.distance;
        float length = farSprint * distance * dribbler.DribbleKickVariation();
        // Squared distance: within 20 units of the goal the touch is kept shorter.
        if (v3d.distSquared(position, goal) < 400)
            length *= 0.6f;
        // The floor of 1 comes before the doubling and the scaling, so the shortest result is
        // 0.66. A distance of 4 with a variation of 1, near goal and as a first touch without a
        // sprint, gives 4 * 0.6 * 2 * 0.66 = 3.17.
        length = MathF.Max(length, 1);
        if (!sprint && (match.teamVal != dribbler.team.homeAway || dribbler.playerNum != match.prevStatePlayerOnBall))
            length *= 2;
        return length * TouchScale;
    }

    private static bool StartsSprint(cMatch match, cPlayer dribbler)
    {
        // Inside the super sprint's window, both ends included, he sprints even with no energy
        // left.
        if (match.time >= dribbler.SuperSprintStartTime && match.time <= dribbler.SuperSprintEndTime)
            return true;
        if (dribbler.Energy_Qev_Start <= 0)
            return false;
        cTeam team = dribbler.team;
        // A bot team may sprint by its AI's choice or by the input flag; other teams by the flag
        // alone.
        return (team.isBot && match.m_botAI.ShouldBotSprint(team.homeAway)) || team.IsSprintingViaInput;
    }

    /// <summary>
    /// Degrees between the way the ball came and the way it goes; a first touch sends it back, so it counts reversed.
    /// </summary>
    private static float TurnOfTouch(cMatch match, v3d ball, v3d target, bool firstTouch)
    {
        // Measured from where the ball was when the previous state began. If it came along +x and
        // a first touch sends it on along +x, the reversal makes that 180 degrees, while playing
        // it back the way it came is 0.
        v3d travelled = ball - v3d.flattenZ(match.ball.getPositionAbs(match.prevStateTime));
        if (firstTouch)
            travelled = -travelled;
        return v3d.radToDeg(v3d.angleTo(travelled, target - ball));
    }

    /// <summary>What a turn leaves of a touch. A longest touch of 0 sets no limit.</summary>
    private readonly record struct TouchLimits(float Longest, float ShortestTime, float Acceleration);

    /// <summary>
    /// Arms are tried from the top, so the sharpest turns are caught first; a turn of exactly 25
    /// falls to the last arm and has no longest touch. Sharper turns mean shorter touches, longer
    /// times and a higher acceleration.
    /// </summary>
    private static TouchLimits LimitsFor(float turn, bool firstTouch) => turn switch
    {
        > 112.5f => firstTouch ? new(3.5f, 0.9f, 1) : new(1.5f, 1.25f, 1),
        > 25 => new(firstTouch ? 4 : 3.5f, 0.6f, 0.9f),
        _ => new(0, 0.5f, 0.7f),
    };

    private static float DribbleRunSpeed(cPlayer dribbler)
    {
        float speed = dribbler.standOff ? 4 : dribbler.GetDribbleSpeed(dribbler.IsSprinting);
        // The floor of 4.5 applies whenever he is not sprinting, so it also lifts the standoff's
        // 4.
        return dribbler.IsSprinting ? speed : MathF.Max(speed, 4.5f);
    }

    private static void OfferDribbleAbility(cMatch match, cPlayer dribbler)
    {
        // Applies to bot teams only, and changes nothing about the touch itself: the ability goes
        // to the host through TellHostOfAbility.
        if (!dribbler.team.isBot || !dribbler.CanPlayerUseAbility(Qev_SpecialAbilitiesData.InputType.Dribble, match.time))
            return;
        int ability = (int)dribbler.GetAbilityToUse(Qev_SpecialAbilitiesData.InputType.Dribble);
        if (!Qev_SpecialAbilitiesData.CanDribbleAbilitesBeTriggered(ability, dribbler))
            return;
        TellHostOfAbility(dribbler, ability, match.currentState?.time ?? match.time);
    }

    internal static void TellHostOfAbility(cPlayer player, int ability, float time) =>
        MatchdayData.instance.BotAbilityHandler.Execute(
            new DelegateStructs.BotAbilityAssignment(player.teamPos, ability, player.team.homeAway, time, time));

    private static float RunAfterTouch(cMatch match, cPlayer dribbler, v3d position, in DribbleTouch touch)
    {
        v3d velocity = dribbler.getVelocity(0);
        float cut = match.time;
        // The old run must end now, or it would overlap the one added below.
        dribbler.newRun.FinishAtTime(cut);
        v3d way = touch.Target - position;
        // Moving faster than about 1.4 units a second and turning by more than about 75 degrees,
        // he first stands for 0.01 seconds, so the old momentum does not carry into the new run.
        bool sharpTurn = v3d.lengthSquared(velocity) > 2
            && v3d.dot(v3d.normalize(velocity), v3d.normalize(way)) < 0.25f;
        if (sharpTurn)
        {
            cut = match.time + 0.01f;
            dribbler.newRun.standStill(0.01f);
            // The cut moves with the standstill, so that a second attempt below keeps it.
            dribbler.newRun.stop = cut;
        }

        dribbler.playerMoved(false, false);
        (float speed, float acceleration) = (DribbleRunSpeed(dribbler), touch.Limits.Acceleration);
        // First tried at his natural speed; the returned time decides whether it stands.
        float arrival = dribbler.move(touch.RunTarget, cSoccerEngine.runTypes.SPEED, speed, 0, 0, acceleration, true);
        float shortest = TouchScale * touch.Limits.ShortestTime;
        if (arrival >= shortest)
            return arrival;

        // He would arrive too soon for such a turn, so that run is cut off where it began and made
        // again to last exactly the shortest time. A turn of 10 degrees asks for 0.33 seconds, so
        // an arrival after 0.2 is replaced.
        dribbler.newRun.FinishAtTime(cut);
        dribbler.playerMoved(false, false);
        return dribbler.move(touch.RunTarget, cSoccerEngine.runTypes.TIME, speed, shortest, 0, acceleration, true);
    }

    private static p3d KickForTouch(cMatch match, cPlayer dribbler, v3d ball, v3d target, float arrival)
    {
        // Drag slows the ball exponentially; this speed brings it to the target when the dribbler gets there.
        float speed = MathF.Max(v3d.distXY(ball, target) / (1 - Maths.Exp(-MathF.Max(arrival, 0.01f))), 0.1f);
        match.ball.chopEnd(match.time);
        p3d kick = Touch(speed);

        // A ball that is still hopping is slowed less, and would be out of his reach at the next touch.
        float furthest = v3d.distXY(ball, target) + LongestOverrun;
        float travelled = v3d.distXY(ball, kick.position(arrival));
        // Scales the pace by the overshoot: with 3.6 units allowed and 4.5 travelled, the second
        // kick has 0.8 of the speed.
        if (travelled > furthest)
            kick = Touch(speed * furthest / travelled);
        // The trial kicks are only calculated; the ball is given the one that was settled on.
        match.ball.kick(kick);
        return kick;

        // Both ends of the range are the same, so the pace is fixed.
        p3d Touch(float pace) =>
            dribbler.calcKick(target, new cRange(pace, pace), v3d.zero, match.ball.getPosition(0),
                0.03490658f, 0.4f, 0.1f, true, 0);
    }

    /// <summary>Where the ball runs off the pitch before the dribbler is with it again.</summary>
    private static cCollisionInfo? ExitOfTouch(cMatch match, p3d kick, float arrival)
    {
        const float timeStep = 1f / 15;
        // Fills the ball's point list up to his arrival, which collidePoints reads next, so the
        // two calls must stay in this order.
        kick.genPoints(match.ball, arrival, timeStep, false);
        return p3d.collidePoints(match.ball.posList, match.ball, match.ball.posListLength, true, timeStep, 0);
    }
}
