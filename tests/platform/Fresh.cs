using Platform;

[assembly: CollectionBehavior(DisableTestParallelization = true)]

/// <summary>
/// Each test begins with a fresh platform, and sees what is logged. The game goes on after an exception, so a test that
/// meant one to happen says so, and any other fails it.
/// </summary>
public abstract class Fresh : IDisposable
{
    protected readonly List<string> logged = [];
    private readonly List<string> thrown = [];
    private readonly string folderBefore = Application.DataFolder;

    protected Fresh()
    {
        GameLoop.Reset();
        MainThread.Install();
        Log.ConsoleLevel = LogLevel.Assert;
        Log.Written += Note;
    }

    public virtual void Dispose()
    {
        Application.DataFolder = folderBefore;
        Log.Written -= Note;
        SynchronizationContext.SetSynchronizationContext(null);
        GC.SuppressFinalize(this);
        Assert.True(thrown.Count == 0, "Nobody expected this:\n" + string.Join('\n', thrown));
    }

    /// <summary>The test means this to have gone wrong, once if it doesn't say how often.</summary>
    protected void ExpectThrown(string text, int times = 1) =>
        Assert.Equal(times, thrown.RemoveAll(line => line.Contains(text)));

    protected static void Step(int frames = 1, float seconds = 0.1f)
    {
        BeMainThread();
        for (int i = 0; i < frames; i++)
            GameLoop.Step(seconds);
    }

    /// <summary>Lets frames pass until something has come that no frame makes: an answer, a connection, another thread.</summary>
    protected virtual void WaitFor(Func<bool> condition)
    {
        DateTime limit = DateTime.UtcNow.AddSeconds(60);
        while (!condition())
        {
            Assert.True(DateTime.UtcNow < limit,
                $"It never came. {Scenes.Active?.Name} shows. The log says: " + string.Join("\n", logged));
            Step(seconds: 0.01f);
            Thread.Sleep(2);
        }
    }

    /// <summary>
    /// The test runner puts a context of its own around each test and waits for all that was ever posted through it.
    /// What a test leaves unfinished on purpose must not go there, or the run never ends.
    /// </summary>
    protected static void BeMainThread() => MainThread.Install();

    protected static T Show<T>(T widget) where T : Widget
    {
        Scenes.Persistent.Add(widget);
        Step();
        return widget;
    }

    private void Note(string text, string stackTrace, LogLevel level)
    {
        if (level >= LogLevel.Warning)
            logged.Add(text);
        if (level == LogLevel.Exception)
            thrown.Add($"{text}\n{stackTrace}");
    }
}
