namespace Platform;

/// <summary>
/// A named change of an object: values that follow curves, and calls at moments. It is written like a sentence:
/// <c>new ObjectClip("CardDrop", 0.3f).Change(1.1f, 1, v => card.Scale = v).Call(0.3f, Land)</c>.
/// </summary>
public sealed class ObjectClip(string name, float lengthSeconds)
{
    private readonly List<Action<float>> changes = [];
    private readonly List<(float Time, Action Call)> calls = [];

    public string Name { get; } = name;
    public float Length { get; } = lengthSeconds;

    /// <summary>A value that follows a curve over the clip's seconds.</summary>
    public ObjectClip Change(Curve curve, Action<float> apply)
    {
        changes.Add(time => apply(curve.Evaluate(time)));
        return this;
    }

    /// <summary>A value that goes gently from key to key, and rests before the first and after the last.</summary>
    public ObjectClip Keys(Action<float> apply, params (float Time, float Value)[] keys) =>
        Change(new Curve([.. keys.Select(static key => new CurveKey(key.Time, key.Value))]), apply);

    /// <summary>A value that goes from one to another over the whole clip.</summary>
    public ObjectClip Change(float from, float to, Action<float> apply, Ease ease = Ease.Out)
    {
        changes.Add(time => apply(float.Lerp(from, to, ease.Apply(Length > 0 ? time / Length : 1))));
        return this;
    }

    /// <summary>A call at a moment, in seconds from the clip's start.</summary>
    public ObjectClip Call(float time, Action call)
    {
        calls.Add((Math.Clamp(time, 0, Length), call));
        return this;
    }

    internal void Apply(float time)
    {
        foreach (Action<float> change in changes)
            change(time);
    }

    /// <summary>
    /// Makes the calls after one moment and up to another. The first run starts before 0, so that calls at 0 count.
    /// </summary>
    internal void CallBetween(float after, float upTo)
    {
        foreach ((float time, Action call) in calls)
        {
            if (time > after && time <= upTo)
                call();
        }
    }
}
