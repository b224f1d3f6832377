/*
 * Tells passive checks apart; the match hub's check value is cast to it.
 */
namespace Zavo;

public enum PassiveCheckType { None = 0, KeeperSave = 1 }
