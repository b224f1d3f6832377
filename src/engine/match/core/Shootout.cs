/*
 * Plays the penalty shoot-out one engine state at a time. The constructor reads from the state's
 * map whose kick it is, Play runs the method for the current state, and Finish writes the next
 * state, its time and the same map back to the match. A kick goes from fetching the ball through
 * placing, walk back, run-up and shot to PlayOut, which may take several steps; EndKick then
 * passes the turn or names the winners. An instance serves a single step, so whatever must outlast
 * it belongs in the map.
 */
using static ME.PitchData.Dimensions.Pitch;

namespace ME;

/// <summary>
/// One step of the penalty shoot-out: the kicker gets the ball, runs up, shoots, and his kick is played out. One information
/// map goes from state to state and is changed on the way.
/// </summary>
internal sealed class Shootout
{
    /// <summary>
    /// ShortestStep is the floor for a step's length, so that the match time moves on even when a
    /// movement takes no time.
    /// </summary>
    private const float KeeperWalkSpeed = 6f, ShortestStep = 0.01f;

    /// <summary>By team position; the goalkeeper waits on the grass beside the penalty area.</summary>
    private static readonly (float x, float y)[] homePlaces =
    [
        (46.5f, 20f), (-1f, 8f), (-5f, 7f), (-5f, 6.2f), (-4.5f, 5.5f), (-4.3f, 4.3f),
        (-3f, 3.8f), (-3.1f, 2f), (-2.9f, 1f), (-5.5f, 2.3f), (-5.5f, 5.5f),
    ];

    private static readonly (float x, float y)[] awayPlaces =
    [
        (46.5f, -20f), (-1f, -1f), (-1.6f, -2.7f), (-2.2f, -5.5f), (-3f, -3.8f), (-3.5f, -4.2f),
        (-4.2f, -4.7f), (-4.8f, -5f), (-5f, -2.5f), (-4.5f, -6.5f), (-5f, -7f),
    ];

    private readonly cMatch match;
    private readonly cBall ball;
    private readonly ESI info;
    private readonly int goalDirection;
    /// <summary>
    /// Fixed when the step is built: it stays the side of this kick even after EndKick has passed
    /// the turn.
    /// </summary>
    private readonly cTeam side;
    private readonly cPlayer kicker;
    private readonly v3d spot;

    /// <summary>None before the first kick.</summary>
    private readonly cPlayer? keeper;

    // What the step decides.
    private int nextState;
    private float duration = ShortestStep;
    private int playerOnBall;

    /// <summary>The next step waits until everybody stands in his place.</summary>
    private bool waitsForOthers;

    /// <summary>
    /// The order matters: Toss needs match and ball, the map must exist before the direction and
    /// the kicking side are read, and the kicker depends on that side. In the first state this also
    /// replaces the match's state map.
    /// </summary>
    public Shootout(cMatch match)
    {
        (this.match, ball) = (match, match.ball);
        bool begins = match.engineStateVal == engineStates.SHOOTOUT_PREPARE;
        if (begins)
            match.engineStateInfo = Toss();
        info = match.engineStateInfo;
        goalDirection = info.GetInt("goalDir");
        side = KickingSide;
        kicker = side.GetPlayerWithNumber(match.getShootoutTakerNum(side.homeAway, info.GetInt("rounds")))!;
        spot = side.getPenaltyBallAndKickerPos(kicker, goalDirection)[1];
        playerOnBall = kicker.playerNum;
        if (!begins)
            keeper = side.otherTeam.GetPlayerWithNumber(side.otherTeam.getKeeperNum());
    }

    private DeterministicRandom Rand => match.soccerEngine.rand;

    /// <summary>
    /// Reads the leg anew at each use, so after EndKick it gives the side that kicks next.
    /// </summary>
    private cTeam KickingSide => match.teams[info.Get<TeamID[]>("order")![info.GetInt("leg")]];

    /// <summary>
    /// Gives target places by player number. Team positions must be 1 to 11, as each table has
    /// eleven rows; players flagged as moved get no entry.
    /// </summary>
    public static SerializableDictionary<int, v3d> PlacesOf(cTeam team, int goalDirection)
    {
        (float x, float y)[] places = team.homeAway == TeamID.HOME ? homePlaces : awayPlaces;
        var positions = new SerializableDictionary<int, v3d>();
        foreach ((int position, cPlayer player) in team.teamPos)
        {
            if (player.moved)
                continue;
            (float x, float y) = places[position - 1];
            positions[player.playerNum] = v3d.pitchPos(goalDirection, new v3d(x, y, 0f));
        }
        return positions;
    }

