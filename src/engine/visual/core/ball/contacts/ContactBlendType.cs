/*
 * Tells the kinds of blend end apart; HandToKickContactPosition marks itself as HandToKick.
 */
namespace VisualEngine;

public enum ContactBlendType { Normal = 0, Dynamic = 1, HandToKick = 2 }
