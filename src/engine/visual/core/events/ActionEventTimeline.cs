using ME;

namespace VisualEngine;

/// <summary>The events of the match by start time. Positions shift with every change: keep none beyond a frame.</summary>
public sealed partial class ActionEventTimeline
{
    private static readonly IComparer<ActionEvent> s_Comparer = new ActionEventComparer();

    private readonly List<ActionEvent> m_EventList = [];
    private readonly TimedActionEvent probe = new(0);

    /// <summary>Also for the events that are interpreted at once and never listed.</summary>
    public event Action<ActionEvent>? EventAdded;

    public float StartTime { get; private set; }
    public float EndTime { get; private set; }
    public int EventCount => m_EventList.Count;

    public void StartTimeline(float startTime) => StartTime = startTime;

    public void EndTimeline(float endTime) => EndTime = endTime;

    public ActionEvent? GetEvent(int index) => index >= 0 && index < m_EventList.Count ? m_EventList[index] : null;

    public int GetIndexOfEvent(ActionEvent actionEvent) => m_EventList.LastIndexOf(actionEvent);

    public int GetIndexAtWhichToAddEvent(ActionEvent newEvent) => GetIndexOfEventAfterTime(newEvent.StartTime);

    /// <summary>Of several that start exactly then, the first.</summary>
    public int GetEventIndexAtOrAfterTime(float time)
    {
        probe.StartTime = time;
        int index = m_EventList.BinarySearch(probe, s_Comparer);
        if (index < 0)
            return ~index;
        while (index > 0 && m_EventList[index - 1].StartTime == time)
            index--;
        return index;
    }

    public int GetIndexOfEventAfterTime(float time)
    {
        int index = GetEventIndexAtOrAfterTime(time);
        while (index < m_EventList.Count && m_EventList[index].StartTime == time)
            index++;
        return index;
    }

    /// <summary>The event after the last one that starts before the time, or that one; -1 when none starts before.</summary>
    public int GetNextIndex(float time)
    {
        for (int i = m_EventList.Count - 1; i >= 0; i--)
        {
            if (m_EventList[i].StartTime < time)
                return Math.Min(i + 1, m_EventList.Count - 1);
        }
        return -1;
    }

    /// <summary>The start is left out, the end is included.</summary>
    public List<ActionEvent> GetEventsWithinTimeRange(float startTime, float endTime)
    {
        int first = GetIndexOfEventAfterTime(startTime);
        return m_EventList.GetRange(first, Math.Max(0, GetIndexOfEventAfterTime(endTime) - first));
    }

    public ActionEvent? GetLastEventsForEntity(EntityId entityID) =>
        m_EventList.FindLast(listed => listed.Subject?.EntityID.Equals(entityID) == true);

    /// <summary>The nearest earlier event that has written something for the person.</summary>
    public ActionEvent? GetPreviousActionEventForEntity(ActionEvent newEvent, EntityId entityID)
    {
        for (int i = GetIndexOfEvent(newEvent) - 1; i >= 0; i--)
        {
            if (m_EventList[i].Interpreted && m_EventList[i].AnimationData.HasDataForEntity(entityID))
                return m_EventList[i];
        }
        return null;
    }

    public void DiscardOldEvents(float earliestKeptEventTime)
    {
        if (m_EventList.Count == 0 || m_EventList[0].StartTime >= earliestKeptEventTime)
            return;
        // A replacement may have left the list slightly out of order.
        for (int i = m_EventList.Count - 1; i >= 0; i--)
        {
            if (m_EventList[i].StartTime < earliestKeptEventTime)
                m_EventList.RemoveAt(i);
        }
    }

    public void ChopStart(float time)
    {
        while (m_EventList.Count > 0 && m_EventList[0].StartTime < time)
            m_EventList.RemoveAt(0);
    }

    /// <summary>
    /// Takes out the events from the time on, with all they wrote. A tackle that starts exactly then stays, and so does one that
    /// is under way.
    /// </summary>
    public void Rollback(float time)
    {
        bool hasPreservedBall = false;
        for (int i = 0; i < m_EventList.Count; i++)
        {
            ActionEvent listed = m_EventList[i];
            if (listed.StartTime < time || listed.StartTime == time && listed.EventType == ActionEventType.Tackle
                || listed is TackleActionEvent tackle && tackle.UnderWayFrom <= VisualEngineManager.ShownTime)
                continue;
            hasPreservedBall = PreserveVisiblePlayerPositions(listed, hasPreservedBall);
            listed.RemoveAssociatedElements();
            m_EventList.RemoveAt(i--);
        }
    }

    /// <summary>Tells whether the ball has been preserved by now.</summary>
    public bool PreserveVisiblePlayerPositions(ActionEvent actionEvent, bool hasPreservedBall)
    {
        float visibleTime = VisualEngineManager.ShownTime;
        if (visibleTime >= actionEvent.StartTime)
            return hasPreservedBall;
        actionEvent.AnimationData.PreservePositionAndRotations(visibleTime);
        if (!hasPreservedBall)
            VisualEngineManager.instance!.GetBallTimeline().PhysicsBallPathTimeline.AddPreservedPosition(visibleTime);
        return true;
    }

    public void Cleanup()
    {
        m_EventList.ForEach(listed => listed.Cleanup());
        m_EventList.Clear();
    }

    /// <summary>A time to search the list for.</summary>
    public sealed class TimedActionEvent(float time) : ActionEvent(time, ActionEventType.LowLevelAnimation, null, null);
}
