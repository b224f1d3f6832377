/*
 * Plays the state of the player on the ball and works out the state that follows.
 * ProcessPlayerInControl_Qev asks that player for a result, hands it to setMatchState and then
 * sets the formations for the time until the next state. Orchestrate_Qev picks one step from the
 * plan, the user's input or a held sprint, tries it as a kick and otherwise performs it through
 * Execute. The place in the plan is shared state, match.plan with match.planIndex; ChooseStep,
 * ContinueUserDribble and the wait step change it too, so Orchestrate_Qev advances it only after
 * the step has been played.
 */
namespace ME;

/// <summary>Runs the current plan, one step an engine state.</summary>
public static partial class ModularMatchSections
{
    /// <summary>
    /// Flat distance between the ball and the goal of a held sprint below which the sprint is over.
    /// </summary>
    private const float SprintGoalReached = 1.5f;

    public static void ProcessPlayerInControl_Qev(cTeam team)
    {
        cMatch match = soccerEngine.match;
        // Only the side in possession goes on; a call for the other side changes nothing.
        if (team.homeAway != match.teamVal)
            return;
        // Without this player nobody can produce a result, so a free ball is set instead and the
        // match still gets a next state.
        if (!team.players.TryGetValue(match.playerOnBall, out cPlayer? player))
        {
            Log.Error($"No player {match.playerOnBall} of side {team.homeAway} is on the pitch; the ball goes free.");
            team.setMatchState(BallGoesFree(match));
            return;
        }

        cPlayResult? result = match.engineStateVal == engineStates.KEEPER_MAKING_SAVE
            ? player.processKeeperMakingSave(false, 0)
            : player.orchestrate();
        // This has to come before the formation below, which reads the next state's time, team and
        // kind from the match.
        team.setMatchState(result ?? BallGoesFree(match));

        v3d position = v3d.pitchPos(team.goalDirection, player.getPosition(0));
        // The position is turned by the goal direction, so a positive vx is the half that the side
        // attacks. There a vy of 25 or -25 gives 0.3, while a vy of 10 gives 0.
        float attackBias = position.vx > 0 && MathF.Abs(position.vy) > 20 ? 0.3f : 0;
        bool inPlay = match.engineStateVal is engineStates.PLAYER_IN_CONTROL or engineStates.INTERCEPT;
        if (inPlay && match.nextEngineStateVal != engineStates.CARD_DECISION)
        {
            // The ball is taken where it will be when the next state begins, so the players form
            // up around that place and not around the present one.
            float seconds = match.nextStateTime - match.time;
            match.formationParams.Set(cFormationParams.FormationScenario.PlayerInControl, team, seconds,
                match.ball.getPosition(seconds), match.nextTeamInPlay, attackBias, 0);
        }
    }

    /// <summary>
    /// Stands in when a step brings no result. The short but non-zero t moves the match on, and the
    /// present team and player stay on record.
    /// </summary>
    private static cPlayResult BallGoesFree(cMatch match) => new()
    {
        t = 0.1f,
        engineStateVal = engineStates.FREE_BALL,
        engineStateInfo = new ESI(),
        teamInPlay = match.teamVal,
        playerOnBall = match.playerOnBall,
        action = actions.NONE,
    };

    /// <summary>
    /// The order counts: delayed events, a plan that is sure to exist, the choice of the step, the
    /// action, and last the upkeep of the plan and of the input state.
    /// </summary>
    public static cPlayResult Orchestrate_Qev(cPlayer player)
    {
        cMatch match = soccerEngine.match;
        player.standOff = false;

        // A result from here replaces the step altogether, so the plan is dropped with it.
        if (player.checkDelayedEvents() is { } settled)
        {
            player.endPlan();
            return settled;
        }

        // ChooseStep indexes into the plan without a check, so a missing or used-up plan first
        // becomes a dribble of one step.
        if (match.plan == null || match.planIndex >= match.plan.actions.Count)
        {
            match.plan = DribbleOn(player);
            match.planIndex = 0;
        }

        MatchInputResult? input = match.Inputs.GetCurrentInputResult(player, false, true, null);
        cAction step = ChooseStep(match, input);
        step.foot = player.preferredFoot;
        // Asked last, a held sprint beats both the plan and the action of the input.
        step = ContinueUserDribble(match, player) ?? step;

        // Null means that the step is no kick, and Execute takes over. After a kick the plan ends,
        // because the ball leaves the player.
        cPlayResult? kicked = Kick(player, step);
        if (kicked != null)
        {
            VainReach.Show(player, kicked);
            player.endPlan();
        }
        cPlayResult result = kicked ?? Execute(match, player, step);
        if (result.t == 0)
            cDebugMatch.breaky();
        // The user's defender is steered only now, since his run needs the duration and the next
        // ball holder from the result.
        if (!match.SlidesTooLate(player, isKicked: kicked != null, nextTouch: match.time + result.t))
            MoveUsersDefender(match, player, step.type, result);

        match.stateType = step.type;
        // The rest of a plan is his alone: whoever gets the ball that he lost on the way must not carry it out.
        bool keepsBall = result.engineStateVal == engineStates.PLAYER_IN_CONTROL
            && result.teamInPlay == player.team.homeAway && result.playerOnBall == player.playerNum;
        // The condition itself advances the index. With two steps, index 0 becomes 1 and the plan
        // goes on if he keeps the ball; index 1 becomes 2 and the plan ends. The null check covers
        // a plan that was already ended during the step.
        if (match.plan != null && (++match.planIndex >= match.plan.actions.Count || !keepsBall))
            player.endPlan();

        if (input is { InputHappening: true })
            SwipeKickInputController.Instance.SetStateFromInputEndTime(match.time);
        else
            SwipeKickInputController.Instance.SetAbleToInput(match.time);

        if (kicked != null || input is { ShowBallTrail: true })
        {
            // The flag goes on the state to come and, below, on the one now playing, so the trail
            // is marked in both.
            result.engineStateInfo?.Set("showBallTrail", true);
            match.engineStateInfo?.Set("showBallTrail", true);
        }

        return result;
    }

