using System.Collections.Concurrent;

namespace Zavo;

/// <summary>Keeps the newest lines of the log, and shows them over the game when a developer asks.</summary>
public sealed class Reporter : Component
{
    private const int MostLines = 200;

    private ReporterPanel? panel;

    /// <summary>Any thread may write to the log.</summary>
    public ConcurrentQueue<(DateTime At, string Text, LogLevel Level)> Lines { get; } = [];

    /// <summary>Counts all that were ever written.</summary>
    public int Written { get; private set; }

    public void Show()
    {
        Object.SetActive(true);
        if (!panel.Exists())
            Object.AddChild(panel = new ReporterPanel(this));
        panel.SetActive(true);
    }

    protected override void OnCreated() => Log.Written += Keep;

    protected override void OnDestroyed() => Log.Written -= Keep;

    private void Keep(string text, string stackTrace, LogLevel level)
    {
        Lines.Enqueue((DateTime.Now, text, level));
        Written++;
        while (Lines.Count > MostLines)
            Lines.TryDequeue(out _);
    }
}
