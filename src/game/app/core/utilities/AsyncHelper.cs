namespace Zavo;

/// <summary>
/// Waits for a task on a thread that can't await. The task starts elsewhere, so it never needs the waiting thread.
/// </summary>
public static class AsyncHelper
{
    public static void RunSync(Func<Task> start) => Task.Run(start).GetAwaiter().GetResult();

    public static T RunSync<T>(Func<Task<T>> start) => Task.Run(start).GetAwaiter().GetResult();
}
