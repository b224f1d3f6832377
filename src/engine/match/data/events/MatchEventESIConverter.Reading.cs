/*
 * Turns the event entries of an engine state back into MEEvent objects. Parse gathers fields by
 * the index at the front of their keys, lifts out time, type and subject, and leaves the rest for
 * the event's own constructor. TryGenerate has GenerateEvent pick the class and turns a missing
 * key, a wrong type or a null reference into a logged null. ReadEvents filters the nulls out, so
 * such an event is lost without the others.
 */
namespace ME;

public sealed partial class MatchEventESIConverter
{
    /// <summary>
    /// A null state gives an empty list, as the loop is skipped and no groups arise.
    /// </summary>
    private List<ParsedMatchEventData> Parse(ESI? esiData)
    {
        var groups = new SerializableDictionary<int, Dictionary<string, object?>>();
        if (esiData != null)
            foreach ((string key, object? value) in esiData)
            {
                // Keys without the mark belong to other data and must be skipped before
                // GetIndexFromKey, which parses the first part as a number.
                if (!key.Contains(Mark))
                    continue;
                // "12_MEV_startTime" gives index 12 and field "startTime". The fields of one event
                // needn't stand together, since the index alone joins them.
                GetIndexFromKey(key, out int index, out string field);
                if (index < 0)
                    continue;
                if (!groups.TryGetValue(index, out Dictionary<string, object?>? group))
                    groups.Add(index, group = []);
                // If a field came twice for one index, the later value would win, where Add would
                // throw.
                group[field] = value;
            }

        var parsed = new List<ParsedMatchEventData>();
        foreach ((_, Dictionary<string, object?> group) in groups)
        {
            // Remove takes the common fields out, so the group keeps only the event's own keys.
            // The patterns don't convert: a time held as double or a type held as long drops the
            // entry, just as a missing one does.
            if (!group.Remove("startTime", out object? time) || time is not float startTime
                || !group.Remove("eventType", out object? type) || type is not int eventType)
                continue;
            uint subject = ParsedMatchEventData.NoSubject;
            if (group.Remove("subjectId", out object? id))
            {
                // A missing subjectId is allowed and leaves NoSubject, but one that isn't a uint
                // drops the whole event.
                if (id is not uint subjectId)
                    continue;
                subject = subjectId;
            }
            // The cast accepts any int, so a number outside MEEventType passes here and becomes
            // null in GenerateEvent.
            parsed.Add(new ParsedMatchEventData { time = startTime, type = (MEEventType)eventType, id = subject, data = group });
        }
        return parsed;
    }

    private MEEvent? TryGenerate(ParsedMatchEventData data)
    {
        try
        {
            // Constructors read their fields through Read, which throws KeyNotFoundException for a
            // missing key, InvalidCastException for another type and NullReferenceException for a
            // null value. A person who isn't a Player also fails the cast. Other exceptions pass
            // on to the caller.
            return GenerateEvent(data);
        }
        catch (Exception e) when (e is KeyNotFoundException or InvalidCastException or NullReferenceException)
        {
            // The state's other events still count.
            Log.Error($"The {data.type} at {data.time} can't be read: {e}");
            return null;
        }
    }

    /// <summary>
    /// Picks the class whose reading constructor knows the type's keys. Idle has no fields of its
    /// own, so the base class serves, and Injured and Injury share one class. A type without an
    /// arm, such as Run or BallKicked, gives null and is left out without a log entry, so a new
    /// recorded type needs an arm here.
    /// </summary>
    public MEEvent? GenerateEvent(ParsedMatchEventData data) => data.type switch
    {
        MEEventType.Idle => new MEEvent(data),
        MEEventType.Mark => new MarkMEEvent(data),
        MEEventType.Shot => new ShotMEEvent(data),
        MEEventType.Pass => new PassMEEvent(data),
        MEEventType.PassSpace => new PassSpaceMEEvent(data),
        MEEventType.Tackle => new TackleMEEvent(data),
        MEEventType.TackleReaction => new TackleReactionMEEvent(data),
        MEEventType.TackleAvoid => new TackleAvoidMEEvent(data),
        MEEventType.Dribble => new DribbleMEEvent(data),
        MEEventType.Receive => new ReceiveMEEvent(data),
        MEEventType.Intercept => new InterceptMEEvent(data),
        MEEventType.Fouled => new FouledMEEvent(data),
        MEEventType.Injured or MEEventType.Injury => new InjuredMEEvent(data),
        MEEventType.SentOff => new SentOffMEEvent(data),
        MEEventType.Sub => new SubMEEvent(data),
        MEEventType.ThrowIn => new ThrowinMEEvent(data),
        MEEventType.Corner => new CornerMEEvent(data),
        MEEventType.GoalKick => new GoalKickMEEvent(data),
        MEEventType.FreeKick => new FreeKickMEEvent(data),
        MEEventType.GoalCelebration => new GoalCelebrationMEEvent(data),
        MEEventType.Emotion => new EmotionMEEvent(data),
        MEEventType.Control => new ControlMEEvent(data),
        MEEventType.PlaceBall => new PlaceBallMEEvent(data),
        MEEventType.FallOver => new FallOverMEEvent(data),
        MEEventType.GetUp => new GetUpMEEvent(data),
        MEEventType.WallJump => new WallJumpMEEvent(data),
        MEEventType.PickUp => new PickUpMEEvent(data),
        MEEventType.TackleDodge => new TackleDodgeMEEvent(data),
        MEEventType.RefereeReaction => new RefereeMEEvent(data),
        MEEventType.LinesmanOffside => new LinesmanOffsideMEEvent(data),
        MEEventType.Feint => new FeintMEEvent(data),
        MEEventType.KeeperDeflectBall => new KeeperDeflectBallMEEvent(data),
        MEEventType.KeeperTakeBall => new KeeperTakeBallMEEvent(data),
        MEEventType.KeeperKick => new KeeperKickBallMEEvent(data),
        MEEventType.KeeperHoldBall => new KeeperHoldBallMEEvent(data),
        MEEventType.Deadball => new DeadballMEEvent(data),
        MEEventType.SetupSetPiece => new SetupPostDeadballSetpieceMEEvent(data),
        MEEventType.Turn => new TurnMEEvent(data),
        MEEventType.PositionBall => new PositionBallMEEvent(data),
        MEEventType.RefObserve => new RefObserveGameMEEvent(data),
        MEEventType.RefSignal => new RefSignalMEEvent(data),
        MEEventType.PhysioInjuryCheck => new PhysioCheckPlayerMEEvent(data),
        MEEventType.MedicInjuryCheck => new MedicCheckPlayerMEEvent(data),
        MEEventType.InjuryOff => new PlayerFinishInjuryMEEvent(data),
        MEEventType.TurnAngle => new TurnByAngleMEEvent(data),
        MEEventType.KeeperSmotherBall => new KeeperSmotherBallMEEvent(data),
        MEEventType.Context => new ContextMEEvent(data),
        _ => null,
    };
}
