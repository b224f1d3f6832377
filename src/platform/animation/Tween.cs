namespace Platform;

/// <summary>
/// A change over time that belongs to an object and ends with it. It runs in real time, so menus move while the game
/// stands still. A second one with the same purpose on the same object takes the place of the first.
/// </summary>
public sealed class Tween
{
    private static readonly List<Tween> running = [];

    private readonly object owner;
    private readonly string? purpose;
    private readonly Action<float> apply;
    private readonly float seconds;
    private readonly Ease ease;
    private float passed;
    private Action? next;

    private Tween(object owner, float seconds, Action<float> apply, Ease ease, float delay, string? purpose)
    {
        (this.owner, this.seconds, this.apply, this.ease, this.purpose) = (owner, seconds, apply, ease, purpose);
        passed = -delay;
    }

    public bool IsRunning { get; private set; } = true;

    /// <summary>Goes there and back again until it is stopped.</summary>
    public bool Swings { get; init; }

    /// <summary>Calls <paramref name="apply"/> every frame with 0 to 1, last with exactly 1.</summary>
    public static Tween Run(
        object owner, float seconds, Action<float> apply, Ease ease = Ease.Out, float delay = 0, string? purpose = null,
        bool swings = false)
    {
        if (purpose != null)
            Stop(owner, purpose);
        var tween = new Tween(owner, seconds, apply, ease, delay, purpose) { Swings = swings };
        running.Add(tween);
        return tween;
    }

    public static Tween Delay(object owner, float seconds, Action action, string? purpose = null) =>
        Run(owner, 0, _ => action(), delay: seconds, purpose: purpose);

    /// <summary>Runs one after the other.</summary>
    public static void Sequence(params Func<Tween>[] steps) => RunStep(steps, 0);

    /// <summary>Stops all on an object where they are; what should follow them does not happen.</summary>
    public static void StopAll(object owner)
    {
        foreach (Tween tween in running)
        {
            if (tween.owner == owner)
                tween.Stop();
        }
    }

    public static bool IsMoving(object owner, string purpose) =>
        running.Exists(tween => tween.IsRunning && tween.owner == owner && tween.purpose == purpose);

    public void Stop() => IsRunning = false;

    /// <summary>What happens when it has reached its end.</summary>
    public Tween Then(Action action)
    {
        next += action;
        return this;
    }

    internal static void Advance(float realDelta)
    {
        // Those that are started meanwhile begin in the next frame.
        int count = running.Count;
        for (int i = 0; i < count; i++)
            running[i].Move(realDelta);
        running.RemoveAll(static tween => !tween.IsRunning);
    }

    internal static void Reset() => running.Clear();

    private static void RunStep(Func<Tween>[] steps, int index)
    {
        if (index < steps.Length)
            steps[index]().Then(() => RunStep(steps, index + 1));
    }

    public static void Stop(object owner, string purpose)
    {
        foreach (Tween tween in running)
        {
            if (tween.owner == owner && tween.purpose == purpose)
                tween.Stop();
        }
    }

    private void Move(float realDelta)
    {
        if (!IsRunning)
            return;
        if (owner is SceneObject { IsAlive: false } or Component { IsAlive: false })
        {
            IsRunning = false;
            return;
        }
        passed += realDelta;
        if (passed < 0)
            return;
        float t = seconds <= 0 ? 1 : passed / seconds;
        if (Swings)
            t = t % 2 is var phase && phase > 1 ? 2 - phase : phase;
        try
        {
            apply(ease.Apply(MathF.Min(t, 1)));
            if (Swings || t < 1)
                return;
            IsRunning = false;
            next?.Invoke();
        }
        catch (Exception exception)
        {
            IsRunning = false;
            Guard.Report(owner, exception);
        }
    }
}
