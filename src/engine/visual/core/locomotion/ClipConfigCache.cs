/*
 * Holds one clip's timing, weight and foot falls as a value compared field by field.
 */
namespace VisualEngine;

internal record struct ClipConfigCache(
    float Time, float Weight, float RealClipLength, float TimeScaledClipLength, bool IsPlayingBackwards,
    float NormalisedLeftFootFallTime, float NormalisedRightFootFallTime);
