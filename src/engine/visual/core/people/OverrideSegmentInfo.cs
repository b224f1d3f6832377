/*
 * Holds a span of time and the kind of source that created it.
 */
namespace VisualEngine;

public record struct OverrideSegmentInfo(float StartTime, float EndTime, PlayerMovementLogicSourceType CreatedBySourceType);
