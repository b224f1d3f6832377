/*
 * Signals updated leaderboards; listeners fetch the entries themselves.
 */
namespace Zavo;

public sealed class LeaderBoardsUpdatedEvent : EventBase;
