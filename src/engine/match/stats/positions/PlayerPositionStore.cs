namespace ME;

/// <summary>Where one player was in the match, how far he went and how long he had the ball.</summary>
public sealed class PlayerPositionStore
{
    private const int UsualCount = 3000;
    private const float NearSeconds = 1;

    private readonly List<RecordedPlayerPosition> playerPositions = new(UsualCount);

    // Packed places are whole metres along the pitch; measured from them, a man who stands would cover ground.
    private v3d last;
    private float timeOnBall;

    public float DistanceMoved { get; private set; }
    public int Count => playerPositions.Count;

    /// <param name="distance">Of the run that led here; -1 takes the straight line from the last place.</param>
    public void AddPlayerPosition(v3d point, float time, float distance = -1)
    {
        DistanceMoved += distance != -1 ? distance : Count > 0 ? v3d.distXY(last, point) : 0;
        last = point;
        playerPositions.Add(new RecordedPlayerPosition(time, StatsPositionConverter.ConvertPosition(point.toVector3(true))));
    }

    public void AddTimeWithPosession(float time) => timeOnBall += time;

    public float GetTimeOnBall() => timeOnBall;

    public RecordedPlayerPosition? GetLastRecordedPosition() => Count > 0 ? playerPositions[^1] : null;

    /// <summary>The next later record if it is near, else the one before. None for the last moments.</summary>
    public RecordedPlayerPosition? GetClosestPositionToTime(float time)
    {
        for (int i = 1; i < Count - 1; i++)
        {
            if (playerPositions[i].Time > time)
                return playerPositions[playerPositions[i].Time - time <= NearSeconds ? i : i - 1];
        }
        return null;
    }

    public void ClearData()
    {
        playerPositions.Clear();
        playerPositions.TrimExcess();
    }
}