    /// <summary>
    /// Index of the side that has won after a kick, or -1. Up to the fifth round it is over once nobody can catch up.
    /// </summary>
    public static int Winner(int first, int second, int round, int leg)
    {
        if (round <= 4)
        {
            // Rounds count from 0, and leg is that of the kick just taken, so the second side has
            // 5 - (round + leg) kicks left. At 3-0 in round 2 that is 3 after leg 0, and 3 > 3
            // fails; after a miss in leg 1 it is 2, and the first side has won.
            if (first > second + 5 - (round + leg))
                return 0;
            // The first side has already kicked in this round, so it has 4 - round kicks left,
            // whichever leg it is.
            if (second > first + 4 - round)
                return 1;
            return -1;
        }
        // From the sixth round on a lead counts only after leg 1, when both sides have kicked
        // equally often.
        if (leg == 0 || first == second)
            return -1;
        return first > second ? 0 : 1;
    }

    public void Play()
    {
        // Kept before the step runs, because NoteOutcome overwrites "state".
        if (info.ContainsKey("state"))
            info.Set("prevState", info.GetInt("state"));
        info.Set("penDirection", goalDirection);
        switch (match.engineStateVal)
        {
            case engineStates.SHOOTOUT_PREPARE:
                Begin();
                break;
            case engineStates.SHOOTOUT_BALL_RETURN:
                BringBall();
                break;
            case engineStates.SHOOTOUT_RUN_DOWN:
                WalkToRunUp();
                break;
            case engineStates.SHOOTOUT_RUN_UP:
                RunToBall();
                break;
            case engineStates.SHOOTOUT_PENALTY:
                Shoot();
                break;
            case engineStates.SHOOTOUT_IN_PLAY:
                PlayOut();
                break;
            case engineStates.SHOOTOUT_LOOP:
                info.Set("takerNum", kicker.playerNum);
                TakeBallFromKeeper();
                FetchBall();
                break;
            // The celebration has no case of its own and ends the match here; Finish then replaces
            // the 0.1 by one second.
            default:
                (nextState, duration) = (engineStates.MATCH_END, 0.1f);
                break;
        }
        // Comes after the switch, which sets waitsForOthers, and before Finish, which turns the
        // duration into a time.
        SendEverybodyToHisPlace();
        Finish();
    }

    /// <summary>Which goal, and who begins.</summary>
    private ESI Toss()
    {
        match.plan = null;
        TakeBallFromKeeper();
        // Goal first, then order: both draws come from the match's deterministic generator, so
        // swapping them or adding one changes how the shoot-out goes.
        match.penaltyGoalDirection = Rand.Float() > 0.5f ? -1 : 1;
        TeamID[] order = Rand.Float() > 0.5f ? [TeamID.AWAY, TeamID.HOME] : [TeamID.HOME, TeamID.AWAY];
        var toss = new ESI();
        toss.Set("type", "shootout");
        toss.Set("goalDir", match.penaltyGoalDirection);
        toss.Set("order", order);
        toss.Set("rounds", 0);
        toss.Set("leg", 0);
        // Indexed by leg and not by side: goals[0] belongs to whoever kicks first, home or away.
        toss.Set("goals", new int[2]);
        toss.Set("timeAndShot", new List<cTimeAndShot>());
        return toss;
    }

    private void Begin()
    {
        info.Set("takerNum", kicker.playerNum);
        FetchBall();
        // Both are drawn once and kept in the map: maxShots is the last round without a forced
        // miss, and toss is the leg that must miss after it.
        info.Set("maxShots", 5 + Rand.Int(2));
        info.Set("toss", Rand.Int(2));
    }

    private void FetchBall()
    {
        // The man who fetches the ball becomes the player on the ball, so that BringBall can find
        // him as carrier in the next step.
        cDeadballPlayerNum fetched = side.retrieveDeadball(kicker, spot, true);
        (nextState, duration, playerOnBall) = (engineStates.SHOOTOUT_BALL_RETURN, fetched.time, fetched.playerNum);
    }

    /// <summary>Else he would walk off with it while the kicker comes for it.</summary>
    private void TakeBallFromKeeper()
    {
        if (ball.player == null)
            return;
        ball.setPlayer(null);
        ball.stop();
    }

