/*
 * Cuts a window of time around an event out of the running playback and makes it the one current
 * clip. SamplePlayers sets the window, copies players, ball, holds and sounds into a new
 * VESP_Event, publishes it through EventSampled and OnEventSet, and can then hand it to
 * WriteToFile. LoadData puts a clip from a file into the same static field and raises the same
 * event, so listeners learn of both in one way. The window's lengths are shared static state as
 * well: a sampling overwrites them, and IsPointInRange judges by the lengths as they stand when it
 * is called.
 */
namespace VisualEngine.StandalonePlayer;

/// <summary>The current clip: samples it from the running playback, keeps it in a file and reads it back.</summary>
[OutlivesMatch]
public static partial class VEPlayerSerializer
{
    public const float BasePastSampleLength = 10, BaseFutureSampleLength = 5;

    /// <summary>A ball may lie in a hand since long before the clip.</summary>
    private const float HoldMarginSeconds = 50;

    /// <summary>The last clip sampled or loaded.</summary>
    public static VESP_Event? EventSampled;

    /// <summary>Seconds around the event, as at the latest sampling.</summary>
    public static float PastSample = 7, FutureSample = 5;
    public static Action? OnEventSet;

    public static void SamplePlayers(
        float time, string type, string[]? tags, bool writeToFile, ActionEventType eventType, bool useEventBasedTimes)
    {
        // The lengths must be set before start and end are taken from them. With event-based times
        // a tackle at 60 s gives 57 to 62; without them the window is 50 to 65.
        if (useEventBasedTimes)
            SetSampleTimesBasedOnEventType(eventType);
        else
            ResetSampleTimes();
        (float start, float end) = (time - PastSample, time + FutureSample);
        VisualEngineManager manager = VisualEngineManager.instance
            ?? throw new ClipException("Nothing is being played, so there is nothing to record.");

        var clip = new VESP_Event { metadata = { ActionType = type } };
        foreach (string tag in tags ?? [])
            clip.metadata.AddMetadata("Tag", tag);
        clip.HomePlayers = Sample(PlayerVisualStore.Instance.TempTeamHome, start, end);
        clip.AwayPlayers = Sample(PlayerVisualStore.Instance.TempTeamAway, start, end);
        clip.metadata.SetTimes(time);
        clip.Ball = VESP_BallTimeline.Of(manager.GetBallTimeline(), start, end);
        // Goes by the moment of the grab alone, with the margin on both sides: a window of 50 to
        // 65 keeps grabs from 0 to 115.
        clip.HoldBallTimeline =
        [
            .. manager.m_HoldBallManager.HoldBallTimeline
                .Where(hold => start - HoldMarginSeconds <= hold.m_GrabTime && hold.m_GrabTime <= end + HoldMarginSeconds)
                .Select(VESP_HoldBallData.Of),
        ];
        clip.AudioEvents =
        [
            .. (AudioManager.Instance?.GetAudioEvents() ?? []).Where(sound => start <= sound.Time && sound.Time <= end)
                .Select(VESP_AudioEvent.Of),
        ];
        // Assigned only when the clip is complete, so a failure above leaves the clip before in
        // place. Saving comes last, so a failed save still leaves the new clip current and
        // announced.
        EventSampled = clip;
        OnEventSet?.Invoke();
        if (writeToFile)
            WriteToFile(type, overrideName: false);
    }

    public static bool IsPointInRange(float time, float startTime) =>
        startTime - PastSample <= time && time <= startTime + FutureSample;

    public static void ResetSampleTimes() => (PastSample, FutureSample) = (BasePastSampleLength, BaseFutureSampleLength);

    public static void SetSampleTimesBasedOnEventType(ActionEventType eventType) => (PastSample, FutureSample) = eventType switch
    {
        ActionEventType.Tackle => (3, 2),
        ActionEventType.ThrowIn => (3, 5),
        ActionEventType.Corner => (2, 3),
        ActionEventType.RefereeReaction => (10, 1),
        ActionEventType.KeeperDeflectBall or ActionEventType.KeeperTakeBall or ActionEventType.KeeperSmotherBall => (5, 3),
        _ => (BasePastSampleLength, BaseFutureSampleLength),
    };

    /// <summary>A place in the squad that nobody has taken is left out.</summary>
    private static VESP_Player[] Sample(PlayerVisuals?[] squad, float start, float end) =>
    [
        .. squad.Select(static visuals => visuals?.animationPlayerNode).OfType<AnimationPlayerNode>()
            .Select(node => VESP_Player.Of(node, start, end)),
    ];
}
