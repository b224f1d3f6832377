/*
 * Asks for the return to the overview; no target is carried.
 */
namespace Zavo;

public sealed class ReturnToOverviewCoroutine : EventBase;
