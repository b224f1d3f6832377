/*
 * Selects whether a line's times limit when it is drawn.
 */
namespace VisualEngine;

public enum DebugLineType { Permenant = 0, TimeBased = 1 }
