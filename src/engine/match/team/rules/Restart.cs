namespace ME;

/// <summary>
/// One step of a restart. A restart is a chain of short states that keep their progress in the state record: somebody
/// brings the ball to the spot, the taker goes to his run-up point, waits for the user or, as a computer side, for a
/// moment, and kicks. Waiting states are marked so that a late input can go back to them.
/// </summary>
internal sealed class Restart
{
    private const float AtSpotSquared = 0.5f;
    private const float WithinReachSquared = 1f;
    private const float RunUpLength = 5f;

    public readonly cTeam Team;
    public readonly cMatch Match = cMatch.instance;

    /// <summary>The record of the state before, which may be empty, and the one that the next state gets.</summary>
    public readonly ESI Old;
    public ESI Record;

    public float Duration;
    public int NextState;
    public TeamID NextSide;
    public int NextPlayer;
    public actions Action;

    private readonly FixedRollbackType kind;
    private readonly SetPieceValueStore values;

    private Restart(cTeam team, FixedRollbackType kind, string type, int prepareState, SetPieceValueStore values)
    {
        (Team, this.kind, this.values) = (team, kind, values);
        Old = Match.engineStateInfo ?? new ESI();
        Record = new ESI();
        Record.Set("type", type);
        NextState = prepareState;
        NextSide = Match.teamVal;
        NextPlayer = Match.playerOnBall;
    }

    /// <summary>None for the side that is not in play. The first state of a restart forgets old inputs and waits.</summary>
    public static Restart? Begin(
        cTeam team, FixedRollbackType kind, string type, int prepareState, SetPieceValueStore values)
    {
        cMatch match = cMatch.instance;
        if (match.teamVal != team.homeAway)
            return null;
        if (match.engineStateVal == prepareState && match.prevEngineState != prepareState)
        {
            Inputs.Cleanup(kind);
            values.ResetCounters(team.isBot);
        }
        return new Restart(team, kind, type, prepareState, values);
    }

    public static SetPieceInputStore Inputs => SwipeKickInputController.Instance.SetPieceInputs;

    public DeterministicRandom Rand => Team.soccerEngine.rand;

    /// <summary>Whether a person has said where this kick goes.</summary>
    public bool IsAimed => Inputs.HasKick(kind, Team.homeAway);

    public bool BallIsHeldAt(v3d spot) => Match.ball.player != null && IsNear(Match.ball.getPosition(0f), spot);

    public static bool IsNear(v3d position, v3d spot) => v3d.distSquaredXY(position, spot) <= AtSpotSquared;

    /// <summary>The player of a record, when he is on the pitch.</summary>
    public cPlayer? Recorded(string key) => Team.players.TryGetValue(Old.GetInt(key), out cPlayer? player) ? player : null;

    /// <summary>
    /// While nobody has aimed, a side waits for as many states as it has patience for. A late input goes back to the end of one.
    /// </summary>
    public bool WaitsForAim(float? duration = null)
    {
        if (IsAimed || !values.IsContinuingToWait())
            return false;
        Duration = duration ?? values.GetStateLength();
        MarkForRollback(Duration - 0.01f);
        values.IncrementNumberOfStatesPerformed();
        Record.Set("fixedRollback", true);
        return true;
    }

    public void MarkForRollback(float after)
    {
        Match.Rollbacks.AddFixedRollback(Match.time + after, kind);
        Match.Rollbacks.AddMaxInputTimeToFixedRollback(kind, Match.time + after);
    }

    public void WalkToRunUp(cPlayer taker, v3d spot)
    {
        // Where the ball already lay on the spot, nobody has brought it to him.
        NextPlayer = taker.playerNum;
        v3d runUp = Match.getKickerPos(Team.goalDirection, taker, spot, RunUpLength);
        Duration = MathF.Max(taker.moveTo(runUp, PlayerMovementModel.WalkSpeed), 0.1f);
        Face(taker, cRot.vectorToAngle(runUp, spot));
    }

    public void RunToBall(cPlayer taker, v3d spot)
    {
        Duration = taker.moveToX(spot, 0f, PlayerMovementModel.GetRandomRunSpeedFromRange(RunSpeedType.Jog));
        Face(taker, cRot.vectorToAngle(taker.startPosition, spot));
    }

