using System.Collections.Concurrent;

namespace Platform;

/// <summary>Brings awaited continuations and other threads' calls back between two frames.</summary>
public sealed class MainThread : SynchronizationContext
{
    private static readonly ConcurrentQueue<(SendOrPostCallback Call, object? State)> queue = new();

    private static volatile MainThread instance = new();

    /// <summary>Makes the calling thread the main thread.</summary>
    public static void Install() => SetSynchronizationContext(instance);

    public static void Run(Action action) => queue.Enqueue((_ => action(), null));

    public override void Post(SendOrPostCallback call, object? state)
    {
        if (this == instance)
            queue.Enqueue((call, state));
    }

    public override SynchronizationContext CreateCopy() => this;

    internal static void RunQueued()
    {
        // What is queued meanwhile waits for the next frame, so that a task that re-queues itself can't hold this one.
        for (int count = queue.Count; count > 0 && queue.TryDequeue(out var item); count--)
        {
            try
            {
                item.Call(item.State);
            }
            catch (Exception exception)
            {
                Guard.Report(null, exception);
            }
        }
    }

    /// <summary>What an ended game still waits for must not go on in the next one.</summary>
    internal static void Clear()
    {
        instance = new MainThread();
        queue.Clear();
        if (Current is MainThread)
            Install();
    }
}
