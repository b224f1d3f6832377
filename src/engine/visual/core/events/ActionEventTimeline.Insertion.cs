/*
 * Decides whether a new event enters the list, where it goes and which neighbour it displaces.
 * Events for immediate interpretation go straight to the listeners. The others pass through
 * Insert, which drops repeats, finds a place by start time, settles with the events just before,
 * lets the new event yield, and otherwise may put it in a neighbour's slot. EventAdded is raised
 * only after an insertion, so listeners do not hear of a dropped event.
 */
using static VisualEngine.ActionEventSubject;
using Kind = VisualEngine.ActionEventType;

namespace VisualEngine;

// The engine reports some actions twice and some as pairs that contradict each other. One of them must give way.
public sealed partial class ActionEventTimeline
{
    public const float k_approximateRange = 0.25f;

    public void AddEvent(ActionEvent newEvent)
    {
        if (newEvent.ShouldInterpretImmediately || Insert(newEvent))
            EventAdded?.Invoke(newEvent);
    }

    private bool Insert(ActionEvent newEvent)
    {
        // It has no part in what the engine reports beside it.
        bool isOnlySeen = newEvent is TackleActionEvent { PurelyVisual: true };
        if (!isOnlySeen && IsRepeatedReport(newEvent))
            return false;
        // The place lies behind events with the same start. Among starts 1, 2, 2 and 3, a new 2
        // gets place 3.
        int place = newEvent.IndexInTimeline = GetIndexAtWhichToAddEvent(newEvent);
        if (!isOnlySeen && (!SettleWithJustBefore(newEvent, place) || YieldsToNeighbour(newEvent, place)))
            return false;

        // The place must be taken anew, because removing an earlier event shifts those behind it.
        place = ReplaceNeighbour(newEvent, place);
        m_EventList.Insert(place, newEvent);
        // An event at the head of the list has nothing before it and keeps its PrevActionStart.
        if (place >= 1)
        {
            m_EventList[place - 1].NextActionStart = newEvent.StartTime;
            newEvent.PrevActionStart = m_EventList[place - 1].StartTime;
        }
        return true;
    }

    /// <summary>
    /// Compares only with the person's last listed event. A pass at 12 that comes again at 12.0005
    /// is dropped, unless an event of another type by him is listed after the first. Substitutions
    /// and events without a subject do not count as repeats.
    /// </summary>
    private bool IsRepeatedReport(ActionEvent newEvent) =>
        newEvent is { Subject: { } subject, EventType: not Kind.Sub }
        && GetLastEventsForEntity(subject.EntityID) is { } last
        && last.EventType == newEvent.EventType
        && newEvent.StartTime - last.StartTime < 0.001f;

    /// <summary>False when the new event is dropped. A tackle that lost its dribbler on the way stays so.</summary>
    private bool SettleWithJustBefore(ActionEvent newEvent, int place)
    {
        // Stops at the first event outside the range. For a new event at 10, one at 9.95 is looked
        // at and one at 9.8 ends the walk.
        for (int i = place - 1; i >= 0 && IsWithin(m_EventList[i], 0.1f, newEvent); i--)
        {
            ActionEvent before = m_EventList[i];
            if (before.EventType == newEvent.EventType && HasSameSubject(before.Subject, newEvent.Subject))
                return false;
            // An interception this close wins over the new event, whoever its subject is.
            if (before.EventType == Kind.Intercept)
                return false;
            // A person who now does something else is no longer the one being tackled, but a
            // dribble does not contradict that role.
            if (before is TackleActionEvent tackle && newEvent.EventType != Kind.Dribble)
                FreeDribbler(tackle, newEvent.Subject);
        }
        return true;
    }

    /// <summary>
    /// True means that the new event is dropped. A receive at 10 yields to a listed event at 10.1
    /// if yet another is listed behind that one, because FindAfter wants at least two later events.
    /// Kinds without a case do not yield.
    /// </summary>
    private bool YieldsToNeighbour(ActionEvent newEvent, int place)
    {
        return newEvent.EventType switch
        {
            Kind.KeeperTakeBall =>
                Before(other => other.EventType == Kind.KeeperDeflectBall)
                || After(k_approximateRange, other => other.EventType == Kind.KeeperDeflectBall),
            Kind.Receive or Kind.Control =>
                After(k_approximateRange, _ => true)
                || After(1, other => other.EventType is Kind.Intercept or Kind.Tackle)
                || Before(other => IsHis(other.Subject)),
            Kind.Turn or Kind.PositionBall => DirectlyBefore() is Kind.Pass or Kind.PassSpace or Kind.Shot,
            Kind.Block => DirectlyBefore() is Kind.Tackle,
            Kind.PickUp => Before(other => other.EventType == Kind.PlaceBall),
            Kind.Dribble => Before(other => other is TackleActionEvent tackle
                ? IsHis(tackle.Dribbler) || IsHis(tackle.Subject)
                : other.EventType == Kind.Control && IsHis(other.Subject)),
            _ => false,
        };

        bool IsHis(ActionEventSubject? subject) => HasSameSubject(subject, newEvent.Subject);

        bool Before(Predicate<ActionEvent> match) => FindBefore(newEvent, place, k_approximateRange, match) >= 0;

        bool After(float range, Predicate<ActionEvent> match) => FindAfter(newEvent, place, range, match) >= 0;

        // Looks at a single event. With none there, or one out of range, the result is null, which
        // matches none of the kinds asked for.
        Kind? DirectlyBefore() =>
            GetEvent(place - 1) is { } before && IsWithin(before, k_approximateRange, newEvent) ? before.EventType : null;
    }

