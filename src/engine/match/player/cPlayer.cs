/*
 * Carries a footballer from one engine state to the next. The constructor ties him to his fixture
 * entry, and initState builds his run and working skills, so it has to run before prepareNextState
 * or anything that asks for his position. prepareNextState reads run, rotation and actions at the
 * end of the old state, while Match.SimTime still stands at its beginning, and turns them into the
 * start of the new one. saveState and loadState copy the same set of fields to and from a
 * cPlayerState. Intervals count in seconds from Match.SimTime, whereas newRun itself is cut at
 * absolute times.
 */
namespace ME;

/// <summary>
/// One footballer of the simulated match: skills, condition, run and rotation timelines, decisions. What he can do on and
/// off the ball stands in the other files of this class.
/// </summary>
public partial class cPlayer : cPerson
{
    /// <summary>
    /// The skills that enter the engine skewed to 0..1. Creativity has a rule of its own, fitness stays as it is.
    /// </summary>
    private static readonly Func<PlayerData, PlayerData.Attribute>[] SkewedSkills =
    [
        data => data.aerialAbility, data => data.pace, data => data.strength, data => data.aggression,
        data => data.composure, data => data.concentration, data => data.leadership, data => data.movement,
        data => data.positioning, data => data.workRate, data => data.commandOfArea, data => data.distribution,
        data => data.handling, data => data.oneOnOnes, data => data.shotStopping, data => data.flair,
        data => data.marking, data => data.tackling, data => data.finishing, data => data.dribbling,
        data => data.longshots, data => data.crossing, data => data.control, data => data.longPassing,
        data => data.passing, data => data.corners, data => data.freekicks, data => data.penalties,
        data => data.stamina, data => data.volleying, data => data.savingPenalties,
    ];

    /// <summary>
    /// Limit for x and for y of a start position, each on its own; height is not limited.
    /// </summary>
    private const float FurthestStart = 150;
    /// <summary>
    /// Limit for each horizontal component of the start velocity, so a diagonal one may still come
    /// to about 70.7.
    /// </summary>
    private const float FastestStart = 50;
    /// <summary>
    /// Limit for the turning speed, in either direction, that SlowRotation takes over into the next
    /// state.
    /// </summary>
    private const float FastestTurn = 60;

    public cTeam team;
    public FixtureInformation.TeamData teamInfo;
    public cSoccerEngine soccerEngine;
    public PlayerMovementModel m_PlayerMovementModel;
    /// <summary>The player's entry in the fixture, counted from 1.</summary>
    public int playerNum;
    /// <summary>His place in the line-up, 1 to 11 on the pitch; 1 is the goalkeeper.</summary>
    public int teamPos;
    public int quickTeamPos;
    /// <summary>The player as the fixture gives him; never changed here.</summary>
    public PlayerData playerSetup;
    /// <summary>The working copy with skills from 0 to 1.</summary>
    public PlayerData attributes;
    public cForm form;
    public cConfidence confidence;
    public bool onPitch;
    public Foot preferredFoot;
    /// <summary>
    /// Starts out equal to preferredFoot, but is a field of its own and can be changed without
    /// touching the other.
    /// </summary>
    public Foot spotKickFoot;
    /// <summary>
    /// The match time at which initState ran, which for a substitute is when he came on; a loaded
    /// state brings its own.
    /// </summary>
    public float startTime;
    /// <summary>
    /// Worked out anew from the formation by each prepareNextState; until the first one it stays at
    /// defender.
    /// </summary>
    public formPlayerTypes type = formPlayerTypes.defender;
    public cPlayerActions playerActions = new();
    /// <summary>
    /// Seconds until the next event of the test motion in update.
    /// </summary>
    public float eventInterval = 1;
    public float testAngle;

