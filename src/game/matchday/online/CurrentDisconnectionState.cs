/*
 * Names the stages of a lost connection, by which DisconnectionUI decides which of its calls take
 * effect.
 */
namespace Zavo;

public enum CurrentDisconnectionState { None, WaitingForReconnection, SyncingWithMatch }
