/*
 * Holds one run cycle position and the time it belongs to.
 */
namespace VisualEngine;

internal readonly record struct RunCyclePositionForTime(float Time, float Position);
