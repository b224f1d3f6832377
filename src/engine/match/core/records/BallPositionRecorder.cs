using static ME.engineStates;

namespace ME;

/// <summary>Samples where the ball was, state by state, and how long it was in play.</summary>
public class BallPositionRecorder
{
    internal static BallPositionRecorder? instance;
    public static BallPositionRecorder Instance => instance ??= new BallPositionRecorder();

    private readonly List<BallPosition> ballPositions = new();
    private bool wasOutOfPlay;
    private float lastLength;

    public float GetBallsTimeInPlay { get; private set; }
    public float GetBallsTimeOutOfPlay { get; private set; }
    public float GetLastTimeBallChecked { get; private set; }

    public void OnMatchStart()
    {
        ballPositions.Clear();
        GetBallsTimeInPlay = GetBallsTimeOutOfPlay = lastLength = 0f;
        wasOutOfPlay = false;
    }

    public void AddBallPosition(cState state)
    {
        RecordBallTimes(state, IsBallInPlay(state));
        if (!ShouldPositionBeRecorded(state))
            return;
        HeatmapController.Instance.AddBallPositionToHeatmap(state.TurnedForStatistics(state.prevBallPos).toVector3(true));
        Append(state.time, state.prevBallPos.toVector3(true), state.teamInPlay, state.playerOnBall);
    }

    /// <summary>A state counts when the next one is seen.</summary>
    private void RecordBallTimes(cState state, bool isInPlay)
    {
        if (wasOutOfPlay)
            GetBallsTimeOutOfPlay += lastLength;
        else
            GetBallsTimeInPlay += lastLength;
        wasOutOfPlay = !isInPlay;
        GetLastTimeBallChecked = state.time;
        // The walk-out counts as neither.
        lastLength = state.clockTime > 0f ? state.nextStateTime - state.time : 0f;
    }

    /// <summary>One more position, unless the match stands still or shows what has been.</summary>
    public void AddBallPosition(float time, Vector3 position, TeamID teamOnBall, int playerOnBall)
    {
        if (!ShouldAddPosition())
            return;
        HeatmapController.Instance.AddBallPositionToHeatmap(position);
        Append(time, position, teamOnBall, playerOnBall);
    }

    public static bool ShouldAddPosition() =>
        SeController.instance is { matchRunning: true, matchPaused: false, IsInReplay: false };

    private void Append(float time, Vector3 position, TeamID teamOnBall, int playerOnBall) =>
        ballPositions.Add(new BallPosition(StatsPositionConverter.ConvertPosition(position), time, teamOnBall, playerOnBall));

    public static bool IsBallInPlay(cState state) =>
        state.engineStateVal is < OUT_OF_PLAY and not (THROW_IN or CORNER or FREE_KICK or GOAL);

    public static bool ShouldPositionBeRecorded(cState state) => state.engineStateVal is not (
        CORNER or SECOND_HALF_END or OUT_OF_PLAY or THROW_IN_PREPARE or GOAL_KICK_PREPARE or CORNER_PREPARE
        or GOAL_CELEBRATION or FREE_KICK_PREPARE or >= HALF_END_DEPART and <= FIRST_HALF_DEPART or PRE_PENALTIES
        or KICKOFF_LINEUP_TO_FORMATION or SENDING_OFF or >= INJURY_ASSESS and <= INJURY_MEDICS_ASSESS
        or >= INJURY and <= INJURY_TEMP_WITHDRAWAL or >= SUB_START and <= SWAP_END
        or SHOOTOUT_BALL_RETURN or SHOOTOUT_CELEBRATE);

    public List<BallPosition> GetPositionsInTimeRange(float startTime, float endTime) =>
        ballPositions.FindAll(position => position.Time >= startTime && position.Time <= endTime);

    /// <summary>Between the highest and the lowest of the last positions.</summary>
    public float GetHeightRangeOverTime(int toCheck)
    {
        List<float> heights = ballPositions.TakeLast(toCheck).Select(position => position.Position.Y).ToList();
        return heights.Count == 0 ? 0f : heights.Max() - heights.Min();
    }

    /// <summary>Begins anew with the next match.</summary>
    public void ManyMatchesCleanup() => ballPositions.Clear();

    public void Cleanup() => instance = null;
}
