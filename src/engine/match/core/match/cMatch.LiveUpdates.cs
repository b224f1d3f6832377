using ME.MatchdayEvent;

namespace ME;

public partial class cMatch
{
    private const int highestRatedNumber = 18;
    private const float halfTimeSecond = 2700f, extraHalfTimeSecond = 6300f;

    /// <summary>Which milestone begins with a period.</summary>
    private static readonly int[] periodMilestones =
        [0, (int)cMatchSetup.CONST_TIMING_HT, 0, (int)cMatchSetup.CONST_TIMING_ETKO, (int)cMatchSetup.CONST_TIMING_ETHT];

    public int liveMatchStateCount = -1;

    /// <summary>Whether the interface hears of cards.</summary>
    public bool SHOW_RED_CARDS = true, SHOW_YELLOW_CARDS = true;

    public readonly StateHash shownHash = new();

    /// <summary>Counts a state now that it is shown. Until then a rollback may still undo it.</summary>
    public void doLiveUpdates(int index)
    {
        cState state = stateHistory[index];
        cState? next = index + 1 < stateHistory.Count ? stateHistory[index + 1] : null;
        liveStateIndex = index;
        float simTime = Match.SimTime;
        Match.SimTime = state.time;
        try
        {
            if (liveMatchStateCount < state.stateCount)
                countState(state, next);
            if (index > 0 && !MemoryOptions.GetMemoryOptionEnabled(MemoryOption.Type.DISABLE_STATS))
                ProcessStatChanges(state);
            GenerateUIEvents(state);
            state.liveUpdated = true;
        }
        finally
        {
            Match.SimTime = simTime;
        }
    }

    private void countState(cState state, cState? next)
    {
        if (finished == 0)
            shownHash.Add(state, ball);
        TouchesMoniter.Instance.KickBall(state);
        BallPositionRecorder.Instance.AddBallPosition(state);
        PlayerPositionRecorder.Instance.AddPositionsFromCurrentState(state);
        countMilestones(state);
        countHappening(state);
        debugCount(state);
        countSubstitutions(state);
        countPossession(state);
        countRatings(state);
        commentary.setSoundData(this, state, next);
        liveMatchStateCount = state.stateCount;
        if (state.engineStateVal == engineStates.PLAYER_IN_CONTROL)
            OpponentTeam.DoLateMatchSubs(oppositionTeam, state);
        seController.liveUpdate(state);
    }

    private void countMilestones(cState state)
    {
        float second = MathF.Floor(state.clockTime);
        if (state.currentPeriod != initialPeriod && periodMilestones[state.currentPeriod] is not 0 and var milestone)
            matchStats.registerTimingEvent(second, milestone);
        if (state.engineStateVal == engineStates.KICK_OFF)
            matchStats.registerTimingEvent(second, (int)cMatchSetup.CONST_TIMING_KO);
        if (state.engineStateVal is not (engineStates.MATCH_END or engineStates.MATCH_END_DEPART))
            return;
        matchStats.registerTimingEvent(second, (int)cMatchSetup.CONST_TIMING_FT);
        if (state.engineStateVal == engineStates.MATCH_END_DEPART)
            finished = 1;
    }

    /// <summary>Results and sheets tell minutes of a full-length match, however short it is played.</summary>
    private static float matchSecond(cState state) => MathF.Floor(state.clockTime * cTimescale.TIMER_SCALE);

    private void countHappening(cState state)
    {
        switch (state.engineStateVal)
        {
            case engineStates.GOAL:
                countGoal(state);
                break;
            case engineStates.CORNER:
                matchStats.registerEvent(attackedBy(state), state.playerOnBall, "corner");
                break;
            case engineStates.MATCH_END_DEPART:
                break;
            case engineStates.HALF_END_DEPART_END when !halfTimeRun:
                waitForHalfTime(state);
                break;
            case engineStates.TACTICS_CHANCE:
                debugSpotHomeAway = TeamID.UNDEFINED;
                break;
            case engineStates.SHOOTOUT_PREPARE:
                seController.debugTriggerShootout = false;
                break;
            case engineStates.SHOOTOUT_IN_PLAY:
                countShootoutKick(state);
                break;
            default:
                countPlay(state);
                break;
        }
    }

