namespace Platform;

/// <summary>What a routine waits for before it goes on: <c>yield return Wait.Seconds(2);</c></summary>
public readonly struct Wait
{
    internal enum Kind { Frame, EndOfFrame, Seconds, RealSeconds, Condition }

    internal Kind For { get; private init; }
    internal double Duration { get; private init; }
    internal Func<bool>? Condition { get; private init; }

    public static Wait NextFrame => default;

    /// <summary>After all updates and the layout of this frame.</summary>
    public static Wait EndOfFrame => new() { For = Kind.EndOfFrame };

    public static Wait Seconds(double seconds) => new() { For = Kind.Seconds, Duration = seconds };

    /// <summary>Goes on even while the game's clock stands still.</summary>
    public static Wait RealSeconds(double seconds) => new() { For = Kind.RealSeconds, Duration = seconds };

    public static Wait Until(Func<bool> condition) => new() { For = Kind.Condition, Condition = condition };

    public static Wait Completed(Task task) => Until(() => task.IsCompleted);
}