    public static void Face(cPlayer player, float angle)
    {
        player.rot = cRot.moveTo(player.rot.angle(0f), angle, player.rot.angvel(0f), 0f, 0, cRot.maxSpeed, cRot.maxAcc);
    }

    /// <summary>Turns within a time and holds the angle for as long again.</summary>
    public static void FaceFor(cPlayer player, float angle, float time)
    {
        cRot turn = cRot.moveToTime(player.rot.angle(0f), angle, player.rot.angvel(0f), time, 0, cRot.maxAcc, 60f);
        turn.addSection(angle, 0f, 0f, time, 2f * time);
        player.rot = turn;
    }

    /// <summary>Gets the ball to the spot: by the man who has it at his feet, or by whoever fetches it.</summary>
    public void BringBall(cPlayer taker, v3d spot, float speed, float settleTime, bool pickUpEvent, Action<cPlayer> place)
    {
        cPlayer? holder = BallCarrier();
        if (holder == null)
        {
            cDeadballPlayerNum fetcher = Team.retrieveDeadball(taker, spot, pickUpEvent);
            NextPlayer = fetcher.playerNum;
            Duration = fetcher.time;
            return;
        }

        NextPlayer = taker.playerNum;
        if (holder != taker)
        {
            Duration = Team.giveBallToPlayer(holder, taker, spot, 0f);
            return;
        }
        taker.syncToState();
        if (!IsNear(Match.ball.getPosition(0f), spot))
        {
            Duration = taker.moveToAndRotate(spot, speed, 0f);
            GiveBall(taker);
            return;
        }
        place(Match.ball.player ?? taker);
        taker.standStill(settleTime);
        LayBallDown(spot);
        Duration = 0.5f;
    }

    /// <summary>The team's player on the ball, when the ball is within his reach.</summary>
    public cPlayer? BallCarrier()
    {
        if (!Team.players.TryGetValue(Match.playerOnBall, out cPlayer? player))
            return null;
        return v3d.distSquaredXY(player.getPosition(0f), Match.ball.getPosition(0f)) < WithinReachSquared ? player : null;
    }

    /// <summary>From the hands or the foot to the spot, where it rests before the state is over.</summary>
    public void LayBallDown(v3d spot)
    {
        const float time = 0.4f, onSpot = 0.2f, withinReach = 3;
        cBall ball = Match.ball;
        if (v3d.dist(ball.getPosition(0f), spot) is < onSpot or > withinReach)
        {
            PutBall(spot);
            return;
        }
        v3d way = (spot - ball.getPosition(0f)) / time;
        way.vz += meConst.BALL_GRAVITY * time / 2;
        ball.setPlayer(null);
        ball.kick(new p3d(ball.getPosition(0f), way, Match.time));
        ball.kick(new p3d(spot, v3d.zero, Match.time + time));
    }

    /// <summary>Nobody holds the ball, and it rests on the spot.</summary>
    public void PutBall(v3d spot)
    {
        Match.ball.setPlayer(null);
        Match.ball.move(spot);
    }

    public void GiveBall(cPlayer player)
    {
        Match.ball.setPlayer(player);
        Match.ball.kickP3d(Match.ball.getPosition(0f), Match.ball.getVelocity(0f));
    }

    public void RaisePlaceBall(cPlayer player, v3d spot) =>
        MEEventHelpers.AddPlaceBallMEEvent(player.Pointer, Match.time, spot.ToScreen(true));

    /// <summary>The kick is made: the result tells how play goes on.</summary>
    public void Take(cPlayResult result)
    {
        NextState = result.engineStateVal;
        NextSide = result.teamInPlay;
        NextPlayer = result.playerOnBall;
        Action = result.action;
        Duration = result.t;
        if (result.engineStateInfo != null)
            Record = result.engineStateInfo;
    }

    /// <summary>Writes the state that follows.</summary>
    public void Finish()
    {
        if (!Record.ContainsKey("fixedRollback"))
            Record.Set("fixedRollback", false);
        Match.nextEngineStateVal = NextState;
        Match.nextEngineStateInfo = Record;
        Match.nextTeamInPlay = NextSide;
        Match.nextPlayerOnBall = NextPlayer;
        Match.action = Action;
        Match.nextStateTime = Match.time + MathF.Max(Duration, 0.01f);
    }
}
