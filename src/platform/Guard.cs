namespace Platform;

/// <summary>
/// The outer boundary of every call into game code. An error ends that call only; it is logged once for its place,
/// so that something that fails every frame leaves one line.
/// </summary>
public static class Guard
{
    private static readonly HashSet<(object? Owner, string Place)> reported = [];

    public static bool Run(object? owner, Action action)
    {
        try
        {
            action();
            return true;
        }
        catch (Exception exception)
        {
            Report(owner, exception);
            return false;
        }
    }

    /// <summary>The same without a closure, for calls of every frame.</summary>
    public static bool Run<T>(T owner, Action<T> action) where T : class
    {
        try
        {
            action(owner);
            return true;
        }
        catch (Exception exception)
        {
            Report(owner, exception);
            return false;
        }
    }

    public static void Report(object? owner, Exception exception)
    {
        string place = exception.StackTrace?.Split('\n')[0] ?? exception.Message;
        lock (reported)
        {
            if (!reported.Add((owner, exception.GetType().Name + place)))
                return;
        }
        Log.Exception(exception, owner);
    }

    internal static void Reset()
    {
        lock (reported)
            reported.Clear();
    }

    internal static void Forget(object owner)
    {
        lock (reported)
            reported.RemoveWhere(entry => ReferenceEquals(entry.Owner, owner));
    }
}
