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

    public static bool IsBallInPlay(cState state) => state.engineStateVal is < engineStates.OUT_OF_PLAY
        and not (engineStates.THROW_IN or engineStates.CORNER or engineStates.FREE_KICK or engineStates.GOAL);

    public static bool ShouldPositionBeRecorded(cState state) => state.engineStateVal is not (
        9 or 54 or 100 or 102 or 103 or 104 or 200 or 205 or 211 or 212 or 213 or 221 or 252 or 303
        or >= 401 and <= 404 or >= 406 and <= 408 or >= 504 and <= 507 or 601 or 607);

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
