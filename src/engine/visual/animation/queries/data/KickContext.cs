/*
 * Separates open play from set kicks; an unset field reads as OpenPlay.
 */
namespace VisualEngine;

public enum KickContext { OpenPlay, FreeKick, Penalty }
