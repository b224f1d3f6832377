namespace Platform;

/// <summary>Where a running clip is.</summary>
internal sealed class Playhead(ObjectClip clip, float time = 0)
{
    private float called = time > 0 ? time : -1;

    public ObjectClip Clip => clip;

    public float Time { get; private set; } = time;

    public bool IsAtEnd => !clip.Loops && Time >= clip.Length;

    public float Progress => clip.Length > 0 ? Time / clip.Length : 1;

    public void Advance(float seconds)
    {
        Time += seconds;
        while (clip.Loops && clip.Length > 0 && Time >= clip.Length)
        {
            Time -= clip.Length;
            CallUpTo(clip.Length);
            called = -1;
        }
        Time = MathF.Min(Time, clip.Length);
        clip.Apply(Time);
        CallUpTo(Time);
    }

    private void CallUpTo(float moment)
    {
        // Noted first, so that a call that fails is not made again.
        float before = called;
        called = moment;
        clip.CallBetween(before, moment);
    }
}
