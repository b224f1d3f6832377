using ME.MatchdayEvent;

namespace ME;

/// <summary>What a shown state adds to result, sheets and ratings.</summary>
internal sealed class StateCount(cMatch match, cState state) : ShownState(match, state)
{
    private const int HighestRatedNumber = 18;
    private const float HalfTimeSecond = 2700f, ExtraHalfTimeSecond = 6300f;

    /// <summary>Which milestone begins with a period.</summary>
    private static readonly int[] periodMilestones =
        [0, (int)cMatchSetup.CONST_TIMING_HT, 0, (int)cMatchSetup.CONST_TIMING_ETKO, (int)cMatchSetup.CONST_TIMING_ETHT];

    private readonly cMatchStats stats = match.matchStats;

    /// <summary>Results and sheets tell minutes of a full-length match, however short it is played.</summary>
    private float MatchSecond => MathF.Floor(State.clockTime * cTimescale.TIMER_SCALE);

    public void Count()
    {
        CountMilestones();
        CountHappening();
        CountForDevelopers();
        CountSubstitutions();
        CountPossession();
        RatePlayers();
    }

    private void CountMilestones()
    {
        float second = MathF.Floor(State.clockTime);
        if (State.currentPeriod != Match.initialPeriod && periodMilestones[State.currentPeriod] is not 0 and var milestone)
            stats.registerTimingEvent(second, milestone);
        if (Code == engineStates.KICK_OFF)
            stats.registerTimingEvent(second, (int)cMatchSetup.CONST_TIMING_KO);
        if (Code is not (engineStates.MATCH_END or engineStates.MATCH_END_DEPART))
            return;
        stats.registerTimingEvent(second, (int)cMatchSetup.CONST_TIMING_FT);
        if (Code == engineStates.MATCH_END_DEPART)
            Match.finished = 1;
    }

    private void CountHappening()
    {
        switch (Code)
        {
            case engineStates.GOAL:
                CountGoal();
                break;
            case engineStates.CORNER:
                stats.registerEvent(Attackers, State.playerOnBall, "corner");
                break;
            case engineStates.MATCH_END_DEPART:
                break;
            case engineStates.HALF_END_DEPART_END when !Match.halfTimeRun:
                WaitForHalfTime();
                break;
            case engineStates.TACTICS_CHANCE:
                Match.debugSpotHomeAway = TeamID.UNDEFINED;
                break;
            case engineStates.SHOOTOUT_PREPARE:
                Match.seController.debugTriggerShootout = false;
                break;
            case engineStates.SHOOTOUT_IN_PLAY:
                CountShootoutKick();
                break;
            default:
                CountPlay();
                break;
        }
    }

    private void CountGoal()
    {
        if (CreditGoal() is not { } goal)
            return;
        stats.registerGoal(goal.side, goal.scorer.team, goal.scorer.playerNum, goal.goalType, MatchSecond,
            goal.assister.team, goal.assister.playerNum, (int)(IsShotCounted ? actions.NONE : actions.SHOOT));
        Match.debugGoal(goal.side, goal.goalType);
        Match.homeScore = stats.teams[TeamID.HOME].score;
        Match.awayScore = stats.teams[TeamID.AWAY].score;
    }

    private void WaitForHalfTime()
    {
        SeController scene = Match.seController;
        scene.matchRunning = false;
        float minute = State.clockTime * cTimescale.TIMER_SCALE / 60f;
        Match.tacticsChangeSuggested = (int)(minute > 103f ? meConst.Tactics.eRequestType.ExtraHalfTime
            : minute > 89f ? meConst.Tactics.eRequestType.ExtraTime : meConst.Tactics.eRequestType.HalfTime);
        scene.ChangeEnds();
        if (Match.tacticsChangeSuggested == (int)meConst.Tactics.eRequestType.HalfTime && scene.quickMatchScreenExists)
            MatchdayData.instance.events.Emit(new ChangeView(MatchView.Tactics, true));
    }

    /// <summary>When it is decided: a ball may still go in off the keeper or the post.</summary>
    private void CountShootoutKick()
    {
        if (State.nextEngineStateVal == engineStates.SHOOTOUT_IN_PLAY)
            return;
        var kicks = Info.Get<List<cTimeAndShot>>("timeAndShot");
        if (kicks?.FindLast(taken => taken.time < State.time) is not { } kick)
            return;
        Match.OnShootoutKick?.Invoke(kick.teamID, kick.goal, State.playerOnBall);
        if (kick.goal)
            stats.updateShootout(Info.Get<TeamID[]>("order")!, State.shootoutGoals);
        (cTeamStats home, cTeamStats away) = (stats.teams[TeamID.HOME], stats.teams[TeamID.AWAY]);
        MatchdayData.instance.events.Emit(
            new LiveUpdateShootout(true, home.score, away.score, false, 0, 0, home.shootout, away.shootout));
    }