    /// <summary>
    /// Repeats its own state until the ball lies on the spot: a lost ball is fetched again, another
    /// carrier hands it to the kicker, and the kicker carries it to the spot and puts it down.
    /// </summary>
    private void BringBall()
    {
        nextState = engineStates.SHOOTOUT_BALL_RETURN;
        v3d position = ball.getPosition(0f);
        cPlayer? carrier = match.teamVal == side.homeAway ? side.GetPlayerWithNumber(match.playerOnBall) : null;
        // The recorded man counts as carrier only while he is of the kicking side and less than 1
        // from the ball.
        if (carrier == null || v3d.distSquaredXY(carrier.getPosition(0f), position) >= 1f)
        {
            FetchBall();
            return;
        }
        if (carrier != kicker)
        {
            // playerOnBall is still the kicker from the constructor, so the next step looks for
            // him as carrier.
            duration = side.giveBallToPlayer(carrier, kicker, spot, ShortestStep);
            return;
        }
        kicker.syncToState();
        // The limit is a squared distance: 0.5 means about 0.71 from the spot.
        if (v3d.distSquaredXY(position, spot) > 0.5f)
        {
            duration = kicker.moveToAndRotate(spot, PlayerMovementModel.GetRunSpeed(RunSpeedType.Jog), -1f);
            ball.player = kicker;
            ball.kickP3d(ball.getPosition(0f), ball.getVelocity(0f));
            return;
        }
        MEEventHelpers.AddPlaceBallMEEvent(kicker.Pointer, match.time, spot.toVector3(true));
        kicker.standStill(0.1f);
        // The ball is freed from the kicker and set exactly on the spot, so the shot does not
        // start from where he happened to stop.
        ball.player = null;
        ball.move(spot);
        (nextState, duration) = (engineStates.SHOOTOUT_RUN_DOWN, 0.5f);
    }

    private void WalkToRunUp()
    {
        // The random pause is only a minimum. If it comes to 2.9 and the slowest walker needs 4.2,
        // the run-up starts after 4.2.
        kicker.syncToState();
        kicker.moveToX(match.getKickerPos(goalDirection, kicker, spot, 5f), 0f, 2f);
        kicker.standStill(0.1f);
        (nextState, duration, waitsForOthers) = (engineStates.SHOOTOUT_RUN_UP, 2f + 3f * Rand.Float(), true);
    }

    private void RunToBall()
    {
        kicker.syncToState();
        // The step lasts as long as the run, so the shot is taken when he reaches the ball.
        duration = kicker.moveTo(spot, PlayerMovementModel.GetRandomRunSpeedFromRange(RunSpeedType.Sprint));
        nextState = engineStates.SHOOTOUT_PENALTY;
        keeper?.syncToState();
        keeper?.standStill(0.1f);
    }

    private void Shoot()
    {
        // Rounds count from 0, so with maxShots at 5 the first forced miss falls in the seventh
        // round.
        cPlayResult result = kicker.shoot(new cActionShoot
        {
            goalDirection = goalDirection,
            specialType = cSoccerEngine.specialShotTypes.PEN,
            shootout = true,
            // Sudden death must end: after enough rounds one side may only miss.
            forceMiss = info.GetInt("rounds") > info.GetInt("maxShots") && info.GetInt("leg") == info.GetInt("toss"),
        });
        // Noted as no goal at first; LeavePitch marks this last entry if the ball goes in.
        info.Get<List<cTimeAndShot>>("timeAndShot")!.Add(new cTimeAndShot(match.time, false, side.homeAway));
        NoteOutcome(result);
        nextState = engineStates.SHOOTOUT_IN_PLAY;
    }

    /// <summary>What comes of the kick, and when.</summary>
    private void NoteOutcome(cPlayResult result)
    {
        duration = result.t;
        // An old velocity must not outlive its flight: without a new one PlayOut takes the ball's
        // own. The other two keys keep their values when the result lacks them.
        info.Remove("pVel");
        info.Set("state", result.engineStateVal);
        foreach (string key in (ReadOnlySpan<string>)["pPos", "pVel", "boundaryInfo"])
            if (result.engineStateInfo?.ContainsKey(key) == true)
                info.Set(key, result.engineStateInfo[key]);
    }

