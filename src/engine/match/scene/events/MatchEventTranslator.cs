/*
 * Looks up a converter by the type of an engine event, lets it build the matching action event and
 * adds that to the visual engine's timeline. InitConverters must run first, since the table is
 * empty until then. OnNewMEEvent converts and adds under a guard, while TranslateMEEvent only
 * converts and throws for a type that has no converter. Events on hold are already converted and
 * wait in a list until AddOnHold passes them on.
 */
using VisualEngine;

namespace ME;

/// <summary>Turns each event of the engine into the visual engine's, at once and so seconds before it is seen.</summary>
public static class MatchEventTranslator
{
    internal static readonly List<ActionEvent> s_eventsOnHold = [];

    [OutlivesMatch]
    private static Dictionary<MEEventType, METoAEConverter> s_converters = [];

    /// <summary>
    /// Read afresh at each use, so a VisualEngineManager must exist whenever an event is added.
    /// </summary>
    private static ActionEventTimeline Timeline => VisualEngineManager.instance!.ActionEventTimeline;

    public static void InitConverters()
    {
        METoAEConverter[] converters =
        [
            new IdleConverter(), new MarkConverter(), new PassConverter(), new PassSpaceConverter(), new TackleConverter(),
            new TackleReactionConverter(), new TackleAvoidConverter(), new DribbleConverter(), new ReceiveConverter(),
            new InterceptConverter(), new ControlConverter(), new SignalConverter(), new BlockConverter(), new FeintConverter(),
            new TurnConverter(), new TurnByAngleConverter(), new FiftyFiftyBallConverter(), new ShotConverter(),
            new BallKickedConverter(),

            new ThrowInConverter(), new CornerConverter(), new GoalKickConverter(), new FreeKickConverter(),
            new PlaceBallConverter(), new WallJumpConverter(), new PickupConverter(), new KeeperDeflectBallConverter(),
            new KeeperTakeBallConverter(), new KeeperKickConverter(), new KeeperHoldBallConverter(), new DeadballConverter(),
            new SetupSetPieceConverter(), new PositionBallConverter(), new KeeperSmotherBallConverter(),

            new FouledConverter(), new InjuredConverter(), new SentOffConverter(), new SubConverter(),
            new GoalCelebrationConverter(), new EmotionConverter(), new FallOverConverter(), new GetUpConverter(),
            new RefereeReactionConverter(), new LinesmanOffsideConverter(), new RefereeObserveConverter(),
            new RefSignalConverter(), new PhysioInjuryCheckConverter(), new InjuryConverter(), new MedicCheckPlayerConverter(),
            new InjuryOffConverter(), new ContextConverter(),
        ];
        // Two converters with the same source type make ToDictionary throw, and the former table
        // then stays in place. A new converter works only once it is in the list above.
        s_converters = converters.ToDictionary(static converter => converter.GetSourceType());
    }

    public static void OnNewMEEvent(MEEvent newEvent)
    {
        // An event of an unknown type is logged and dropped, and the simulation goes on.
        if (!s_converters.TryGetValue(newEvent.EventType, out METoAEConverter? converter))
        {
            Debug.LogError($"NO CONVERTER SET UP FOR {newEvent.EventType}");
            return;
        }
        // This runs inside the simulation's step, which a fault of the picture must not break off.
        Guard.Run(converter, () =>
        {
            ActionEvent action = converter.ConvertToAE(newEvent);
            // Set before the event is added, so that the timeline receives it complete. The cast
            // goes by number, so both enums must agree.
            action.AbilityAnimOverride = (VESpecialAbilityAnimationOverride)newEvent.AbilityAnimOverride;
            Timeline.AddEvent(action);
        });
    }

    /// <summary>Without an ability's override, and without adding it anywhere.</summary>
    public static ActionEvent TranslateMEEvent(MEEvent toTranslate) =>
        s_converters[toTranslate.EventType].ConvertToAE(toTranslate);

    public static void AddOnHold()
    {
        foreach (ActionEvent held in s_eventsOnHold)
            Timeline.AddEvent(held);
        // Emptied so that a second call doesn't add the same events again.
        s_eventsOnHold.Clear();
    }
}
