/*
 * Bare signal about both bars' interactibility; the wanted state isn't included.
 */
namespace Zavo;

public sealed class SetTopAndBottomBarInteractibility : EventBase;