    /// <summary>The side that attacks the end in which the ball lies.</summary>
    private TeamID attackedBy(cState state) =>
        ball.getPositionAbs(state.time).vx * state.teams[TeamID.HOME].goalDirection < 0f ? TeamID.AWAY : TeamID.HOME;

    private void countGoal(cState state)
    {
        if (creditGoal(state) is not { } goal)
            return;
        float second = matchSecond(state);
        matchStats.registerGoal(goal.side, goal.scorer.team, goal.scorer.playerNum, goal.goalType, second,
            goal.assister.team, goal.assister.playerNum, (int)(isShotCounted() ? actions.NONE : actions.SHOOT));
        debugGoal(goal.side, goal.goalType);
        homeScore = matchStats.teams[TeamID.HOME].score;
        awayScore = matchStats.teams[TeamID.AWAY].score;
    }

    /// <summary>The shot of a goal that goes in off the keeper or a post was decided there.</summary>
    private bool isShotCounted()
    {
        for (int i = liveStateIndex - 1; i > 0 && isRebound(stateHistory[i].engineStateVal); i--)
            if (stateHistory[i].EndsShot)
                return true;
        return false;
    }

    private static bool isRebound(int code) =>
        code is engineStates.KEEPER_MAKING_SAVE or engineStates.HITTING_POST or engineStates.FREE_BALL;

    private CreditedGoal? creditGoal(cState state)
    {
        if (state.goal != null || state.engineStateInfo.Get<cPlayerID[]>("players") is not { } players)
            return state.goal;
        TeamID side = attackedBy(state);
        (cPlayerID scorer, cPlayerID second) = (players[0], players[1]);
        var nobody = new cPlayerID(0, TeamID.UNDEFINED);
        int type = state.engineStateInfo.GetInt("shotInfo");
        state.goal =
            scorer.team == side ? new CreditedGoal(side, scorer, second, type)
            : second.team == side ? new CreditedGoal(side, second, nobody, type)
            // Whoever left his keeper no choice has scored it.
            : isKeeper(scorer.team, scorer.playerNum) && isSide(second.team) && second.playerNum > 0
                ? new CreditedGoal(side, second, nobody, (int)goalTypes.OWN_GOAL)
            : new CreditedGoal(side, scorer, second, (int)goalTypes.OWN_GOAL);
        state.engineStateInfo.Set("players", new[] { state.goal.scorer, state.goal.assister });
        state.engineStateInfo.Set("goalType", state.goal.goalType);
        return state.goal;
    }

    private void waitForHalfTime(cState state)
    {
        seController.matchRunning = false;
        float minute = state.clockTime * cTimescale.TIMER_SCALE / 60f;
        tacticsChangeSuggested = (int)(minute > 103f ? meConst.Tactics.eRequestType.ExtraHalfTime
            : minute > 89f ? meConst.Tactics.eRequestType.ExtraTime : meConst.Tactics.eRequestType.HalfTime);
        seController.ChangeEnds();
        if (tacticsChangeSuggested == (int)meConst.Tactics.eRequestType.HalfTime && seController.quickMatchScreenExists)
            MatchdayData.instance.events.Emit(new ChangeView(MatchView.Tactics, true));
    }

    /// <summary>When it is decided: a ball may still go in off the keeper or the post.</summary>
    private void countShootoutKick(cState state)
    {
        if (state.nextEngineStateVal == engineStates.SHOOTOUT_IN_PLAY)
            return;
        var kicks = state.engineStateInfo.Get<List<cTimeAndShot>>("timeAndShot");
        if (kicks?.FindLast(taken => taken.time < state.time) is not { } kick)
            return;
        OnShootoutKick?.Invoke(kick.teamID, kick.goal, state.playerOnBall);
        if (kick.goal)
            matchStats.updateShootout(state.engineStateInfo.Get<TeamID[]>("order")!, state.shootoutGoals);
    }

    private void countPlay(cState state)
    {
        countKick(state);
        countInjury(state);
        countCards(state);
        string? tackle = state.action switch
        {
            actions.TACKLE => "wtackle",
            actions.FAILED_TACKLE => "tackle",
            _ => null,
        };
        if (tackle != null && isSide(state.teamInPlay))
            matchStats.registerEvent(state.teamInPlay, state.playerOnBall, tackle);
    }

