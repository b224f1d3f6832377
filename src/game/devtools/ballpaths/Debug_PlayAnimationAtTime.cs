namespace VisualEngine;

/// <summary>Shows a figure in a clip that starts at a given time of the scene.</summary>
public sealed class Debug_PlayAnimationAtTime : Component
{
    public Clip? toPlay;
    public float timeToPlay;

    protected override void OnUpdate()
    {
        if (toPlay == null || Object.GetInChildren<Skeleton>() is not { } skeleton)
            return;
        toPlay.Sample(Math.Clamp((GameTimer.Instance?.GameTime ?? 0) - timeToPlay, 0, toPlay.Length), skeleton.Pose);
        skeleton.MarkPosed();
    }
}
