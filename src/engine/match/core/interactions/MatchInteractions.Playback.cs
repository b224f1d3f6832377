using static ME.InteractionConstants;

namespace ME;

/// <summary>This half slows the shown time down for each pause and speeds it up again.</summary>
public partial class MatchInteractions
{
    public readonly List<InteractionPauseActivation> pauseActivations = [];

    public event Action<InteractionUnpause>? Unpaused;

    private InteractionPause? lastEnded;
    private float secondsSinceUnpause;

    /// <summary>The pause in which a side is choosing, or none.</summary>
    public InteractionPause? CurrentPause => pendingPauses is [{ interactionState: eState.Interacting } pause, ..] ? pause : null;

    /// <summary>On a player's device: the word that it has reached a pause, once for each.</summary>
    public MatchPauseReady? UpdateClient(float liveTime, float networkTime)
    {
        if (pendingPauses is not [{ userReady: false } pause, ..] || liveTime < pause.pauseTime - PRE_PAUSE_SLOW_DOWN_DURATION)
            return null;
        var ready = new MatchPauseReady(pause.pauseID, networkTime);
        SetReady(ready);
        return ready;
    }

    public void SetReady(MatchPauseReady ready)
    {
        if (pendingPauses.Find(pause => pause.pauseID == ready.pauseID) is { } reached)
            (reached.userReady, reached.userEpoch) = (true, ready.networkTime);
    }

    /// <summary>On the host: the time to show after so many real seconds.</summary>
    public float UpdateServer(float liveTime, float seconds)
    {
        if (CurrentPause is { } current)
            return RunPause(current, liveTime, seconds);

        float next = liveTime + SpeedUp(seconds);
        if (pendingPauses is not [var pause, ..] || next < pause.pauseTime - PRE_PAUSE_SLOW_DOWN_DURATION)
            return next;
        if (pause.userReady)
        {
            pause.interactionState = eState.Interacting;
            pauseActivations.Add(
                new InteractionPauseActivation(pause.pauseID, pause.userEpoch + pause.introDilation + pause.duration));
        }
        return MathF.Max(liveTime, pause.pauseTime - PRE_PAUSE_SLOW_DOWN_DURATION);
    }

    /// <summary>A choice of the side that the pause is for ends it. False for any other.</summary>
    public bool AddInput(MatchInput input)
    {
        if (CurrentPause is not { } pause || input.TeamPerforming != pause.chain.team)
            return false;
        input.pauseID = pause.pauseID;
        pause.input = input;
        VisualEngine.ContactBallTimeline.AnnounceInput(input.time);
        EndPause(pause, input.type switch
        {
            MatchInput.Type.Pass => eType.Pass,
            MatchInput.Type.Shoot => eType.Shot,
            MatchInput.Type.Long_Ball => eType.LongBall,
            MatchInput.Type.Dribble => eType.Dribble,
            _ => eType.Unknown,
        });
        return true;
    }

    /// <summary>The match seconds that go by in the first real seconds of a change of speed.</summary>
    public static float GetTransitionProgress(float seconds, float fromSpeed, float toSpeed, float realDuration, float power)
    {
        float progress = 0f;
        for (int step = 0; step * PAUSE_TRANSITION_SINGLE_SAMPLE_TIME < seconds; step++)
        {
            float at = step * PAUSE_TRANSITION_SINGLE_SAMPLE_TIME;
            float speed = fromSpeed + (toSpeed - fromSpeed) * Maths.Pow(MathF.Min(at / realDuration, 1f), power);
            progress += speed * MathF.Min(PAUSE_TRANSITION_SINGLE_SAMPLE_TIME, seconds - at);
        }
        return progress;
    }

    private float RunPause(InteractionPause pause, float liveTime, float seconds)
    {
        if (pause.introDilation > 0f)
        {
            pause.introDilation -= seconds;
            return MathF.Max(liveTime, pause.pauseTime);
        }

        pause.pauseRemaining -= seconds;
        if (pause.botPause && pause.duration - pause.pauseRemaining >= pause.botReactionTime)
            EndPause(pause, pause.beforePauseInteractionType);
        else if (pause.pauseRemaining <= 0f)
            EndPause(pause, eType.Timeout);

        // The kick itself must not be seen before the choice is made.
        return MathF.Max(liveTime, MathF.Min(liveTime + seconds * pause.slowMoSpeed, pause.stateTime - SLOW_MOTION_TRIM));
    }

    private void EndPause(InteractionPause pause, eType outcome)
    {
        pause.interactionState = eState.DoneInteracting;
        pause.afterPauseInteractionType = outcome;
        pendingPauses.Remove(pause);
        interactedPauses.Add(pause);
        (lastEnded, secondsSinceUnpause) = (pause, 0f);
        Unpaused?.Invoke(new InteractionUnpause(pause.pauseID, outcome));
    }

    private float SpeedUp(float seconds)
    {
        if (lastEnded == null || secondsSinceUnpause >= POST_PAUSE_SPEED_UP_REALTIME)
            return seconds;
        float before = ProgressAt(secondsSinceUnpause);
        return ProgressAt(secondsSinceUnpause += seconds) - before;

        float ProgressAt(float at) =>
            GetTransitionProgress(at, lastEnded.slowMoSpeed, 1f, POST_PAUSE_SPEED_UP_REALTIME, POST_PAUSE_SPEED_UP_POW);
    }
}
