/*
 * Asks for the season pass to be refreshed, without bringing its state.
 */
namespace Zavo;

public sealed class UpdateSeasonPass : EventBase;
