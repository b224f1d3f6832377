namespace Platform;

/// <summary>A running routine: resumed by the frame loop, and ended when its owner's object is hidden or destroyed.</summary>
public sealed class Routine
{
    private readonly IEnumerator<Wait> steps;
    private Wait wait;
    private double resumeAt;
    private long startedInFrame;

    internal Component Owner { get; }

    public bool IsRunning { get; private set; } = true;

    internal Routine(Component owner, IEnumerator<Wait> steps)
    {
        Owner = owner;
        this.steps = steps;
        if (owner.IsAlive && owner.Object.IsActive)
            Step();
        else
            IsRunning = false;
    }

    public void Stop() => IsRunning = false;

    internal void Resume(bool endOfFrame)
    {
        if (IsRunning && Owner.IsAlive && IsDue(endOfFrame))
            Step();
    }

    private bool IsDue(bool endOfFrame)
    {
        if (wait.For == Wait.Kind.EndOfFrame || endOfFrame)
            return wait.For == Wait.Kind.EndOfFrame && endOfFrame;
        if (Clock.Frame <= startedInFrame)
            return false;
        return wait.For switch
        {
            Wait.Kind.Seconds => Clock.Time >= resumeAt,
            Wait.Kind.RealSeconds => Clock.RealTime >= resumeAt,
            Wait.Kind.Condition => ConditionHolds(),
            _ => true,
        };
    }

    private bool ConditionHolds()
    {
        try
        {
            return wait.Condition!();
        }
        catch (Exception exception)
        {
            Fail(exception);
            return false;
        }
    }

    private void Step()
    {
        try
        {
            if (!steps.MoveNext())
            {
                IsRunning = false;
                return;
            }
        }
        catch (Exception exception)
        {
            Fail(exception);
            return;
        }
        wait = steps.Current;
        startedInFrame = Clock.Frame;
        resumeAt = wait.Duration + (wait.For == Wait.Kind.RealSeconds ? Clock.RealTime : Clock.Time);
    }

    private void Fail(Exception exception)
    {
        IsRunning = false;
        Guard.Report(Owner, exception);
    }
}
