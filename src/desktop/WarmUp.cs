using Platform;

namespace Desktop;

/// <summary>Work for an idle processor that would else hold up a frame later.</summary>
internal static class WarmUp
{
    /// <summary>Until then the processors belong to the first page.</summary>
    private static readonly TimeSpan pause = TimeSpan.FromSeconds(2);

    public static void Start() => new Thread(static () => Guard.Run(null, static () =>
    {
        Thread.Sleep(pause);
        Content.Stock.Fill();
        // What the start leaves behind takes a long collection or two. Else a new page, being what allocates, would set them off.
        GC.Collect(1);
        GC.Collect(1);
    })) { IsBackground = true, Priority = ThreadPriority.Lowest }.Start();
}
