namespace VisualEngine;

public sealed partial class AnimationPlayerNode
{
    private const float BlendSeconds = 0.3f;

    /// <summary>The events whose clips move him, in the order they were scheduled.</summary>
    public readonly List<ActionEvent> PreviousActionEvents = [];

    /// <summary>Gives the event's run and facing their blends. A length of 0 or less is fitted to the ball's kicks.</summary>
    public void AddRunOverrideBlendTimed(ActionEvent newEvent, float impactTime, BallTimeline ballTimeline,
        VisualEngineScheduledClip scheduledClip, float blendInLength = -1, float blendOutLength = -1)
    {
        ActionEvent.AssociatedAnimationData.PlayerData written = newEvent.AnimationData.GetAnimationData(EntityID);
        if (written.AssociatedRun is not { } run)
            return;

        PhysicsBallPathTimeline path = ballTimeline.PhysicsBallPathTimeline;
        float shortest = BlendSeconds / scheduledClip.PlaybackSpeed;
        float latestStart = run.StartTime - shortest / scheduledClip.BlendInSpeed;
        OverrideRunTimeline.Run? previousRun = RunBefore(newEvent);
        float start = blendInLength > 0
            ? run.StartTime - blendInLength
            : FitBlendStart(previousRun, run, run.StartTime - 1 / scheduledClip.BlendInSpeed, latestStart,
                path.GetLastKickTime(impactTime));
        // A clip may have to fade in at a stroke; the man cannot get to its path so.
        if (blendInLength <= 0)
            start = MathF.Min(start, run.StartTime - shortest);
        // While a run takes him over, the one after it doesn't count; what it had moved him until then would be lost at a stroke.
        if (previousRun != null)
            start = MathF.Max(start, MathF.Min(previousRun.BlendStart, latestStart));
        start = KeepClearOfThePast(start, latestStart, run);
        float end = blendOutLength > 0
            ? run.EndTime + blendOutLength
            : MathF.Max(run.EndTime + shortest / scheduledClip.BlendOutSpeed, path.GetNextKickTime(impactTime));

        VisualEngineVariables tuning = VisualEngineVariables.Instance;
        run.AddBlendIn(start, run.StartTime);
        run.AddBlendOut(run.EndTime, end);
        run.LeadSeconds = BlendSeconds;
        if (written.AssociatedRotation is not { } facing)
            return;
        facing.LeadSeconds = BlendSeconds;
        facing.AddBlendIn(
            facing.StartTime - BlendSeconds, facing.StartTime, scheduledClip.BlendInCurve ?? tuning.AnimationBlendInCurve);
        facing.AddBlendOut(
            facing.EndTime, facing.EndTime + BlendSeconds, scheduledClip.BlendOutCurve ?? tuning.AnimationBlendOutCurve);
    }

    public ActionEvent? GetPreviousActionEvent(float time) => PreviousActionEvents.Count == 0 ? null : PreviousActionEvents[^1];

    public bool IsPreviousActionAllowedToOffset(float newAnimTime) =>
        GetPreviousActionEvent(newAnimTime) is { EventType: ActionEventType.Dribble or ActionEventType.Turn, Subject: { } actor }
        && actor.EntityID.Equals(EntityID);

    public float GetOverlappingActionTime(float newAnimTime) =>
        GetPreviousActionEvent(newAnimTime) is { } previous
            ? MathF.Max(newAnimTime, previous.AnimationData.GetAnimationData(EntityID).RootMotionEndTime)
            : newAnimTime;

    /// <summary>A new clip may cut into the last two fifths of the previous one's fade.</summary>
    public float GetPreviousBlendOutEndTime(float newAnimTime) =>
        GetPreviousActionEvent(newAnimTime)?.AnimationData.GetAnimationData(EntityID).PlayableGraphClips is [_, _, var fadeOut]
        && newAnimTime < fadeOut.EndTime
            ? fadeOut.EndTime - 0.4f * fadeOut.Duration
            : newAnimTime;

    private OverrideRunTimeline.Run? RunBefore(ActionEvent action)
    {
        ActionEventTimeline events = VisualEngineManager.instance!.ActionEventTimeline;
        ActionEvent? previous = events.GetPreviousActionEventForEntity(action, EntityID);
        // A tackle that has lost its dribbler still names the run that it took back from him.
        OverrideRunTimeline.Run? run = previous?.AnimationData.GetAnimationData(EntityID).AssociatedRun;
        return run != null && OverrideRunTimeline.Runs.Contains(run) ? run : null;
    }

    private static float FitBlendStart(OverrideRunTimeline.Run? previousRun, OverrideRunTimeline.Run run,
        float earliest, float latest, float lastKick)
    {
        if (previousRun != null)
            return MathF.Max(previousRun.EndTime, earliest);
        if (lastKick >= run.StartTime)
            return latest;
        return lastKick < earliest ? earliest : MathF.Min(latest, lastKick);
    }

    /// <summary>The same action was planned before, and he is seen where its blend has brought him.</summary>
    private bool IsAlreadyOnHisWay(float start, float now, OverrideRunTimeline.Run run)
    {
        Vector3 seen = GetRunPosition(now);
        run.AddBlendIn(now, run.StartTime);
        float fromNewStart = Vector3.Distance(seen, GetRunPosition(now, usePreserved: false));
        run.AddBlendIn(start, run.StartTime);
        return Vector3.Distance(seen, GetRunPosition(now, usePreserved: false)) < fromNewStart;
    }

    /// <summary>A blend that began before the shown time would move him at a stroke.</summary>
    private float KeepClearOfThePast(float start, float latestStart, OverrideRunTimeline.Run run)
    {
        float now = VisualEngineManager.ShownTime;
        if (now >= run.StartTime || start >= now || IsAlreadyOnHisWay(start, now, run))
            return start;
        if (now < latestStart)
            return now;
        OverrideRunTimeline.AddPreservedPosition(GetRunPosition(now), now);
        return latestStart;
    }
}