    /// <summary>
    /// Leaves him without a run and with unfilled skills; both come with initState. playerNum must
    /// have an entry in teamInfo.players.
    /// </summary>
    public cPlayer(cTeam team, FixtureInformation.TeamData teamInfo, int playerNum, cSoccerEngine soccerEngine,
        PlayerMovementModel playerMovementModel)
    {
        this.soccerEngine = soccerEngine;
        this.team = team;
        this.teamInfo = teamInfo;
        this.playerNum = playerNum;
        // Only a first value: prepareNextState and loadState put the real place in the line-up
        // here.
        teamPos = playerNum;
        playerSetup = teamInfo.players[playerNum];
        attributes = new PlayerData();
        // Playback asks for the place of the man who carries the ball.
        m_Pointer = new Player(team.m_Pointer, playerNum, Id) { GetPositionAbs = GetPositionAbs };
        m_PlayerMovementModel = playerMovementModel;
        preferredFoot = GetPreferredFoot(playerSetup.foot);
        spotKickFoot = preferredFoot;
        // Both receive the player himself, so they are made after his team and fixture data are
        // set.
        form = new cForm(this);
        confidence = new cConfidence(this);
    }

    public Player Pointer => (Player)m_Pointer;
    public PlayerMovementModel PlayerMovementModel => m_PlayerMovementModel;
    /// <summary>Set while the power of a kick is being built.</summary>
    [field: WhenShown] public bool IsUsingPower { get; set; }

    /// <summary>Prepares the player for the start of play, or for coming on as a substitute.</summary>
    public void initState()
    {
        personType = personTypes.PLAYER;
        // The run has to exist before ResetRun and before anyone asks for a position, since
        // getPosition and getVelocity read nothing else.
        newRun = new cNewRun(Id);
        ResetRun(v3d.zero, v3d.zero);
        startPosition = v3d.zero;
        startVelocity = v3d.zero;
        ReleaseRun();
        startTime = match.time;
        // Must come before the freshness, which is worked out from attributes.fitness and would
        // otherwise use an unfilled value.
        FillAttributes();
        freshness = fitnessToFreshness(attributes.fitness.value);
        soccerEngine.matchStats.updateFitness(team.homeAway, playerNum, getFitness());
    }

    public void prepareNextState(float nextStateInterval, int teamPos)
    {
        // Whoever has finished his run stands there until now, so that the next one starts now.
        float stateStart = Match.SimTime + nextStateInterval;
        // With SimTime 100 and an interval of 1.5, a run that stopped at 100.8 is brought up to
        // 101.5, while one that lasts until 102 goes on into the new state.
        if (newRun.stop < stateStart)
            newRun.FinishAtTime(stateStart);
        // Position and velocity are taken where the new state begins, not where the old one did.
        // ContinueIndependentMovement may set the velocity once more further down.
        startPosition = Clamped(newRun.position(nextStateInterval), FurthestStart);
        startVelocity = Clamped(newRun.velocity(nextStateInterval), FastestStart);
        maxiAccel = maxAccel();
        maxiSpeed = maxSpeed();
        maxInterceptSpeed = maxiSpeed;
        ReleaseRun();
        blockerNum = 0;

        // The order matters: the finished state's data has to move to prevRotationData before a
        // new one takes its place.
        prevRotationData = currRotationData;
        currRotationData = new RotationData();

        // Set before role and type are looked up, as GetPlayerRole and getPlayerType both go by
        // teamPos.
        this.teamPos = teamPos;
        currentTacticalPos = GetTacticalPos();
        currentTacticalRole = GetPlayerRole(true);
        // Kept before the reset, so that the noise of the last state remains available beside the
        // new one.
        prevFormationNoise = formationNoise;
        formationNoise = new v2d(0, 0);
        runFromFormation = false;
        reactionTime = GetReactionTime();
        FailedToTackle = false;
        type = getPlayerType();

        // These three read the old run, rotation and actions at nextStateInterval, so they need
        // the clock to stand still at the old state. This one comes after startVelocity is set
        // above, because it may replace it.
        ContinueIndependentMovement(nextStateInterval);
        SlowRotation(nextStateInterval);
        ShiftActions(nextStateInterval);

        // The new state's energy span begins where the last one ended.
        Energy_Qev_Start = Energy_Qev_End;
        IsSprinting = false;
        IsRunningDown = false;
    }

