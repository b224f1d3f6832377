/*
 * Lists the flags a clip can carry, with None as the zero value.
 */
namespace VisualEngine;

public enum MiscFlag { None, PlaceBall, PickUpBall, HasRotationRootMotion }
