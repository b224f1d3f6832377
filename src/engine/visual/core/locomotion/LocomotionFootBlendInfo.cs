/*
 * Holds a foot fall's time and whether the left foot lands.
 */
namespace VisualEngine;

internal readonly record struct LocomotionFootBlendInfo(float Time, bool IsLeftFootDown);
