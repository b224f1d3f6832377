/*
 * Collects events as the match shows them and, more than two seconds of match time after their
 * start, turns those of a known kind into clips with VEPlayerSerializer. OnActionEventShown
 * filters and queues, OnVEUpdate takes due events from the front of the queue, Process picks the
 * clip's kind, and Write samples the players, adds metadata and saves. The queue and the list of
 * handled events are static, so OnStartRippingEvents and Forget empty them between recordings.
 */
using System.Globalization;

namespace VisualEngine.StandalonePlayer;

/// <summary>Makes a clip of each shot, save, foul and restart, a little after it was shown.</summary>
[OutlivesMatch]
public static class StandaloneVEEventRecorder
{
    public const float MinTimeDifference = 0.1f;
    public const float TimeSinceAddedToUpdate = 2;

    /// <summary>Waiting to become clips, in the order shown.</summary>
    public static List<ActionEvent> EventsToProcess = [];
    /// <summary>
    /// Handled events, whether or not a clip came of them; one that is shown again is refused
    /// because of this list.
    /// </summary>
    public static List<ActionEvent> eventsRipped = [];

    /// <summary>Stays on for the rest of the run: playback then keeps a longer history.</summary>
    public static bool IsRippingEvents
    {
        get => ME.StandaloneVEEventRecorder.IsRippingEvents;
        private set => ME.StandaloneVEEventRecorder.IsRippingEvents = value;
    }

    public static void OnStartRippingEvents()
    {
        Forget();
        IsRippingEvents = true;
    }

    /// <summary>The events lead to the match's figures, so they may not outlive it.</summary>
    public static void Forget() => (EventsToProcess, eventsRipped) = ([], []);

    /// <summary>
    /// The type makes no difference: an event that starts at 40 is due once the time passes 42.
    /// </summary>
    public static float GetTimeLimit(ActionEventType type) => TimeSinceAddedToUpdate;

    public static void OnActionEventShown(ActionEvent actionEvent)
    {
        if (!IsWorthAClip(actionEvent) || eventsRipped.Contains(actionEvent) || EventsToProcess.Contains(actionEvent))
            return;
        // A near repeat replaces the waiting one: a shot at 10.05 removes a shot at 10.00, since
        // 10.00 > 9.95.
        int same = EventsToProcess.FindLastIndex(waiting =>
            waiting.EventType == actionEvent.EventType && waiting.StartTime > actionEvent.StartTime - MinTimeDifference);
        if (same >= 0)
            EventsToProcess.RemoveAt(same);
        EventsToProcess.Add(actionEvent);
    }

    public static void OnVEUpdate(float time)
    {
        // Only the front is tested, so an event waits for those queued before it even if its own
        // time is up.
        while (EventsToProcess.Count > 0 && time - GetTimeLimit(EventsToProcess[0].EventType) > EventsToProcess[0].StartTime)
        {
            ActionEvent due = EventsToProcess[0];
            // Moved to the handled list before the attempt, so a clip that fails is logged and not
            // tried again.
            EventsToProcess.RemoveAt(0);
            eventsRipped.Add(due);
            try
            {
                Process(due);
            }
            catch (ClipException failure)
            {
                Debug.LogError(failure.Message);
            }
        }
    }

    /// <summary>
    /// Waiting events that start after the time returned to are dropped; handled ones stay listed.
    /// </summary>
    public static void OnRollback(float time) => EventsToProcess.RemoveAll(waiting => waiting.StartTime > time);

    /// <summary>
    /// A keeper's catch counts only while a shot is the newest waiting event, which makes it a
    /// save; another event queued after the shot breaks the link.
    /// </summary>
    private static bool IsWorthAClip(ActionEvent shown) => shown.EventType switch
    {
        ActionEventType.Run or ActionEventType.Dribble or ActionEventType.GoalCelebration or ActionEventType.Emotion
            or ActionEventType.BallKicked => false,
        ActionEventType.KeeperTakeBall or ActionEventType.KeeperSmotherBall =>
            EventsToProcess is [.., { EventType: ActionEventType.Shot }],
        ActionEventType.KeeperDeflectBall => shown is KeeperDeflectBallActionEvent { deflectedBall: true },
        _ => true,
    };