    /// <summary>Gives the new event's place, which is that of the event it replaces, if any.</summary>
    private int ReplaceNeighbour(ActionEvent newEvent, int place) => newEvent.EventType switch
    {
        Kind.KeeperDeflectBall => ReplaceCatches(newEvent, place),
        Kind.Pass or Kind.PassSpace or Kind.Shot => ReplaceAndNote(newEvent, place, FindTouchBeforeKick(newEvent, place)),
        Kind.Tackle => ReplaceAndNote(newEvent, place, FindBefore(newEvent, place, 0.75f,
            other => other.EventType is Kind.Receive or Kind.Tackle && HasSameSubject(other.Subject, newEvent.Subject))),
        Kind.KeeperSmotherBall => ReplaceAndNote(newEvent, place,
            FindBefore(newEvent, place, k_approximateRange, other => other.EventType == Kind.Tackle)),
        _ => place,
    };

    private int ReplaceCatches(ActionEvent deflection, int place)
    {
        // A catch on either side gives way. The first removal can lower the place, so the second
        // search has to start from the returned one.
        place = Replace(deflection, place, FindBefore(deflection, place, k_approximateRange, IsCatch));
        return Replace(deflection, place, FindAfter(deflection, place, k_approximateRange, IsCatch));

        static bool IsCatch(ActionEvent other) => other.EventType == Kind.KeeperTakeBall;
    }

    /// <summary>The kicker also gets away from the tackles of others that the search passes.</summary>
    private int FindTouchBeforeKick(ActionEvent kick, int place)
    {
        for (int i = place - 1; i >= 0; i--)
        {
            ActionEvent before = m_EventList[i];
            // Goes on instead of stopping, because an earlier replacement may have left the list
            // slightly out of order.
            if (!IsWithin(before, k_approximateRange, kick))
                continue;
            // The touch may be anybody's, whereas a tackle further down is replaced only if the
            // kicker made it.
            if (before.EventType is Kind.Dribble or Kind.Receive or Kind.Control)
                return i;
            if (before is not TackleActionEvent tackle)
                continue;
            if (HasSameSubject(tackle.Subject, kick.Subject))
                return i;
            FreeDribbler(tackle, kick.Subject);
        }
        return -1;
    }

    private int ReplaceAndNote(ActionEvent newEvent, int place, int replaced)
    {
        // Has to be read before Replace removes the event. The note tells whether that event had
        // been interpreted.
        if (replaced >= 0)
            newEvent.ExtraInfo = $"REPLACEMENT {m_EventList[replaced].Interpreted}";
        return Replace(newEvent, place, replaced);
    }

    /// <summary>
    /// The new event takes the slot of the replaced one, not the one its own time would give. With
    /// starts 9.8 and 9.9, an event at 10 that replaces the first ends up before 9.9. A negative
    /// index means that nothing is replaced and the place stands.
    /// </summary>
    private int Replace(ActionEvent newEvent, int place, int replaced)
    {
        if (replaced < 0)
            return place;
        newEvent.IndexInTimeline = m_EventList[replaced].IndexInTimeline;
        m_EventList.RemoveAt(replaced);
        return replaced;
    }

    /// <summary>
    /// Searches backwards and so gives the nearest earlier match. Place 0 is caught first, because
    /// FindLastIndex does not accept -1 as a start in a filled list.
    /// </summary>
    private int FindBefore(ActionEvent newEvent, int place, float range, Predicate<ActionEvent> match) =>
        place < 1 ? -1 : m_EventList.FindLastIndex(place - 1, other => IsWithin(other, range, newEvent) && match(other));

    /// <summary>One later event alone counts for nothing.</summary>
    private int FindAfter(ActionEvent newEvent, int place, float range, Predicate<ActionEvent> match) =>
        m_EventList.Count - place < 2
            ? -1
            : m_EventList.FindIndex(place, other => IsWithin(other, range, newEvent) && match(other));

    private static void FreeDribbler(TackleActionEvent tackle, ActionEventSubject? busy)
    {
        // Also false when either is null, so busy is known to be set further down.
        if (!HasSameSubject(tackle.Dribbler, busy))
            return;
        tackle.RemoveDribbler();
        // Before its interpretation a tackle has nothing in the plan to take out. Afterwards only
        // this person's part goes, along with the ball's blends if he is the only one recorded.
        if (tackle.Interpreted)
            tackle.RemoveAssociatedElementsForNode(busy!.EntityID);
    }

    /// <summary>
    /// Reaches to both sides and includes both ends, so FindBefore and FindAfter can share it.
    /// </summary>
    private static bool IsWithin(ActionEvent other, float range, ActionEvent newEvent) =>
        newEvent.StartTime - range <= other.StartTime && other.StartTime <= newEvent.StartTime + range;
}
