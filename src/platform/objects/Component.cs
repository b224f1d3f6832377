namespace Platform;

/// <summary>
/// A piece of behaviour on a <see cref="SceneObject"/>. Calls come in this order: created (when its object first is
/// active in a scene), enabled, started (before its first frame, never inside the call that made it), updated every
/// frame, disabled, destroyed.
/// </summary>
public abstract class Component
{
    private bool enabled = true;
    private Action? untilDisabled, untilDestroyed;

    internal bool WasCreated { get; private set; }
    internal bool WasStarted { get; private set; }
    internal bool IsRunning { get; private set; }

    /// <summary>Stands in the frame loop's list, which is tidied once a frame.</summary>
    internal bool IsListed { get; set; }

    public SceneObject Object { get; internal set; } = null!;

    public bool IsAlive => Object is { IsAlive: true } && !IsRemoved;

    internal bool IsRemoved { get; private set; }

    public bool IsActiveAndEnabled => IsAlive && enabled && Object.IsActive;

    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value)
                return;
            enabled = value;
            if (Object != null)
                Refresh();
        }
    }

    protected virtual void OnCreated() { }
    protected virtual void OnEnabled() { }
    protected virtual void OnStart() { }
    protected virtual void OnUpdate() { }

    /// <summary>After every component was updated and every pose was set.</summary>
    protected virtual void OnLateUpdate() { }

    protected virtual void OnDisabled() { }
    protected virtual void OnDestroyed() { }

    /// <summary>What <see cref="OnEnabled"/> began ends by itself, just before <see cref="OnDisabled"/>.</summary>
    protected void UntilDisabled(Action end) => untilDisabled += end;

    /// <summary>The same for all that lasts as long as the component.</summary>
    protected void UntilDestroyed(Action end) => untilDestroyed += end;

    /// <summary>
    /// Runs a routine up to its first wait now, and the rest frame by frame until its object is hidden or destroyed.
    /// On a hidden object it does not begin.
    /// </summary>
    public Routine StartRoutine(IEnumerable<Wait> steps) => GameLoop.Start(new Routine(this, steps.GetEnumerator()));

    public void StopAllRoutines() => GameLoop.StopRoutines(this);

    public T? Get<T>() where T : class => Object.Get<T>();

    /// <summary>Takes only this component off its object.</summary>
    public void Remove() => Object.Remove(this);

    public override string ToString() => Object == null ? GetType().Name : $"{GetType().Name} on {Object.Path}";

    internal void Refresh()
    {
        if (!Object.IsActive)
            GameLoop.StopRoutines(this);
        bool shouldRun = IsActiveAndEnabled && Object.Scene != null;
        if (Object.IsActive && Object.Scene != null && !WasCreated && IsAlive)
        {
            WasCreated = true;
            Guard.Run(this, static component => component.OnCreated());
            shouldRun = IsActiveAndEnabled && Object.Scene != null;
        }
        if (shouldRun == IsRunning)
            return;
        IsRunning = shouldRun;
        if (shouldRun)
        {
            GameLoop.Add(this);
            Guard.Run(this, static component => component.OnEnabled());
        }
        else
        {
            Disable();
        }
    }

    internal void Start()
    {
        if (WasStarted || !IsRunning)
            return;
        WasStarted = true;
        Guard.Run(this, static component => component.OnStart());
    }

    internal void Update()
    {
        try
        {
            OnUpdate();
        }
        catch (Exception exception)
        {
            Guard.Report(this, exception);
        }
    }

    internal void LateUpdate()
    {
        try
        {
            OnLateUpdate();
        }
        catch (Exception exception)
        {
            Guard.Report(this, exception);
        }
    }

    internal void End()
    {
        if (IsRemoved)
            return;
        if (IsRunning)
        {
            IsRunning = false;
            Disable();
        }
        IsRemoved = true;
        GameLoop.StopRoutines(this);
        Finish(ref untilDestroyed);
        if (WasCreated)
            Guard.Run(this, static component => component.OnDestroyed());
        Guard.Forget(this);
    }

    private void Disable()
    {
        Finish(ref untilDisabled);
        Guard.Run(this, static component => component.OnDisabled());
    }

    private void Finish(ref Action? ends)
    {
        if (ends != null)
            Guard.Run(this, ends);
        ends = null;
    }
}
