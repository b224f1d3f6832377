namespace Server.Tests;

/// <summary>Goes on only when a test says so.</summary>
public sealed class Clock : TimeProvider
{
    private DateTimeOffset now = new(2026, 3, 10, 12, 0, 0, TimeSpan.Zero);

    public override DateTimeOffset GetUtcNow() => now;

    public void Pass(TimeSpan time) => now += time;
}
