namespace ME;

public partial class cMatch
{
    private const int substitutionsAllowed = 3;

    public void init(cMatchSetup setup, cSoccerEngine soccerEngine)
    {
        instance = this;
        InInit = true;
        try
        {
            Build(setup, soccerEngine);
        }
        finally
        {
            InInit = false;
        }
    }

    private void Build(cMatchSetup setup, cSoccerEngine soccerEngine)
    {
        this.soccerEngine = soccerEngine;
        seSetup = setup;
        Match.SimTime = 0f;
        Match.TimelineID = timelineID;
        commentary = new cCommentary(soccerEngine);
        fixtureInfo = seController.fixtureInfo!.Data;
        m_regenerationLockManager = new RegenerationLockManager();
        NumberOfSubs.SetNumberOfSubsForFixture(substitutionsAllowed);
        soccerEngine.rand.seed = fixtureInfo.seed;
        DeterministicRandoms.Noise.seed = DeterministicRandoms.NoiseSeed(fixtureInfo.seed);
        managedTeam = fixtureInfo.home.isAI ? TeamID.AWAY : TeamID.HOME;

        BuildSide(TeamID.HOME, fixtureInfo.home);
        BuildSide(TeamID.AWAY, fixtureInfo.away);
        HomeTeam.SetOtherTeam(AwayTeam);
        AwayTeam.SetOtherTeam(HomeTeam);
        UserTeam.PlayersCanOnlyDribble = !UserTeam.isBot;
        OpponentTeam.PlayersCanOnlyDribble = false;

        m_botAI = new MatchBotAI();
        if (UserTeam.isBot)
            m_botAI.CurrentProfile.SuitTwoComputerSides();
        m_tackleTimeMoniter = new TackleTimeMoniter();
        playerCollision = new cPlayerCollision();
        ball = new cBall(this);

        matchStats = soccerEngine.matchStats;
        matchStats.fixtureInfo = fixtureInfo;
        matchStats.init();
        initEngineStats();
        initTiming();
        _initState();

        HomeTeam.returnPlayersToKickOffPositions(RunSpeedType.InstantTeleport, teamVal, faceTheBall: true);
        AwayTeam.returnPlayersToKickOffPositions(RunSpeedType.InstantTeleport, teamVal, faceTheBall: true);
        runToNewRun(0f, 0.5f);
        stateHistory[0].carried = carriedMemory.Keep();
        carriedMemory.Prepare();
    }

    private void BuildSide(TeamID side, FixtureInformation.TeamData data)
    {
        squads[side] = new cSquad(side, data, soccerEngine);
        squads[side].init();
        teams[side] = new cTeam(side, data, squads[side], soccerEngine, PlayerMovementModelProvider.GetModel());
    }

    private void _initState()
    {
        DeterministicRandom rand = soccerEngine.rand;
        currentPeriod = initialPeriod;
        engineStateVal = engineStates.MATCH_FIRST_STATE;
        halfStart = true;
        engineStateInfo = new ESI { { "type", "kickOffPrepare" }, { "phase", 0 } };
        ball.initState();

        kickoffTeam = MatchdayData.instance.isTutorialMatch ? TeamID.HOME : rand.list(KEY.teams);
        teamVal = nextTeamInPlay = prevTeamInPlay = kickoffTeam;

        referee = new cReferee(soccerEngine);
        linesmen[0] = new cLinesman(soccerEngine);
        linesmen[1] = new cLinesman(soccerEngine) { isOnLeftOfPitch = false };
        physio = new cPhysio(soccerEngine);
        medics = new cMedic(soccerEngine);
        seController.AssignPlayerVisuals(this);
        referee.initState();
        physio.initState();
        medics.initState();

        int goalDirection = rand.list(goalDirections);
        HomeTeam.initState(goalDirection);
        AwayTeam.initState(-goalDirection);
        foreach (cLinesman linesman in linesmen)
            linesman.initState();
        teamAvgRatings[0] = AverageRating(HomeTeam);
        teamAvgRatings[1] = AverageRating(AwayTeam);

        nextStateTime = 0.1f;
        nextEngineStateVal = engineStates.MATCH_FIRST_STATE;
        saveState();
        updater.add(nextStateTime, cEvent.Type.MATCH);
        RunPlayerAttributeAssertions();
        doLiveUpdates(0);
    }

    private static readonly int[] goalDirections = [-1, 1];

    private static float AverageRating(cTeam team)
    {
        float sum = 0f;
        foreach (cPlayer player in team.players.Values)
            sum += player.playerSetup.rating;
        return sum / cMatchSetup.NUM_STARTING_PLAYERS;
    }

    public void RunPlayerAttributeAssertions()
    {
        foreach (cTeam team in teams)
            foreach (cPlayer player in team.playerCache.Values)
                player.playerSetup.AssertAttributeValues();
    }

    public void UpdateLastDribblingPlayer(cPlayer player, float duration)
    {
        if (player == LastDribblingPlayer)
        {
            player.TimeInPossession += duration;
            return;
        }
        if (LastDribblingPlayer != null)
        {
            LastDribblingPlayer.TimeInPossession = 0f;
            // Who presses before his opponents have their first touch means that one.
            if (LastDribblingPlayer.team != player.team && player.team.homeAway == managedTeam)
                UseTacklePressUp();
        }
        LastDribblingPlayer = player;
    }
}
