using Platform;

namespace Desktop;

/// <summary>Work for an idle processor that would else hold up a frame later.</summary>
internal static class WarmUp
{
    /// <summary>Until then the processors belong to the first page.</summary>
    private static readonly TimeSpan pause = TimeSpan.FromSeconds(2);

    /// <param name="withMatch">The first page is a match, and waits for just this.</param>
    public static void Start(bool withMatch) => new Thread(() => Guard.Run(null, () =>
    {
        if (!withMatch)
            Thread.Sleep(pause);
        Content.Stock.Fill();
        // What the start leaves behind takes a long collection or two. Else a new page, being what allocates, would set them off.
        GC.Collect(1);
        GC.Collect(1);
    }))
    {
        IsBackground = true, Priority = ThreadPriority.Lowest,
    }.Start();
}
