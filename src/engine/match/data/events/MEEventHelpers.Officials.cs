/*
 * Raises the events for fouls, injuries and substitutions and for the people who deal with them:
 * referee, linesmen, medic and physio. Only the substitution passes ball data. Since an event has
 * one subject, AddRefSignal and AddRefObserveMEEvent raise one event per official, the referee's
 * first.
 */
namespace ME;

public static partial class MEEventHelpers
{
    public static void AddFouledMEEvent(Player subject, float time, Player fouler, float pausedMotionDuration) =>
        Raise(new FouledMEEvent(time, subject, null, fouler, pausedMotionDuration));

    public static void AddSentOffMEEvent(Player subject, float time, Vector3 targetPosition) =>
        Raise(new SentOffMEEvent(time, subject, null, targetPosition));

    /// <summary>
    /// The player going off is the event's subject, but the ball is reached through the player
    /// coming on, so playerOn must already belong to a match.
    /// </summary>
    public static void AddSubMEEvent(
        Player playerOn, Player playerOff, float time, float allPlayersOff, float angleForPlayerOn) =>
        Raise(new SubMEEvent(time, playerOff, BallAround(playerOn), playerOn, allPlayersOff, angleForPlayerOn));

    public static void AddPlayerInjury(
        float time, Player player, bool injured, Player? fouler = null, bool isPushed = false) =>
        Raise(new InjuredMEEvent(time, player, null) { Fouler = fouler, IsPushed = isPushed });

    public static void AddPlayerFinishInjury(float time, Player player, bool isComingOff) =>
        Raise(new PlayerFinishInjuryMEEvent(time, player, null, isComingOff));

    public static void AddMedicInjuryCheck(float time, Medic medic, Player player) =>
        Raise(new MedicCheckPlayerMEEvent(time, medic, null, player));

    public static void AddPhysioInjuryCheck(float time, Physio physio, Player player, bool isInjured) =>
        Raise(new PhysioCheckPlayerMEEvent(time, physio, player, null, isInjured));

    /// <summary>
    /// The linesmen go through AddLinesmanSignal because their offside signal differs from the
    /// referee's. Offside gives the referee Offside and both linesmen LinesmanOffside; Corner gives
    /// all three Corner.
    /// </summary>
    public static void AddRefSignal(float time, Person referee, Person linesman1, Person linesman2, MERefSignal toSignal)
    {
        Raise(new RefSignalMEEvent(time, referee, null, toSignal));
        AddLinesmanSignal(time, linesman1, toSignal);
        AddLinesmanSignal(time, linesman2, toSignal);
    }

    public static void AddLinesmanSignal(float time, Person linesman, MERefSignal toSignal) =>
        Raise(
            new RefSignalMEEvent(time, linesman, null, toSignal == MERefSignal.Offside ? MERefSignal.LinesmanOffside : toSignal));

    public static void AddRefObserveMEEvent(Person referee, Person linesman1, Person linesman2, float time, float endTime)
    {
        Raise(new RefObserveGameMEEvent(time, referee, null, endTime));
        Raise(new RefObserveGameMEEvent(time, linesman1, null, endTime));
        Raise(new RefObserveGameMEEvent(time, linesman2, null, endTime));
    }

    public static void AddRefereeMEEvent(
        float time, Person referee, Player? targetPlayer, RefereeMEEvent.RefereeActionType actionType)
    {
        // RefereeMEEvent records the target's id in its constructor and can't be built without
        // one, so the call is logged and dropped.
        if (targetPlayer == null)
        {
            Log.Info("REF SIGNAL TARGET WAS NULL");
            return;
        }
        Raise(new RefereeMEEvent(time, referee, targetPlayer, actionType));
    }

    /// <summary>
    /// A separate event type from the offside signal; this call raises no RefSignal event.
    /// </summary>
    public static void AddLinesmanOffsideMEEvent(float time, Person linesman) =>
        Raise(new LinesmanOffsideMEEvent(time, linesman));
}