    /// <summary>
    /// Fills oldState and returns that same object when there is one, so the caller must be done
    /// with its former contents; null gives a new object. What is stored here is read back in
    /// loadState, so a further field has to be added to both.
    /// </summary>
    public cPlayerState saveState(cPlayerState? oldState)
    {
        cPlayerState state = oldState ?? new cPlayerState();
        state.personState = saveState();
        state.playerNum = playerNum;
        state.teamPos = teamPos;
        state.freshness = freshness;
        state.startTime = startTime;
        state.workDone = workDone;
        state.energy = energy;
        state.dribbleChain = dribbleChain;
        state.blockerNum = blockerNum;
        state.standingOff = standOff;
        state.makeNewDecision = makeNewDecision;
        state.playerDecisions = DecisionsOfThisState();
        // The list itself is stored, not a copy. Changing its entries later would change the saved
        // state too, which is why ShiftActions builds another list.
        state.playerActions = playerActions;
        state.formationReactionTime = formationReactionTime;
        state.independentRun = makingIndependentRun;
        state.formationPositionTemp = formationPosBaseShape;
        state.lastFormationFromBallPos = lastFormationFromBallPos;
        state.formationNoise = formationNoise;
        state.prevFormationNoise = prevFormationNoise;
        state.tacticalPos = currentTacticalPos;
        state.tacticalRole = currentTacticalRole;
        state.Energy_Qev_Start = Energy_Qev_Start;
        state.Energy_Qev_End = Energy_Qev_End;
        state.IsSprinting = IsSprinting;
        state.IsRunningDown = IsRunningDown;
        state.currRotationData = currRotationData;
        state.prevRotationData = prevRotationData;
        state.LastTackleTime = LastTackleTime;
        state.TimeInPossession = TimeInPossession;
        state.CurrentEnergy = EnergyData.CurrentEnergy;
        return state;
    }

    /// <summary>
    /// Expects a state that saveState has filled: decisions and actions are taken over without a
    /// check for null.
    /// </summary>
    public void loadState(cPlayerState state)
    {
        loadState(state.personState);
        playerNum = state.playerNum;
        teamPos = state.teamPos;
        freshness = state.freshness;
        startTime = state.startTime;
        workDone = state.workDone;
        energy = state.energy;
        dribbleChain = state.dribbleChain;
        blockerNum = state.blockerNum;
        standOff = state.standingOff;
        makeNewDecision = state.makeNewDecision;
        playerDecisions = state.playerDecisions!;
        playerActions = state.playerActions!;
        formationReactionTime = state.formationReactionTime;
        makingIndependentRun = state.independentRun;
        formationPosBaseShape = state.formationPositionTemp;
        lastFormationFromBallPos = state.lastFormationFromBallPos;
        formationNoise = state.formationNoise;
        prevFormationNoise = state.prevFormationNoise;
        currentTacticalPos = state.tacticalPos;
        currentTacticalRole = state.tacticalRole;
        Energy_Qev_Start = state.Energy_Qev_Start;
        Energy_Qev_End = state.Energy_Qev_End;
        IsSprinting = state.IsSprinting;
        IsRunningDown = state.IsRunningDown;
        currRotationData = state.currRotationData;
        prevRotationData = state.prevRotationData;
        LastTackleTime = state.LastTackleTime;
        TimeInPossession = state.TimeInPossession;
        // With IndependentEnergyUse his current energy is left as it stands, so going back to a
        // saved state does not give him back what he has spent.
        if (!IndependentEnergyUse)
            EnergyData.currentEnergyVal = state.CurrentEnergy;

        // Start position and velocity are read from the run instead of being copied. Run and
        // Match.SimTime must therefore both belong to the loaded state by now.
        startPosition = getPosition(0);
        startVelocity = getVelocity(0);
        ReleaseRun();
    }