    private static bool isSide(TeamID side) => side is TeamID.HOME or TeamID.AWAY;

    private void countKick(cState state)
    {
        if (!isSide(state.prevTeamInPlay))
            return;
        SerializableDictionaries.ESI info = state.engineStateInfo;
        bool kept = state.teamInPlay == state.prevTeamInPlay;
        string? kind = state.prevAction switch
        {
            actions.SHOOT when !state.EndsShot => null,
            actions.SHOOT => info.GetBool("shotBlocked") ? "shotBlocked" : info.GetBool("shotOnTarget") ? "shotot" : "shot",
            _ when state.FollowsRebound => null,
            actions.PASS => state.EndsPass ? "cpass" : kept ? null : "pass",
            actions.INTERCEPT => "pass",
            _ => null,
        };
        if (kind != null)
            matchStats.registerEvent(state.prevTeamInPlay, state.prevStatePlayerOnBall, kind);
        bool wonInPlay = state.prevAction == actions.INTERCEPT || state.engineStateVal == engineStates.PLAYER_IN_CONTROL;
        if (kind == "pass" && wonInPlay && isSide(state.teamInPlay))
            matchStats.registerEvent(state.teamInPlay, state.playerOnBall, "inter");
    }

    private void countInjury(cState state)
    {
        if (!soccerEngine.injuries.isInjuryRecordState(state.engineStateVal))
            return;
        SerializableDictionaries.ESI info = state.engineStateInfo;
        var side = (TeamID)info.GetInt("team");
        matchStats.registerInjury(side, info.GetInt("playerNum"), info.GetInt("injID"), info.GetInt("injLen"),
            matchSecond(state));
        clearPendingTactics(side);
        if (!squads[side].isAI)
            tacticsChangeSuggested = (int)meConst.Tactics.eRequestType.Injury;
    }

    private void countCards(cState state)
    {
        int code = state.engineStateVal;
        if (code is engineStates.END_GOAL_CELEBRATION or engineStates.SENDING_OFF)
            OpponentTeam.manageAITactics(oppositionTeam, code);
        if (code == engineStates.INJURY_WITHDRAWAL && state.teamInPlay == oppositionTeam)
            OpponentTeam.manageAITactics(oppositionTeam, code);

        string? card = code switch
        {
            engineStates.YELLOW_CARD or engineStates.SECOND_YELLOW_CARD => "yc",
            engineStates.RED_CARD => "rc",
            _ => null,
        };
        if (card != null)
            matchStats.registerCard((TeamID)state.engineStateInfo.GetInt("team"),
                state.engineStateInfo.GetInt("playerNum"), card, matchSecond(state));

        if (code != engineStates.SENDING_OFF || !isSide(state.teamInPlay))
            return;
        TeamID reduced = cSoccerEngine.otherTeam(state.teamInPlay);
        clearPendingTactics(reduced);
        if (!squads[reduced].isAI)
            tacticsChangeSuggested = (int)meConst.Tactics.eRequestType.SendingOff;
        if (reduced == oppositionTeam)
            teams[reduced].UpdateTacticsAfterSendOff(reduced);
    }

    /// <summary>From the sheet, since the changes of the interval have no state of their own.</summary>
    private void countSubstitutions(cState state)
    {
        foreach (cSquad squad in squads)
        {
            List<cSubStats> counted = matchStats.teams[squad.homeAway].sub;
            if (counted.Count == squad.CountSubsUntil(state.time))
                continue;
            float second = !state.halfStart || state.clockTime == 0f ? matchSecond(state)
                : state.currentPeriod < 2 ? halfTimeSecond : extraHalfTimeSecond;
            foreach ((int on, int off) in squad.SubsUntil(state.time).Skip(counted.Count))
                matchStats.registerSub(squad.homeAway, on, off, second);
        }
    }