    /// <summary>The plan's next one, unless the user wants something else.</summary>
    private static cAction ChooseStep(cMatch match, MatchInputResult? input)
    {
        cAction planned = match.plan!.actions[match.planIndex];
        // A plan from the input replaces the running one and starts at its first step, so it must
        // hold at least one. An action given by the input still goes before it.
        if (input?.Plan != null)
        {
            match.plan = input.Plan;
            match.planIndex = 0;
            planned = input.Plan.actions[0];
        }
        // A negative PlanIndex leaves the position in the plan alone.
        if (input is { PlanIndex: >= 0 })
            match.planIndex = input.PlanIndex;
        return input?.Action ?? planned;
    }

    /// <summary>A held sprint goes on until the ball is near its goal or another player has it.</summary>
    private static cAction? ContinueUserDribble(cMatch match, cPlayer player)
    {
        DribbleInfo dribble = match.DribbleInfo;
        if (!dribble.InDribble)
            return null;

        // Height is left out, so a ball in the air above the goal counts as having arrived.
        v3d toGo = v3d.flattenZ(dribble.Destination - match.ball.getPosition(0));
        float distance = v3d.length(toGo);
        if (player.team.homeAway != dribble.TeamInPlay || player.playerNum != dribble.PlayerNum || distance < SprintGoalReached)
        {
            dribble.EndDribble();
            return null;
        }

        // At least 1.5 is left to go here, so the direction can be normalized. With a Speed of 6
        // and 4 to go, the touch is 4 long and does not overshoot the goal.
        var step = new cActionDribble(v3d.normalize(toGo))
        {
            intent = cPlayer.eDribbleIntent.ADVANCE,
            distance = MathF.Min(dribble.Speed, distance),
            foot = player.preferredFoot,
        };
        // A plan of one step is used up by this touch while DribbleInfo stays, so the next step is
        // worked out afresh from the ball's new place.
        match.plan = new cPlan(subPlan.DRIBBLE) { actions = { step } };
        match.planIndex = 0;
        return step;
    }

    /// <summary>None when the step is no kick.</summary>
    private static cPlayResult? Kick(cPlayer player, cAction step)
    {
        // Each kick is worked out before its pause, because PauseAfterKick holds the player only
        // when the kick has not moved him already.
        cPlayResult result;
        switch (step)
        {
            case cActionPass pass:
                result = player.pass(pass, true);
                PauseAfterKick(player, 0.5f);
                return result;

            case cActionLongball longBall:
                if (longBall.pruneUp == TeamID.UNDEFINED)
                    longBall.pruneUp = player.team.homeAway;
                result = player.longBall(longBall);
                PauseAfterKick(player, 0.7f);
                return result;

            case cActionSpaceball spaceBall:
                result = player.spaceBall(spaceBall);
                if (!spaceBall.alongGround)
                    PauseAfterKick(player, 0.7f);
                return result;

            case cActionShoot shot:
                result = player.shoot(shot);
                // A shooter whom the shot did not move is brought to a stop and marked as
                // shooting, in place of the plain pause after other kicks.
                if (!player.moved)
                {
                    player.syncToState();
                    player.newRun.slowToStop(20, 0.1f);
                    player.standStill(0.1f);
                    player.setIndependent(indyTypes.SHOOTING, 0, 0);
                }

                return result;

            default:
                return null;
        }
    }