    /// <summary>Runs the test motion of person events; players in play have none.</summary>
    public override void update(float liveTime, cPersonEvent ev)
    {
        eventInterval = 1;
        bool circling = ev.state == eventStates.CIRCLE_TEST;
        // An event that sets him running ends the run state FORMATION; other run states stay.
        if (ev.state == eventStates.RUN && runState == runStates.FORMATION)
            runState = runStates.NONE;
        if (circling)
        {
            syncToLiveTime(liveTime);
            // Half a radian per second, so a full circle takes 4π, about 12.6 seconds.
            testAngle = liveTime * 0.5f % (2 * MathF.PI);
            // The target lies on a circle of 10 around the origin. What headFor returns serves
            // both as the length of the occupied section and as the wait until the next event, so
            // the next stretch follows when this one ends.
            eventInterval = headFor(new v3d(10 * Maths.Cos(testAngle), 10 * Maths.Sin(testAngle), 0), 0.5f, 9);
            setIndependent(indyTypes.OCCUPIED, 0, eventInterval, true);
        }
        // Queues its own successor, so the events go on once begun: a circling player stays in
        // CIRCLE_TEST, another gets a NONE event a second later.
        match.updater.add(liveTime + eventInterval, cEvent.Type.PERSON, this,
            circling ? eventStates.CIRCLE_TEST : eventStates.NONE);
    }

    /// <summary>Called for every player after each state; his run needs no conversion.</summary>
    public void runToNewRun(float time, float nextTime) { }

    /// <param name="interval">Seconds from the current simulation time.</param>
    public override v3d getPosition(float interval) => newRun.position(interval);

    /// <summary>
    /// A speed above 20 only calls the debug hook; the velocity is returned as it is. Squared
    /// lengths are compared, which saves the root.
    /// </summary>
    public override v3d getVelocity(float interval)
    {
        v3d velocity = newRun.velocity(interval);
        if (v3d.lengthSquared(velocity) > 20 * 20)
            cDebugMatch.breaky();
        return velocity;
    }

    /// <summary>Where the player is at the shown time.</summary>
    public v3d GetPosition() => getPosition(SeController.instance.time - match.time);

    /// <summary>
    /// Both number and side must match, because each team numbers its players from 1.
    /// </summary>
    public override bool isPOB() => match.playerOnBall == playerNum && match.teamVal == team.homeAway;

    public override bool isNextPOB() => match.nextPlayerOnBall == playerNum && match.nextTeamInPlay == team.homeAway;

    public override int getPlayerNum() => playerNum;

    public override cTeam getTeam() => team;

    public PlayerData getCurrentAttributes() => attributes;

    public override string ToString() => $"{team.homeAway}:{playerNum}, {playerSetup.surName}";

    /// <summary>
    /// Goes by the x of his place in the formation, in metres: 19.9 is a defender, 20 and 79 are
    /// midfielders, 80 is a forward. Without a formation, or with a place outside it, the answer is
    /// midfield, even for place 1.
    /// </summary>
    public formPlayerTypes getPlayerType()
    {
        v2d[]? places = team.formationMetres;
        if (places == null || teamPos < 1 || teamPos > places.Length)
            return formPlayerTypes.midfield;
        // Tested before the x, which would make the goalkeeper a defender.
        if (teamPos == 1)
            return formPlayerTypes.keeper;
        return places[teamPos - 1].x switch
        {
            < 20 => formPlayerTypes.defender,
            < 80 => formPlayerTypes.midfield,
            _ => formPlayerTypes.forward,
        };
    }

