namespace Platform;

/// <summary>Where a running clip is.</summary>
internal sealed class Playhead(ObjectClip clip, float time = 0)
{
    private float called = time > 0 ? time : -1;

    public ObjectClip Clip => clip;

    public float Time { get; private set; } = time;

    public bool IsAtEnd => Time >= clip.Length;

    public float Progress => clip.Length > 0 ? Time / clip.Length : 1;

    public void Advance(float seconds)
    {
        Time = MathF.Min(Time + seconds, clip.Length);
        clip.Apply(Time);
        // Noted first, so that a call that fails is not made again.
        float before = called;
        called = Time;
        clip.CallBetween(before, Time);
    }
}
