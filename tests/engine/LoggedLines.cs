namespace Engine.Tests;

/// <summary>What was logged while a test ran.</summary>
public sealed class LoggedLines : IDisposable
{
    private readonly List<(LogLevel Level, string Text)> lines = [];

    public LoggedLines() => Log.Written += Keep;

    public IEnumerable<string> Errors => lines.Where(line => line.Level >= LogLevel.Error).Select(line => line.Text);

    public IEnumerable<string> All => lines.Select(line => line.Text);

    public void Dispose() => Log.Written -= Keep;

    private void Keep(string text, string stackTrace, LogLevel level) => lines.Add((level, text));
}
