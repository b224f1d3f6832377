namespace Platform;

/// <summary>Frame time, game time with one scale, and real time. Advanced by the frame loop only.</summary>
public static class Clock
{
    /// <summary>Seconds of game time that this frame lasts; 0 while the game stands still.</summary>
    public static float Delta { get; private set; }

    public static float RealDelta { get; private set; }

    /// <summary>Game seconds since the start; stops while <see cref="Scale"/> is 0.</summary>
    public static double Time { get; private set; }

    public static double RealTime { get; private set; }

    public static long Frame { get; private set; }

    public static float Scale { get; set; } = 1;

    internal static void Advance(float realDelta)
    {
        RealDelta = realDelta;
        Delta = realDelta * Scale;
        RealTime += realDelta;
        Time += Delta;
        Frame++;
    }

    internal static void Reset()
    {
        Delta = RealDelta = 0;
        Time = RealTime = 0;
        Frame = 0;
        Scale = 1;
    }
}
