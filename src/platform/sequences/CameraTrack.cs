namespace Platform;

/// <summary>Cuts from shot to shot on the <see cref="CameraBrain"/> that it is bound to.</summary>
public sealed class CameraTrack(string name, params CameraTrack.Shot[] shots) : SequenceTrack(name)
{
    /// <param name="Move">Told how far the shot has come, 0 to 1.</param>
    public sealed record Shot(VirtualCamera Camera, float Seconds, Action<float>? Move = null);

    public override float Length { get; } = shots.Sum(static shot => shot.Seconds);

    protected internal override void Apply(float seconds, object? bound)
    {
        if (bound is not CameraBrain brain || shots.Length == 0)
            return;
        int index = 0;
        for (; index < shots.Length - 1 && seconds >= shots[index].Seconds; index++)
            seconds -= shots[index].Seconds;
        shots[index].Move?.Invoke(MathF.Min(seconds / shots[index].Seconds, 1));
        brain.Live = shots[index].Camera;
    }
}
