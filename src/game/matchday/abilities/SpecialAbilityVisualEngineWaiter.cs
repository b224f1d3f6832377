/*
 * Describes one callback awaiting an action type, with its trigger time.
 */
using VisualEngine;

namespace Zavo;

public sealed record SpecialAbilityVisualEngineWaiter(
    ActionEventType TypeToWaitFor, float TimeAbilityTriggered, Action<cPlayer, float> OnTriggered);