    /// <summary>Time on the ball counts double in the half that the side attacks.</summary>
    private void countPossession(cState state)
    {
        if (state.engineStateVal is > 100 or engineStates.MATCH_END or engineStates.KEEPER_KICK_PREPARE
            || !isSide(state.teamInPlay) || isDecided(state.currentPeriod, state.clockTime, state.goalsSoFar))
            return;
        float length = state.nextStateTime - state.time;
        bool attacking = ball.getPositionAbs(state.time).vx * state.teams[state.teamInPlay].goalDirection > 0f;
        matchStats.updatePossession(state.teamInPlay, attacking ? length * 2f : length);
    }

    private void countRatings(cState state)
    {
        foreach (cTeam team in teams)
            foreach ((int number, cPlayer player) in team.playerCache)
                if (number <= highestRatedNumber && player.onPitch)
                    matchStats.updatePerf(team.homeAway, number, player.form.get(state.time));
    }

    public void GenerateUIEvents(cState state)
    {
        if (state.uiEventsSent)
            return;
        state.uiEventsSent = true;
        MatchdayData hub = MatchdayData.instance;
        float at = state.time * cTimescale.TIMER_SCALE;
        (TeamID side, int player) = (state.teamInPlay, state.playerOnBall);
        SerializableDictionaries.ESI info = state.engineStateInfo;
        if (state.engineStateVal == engineStates.GOAL)
        {
            if (creditGoal(state) is { } goal)
            {
                hub.GoalScoredUIHandler.Execute(new DelegateStructs.GoalEvent(goal.side, goal.scorer.playerNum, at));
                // Or a side would lead without a shot.
                if (!isShotCounted() && goal.goalType != (int)goalTypes.OWN_GOAL)
                    hub.ShotTakenUIHandler.Execute(
                        new DelegateStructs.ShotEvent(goal.side, goal.scorer.playerNum, at, true, false, true));
            }
        }
        else if (state.EndsShot)
        {
            // The ball may be with the other side's keeper by now.
            bool blocked = info.GetBool("shotBlocked");
            hub.ShotTakenUIHandler.Execute(new DelegateStructs.ShotEvent(state.prevTeamInPlay, state.prevStatePlayerOnBall, at,
                info.GetBool("shotOnTarget") && !blocked, blocked, state.nextEngineStateVal == engineStates.GOAL));
        }
        switch (state.engineStateVal)
        {
            case engineStates.YELLOW_CARD or engineStates.SECOND_YELLOW_CARD or engineStates.RED_CARD:
                tellCard(hub, state, at);
                break;
            case engineStates.CORNER:
                hub.CornerGivenUIHandler.Execute(new DelegateStructs.CornerEvent(attackedBy(state), player, at));
                break;
            case engineStates.TACTICS_END or engineStates.SUB_END:
                hub.uiEvents.Emit(new TacticsImplemented());
                break;
        }
        // A ball that nobody has would count for the visitors.
        if (isSide(side)) hub.PossessionBarUIHandler.Execute(
            new DelegateStructs.PossessionEvent(side, player, (state.nextStateTime - state.time) * cTimescale.TIMER_SCALE));
    }

    /// <summary>A second yellow card is a red one too.</summary>
    private void tellCard(MatchdayData hub, cState state, float at)
    {
        (int code, SerializableDictionaries.ESI info) = (state.engineStateVal, state.engineStateInfo);
        if (SHOW_YELLOW_CARDS && code != engineStates.RED_CARD)
            tell(isRed: false);
        if (SHOW_RED_CARDS && code != engineStates.YELLOW_CARD)
            tell(isRed: true);

        void tell(bool isRed) => hub.CardShownUIHandler.Execute(
            new DelegateStructs.CardEvent((TeamID)info.GetInt("team"), info.GetInt("playerNum"), at, isRed));
    }

    public void CalculateAttackers(TeamID teamInPlay)
    {
        if (teamIntentsCalculated)
            return;
        teamIntentsCalculated = true;
        TeamID side = isSide(teamInPlay) ? teamInPlay : isSide(teamVal) ? teamVal : isSide(nextTeamInPlay) ? nextTeamInPlay
            : TeamID.HOME;
        if (fiftyFiftyState)
            side = ball.getPosition(nextStateTime - time).vx * HomeTeam.goalDirection < 0f ? TeamID.AWAY : TeamID.HOME;
        attackers = teams[side];
        defenders = attackers.otherTeam;
        attackersID = side;
    }
}
