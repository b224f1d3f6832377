/*
 * Joins abilities to two streams: events generated by the match engine and actions interpreted by
 * the picture. An override waits under its event type until a fitting event takes it, and a waiter
 * stays in its list until a fitting action calls it. Both are then remembered with their times, so
 * OnRollback can put back what was answered at or after the new time. The constructor makes the
 * hooks, so VisualEngineManager and SeController must exist before it runs.
 */
using VisualEngine;

namespace Zavo;

/// <summary>Lets an ability choose the clip of its kick, or wait until the picture has taken up an action.</summary>
public sealed class SpecialAbilityVisualEngineLink
{
    public const float ValidityRange = 3f;

    public readonly List<SpecialAbilityVisualEngineWaiter> AbilitiesWaiting = [];
    public readonly Dictionary<MEEventType, AnimationOverrideData> AnimationOverrides = [];

    // What was answered ahead of the picture, which a rollback may ask again.
    private readonly List<(MEEvent Event, AnimationOverrideData Override)> taken = [];
    private readonly List<(float Time, SpecialAbilityVisualEngineWaiter Waiter)> called = [];

    public SpecialAbilityVisualEngineLink()
    {
        VisualEngineManager.instance!.OnEventInterpreted += OnInterpreted;
        VisualEngineManager.instance.OverrideAnimationCheck += GetOverrideForAnimationChoice;
        // The override must stand on an event before the translator reads it.
        MEEventManager.OnMEEventGenerated = OnNewMEEvent;
        // The plain assignment above drops earlier subscribers, which is what puts the override
        // first; the translator has to be added after it.
        MEEventManager.OnMEEventGenerated += MatchEventTranslator.OnNewMEEvent;
        SeController.instance.OnRollback += OnRollback;
    }

    /// <summary>
    /// Bounds one side only. For an input at 10, an event at 12.9 passes and one at 13 fails, but
    /// one at 5 passes as well.
    /// </summary>
    public static bool IsInRange(float eventTime, float inputTime) => eventTime < inputTime + ValidityRange;

    /// <summary>
    /// Holds one override per event type; a new one replaces the one still pending.
    /// </summary>
    public void AddAnimationOverride(
        MEEventType eventType, MESpecialAbilityAnimationOverride overrideType, float time, uint playerID) =>
        AnimationOverrides[eventType] = new AnimationOverrideData(overrideType, time, playerID);

    public void AddAction(SpecialAbilityVisualEngineWaiter toAdd) => AbilitiesWaiting.Add(toAdd);

    public void OnNewMEEvent(MEEvent generated)
    {
        if (!AnimationOverrides.TryGetValue(generated.EventType, out AnimationOverrideData? pending)
            || !pending.ShouldApply(generated))
            return;
        pending.ApplyToEvent(generated);
        // Removed so that it marks a single event, and kept in taken in case a rollback asks for
        // it again.
        AnimationOverrides.Remove(generated.EventType);
        taken.Add((generated, pending));
    }

    public void GetOverrideForAnimationChoice(
        VESpecialAbilityAnimationOverride overrideType, ref AnimationMetaData animToUse, out bool foundOverride)
    {
        foundOverride = false;
        if (overrideType == VESpecialAbilityAnimationOverride.None)
            return;
        // Everything but AerialShot gets the overhead kick. If the library lacks the animation or
        // its clip, animToUse stays as it came and foundOverride stays false.
        string name = overrideType == VESpecialAbilityAnimationOverride.AerialShot ? "Shoot_Header_Upper" : "OverheadKick";
        if (AnimationLibraryService.Instance?.GetAnimationWithName(name) is { Clip: not null } special)
            (animToUse, foundOverride) = (special, true);
    }

    public void OnInterpreted(ActionEvent interpreted)
    {
        foreach (SpecialAbilityVisualEngineWaiter waiter in AbilitiesWaiting)
        {
            if (waiter.TypeToWaitFor != interpreted.EventType || !IsInRange(interpreted.StartTime, waiter.TimeAbilityTriggered))
                continue;
            ActionEventSubject subject = interpreted.Subject!;
            TeamID side = subject.Properties.HomeTeam ? TeamID.HOME : TeamID.AWAY;
            waiter.OnTriggered(SpecialAbilityController.PlayerOf(subject.EntityID.GetIDVal(), side)!, interpreted.StartTime);
            // Changing the list inside the loop works only because the method returns before the
            // next step. It also means that one action answers one waiter, the earliest in the
            // list that fits.
            AbilitiesWaiting.Remove(waiter);
            called.Add((interpreted.StartTime, waiter));
            return;
        }
    }

    /// <summary>Any touch of the stick has the kick played anew, and it must still be the special one, and be heard.</summary>
    private void OnRollback(float time)
    {
        // TryAdd keeps an override that is already pending for the type, so an older one can't
        // replace it.
        foreach ((MEEvent taker, AnimationOverrideData its) in taken.Where(its => its.Event.StartTime >= time))
            AnimationOverrides.TryAdd(taker.EventType, its);
        taken.RemoveAll(its => its.Event.StartTime >= time);
        AbilitiesWaiting.AddRange(called.Where(its => its.Time >= time).Select(static its => its.Waiter));
        // Must follow the AddRange above, or the waiters would be gone before they could be put
        // back.
        called.RemoveAll(its => its.Time >= time);
    }
}
