namespace Platform;

/// <summary>A source of poses: a playing clip, or a mix of other sources. Its time is set by hand.</summary>
public abstract class PoseNode
{
    public bool IsValid { get; private set; } = true;

    public abstract void SetTime(double seconds);

    public virtual void Destroy() => IsValid = false;

    /// <summary>How much of what lies below it the source hides, when it is a layer.</summary>
    internal virtual float Cover => 1;

    internal abstract void Evaluate(Pose pose);
}

public sealed class ClipPlayer(Clip clip) : PoseNode
{
    public Clip Clip { get; } = clip;
    public double Time { get; private set; }

    public override void SetTime(double seconds) => Time = seconds;

    internal override float Cover => Clip.CoverAt((float)Time);

    internal override void Evaluate(Pose pose) => Clip.Sample((float)(Clip.IsLooping ? Time % Clip.Length : Time), pose);
}

/// <summary>Sources with weights. Only those with a weight above 0 are asked for their pose.</summary>
public abstract class PoseInputs : PoseNode
{
    protected struct Entry
    {
        public PoseNode? Source;
        public float Weight;
        public BodyMask Mask;
    }

    private Entry[] entries;

    protected PoseInputs(int count)
    {
        entries = new Entry[Math.Max(count, 4)];
        Array.Fill(entries, new Entry { Mask = BodyMask.All });
        InputCount = count;
    }

    protected ReadOnlySpan<Entry> Inputs => entries.AsSpan(0, InputCount);

    protected Pose Scratch { get; } = new();

    public int InputCount { get; private set; }

    /// <summary>Gives the index of the new input.</summary>
    public int AddInput(PoseNode source, float weight = 0)
    {
        if (InputCount == entries.Length)
            Array.Resize(ref entries, InputCount * 2);
        entries[InputCount] = new Entry { Source = source, Weight = weight, Mask = BodyMask.All };
        return InputCount++;
    }

    public void Connect(int input, PoseNode? source) => entries[input].Source = source;

    public PoseNode? GetInput(int input) => entries[input].Source;

    public void SetInputWeight(int input, float weight) => entries[input].Weight = weight;

    public float GetInputWeight(int input) => entries[input].Weight;

    protected void SetInputMask(int input, BodyMask mask) => entries[input].Mask = mask;

    public override void SetTime(double seconds)
    {
        foreach (Entry entry in Inputs)
            entry.Source?.SetTime(seconds);
    }

    protected static bool Counts(in Entry entry) => entry.Weight > 0 && entry.Source is { IsValid: true };
}

/// <summary>The weighted mean of its inputs.</summary>
public sealed class Mixer(int inputs = 0) : PoseInputs(inputs)
{
    internal override float Cover
    {
        get
        {
            float cover = 0, total = 0;
            foreach (ref readonly Entry entry in Inputs)
            {
                if (Counts(entry))
                    (cover, total) = (cover + entry.Weight * entry.Source!.Cover, total + entry.Weight);
            }
            return total > 0 ? cover / total : 0;
        }
    }

    internal override void Evaluate(Pose pose)
    {
        float total = 0;
        foreach (ref readonly Entry entry in Inputs)
        {
            if (!Counts(entry))
                continue;
            total += entry.Weight;
            if (total == entry.Weight)
            {
                entry.Source!.Evaluate(pose);
                continue;
            }
            entry.Source!.Evaluate(Scratch);
            pose.BlendTowards(Scratch, entry.Weight / total, BodyMask.All);
        }
        if (total == 0)
            pose.Reset();
    }
}

/// <summary>Each input covers those before it by its weight, on the bones of its mask.</summary>
public sealed class LayerMixer(int inputs = 0) : PoseInputs(inputs)
{
    public void SetMask(int input, BodyMask mask) => SetInputMask(input, mask);

    internal override void Evaluate(Pose pose)
    {
        bool isFirst = true;
        foreach (ref readonly Entry entry in Inputs)
        {
            if (!Counts(entry))
                continue;
            if (isFirst)
            {
                entry.Source!.Evaluate(pose);
                isFirst = false;
                continue;
            }
            entry.Source!.Evaluate(Scratch);
            pose.BlendTowards(Scratch, Math.Min(entry.Weight, 1) * entry.Source.Cover, entry.Mask);
        }
        if (isFirst)
            pose.Reset();
    }
}