    /// <summary>
    /// Handles the outcome noted by the step before. A save or a rebound off the post notes a new
    /// outcome and comes back here; anything else ends the kick.
    /// </summary>
    private void PlayOut()
    {
        nextState = engineStates.SHOOTOUT_IN_PLAY;
        int outcome = info.GetInt("state");
        bool isDecided = true;
        switch (outcome)
        {
            case engineStates.OUT_OF_PLAY or engineStates.GOAL:
                LeavePitch(outcome == engineStates.GOAL);
                break;
            // Without a keeper or a result from him this case does not match, and the ball is
            // treated as free below.
            case engineStates.KEEPER_MAKING_SAVE when keeper?.processKeeperMakingSave(true, -goalDirection) is { } save:
                NoteOutcome(save);
                isDecided = false;
                break;
            default:
                v3d velocity = info.ContainsKey("pVel") ? info.GetVec("pVel") : ball.getVelocity(0f);
                p3d flight = kicker.calcFreeBall(velocity, v3d.zero, ball.getPosition(0f), meConst.BALL_GRAVITY);
                ball.kick(flight, true, true, -1f);
                NoteOutcome(cMatch.FindFirstToBall(keeper ?? kicker, flight, null, dive: false));
                // Tests the outcome this step began with, not the one just noted: a ball off the
                // post may still go in, while any other loose ball ends the kick.
                isDecided = outcome != engineStates.HITTING_POST;
                break;
        }
        // Without a pause, in which the ball would be seen to jump back to where it is decided.
        if (!isDecided)
            return;

        EndKick();
        MEEmotion feeling = outcome == engineStates.GOAL ? MEEmotion.Happy : MEEmotion.Disappointed;
        // Timed before the pause is added, so the feeling shows as the pause begins. After a win
        // EndKick has set 5, which makes the step 8 long.
        MEEventHelpers.AddEmotionMEEvent(kicker.Pointer, match.time + duration, feeling, null);
        duration += 3f;
    }

    private void LeavePitch(bool isGoal)
    {
        v3d crossing = info.GetVec("pPos");
        ball.kickP3d(crossing, info.GetVec("pVel"), isGoal || MathF.Abs(crossing.vy) > 3.66f, !isGoal);
        if (isGoal)
        {
            // Must be counted before EndKick, which judges the score and moves the leg on.
            info.Get<int[]>("goals")![info.GetInt("leg")]++;
            info.Get<List<cTimeAndShot>>("timeAndShot")![^1].goal = true;
        }
        duration = keeper?.moveToX(keeper.getPosition(0f), 0f, KeeperWalkSpeed) ?? ShortestStep;
        waitsForOthers = true;
    }

    /// <summary>The other side is next, or one has won.</summary>
    private void EndKick()
    {
        int[] goals = info.Get<int[]>("goals")!;
        (int round, int leg) = (info.GetInt("rounds"), info.GetInt("leg"));
        // Judged with the round and leg of the kick just taken, before the map moves on. After
        // round 2, leg 1 the map holds round 3, leg 0.
        int winner = Winner(goals[0], goals[1], round, leg);
        if (leg == 1)
            info.Set("rounds", round + 1);
        info.Set("leg", leg ^ 1);
        nextState = engineStates.SHOOTOUT_LOOP;
        if (winner < 0)
            return;

        TeamID winners = info.Get<TeamID[]>("order")![winner];
        // If the kicker's side has lost, the keeper who faced him celebrates.
        cPlayer celebrator = winners == side.homeAway ? kicker : keeper ?? kicker;
        info.Set("celebrator", celebrator.playerNum);
        info.Set("goalDirection", goalDirection);
        info.Set("shootout", true);
        info.Set("players", new[] { new cPlayerID(celebrator.playerNum, winners), new cPlayerID(celebrator.playerNum, winners) });
        match.teams[winners].celebrateGoal(info, goalDirection);
        info.Set("winners", winners);
        (nextState, duration) = (engineStates.SHOOTOUT_CELEBRATE, 5f);
    }

    private void SendEverybodyToHisPlace()
    {
        float longest = 0;
        // No keeper is known in the first state, and one who is flagged as moved or is independent
        // is left alone. Otherwise he goes to the middle of the goal line being shot at.
        if (keeper is { moved: false } && !keeper.isIndependent(0f))
        {
            keeper.syncToState();
            longest = keeper.moveToX(new v3d(goalDirection * HalfLength, 0f, 0f), 0f, KeeperWalkSpeed);
            keeper.KeepRun();
            keeper.standStill(0.1f);
        }
        // Both teams are sent in each step, but their longest walk stretches the step only if it
        // waits for others.
        foreach (cTeam team in match.teams)
            longest = MathF.Max(longest, team.moveMulti(match.getShootoutPositions(goalDirection, team.homeAway), true));
        if (waitsForOthers)
            duration = MathF.Max(duration, longest);
    }

    private void Finish()
    {
        info.Get<int[]>("goals")!.CopyTo(match.shootoutGoals, 0);
        match.action = 0;
        match.nextEngineStateVal = nextState;
        match.nextEngineStateInfo = info;
        // Takes the side from the map again, since the turn may have passed during this step.
        match.nextTeamInPlay = KickingSide.homeAway;
        match.nextPlayerOnBall = playerOnBall;
        bool isCelebrating = match.engineStateVal == engineStates.SHOOTOUT_CELEBRATE;
        match.nextStateTime = match.time + (isCelebrating ? 1f : MathF.Max(duration, ShortestStep));
    }
}