    /// <summary>
    /// With getNew false it returns the role kept in currentTacticalRole. With true it looks the
    /// role up from place and tactics but leaves storing it to the caller; only roleValue is
    /// changed.
    /// </summary>
    public FormationData.PlayerRoles GetPlayerRole(bool getNew)
    {
        if (!getNew)
            return currentTacticalRole;
        // Places above 11 are not on the pitch and have no entry among the eleven roles of the
        // tactics.
        if (teamPos > 11)
            return FormationData.PlayerRoles.EMPTY;

        if (!FormationData.AvailableRoles.TryGetValue(GetTacticalPos(), out FormationData.PlayerRoles[]? roles)
            || roles.Length == 0)
            return FormationData.PlayerRoles.EMPTY;
        // The tactics hold an index into the roles open to this tactical position; without tactics
        // it is 0.
        roleValue = team.currentStateTactics?.inst.playerRoles[teamPos - 1] ?? 0;
        // An index that does not fit this position falls back to the first role: 3 with only two
        // roles gives 0. The list is not empty here, so 0 is valid.
        if (roleValue < 0 || roleValue >= roles.Length)
            roleValue = 0;
        return roles[roleValue];
    }

    /// <summary>
    /// FillAttributes multiplies the skewed creativity by this, so a full 20 under the most
    /// creative setting ends at 1.01, slightly above the usual range.
    /// </summary>
    public float GetCreativityMultiplier()
    {
        // Without team tactics the skill stays unchanged.
        if (team?.currentStateTactics == null)
            return 1;
        return team.currentStateTactics.inst.creativity.value switch
        {
            Tactics.CreativityDisciplined => 0.95f,
            Tactics.CreativityNormal => 1,
            _ => 1.01f,
        };
    }

    /// <summary>
    /// Brings a skill from 0..20 to 0..1 and bends it: 10 with a skew of 2 gives 0.25, with a skew
    /// of 1 it gives 0.5. 20 gives 1 whatever the skew.
    /// </summary>
    public static float skewAttribute(float attr, float skew) => Maths.Pow(attr / 20, skew);

    /// <summary>Lets the formation noise move a value further the lower the attribute is.</summary>
    public float AddAttributeNoise(float value, float attribute, float range, int noiseIndex, float min, float max) =>
        Math.Clamp(value + (1 - attribute) * (range / 2) * formationNoiseValues[noiseIndex], min, max);

    /// <summary>Sends the player to a point at full speed, as when the ball comes back off the woodwork.</summary>
    public void chargeBall(v3d interceptPos, float interval)
    {
        // An ordinary run is ended now so that the new one starts here. The question has to come
        // before setIndependent below, which changes the sections it looks at.
        if (!isIndependent(0))
            newRun.FinishAtTime(Match.SimTime);
        setIndependent(indyTypes.NONE, 0, 0, true);
        headFor(interceptPos, interval, maxSpeed());
        KeepRun();
    }

    public bool IsInOwnHalf()
    {
        // Goes by the shown time, not the simulation time. A team with goalDirection 1 attacks
        // towards positive x, so its own half is negative x; exactly on the halfway line the
        // answer is false for both sides.
        float x = GetPosition().vx;
        return team.goalDirection < 1 ? x > 0 : x < 0;
    }

    /// <summary>The player's foot from the letter of his data.</summary>
    public static Foot GetPreferredFoot(string footData) => footData switch
    {
        "b" => Foot.BOTH,
        "l" => Foot.LEFT,
        _ => Foot.RIGHT,
    };