    /// <summary>
    /// An event that matches no case, such as a Context with another text, leaves no clip.
    /// </summary>
    private static void Process(ActionEvent due)
    {
        switch (due.EventType)
        {
            case ActionEventType.Shot when due is ShotActionEvent shot:
                // A goal is kept only if a celebration follows soon enough, and never as a plain
                // shot.
                if (!shot.Goal)
                    Write(due, "Shot", null);
                else if (IsCelebratedAfter(due.StartTime))
                    Write(due, "Goal", null);
                break;
            case ActionEventType.ThrowIn:
                Write(due, "Throw In", due.EventType);
                break;
            case ActionEventType.Corner:
                Write(due, "Corner", due.EventType);
                break;
            case ActionEventType.RefereeReaction:
                Write(due, "Foul", due.EventType);
                break;
            case ActionEventType.KeeperDeflectBall when due is KeeperDeflectBallActionEvent { deflectedBall: true }:
                Write(due, "Deflection", due.EventType);
                break;
            case ActionEventType.KeeperTakeBall or ActionEventType.KeeperSmotherBall:
                Write(due, "Save", due.EventType);
                break;
            // Corners and free kicks share the Context type, so the type that chooses the sample
            // times is passed separately.
            case ActionEventType.Context when due is ContextActionEvent { Context: "CORNER" }:
                Write(due, "Corner", ActionEventType.Corner);
                break;
            case ActionEventType.Context when due is ContextActionEvent { Context: "FREEKICK" }:
                Write(due, "FreeKick", ActionEventType.FreeKick);
                break;
        }
    }

    /// <summary>Looks as far ahead as the clip before this one reached.</summary>
    private static bool IsCelebratedAfter(float time) => TimelineEvents().Any(other =>
        other.EventType == ActionEventType.GoalCelebration && time < other.StartTime
            && other.StartTime < time + VEPlayerSerializer.FutureSample);

    /// <param name="window">Whose sample times are used; none for the usual ones.</param>
    private static void Write(ActionEvent due, string kind, ActionEventType? window)
    {
        float time = due.StartTime;
        // Leaves the sample in EventSampled without writing it, so that the metadata below can be
        // added before WriteToFile saves it.
        VEPlayerSerializer.SamplePlayers(time, kind, null, writeToFile: false, window ?? due.EventType, window != null);
        VESP_Metadata metadata = VEPlayerSerializer.EventSampled!.metadata;
        // A referee's event names its player in PlayerTarget; without a player the entry is empty.
        ActionEventSubject? keyPerson = due is RefereeActionEvent foul ? foul.PlayerTarget : due.Subject;
        metadata.AddMetadata("Key Player", keyPerson?.EntityID.ToString() ?? "");

        foreach (ActionEvent other in TimelineEvents())
        {
            // Both comparisons are strict, so the event itself and others at the same moment count
            // neither as prior nor as next.
            if (time - VEPlayerSerializer.PastSample < other.StartTime && other.StartTime < time)
                metadata.AddMetadata("Prior Event", $"{other.EventType}");
            if (time < other.StartTime && other.StartTime < time + VEPlayerSerializer.FutureSample)
                metadata.AddMetadata("Next Event", $"{other.EventType}");
        }
        VisualEngineManager manager = VisualEngineManager.instance!;
        if (due.Subject != null && manager.AnimationPlayer.GetNode(due.Subject.EntityID) is { } node)
        {
            foreach (PlayableGraphClipInstruction piece in node.PlayableGraphController.m_ClipInstructions)
            {
                if (VEPlayerSerializer.IsPointInRange(piece.StartTime, time))
                    metadata.AddMetadata("Anim Played", piece.GetClip()?.Name ?? "");
            }
        }
        if (due is ShotActionEvent shot)
        {
            Vector3 from = manager.GetBallTimeline().GetPosition(time, considerBlending: true, considerHolding: false);
            // The invariant culture keeps the decimal point in every language; a decimal comma
            // would run into the commas between the numbers.
            metadata.AddMetadata("Shot From",
                string.Create(CultureInfo.InvariantCulture, $"({from.X:F2}, {from.Y:F2}, {from.Z:F2})"));
            metadata.AddMetadata("Shot Dist",
                Vector3.Distance(from, shot.TargetPosition).ToString(CultureInfo.InvariantCulture));
        }
        VEPlayerSerializer.WriteToFile(kind, overrideName: false);
        Debug.Log($"A clip of a {kind} is kept in {VEPlayerSerializer.ClipsFolder}; \"./play scene clipplayer\" shows it.");
    }

    private static IEnumerable<ActionEvent> TimelineEvents()
    {
        ActionEventTimeline timeline = VisualEngineManager.instance!.ActionEventTimeline;
        return Enumerable.Range(0, timeline.EventCount).Select(i => timeline.GetEvent(i)!);
    }
}