    private static cPlayResult Execute(cMatch match, cPlayer player, cAction step)
    {
        // Touches are tried first; null sends the step on to the cases below.
        if (PlayTouch(match, player, step) is { } touched)
            return touched;
        cPlayResult result;
        switch (step)
        {
            case cActionPunchBall punch:
                return player.keeperPunchBall(punch);

            case cActionCatchBall:
                return player.keeperCatchBall(true, 0, false);

            case cActionTackle tackle:
                result = player.tackle(tackle);
                player.endPlan();
                return result;

            // The guard performs the dribble itself. If it yields nothing, the step drops to the
            // default case and the ball goes free.
            case cActionDribble dribble when player.dribble(dribble) is { } dribbled:
                player.endPlan();
                match.UpdateLastDribblingPlayer(player, dribbled.t);
                return dribbled;

            case cActionFiftyFifty duel:
                return PlayDuel(match, player, duel);

            case cActionWait wait:
                result = player.tutorialWait(wait);
                // Cancels the advance in Orchestrate_Qev: index 0 becomes -1 here and 0 again
                // there, so the same wait is played once more as long as he keeps the ball.
                match.planIndex--;
                return result;

            case cActionTutorialEnd:
                return player.tutorialEnd();

            default:
                Log.Error($"Nobody can perform a step of type {step.type}; the ball goes free.");
                player.endPlan();
                return BallGoesFree(match);
        }
    }

    /// <summary>The steps with which a player takes the ball, turns with it or keeps it. None for any other.</summary>
    private static cPlayResult? PlayTouch(cMatch match, cPlayer player, cAction step)
    {
        cPlayResult? played = step switch
        {
            cActionTurn turn => player.turnToAngle(turn),
            cActionControl control => player.control(control),
            cActionDeflection deflection => player.deflection(deflection),
            cActionHoldBall hold => player.holdBall(hold),
            cActionStandoff standoff => player.standoff(standoff),
            cActionPositionBall position => player.positionBall(position),
            _ => null,
        };
        if (played == null)
            return null;
        player.CheckAndInsertControlAnim(played.t);
        // Turning with the ball or positioning it does not make him the last dribbler; the other
        // touches do.
        if (step is not (cActionTurn or cActionPositionBall))
            match.UpdateLastDribblingPlayer(player, played.t);
        return played;
    }

    private static cPlayResult PlayDuel(cMatch match, cPlayer player, cActionFiftyFifty duel)
    {
        // Both sides' inputs go into the duel and are cleared afterwards, so that a later duel
        // does not start with old ones.
        cPlayResult result =
            player.Post5050(duel, match.Inputs.Get5050Input(TeamID.HOME), match.Inputs.Get5050Input(TeamID.AWAY));
        player.endPlan();
        match.Inputs.ClearInputPost5050();
        if (duel.type == cAction.Type.FIFTYFIFTY)
        {
            match.FiftyFiftyTimes.Add(match.time);
            match.Last5050 = match.time;
        }
        return result;
    }

    private static void PauseAfterKick(cPlayer kicker, float seconds)
    {
        if (!kicker.moved)
            kicker.pause(seconds, indyTypes.PASSING, 0, false);
    }

    internal static void MoveUsersDefender(cMatch match, cPlayer player, cAction.Type played, cPlayResult result)
    {
        cPlayer? defender = cPlayer.currentQevDefensive;
        if (defender == null || defender.team.homeAway == match.teamVal)
            return;

        // With the ball on its way out there is nobody to run down, so the defender is released
        // and slows to a stop.
        if (match.IsBallGoingOutOfPlay(match.time))
        {
            defender.ReleaseRun();
            defender.newRun.slowToStop(9, 5);
            return;
        }

        if (!CanPerformRundown(played) || !defender.CanPerformDefensiveRundown())
            return;
        // The run is aimed at whoever has the ball after the step, so a pass sends the defender to
        // its receiver. If the result names nobody, the present player is used; if the defender's
        // own side gets the ball, no run starts.
        cPlayer dribbler = match.GetPlayer(result.playerOnBall, result.teamInPlay) ?? player;
        if (dribbler.team != defender.team)
            defender.DefensivePlayerRundown(dribbler, result.t, 1);
    }

    public static bool CanPerformRundown(cAction.Type type) =>
        type is not (cAction.Type.SHOOT or cAction.Type.DEFLECTION or cAction.Type.DRIBBLE);

    /// <summary>When the ball last was with another player of the side; -1 when it never was.</summary>
    public static float GetStateIWasPassedTo(int index, TeamID team, float time)
    {
        List<cState> history = soccerEngine.match.stateHistory;
        // Searches from the newest entry back. With player 7 at 3, player 9 at 5 and player 9 at
        // 8, a call for index 9 and time 10 returns 3.
        for (int i = history.Count - 1; i >= 0; i--)
            if (history[i].time < time && history[i].teamInPlay == team && history[i].playerOnBall != index)
                return history[i].time;
        return -1;
    }
}
