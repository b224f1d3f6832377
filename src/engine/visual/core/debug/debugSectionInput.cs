/*
 * Bundles a time, a position and a blend type into one value.
 */
namespace VisualEngine;

public record struct debugSectionInput(float time, Vector3 pos, ContactBlendSegment.blendType type);
