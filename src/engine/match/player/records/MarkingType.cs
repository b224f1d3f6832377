/*
 * Grades how closely a man is marked, from NONE, the default, up to TIGHT.
 */
namespace ME;

public enum MarkingType { NONE = 0, LOOSE = 1, TIGHT = 2 }
