/*
 * Tells whom a subject stands for; PopulateEssentialData sets HomePlayer or AwayPlayer.
 */
namespace VisualEngine;

public enum VEACharacterType { HomePlayer = 0, AwayPlayer = 1, Referee = 2, Linesman = 3, Manager = 4 }
