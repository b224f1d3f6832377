namespace Zavo;

/// <summary>Measures how long the steps of a longer operation take, each since the one before.</summary>
public sealed class TimeLogger
{
    private const int dp = 4;

    public readonly string name;

    private readonly TimeProvider clock;
    private readonly Dictionary<string, double> snapshotLog = [];
    private double lastSnapshotAt;
    private long? startedAt;

    public TimeLogger(string _name, bool start, TimeProvider? clock = null)
    {
        (name, this.clock) = (_name, clock ?? TimeProvider.System);
        if (start)
            Start();
    }

    public void Start() => startedAt ??= clock.GetTimestamp();

    public void Snapshot(string actionName)
    {
        TimeSpan running = startedAt is { } from ? clock.GetElapsedTime(from) : TimeSpan.Zero;
        double reading = Math.Round(running.TotalSeconds, dp);
        // The difference of two rounded numbers has a tail of its own.
        LogSnapShot(actionName, Math.Round(reading - lastSnapshotAt, dp));
        lastSnapshotAt = reading;
    }

    public void LogSnapShot(string actionName, double secondsElapsed) => snapshotLog.Add(actionName, secondsElapsed);

    public void Stop() => startedAt = null;

    public override string ToString() => JsonConvert.SerializeObject(snapshotLog);
}