    private void CountPlay()
    {
        CountKick();
        CountInjury();
        CountCards();
        string? tackle = State.action switch
        {
            actions.TACKLE => "wtackle",
            actions.FAILED_TACKLE => "tackle",
            _ => null,
        };
        if (tackle != null && IsSide(State.teamInPlay))
            stats.registerEvent(State.teamInPlay, State.playerOnBall, tackle);
    }

    private void CountKick()
    {
        if (!IsSide(State.prevTeamInPlay))
            return;
        bool kept = State.teamInPlay == State.prevTeamInPlay;
        string? kind = State.prevAction switch
        {
            actions.SHOOT when !State.EndsShot => null,
            actions.SHOOT => Info.GetBool("shotBlocked") ? "shotBlocked" : Info.GetBool("shotOnTarget") ? "shotot" : "shot",
            _ when State.FollowsRebound => null,
            actions.PASS => State.EndsPass ? "cpass" : kept ? null : "pass",
            actions.INTERCEPT => "pass",
            _ => null,
        };
        if (kind != null)
            stats.registerEvent(State.prevTeamInPlay, State.prevStatePlayerOnBall, kind);
        bool wonInPlay = State.prevAction == actions.INTERCEPT || Code == engineStates.PLAYER_IN_CONTROL;
        if (kind == "pass" && wonInPlay && IsSide(State.teamInPlay))
            stats.registerEvent(State.teamInPlay, State.playerOnBall, "inter");
    }

    private void CountInjury()
    {
        if (!Match.soccerEngine.injuries.isInjuryRecordState(Code))
            return;
        var side = (TeamID)Info.GetInt("team");
        stats.registerInjury(side, Info.GetInt("playerNum"), Info.GetInt("injID"), Info.GetInt("injLen"), MatchSecond);
        AskForTactics(side, meConst.Tactics.eRequestType.Injury);
    }

    private void AskForTactics(TeamID side, meConst.Tactics.eRequestType reason)
    {
        Match.clearPendingTactics(side);
        if (!Match.squads[side].isAI)
            Match.tacticsChangeSuggested = (int)reason;
    }

    private void CountCards()
    {
        TeamID opposition = Match.oppositionTeam;
        if (Code is engineStates.END_GOAL_CELEBRATION or engineStates.SENDING_OFF
            || Code == engineStates.INJURY_WITHDRAWAL && State.teamInPlay == opposition)
            Match.OpponentTeam.manageAITactics(opposition, Code);

        string? card = Code switch
        {
            engineStates.YELLOW_CARD or engineStates.SECOND_YELLOW_CARD => "yc",
            engineStates.RED_CARD => "rc",
            _ => null,
        };
        if (card != null)
            stats.registerCard((TeamID)Info.GetInt("team"), Info.GetInt("playerNum"), card, MatchSecond);

        if (Code != engineStates.SENDING_OFF || !IsSide(State.teamInPlay))
            return;
        TeamID reduced = cSoccerEngine.otherTeam(State.teamInPlay);
        AskForTactics(reduced, meConst.Tactics.eRequestType.SendingOff);
        if (reduced == opposition)
            Match.teams[reduced].UpdateTacticsAfterSendOff(reduced);
    }

    private void CountForDevelopers()
    {
        if (Code == engineStates.THROW_IN_PREPARE && State.prevEngineState != engineStates.THROW_IN_PREPARE)
            Match.debugThrows[(int)State.teamInPlay]++;
        if (Code == engineStates.HITTING_POST && IsSide(State.prevTeamInPlay))
            Match.debugPost[(int)State.prevTeamInPlay]++;
    }

    /// <summary>From the sheet, since the changes of the interval have no state of their own.</summary>
    private void CountSubstitutions()
    {
        foreach (cSquad squad in Match.squads)
        {
            List<cSubStats> counted = stats.teams[squad.homeAway].sub;
            if (counted.Count == squad.CountSubsUntil(State.time))
                continue;
            float second = !State.halfStart || State.clockTime == 0f ? MatchSecond
                : State.currentPeriod < 2 ? HalfTimeSecond : ExtraHalfTimeSecond;
            foreach ((int on, int off) in squad.SubsUntil(State.time).Skip(counted.Count))
                stats.registerSub(squad.homeAway, on, off, second);
        }
    }

    /// <summary>Time on the ball counts double in the half that the side attacks.</summary>
    private void CountPossession()
    {
        if (Code is > 100 or engineStates.MATCH_END or engineStates.KEEPER_KICK_PREPARE || !IsSide(State.teamInPlay)
            || Match.IsDecided(State.currentPeriod, State.clockTime, State.goalsSoFar))
            return;
        float length = State.nextStateTime - State.time;
        bool attacking = BallPlace.vx * State.teams[State.teamInPlay].goalDirection > 0f;
        stats.updatePossession(State.teamInPlay, attacking ? length * 2f : length);
    }

    private void RatePlayers()
    {
        foreach (cTeam team in Match.teams)
            foreach ((int number, cPlayer player) in team.playerCache)
                if (number <= HighestRatedNumber && player.onPitch)
                    stats.updatePerf(team.homeAway, number, player.form.get(State.time));
    }
}