    /// <summary>
    /// Reads from playerSetup and writes to attributes only, so running it again does not skew a
    /// skill twice.
    /// </summary>
    private void FillAttributes()
    {
        attributes.foreName = playerSetup.foreName;
        attributes.surName = playerSetup.surName;
        attributes.pos = playerSetup.pos;
        attributes.id = playerSetup.id;
        attributes.injType = playerSetup.injType;
        attributes.foot = playerSetup.foot;
        attributes.rating = playerSetup.rating;
        attributes.number = playerSetup.number;
        attributes.height = playerSetup.height;
        attributes.weight = playerSetup.weight;
        // The same accessor finds the skill in both objects. It hands out the Attribute object, so
        // setting its value changes the working copy in place.
        foreach (Func<PlayerData, PlayerData.Attribute> skill in SkewedSkills)
            skill(attributes).value = skewAttribute(skill(playerSetup).value, cMatchSetup.PLAYER_ATTRIBUTE_SKEW);
        attributes.creativity.value =
            skewAttribute(playerSetup.creativity.value, cMatchSetup.PLAYER_ATTRIBUTE_SKEW) * GetCreativityMultiplier();
        // Taken over unskewed, because initState passes it to fitnessToFreshness on the fixture's
        // own scale.
        attributes.fitness.value = playerSetup.fitness.value;
    }

    /// <summary>The action a player is busy with decides how his run goes on into the next state.</summary>
    private void ContinueIndependentMovement(float nextStateInterval)
    {
        // The section that holds at the start of the old state decides, not one that begins later
        // in it.
        cIndySection section = GetIndySectionAtTime(0);
        switch (section.type)
        {
            case indyTypes.NONE:
                break;
            case indyTypes.SLIDING:
                // After a slide a tenth of a second of standing is added to the run before it is
                // kept.
                standStill(0.1f);
                KeepRun();
                break;
            case indyTypes.FALLING:
                KeepRun();
                break;
            case indyTypes.OCCUPIED:
                KeepRun();
                // Read again from the run, this time without the limit that prepareNextState
                // applied.
                startVelocity = newRun.velocity(nextStateInterval);
                break;
            default:
                purifyIndependent(section);
                break;
        }
        // Who gets up during a long state would otherwise stand through the next one as well.
        if (isIndependent(0) && isIndependent(nextStateInterval))
            return;
        // Reached when he is free now or will be by the next state. In a state of 1 second, an
        // action that ends after 0.6 releases the run, undoing a KeepRun above, while one that
        // lasts 1.4 returns before this and keeps it.
        ReleaseRun();
        startVelocity = newRun.velocity(nextStateInterval);
    }

    /// <summary>
    /// Lets the turn he is in run out from the start of the next state, instead of stopping it dead
    /// or letting it go on.
    /// </summary>
    private void SlowRotation(float nextStateInterval)
    {
        float turning = Math.Clamp(rot.angvel(nextStateInterval), -FastestTurn, FastestTurn);
        float facing = rot.angle(nextStateInterval);
        float now = Match.SimTime;
        // slowToStop is given no time, so the clock is put forward to the next state for this call
        // and set back after it. Angle and turning speed have to be read before, since their
        // intervals count from the old clock.
        Match.SimTime = now + nextStateInterval;
        rot = cRot.slowToStop(facing, turning, 30);
        Match.SimTime = now;
    }

    /// <summary>The old list stays with the saved state that holds it.</summary>
    private void ShiftActions(float nextStateInterval)
    {
        if (!playerActions.hasActions)
            return;
        var shifted = new cPlayerActions();
        foreach (cPlayerAction action in playerActions.actions!)
        {
            // Times are moved to the new state's start. With an interval of 2, an action from 1 to
            // 3.5 becomes 0 to 1.5, and one that ends at exactly 2 is dropped.
            if (action.actionEnd > nextStateInterval)
                shifted.AddAction(action.actionType, MathF.Max(0, action.actionStart - nextStateInterval),
                    MathF.Max(0, action.actionEnd - nextStateInterval));
        }
        playerActions = shifted;
    }

    /// <summary>
    /// Limits x and y separately, so the direction may change: (60, 10) with a limit of 50 becomes
    /// (50, 10). The height passes unchanged.
    /// </summary>
    private static v3d Clamped(v3d value, float limit) =>
        new(Math.Clamp(value.vx, -limit, limit), Math.Clamp(value.vy, -limit, limit), value.vz);
}
