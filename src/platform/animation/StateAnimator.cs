namespace Platform;

/// <summary>
/// States that each play a clip, and the values that lead from one to another: triggers, which are used up by the
/// change they cause, and flags and numbers, which stay.
/// </summary>
public sealed class StateAnimator : Component
{
    private readonly Dictionary<string, ObjectClip> states = [];
    private readonly List<(string? From, string To, Func<bool> When, string? Trigger)> ways = [];
    private readonly Dictionary<string, float> values = [];
    private readonly HashSet<string> triggers = [];
    private Playhead? head;

    public string State { get; private set; } = "";

    public float Progress => head?.Progress ?? 0;

    public float Length => head?.Clip.Length ?? 0;

    public float Speed { get; set; } = 1;

    /// <summary>Goes on while game time stands.</summary>
    public bool UsesRealTime { get; set; }

    public IEnumerable<ObjectClip> Clips => states.Values;

    /// <summary>The first state is the one it starts in.</summary>
    public StateAnimator With(string state, ObjectClip clip)
    {
        states[state] = clip;
        if (State == "")
            Enter(state, 0);
        return this;
    }

    /// <summary>A way from one state, or from any, that a trigger opens.</summary>
    public StateAnimator On(string trigger, string to, string? from = null)
    {
        ways.Add((from, to, () => triggers.Contains(trigger), trigger));
        return this;
    }

    /// <summary>A way that is open while a condition on the values holds.</summary>
    public StateAnimator When(Func<StateAnimator, bool> condition, string to, string? from = null)
    {
        ways.Add((from, to, () => condition(this), null));
        return this;
    }

    public void SetTrigger(string name) => triggers.Add(name);

    public void SetBool(string name, bool value) => values[name] = value ? 1 : 0;

    public void SetInt(string name, int value) => values[name] = value;

    public float Value(string name) => values.GetValueOrDefault(name);

    /// <summary>Goes to a state at once, at a share of its clip: 0 its start, 1 its end.</summary>
    public void Play(string state, float progress = 0)
    {
        if (states.ContainsKey(state))
            Enter(state, progress);
        else
            Log.Error($"There is no state \"{state}\"; \"{State}\" goes on.", this);
    }

    /// <summary>Applies the present moment without letting time pass.</summary>
    public void Evaluate() => head?.Clip.Apply(head.Time);

    protected override void OnUpdate()
    {
        foreach ((string? from, string to, Func<bool> isOpen, string? trigger) in ways)
        {
            if (from != null && from != State || to == State && trigger == null || !isOpen())
                continue;
            if (trigger != null)
                triggers.Remove(trigger);
            Play(to);
            break;
        }
        if (head is { IsAtEnd: false })
            head.Advance((UsesRealTime ? Clock.RealDelta : Clock.Delta) * Speed);
    }

    private void Enter(string state, float progress)
    {
        ObjectClip clip = states[state];
        State = state;
        head = new Playhead(clip, Math.Clamp(progress, 0, 1) * clip.Length);
        // Seen at its end or half way, it must look so now.
        if (progress > 0)
            clip.Apply(head.Time);
    }
}
