/*
 * Orders the referee's measures from a warning to a red card.
 */
namespace VisualEngine;

public enum RefereeActionType { Warning = 0, YellowCard = 1, RedCard = 2 }
