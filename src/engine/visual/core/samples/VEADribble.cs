/*
 * Marks a dribble, which needs nothing beyond the shared VEA fields.
 */
namespace VisualEngine;

public sealed class VEADribble() : VEA(VEAType.Dribble);
