/*
 * Holds one change of lean, which searches can find by its StartTime.
 */
namespace VisualEngine;

public record struct LeanSection(float StartTime, float Duration, float StartLean, float TargetLean) : SearchableStartTime;
