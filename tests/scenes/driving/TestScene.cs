namespace Platform;

/// <summary>
/// A small scene that shows one thing in its states, with steps named in plain words. A person opens it with
/// "./play scene NAME" and clicks through the steps; the test run does the same without a window.
/// </summary>
public abstract class TestScene
{
    private readonly List<(string Words, Action<Driver> Action)> steps = [];

    /// <summary>"PitchScene" is opened as "pitch".</summary>
    public virtual string Name => GetType().Name.Replace("Scene", "").ToLowerInvariant();

    public IReadOnlyList<(string Words, Action<Driver> Action)> Steps => steps;

    public abstract void Build(Scene scene);

    protected void Step(string words, Action<Driver> action) => steps.Add((words, action));
}
